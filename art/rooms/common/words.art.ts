import type { Art } from '../../making/asset';
import { file } from '../../making/file';
import { bannedWords } from './bannedWords';
import { dictionary } from './dictionary';

/** One word a line, sorted: the engine finds them by halving. */
function wordFile(words: string) {
  const text = () => words.trim().split(/\s+/).sort().join('\n');
  return file(text, text);
}

export default {
  'en_au_banned_words.txt': wordFile(bannedWords),
  'en_au_dictionary.txt': wordFile(dictionary),
} satisfies Art;
