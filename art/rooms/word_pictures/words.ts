import { at } from '../../drawing/paint';
import { home } from '../../drawing/pictures/home';
import { nature } from '../../drawing/pictures/nature';
import { work } from '../../drawing/pictures/work';

/** Every picture by its word, 200 by 200. */
export const WORDS = { ...nature, ...home, ...work } as const;
export type Word = keyof typeof WORDS;

const RIM = 7;

/** With a white rim, as a sticker that shows on every ground: 171 by 171, which the crate of a cart holds. */
export function sticker(word: Word) {
  const size = (171 - 2 * RIM) / 200;
  const rim = `<filter id="rim" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur in="SourceAlpha" stdDeviation="${RIM / 2 / size}"/><feComponentTransfer><feFuncR type="linear" slope="0" intercept="1"/><feFuncG type="linear" slope="0" intercept="1"/><feFuncB type="linear" slope="0" intercept="1"/><feFuncA type="linear" slope="40" intercept="-1"/></feComponentTransfer><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>`;
  return rim + at(RIM, RIM, `<g filter="url(#rim)">${WORDS[word]()}</g>`, size);
}
