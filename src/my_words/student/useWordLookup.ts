import { useState } from 'react';
import { useRequest } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import { convertFoundWords, type ListWord, lookupBulkWords } from '../model';

/** The field in which a student writes one word after the other. `onFound` may have something to say about it. */
export function useWordLookup(onFound: (words: ListWord[]) => string) {
  const { locale, accent } = LocaleContext.use();
  const lookUp = useRequest(lookupBulkWords);
  const [text, setText] = useState('');
  const [message, setMessage] = useState('');

  async function submit() {
    const name = text.trim();
    if (name === '') return;
    try {
      const words = convertFoundWords((await lookUp({ names: [name], locale, accent })).lookupBulkWords);
      setMessage(words.length > 0 ? onFound(words) : 'This word is not available.');
      if (words.length === 0) return;
      setText((now) => (now.trim() === name ? '' : now)); // the next word may stand there already
    } catch (error) {
      console.error(`Looking up a word: ${(error as Error).message}`);
      setMessage('That did not work. Please try again.');
    }
  }
  function write(next: string) {
    setText(next);
    setMessage('');
  }
  return { text, write, message, submit };
}
