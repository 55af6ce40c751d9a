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

  async function submit() {
    const name = text.trim();
    if (name === '') return;
    try {
      const words = convertFoundWords((await lookUp({ names: [name], locale, accent })).lookupBulkWords);
      setMessage(words.length > 0 ? '' : 'This word is not available.');
      if (words.length === 0) return;
      onFound(words);
      setText((now) => (now.trim() === name ? '' : now)); // the next word may stand there already
    } catch (error) {
      console.error(`Looking up a word: ${(error as Error).message}`);
      setMessage('That did not work. Please try again.');
    }
  }
  return { message, submit };
}
