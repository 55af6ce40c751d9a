import InputBase from '@mui/material/InputBase';
import { css, cx } from '../../core_styles/style';
import { type ListWord, rowBin, shownWords, useSound, type WordListEditor } from '../../my_words';
import { colours, table } from '../theme';
import { FaIcon } from '../widgets';
import { signButton } from './looks';

const words = css({
  '& thead': { position: 'static', boxShadow: 'none' },
  '& thead th': { padding: 16, borderRadius: '0.86rem 0.86rem 0 0', borderBottomStyle: 'dotted' },
  '& tbody th, & tbody td': { height: 40, paddingBlock: 1 },
  '& tbody th > div': { display: 'flex', alignItems: 'center', gap: 12, fontWeight: 700 },
  '& tbody tr:last-child > *': { borderBottom: 0 },
  '& tbody td:nth-of-type(2)': { padding: 0, textAlign: 'center' },
});
const nameField = css({
  display: 'inline-flex',
  alignItems: 'center',
  gap: 16,
  '& .MuiInputBase-root': { width: 360 },
  '& .Mui-error': { borderColor: colours.red, boxShadow: `0 0 0 1px ${colours.red}` },
});
const place = css({ width: '2ch', fontVariantNumeric: 'tabular-nums', textAlign: 'right' });
const bin = css({ '&&': { color: colours.red, fontSize: 17.5 } });

type RowProps = { word: ListWord; number?: number; onPlay: () => void; onDelete: () => void };
/** Only lists that are being written have numbers and bins. */
const WordRow = ({ word: { word, sentence }, number, onPlay, onDelete }: RowProps) => (
  <tr>
    <th scope="row">
      <div>
        {number !== undefined && <span className={place}>{number}</span>}
        <button type="button" className={signButton} aria-label={`Listen: ${word}`} onClick={onPlay}>
          <FaIcon iconName="volume-up" />
        </button>
        {word}
      </div>
    </th>
    <td>{sentence}</td>
    {number !== undefined && (
      <td>
        <button
          type="button"
          className={cx(signButton, bin)}
          aria-label={`Delete ${word}`}
          {...rowBin('tr', onDelete)}
        >
          <FaIcon iconName="trash" />
        </button>
      </td>
    )}
  </tr>
);

type Props = Pick<WordListEditor, 'list' | 'errors' | 'setName' | 'deleteWord'> & { isReadOnly: boolean };

/** The name of a list and its words. */
export function WordTable({ list, errors, setName, deleteWord, isReadOnly }: Props) {
  const play = useSound();
  return (
    <table className={cx(table, words)}>
      <colgroup>
        <col style={{ width: 240 }} />
        <col />
        {!isReadOnly && <col style={{ width: '5%' }} />}
      </colgroup>
      <thead>
        <tr>
          <th colSpan={isReadOnly ? 2 : 3}>
            {isReadOnly ? (
              <h1>{list.name}</h1>
            ) : (
              // biome-ignore lint/a11y/noLabelWithoutControl: the kit's field holds the input
              <label className={nameField}>
                List Name:
                <InputBase
                  value={list.name}
                  error={errors.includes('NameMissing')}
                  inputProps={{ maxLength: 200 }}
                  onChange={({ target }) => setName(target.value)}
                />
              </label>
            )}
          </th>
        </tr>
      </thead>
      <tbody>
        {shownWords(list).map((word, index) => (
          <WordRow
            key={word.id}
            word={word}
            number={isReadOnly ? undefined : index + 1}
            onPlay={() => play(word.audioSrc)}
            onDelete={() => deleteWord(word)}
          />
        ))}
      </tbody>
    </table>
  );
}
