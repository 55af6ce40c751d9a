import Button from '@mui/material/Button';
import InputBase from '@mui/material/InputBase';
import { useState } from 'react';
import { useRequest } from '../../app/graphql';
import { css, cx } from '../../core_styles/style';
import { WORD_LIST_HELP_URL } from '../../settings';
import { colours } from '../theme';
import { TeacherModal } from '../widgets';
import { requestWord } from './documents';
import { actions, panelBody, warning } from './looks';

const rows = css({
  width: 'min(640px, 90vw)',
  height: 'auto',
  minHeight: 150,
  maxHeight: '50vh',
  padding: '0 16px',
  overflowY: 'auto',
  listStyle: 'none',
  '& li': {
    display: 'grid',
    gridTemplateColumns: '120px 1fr 120px',
    alignItems: 'center',
    gap: '0 16px',
    minHeight: 60,
  },
  '& li + li': { borderTop: `1px solid ${colours.borderBlue}` },
  '& b': { overflowWrap: 'anywhere' },
  '& p': { gridColumn: '2 / -1', marginBottom: 8 },
});

/** A word that a teacher misses in the store. */
export type RequestedWord = {
  name: string;
  sentence: string;
  state: 'open' | 'sending' | 'requested';
  /** Why it was not taken. */
  fault?: string;
};

/** Names that stand there already keep their row. */
export const withNames = (words: RequestedWord[], names: string[]): RequestedWord[] => [
  ...words,
  ...names
    .filter((name) => !words.some((word) => word.name === name))
    .map((name) => ({ name, sentence: '', state: 'open' as const })),
];
/** What nobody has written a sentence for, and not requested, is forgotten when the panel closes. */
export const worthKeeping = ({ state, sentence }: RequestedWord) => state !== 'open' || sentence !== '';

/** The words to be requested, for as long as the editor is open. */
export function useWordRequests() {
  const [isOpen, setIsOpen] = useState(false);
  const [words, setWords] = useState<RequestedWord[]>([]);
  const send = useRequest(requestWord);
  const change = (name: string, changes: Partial<RequestedWord>) =>
    setWords((now) => now.map((word) => (word.name === name ? { ...word, ...changes } : word)));

  return {
    isOpen,
    words,
    open(names: string[]) {
      setWords((now) => withNames(now, names));
      setIsOpen(true);
    },
    close() {
      setWords((now) => now.filter(worthKeeping));
      setIsOpen(false);
    },
    setSentence: (name: string, sentence: string) => change(name, { sentence }),
    async request({ name, sentence }: RequestedWord) {
      change(name, { state: 'sending', fault: undefined });
      const fault = await send({ params: { word: name, sentence } }).then(
        (answer) => answer.requestWord?.errors[0],
        (error: Error) => {
          console.error(`Requesting a word: ${error.message}`);
          return 'The word could not be requested. Please try again.';
        },
      );
      change(name, fault ? { state: 'open', fault } : { state: 'requested' });
    },
  };
}

type Props = ReturnType<typeof useWordRequests>;

/** Asks for words to be added to the store. */
export const RequestWordsPanel = ({ isOpen, words, close, setSentence, request }: Props) => (
  <TeacherModal isOpen={isOpen} title="Request Words" onClose={close}>
    <p>We do not have these words yet. Is their spelling right?</p>
    <p>Provide an example sentence for the words you would like to request.</p>
    <p>
      <a href={WORD_LIST_HELP_URL} target="_blank" rel="noreferrer">
        Click here to see what happens with requested words.
      </a>
    </p>
    <ul className={cx(panelBody, rows)}>
      {words.map((word) => (
        <li key={word.name}>
          <b>{word.name}</b>
          <InputBase
            placeholder="Example sentence"
            value={word.sentence}
            inputProps={{ 'aria-label': `Example sentence for ${word.name}`, maxLength: 500 }}
            readOnly={word.state !== 'open'}
            onChange={({ target }) => setSentence(word.name, target.value)}
          />
          {word.state === 'requested' ? (
            <span role="status">Word requested.</span>
          ) : (
            <Button variant="contained" disabled={word.state === 'sending'} onClick={() => request(word)}>
              Request
            </Button>
          )}
          {word.fault && (
            <p role="alert">
              <span className={warning}>{word.fault}</span>
            </p>
          )}
        </li>
      ))}
    </ul>
    <div className={actions}>
      <Button variant="contained" onClick={close}>
        Close
      </Button>
    </div>
  </TeacherModal>
);
