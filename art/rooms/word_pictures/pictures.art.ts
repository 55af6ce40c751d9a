import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { sticker, WORDS, type Word } from './words';

const words = Object.keys(WORDS) as Word[];

/** Each has an address of its own, `<word>` and `stickers/<word>`, since lists of words name their pictures so. */
export default {
  ...Object.fromEntries(words.map((word) => [`${word}.png`, image(200, 200, WORDS[word])])),
  ...Object.fromEntries(words.map((word) => [`stickers/${word}.png`, image(171, 171, () => sticker(word))])),
} as Art;
