import { useState } from 'react';
import { useRequest } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';
import { convertFoundWords, type ListWord, lookupBulkWords } from '../model';

/** The field in which a student writes one word after the other. */
export function useWordLookup(onFound: (words: ListWord[]) => void) {
  const { locale, accent } = LocaleContext.use();
  const lookUp = useRequest(lookupBulkWords);
  const [text, setText] = useState('');
  const [message, setMessage] = useState('');
  const [isLooking, setIsLooking] = useState(false);

  async function submit() {
    const name = text.trim();
    if (name === '' || isLooking) return;
    setIsLooking(true);
    try {
      const words = convertFoundWords((await lookUp({ names: [name], locale, accent })).lookupBulkWords);
      if (words.length > 0) {
        onFound(words);
        setText('');
      }
      setMessage(words.length > 0 ? '' : 'This word is not available.');
    } catch (error) {
      console.error(`Looking up a word: ${(error as Error).message}`);
      setMessage('That did not work. Please try again.');
    }
    setIsLooking(false);
  }
  return { text, setText, message, isLooking, submit };
}
