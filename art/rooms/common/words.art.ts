import store from '../../../service/seeds/words.tsv?raw';
import type { Art } from '../../making/asset';
import { file } from '../../making/file';
import { bannedWords, listLicences } from './bannedWords';

const learnt = store
  .trim()
  .split('\n')
  .map((line) => (line.split('\t', 1)[0] ?? '').toLowerCase());

/** One word a line, sorted: the engine finds them by halving. */
function wordFile(words: readonly string[]) {
  const text = () => [...words].sort().join('\n');
  return file(text, text);
}

export default {
  'en_au_banned_words.txt': wordFile(bannedWords(learnt)),
  'en_au_banned_words.license.txt': file(listLicences, listLicences),
  'en_au_dictionary.txt': wordFile(learnt),
} satisfies Art;
