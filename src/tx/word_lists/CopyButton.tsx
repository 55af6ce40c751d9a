import { useState } from 'react';
import { useRequest } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import { css } from '../../core_styles/style';
import {
  convertWordList,
  findCustomWordList,
  saveCustomWordList,
  shownWords,
  toParams,
} from '../../my_words';
import { textButton } from '../theme';
import { LabeledFAIcon } from '../widgets';

const LONGEST_NAME = 193; // with " - Copy" the service still takes it
const cell = css({ display: 'inline-flex', minWidth: 76 });

type Props = {
  list: { id: string; name: string };
  onCopied: () => void;
  onFailed: () => void;
};

/** Makes a list of one's own with the same words. */
export function CopyButton({ list, onCopied, onFailed }: Props) {
  const [state, setState] = useState<'ready' | 'copying' | 'copied'>('ready');
  const { locale, accent } = LocaleContext.use();
  const find = useRequest(findCustomWordList);
  const save = useRequest(saveCustomWordList);

  async function copy() {
    const { findCustomWordList: found } = await find({ id: list.id, locale, accent });
    if (!found) throw new Error('The list is gone.');
    const whole = convertWordList(found);
    const name = `${whole.name.slice(0, LONGEST_NAME)} - Copy`;
    const params = { ...toParams(whole, shownWords(whole)), id: crypto.randomUUID(), name };
    await save({ params: { ...params, status: 'Private' } });
  }
  function onClick() {
    setState('copying');
    copy().then(
      () => {
        setState('copied');
        onCopied();
      },
      (error: Error) => {
        console.error(`Copying a word list: ${error.message}`);
        setState('ready');
        onFailed();
      },
    );
  }
  return (
    <span className={cell} role="status">
      {state === 'copied' && 'Copied!'}
      {state === 'ready' && (
        <button type="button" className={textButton} aria-label={`Copy ${list.name}`} onClick={onClick}>
          <LabeledFAIcon iconName="copy" label="Copy" />
        </button>
      )}
    </span>
  );
}
