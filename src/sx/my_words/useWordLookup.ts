import { type Dispatch, type SetStateAction, useState } from 'react';
import { useRequest } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import { convertFoundWords, type ListWord, lookupBulkWords } from '../../my_words';

/** The field in which a student writes one word after the other. */
export function useWordLookup(
  text: string,
  setText: Dispatch<SetStateAction<string>>,
  onFound: (words: ListWord[]) => void,
) {
  const { locale, accent } = LocaleContext.use();
  const lookUp = useRequest(lookupBulkWords);
  const [message, setMessage] = useState('');
  const [refused, setRefused] = useState<string>();

  /** True when nothing is left in the field that belongs into the list. */
  async function submit() {
    const name = text.trim();
    if (name === '') return true;
    try {
      const words = convertFoundWords((await lookUp({ names: [name], locale, accent })).lookupBulkWords);
      setMessage(words.length > 0 ? '' : 'This word is not available.');
      setRefused(words.length > 0 ? undefined : name);
      if (words.length === 0) return false;
      onFound(words);
      setText((now) => (now.trim() === name ? '' : now)); // the next word may stand there already
      return true;
    } catch (error) {
      console.error(`Looking up a word: ${(error as Error).message}`);
      setMessage('That did not work. Please try again.');
      return false;
    }
  }
  return { message, submit, isRefused: text.trim() === refused };
}
