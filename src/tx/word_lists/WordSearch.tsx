import Button from '@mui/material/Button';
import InputBase from '@mui/material/InputBase';
import { useEffect, useRef, useState } from 'react';
import { my_words } from '#art';
import { useAnswer } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import { asTyped } from '../../app/typingAids';
import { css, cx } from '../../core_styles/style';
import { convertFoundWords, type ListWord, useDebounce } from '../../my_words';
import { spellingOf } from '../../spellingOf';
import { colours, textButton } from '../theme';
import { FaIcon, LabeledSelect } from '../widgets';
import { lookupWords } from './documents';
import { searchFilters, toQuery } from './searchFilters';

const TYPING_PAUSE_MS = 500;

const panel = css({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 760px) minmax(200px, 1fr)',
  gap: '8px 48px',
  padding: '16px 24px 24px',
  borderTop: `1px solid ${colours.borderBlue}`,
  borderRadius: '0 0 0.86rem 0.86rem',
  background: colours.lightBlueBg,
});
const busy = css({ background: '#ccc' });
const wide = css({ gridColumn: '1 / -1', maxWidth: 760 });
const fields = css({
  display: 'flex',
  alignItems: 'center',
  gap: 16,
  minHeight: 36,
  color: colours.blackFont,
  '& b': { flex: 'none' },
  '& > span': { flex: 'none', width: 160 },
  '& > .MuiInputBase-root': { flex: 1 },
});
const results = css({
  height: 168,
  margin: 0,
  padding: 0,
  overflowY: 'auto',
  border: `1px solid ${colours.borderBlue}`,
  borderRadius: '0.21rem',
  background: 'white',
  color: colours.blackFont,
  listStyle: 'none',
  '& p, & button': { padding: '0 16px', lineHeight: '30px' },
  '& button': {
    display: 'block',
    width: '100%',
    border: 0,
    background: 'none',
    color: 'inherit',
    font: 'inherit',
    lineHeight: '30px',
    textAlign: 'left',
    cursor: 'pointer',
  },
  '& button:hover': { background: colours.lightBlueBg },
  '& button:focus-visible': { outlineOffset: -3 },
});
/** Where the results will stand. */
const invitation = css({
  display: 'flex',
  alignItems: 'flex-end',
  justifyContent: 'center',
  gap: 8,
  height: '100%',
  '& img': { height: 132 },
  '& p': { alignSelf: 'center', color: colours.greyFont },
});
const states = {
  Addable: undefined,
  Excluded: css({ '&&, &&:hover': { background: '#ccc', cursor: 'default' } }),
  /** Taken out since the last save: a click brings it back. */
  Restorable: css({
    '& span': { padding: '2px 8px', marginLeft: -8, borderRadius: 11, background: '#545454', color: '#ccc' },
  }),
};

/** How a found word stands to the list. */
function stateIn(list: readonly ListWord[], { id }: ListWord): keyof typeof states {
  const own = list.find((word) => word.id === id);
  if (!own) return 'Addable';
  return own.state === 'Deleted' ? 'Restorable' : 'Excluded';
}

const readsLike = (word: string) => (other: string) => spellingOf(word) === spellingOf(other);

type Props = {
  /** Also those that were taken out: they can come back. */
  listWords: readonly ListWord[];
  isBlocking: boolean;
  onAddWord: (word: ListWord) => void;
  onBulkImport: () => void;
  /** Missing where words cannot be requested. */
  onRequestWord?: (name: string) => void;
};

/** Finds words in the store and puts them into the list. */
export function WordSearch({ listWords, isBlocking, onAddWord, onBulkImport, onRequestWord }: Props) {
  const [text, setText] = useState('');
  const [filter, setFilter] = useState('Starting with');
  const { locale, accent } = LocaleContext.use();
  const name = useDebounce(text, TYPING_PAUSE_MS).trim();
  const isSearching = text.trim() !== '' && name !== '';
  const { data, isLoading, error, again } = useAnswer(
    lookupWords,
    isSearching ? { name, query: toQuery(filter), locale, accent } : undefined,
    { isWhole: true, keepsLast: true },
  );
  const found = isSearching && data ? convertFoundWords(data.lookupWords) : undefined;

  // While somebody types, the offer neither comes nor goes.
  const [isMissing, setIsMissing] = useState(false);
  const isSettled = found !== undefined && !isLoading && !error && name === text.trim();
  const isMissingNow = isSettled
    ? !found.some(({ word }) => readsLike(word)(text))
    : isMissing && isSearching;
  useEffect(() => setIsMissing(isMissingNow), [isMissingNow]);

  const list = useRef<HTMLDivElement>(null);
  /** Each word makes the list above one row longer. The results stay under the pointer. */
  function add(word: ListWord) {
    const before = list.current?.getBoundingClientRect().top ?? 0;
    onAddWord(word);
    requestAnimationFrame(() => {
      window.scrollBy(0, (list.current?.getBoundingClientRect().top ?? before) - before);
    });
  }

  return (
    <section className={cx(panel, isBlocking && busy)} aria-label="Search for words">
      <div className={cx(wide, fields)}>
        <b>Search for words</b>
        <LabeledSelect
          labelAsPlaceholder
          label="Where to search"
          items={searchFilters}
          value={filter}
          onSelect={setFilter}
        />
        <InputBase
          type="search"
          placeholder="Search for..."
          value={text}
          inputProps={{ ...asTyped, 'aria-label': 'Search for words' }}
          inputRef={(field?: HTMLInputElement) => {
            if (field && !field.dataset.seen) field.focus({ preventScroll: true });
            if (field) field.dataset.seen = 'yes';
          }}
          onChange={({ target }) => setText(target.value)}
        />
      </div>
      {onRequestWord && isMissingNow && (
        <p className={wide}>
          Sorry we do not have this word.{' '}
          <button type="button" className={textButton} onClick={() => onRequestWord(text.trim())}>
            Request word
          </button>
        </p>
      )}
      <p>Click on a word to add it to your list</p>
      <p>Do you have your own list?</p>
      <div ref={list} className={results} aria-busy={isLoading}>
        <div role="status">
          {error && (
            <p>
              The search did not work.{' '}
              <button type="button" className={textButton} onClick={again}>
                Try again
              </button>
            </p>
          )}
          {isLoading && !found && <p>loading...</p>}
          {found?.length === 0 && !error && !isLoading && <p>No results found for "{name}"</p>}
        </div>
        {!isSearching && (
          <div className={invitation}>
            <img src={my_words.images.firstWord} alt="" />
            <p>Type a few letters: the words we find will stand here.</p>
          </div>
        )}
        {!error &&
          found?.map((word) => {
            const state = stateIn(listWords, word);
            return (
              <button
                type="button"
                key={word.id}
                className={states[state]}
                aria-disabled={state === 'Excluded'}
                onClick={() => state !== 'Excluded' && add(word)}
              >
                <span>{word.word}</span>
              </button>
            );
          })}
      </div>
      <div>
        <Button variant="contained" startIcon={<FaIcon iconName="download" />} onClick={onBulkImport}>
          Bulk Import
        </Button>
      </div>
    </section>
  );
}
