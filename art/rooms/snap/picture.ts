import { at, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { button, progress } from '../../drawing/signs';
import { hole } from '../vaveriza/parts';
import { type Out, vaveriza } from '../word_in_sentence/figure';
import { type Garden, garden } from './gardens';
import { magnifier, panels, post } from './poster';

const SCHOOL = { font: 'ABeeZee' } as const;

/** The poster as the game builds it: two panels on two pencils. */
const poster = (word: string, size: number) =>
  at(
    75 + 128,
    335,
    at(50, 188, post()) +
      at(275, 188, post()) +
      panels() +
      at(145, 15, magnifier()) +
      text(184, 113 + 56.5 + size * 0.35, word, size, C.slate, SCHOOL),
  );

type Question = { place: Garden; wanted: string; found: string; who: Out; share: number; size?: number };

export const QUESTIONS: readonly Question[] = [
  { place: 'summer', wanted: 'garden', found: 'garden', who: { kind: 0 }, share: 0.3 },
  {
    place: 'winter',
    wanted: 'snow',
    found: 'slow',
    who: { kind: 2, fur: '#D05757', horn: '#943737' },
    share: 0.5,
  },
  {
    place: 'beach',
    wanted: 'shell',
    found: 'shell',
    who: { kind: 1, fur: '#E5693E', horn: '#B54526' },
    share: 0.7,
  },
  { place: 'autumn', wanted: 'leaf', found: 'loaf', who: { kind: 3, fur: '#CD6035' }, share: 0.9 },
];

/** The game in play: does the card show the poster's word? */
export function picture({ place, wanted, found, who, share, size = 75 }: Question) {
  return [
    garden(place),
    at(650 + 128, 550, hole(), 0.75),
    poster(wanted, size),
    at(575 + 128 + 273 * 0.75, 240 + 462 * 0.75, vaveriza(who), 0.75),
    text(724 + 184, 448 + 56.5 + size * 0.35, found, size, C.slate, SCHOOL),
    progress(0, 1280, share) +
      button(1146, 17, 52, 3.5, 'notes', C.blue, 25) +
      button(1218, 17, 52, 3.5, 'pause', C.blue, 25),
  ].join('');
}
