import Button from '@mui/material/Button';
import { useState } from 'react';
import { useRequest } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import { asTyped } from '../../app/typingAids';
import { css, cx } from '../../core_styles/style';
import { convertFoundWords, type ListWord, lookupBulkWords, visibleText } from '../../my_words';
import { spellingOf } from '../../spellingOf';
import { TeacherModal } from '../widgets';
import { actions, panelBody, warning } from './looks';

const field = css({ display: 'block', padding: 16, border: 0, font: 'inherit', resize: 'none' });

/** Those of ‘cat’ go; don't, 'tis and dogs’ keep their apostrophe. */
function withoutSingleQuotes(name: string) {
  const start = name.match(/^\P{L}*['‘]/u);
  const end = name.match(/(?<=\p{L})['’]\P{L}*$/u);
  return start && end ? name.slice(start[0].length, end.index) : name;
}

/** Each run of signs is looked at once: a pasted page may have long ones. */
const EDGES = /^(\d+[.)]|[^\p{L}\p{M}\p{N}'’])+|(?<=[\p{L}\p{M}\p{N}'’])[^\p{L}\p{M}\p{N}'’]+$/gu;

/** "cat, Dog" and a column of a spreadsheet are words; numbers, brackets and full stops round them are none. */
export const split = (text: string) =>
  visibleText(text)
    .split(/[\s,;/]+/)
    .map(withoutSingleQuotes)
    .map((name) => name.replace(EDGES, ''))
    .filter((name) => /\p{L}/u.test(name));

/** The names that no found word has, each once. */
export function namesNotFound(names: string[], found: ListWord[]) {
  const known = new Set(found.map(({ word }) => spellingOf(word)));
  return [...new Map(names.map((name) => [spellingOf(name), name]))]
    .filter(([name]) => !known.has(name))
    .map(([, name]) => name);
}

type Props = {
  isOpen: boolean;
  onClose: () => void;
  text: string;
  setText: (text: string) => void;
  onAddWords: (words: ListWord[]) => void;
  /** Takes care of the names that the store does not have. Without it, they stay in the field. */
  onMissing?: (names: string[]) => void;
};

/** Many words at once, typed or pasted. What was typed stays when the dialog is closed. */
export function BulkImport({ isOpen, onClose, text, setText, onAddWords, onMissing }: Props) {
  const [state, setState] = useState<'ready' | 'looking' | 'failed' | 'missing'>('ready');
  const { locale, accent } = LocaleContext.use();
  const lookUp = useRequest(lookupBulkWords);

  async function importWords() {
    const names = split(text);
    if (names.length === 0) return onClose();
    setState('looking');
    const answer = await lookUp({ names, locale, accent }).catch((error: Error) => {
      console.error(`Bulk import: ${error.message}`);
    });
    if (!answer) return setState('failed');
    const found = convertFoundWords(answer.lookupBulkWords);
    const missing = namesNotFound(names, found);
    if (found.length > 0) onAddWords(found);
    const isLeft = missing.length > 0 && !onMissing;
    setText(isLeft ? missing.join('\n') : '');
    setState(isLeft ? 'missing' : 'ready');
    if (isLeft) return;
    onClose();
    if (missing.length > 0) onMissing?.(missing);
  }

  return (
    <TeacherModal isOpen={isOpen} title="Bulk Import" onClose={onClose}>
      <p>Use a space, line break or a comma to separate your words.</p>
      <textarea
        // biome-ignore lint/a11y/noAutofocus: the dialog is there to type in
        autoFocus
        className={cx(panelBody, field)}
        aria-label="Words"
        {...asTyped}
        value={text}
        readOnly={state === 'looking'}
        onChange={({ target }) => {
          setText(target.value);
          setState('ready');
        }}
      />
      <div role="alert">
        {state === 'failed' && <p className={warning}>The words could not be looked up. Please try again.</p>}
        {state === 'missing' && (
          <p className={warning}>We do not have these words. Is their spelling right?</p>
        )}
      </div>
      <div className={actions}>
        <Button onClick={onClose}>Cancel</Button>
        <Button variant="contained" disabled={state === 'looking'} onClick={importWords}>
          Import
        </Button>
      </div>
    </TeacherModal>
  );
}
