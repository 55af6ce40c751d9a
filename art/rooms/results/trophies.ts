import { at, fill, flip, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, leaf, oval, star } from '../../drawing/shapes';
import { trophy } from '../../drawing/things';

/** All trophies stand at one place in their box, since the game puts one in place of another. */
export const TROPHY_BOX = [300, 390] as const;
const inBox = (body: string) => at(5, 52, body, 1.32);

const SILVER = '#c3cad8';
const BRONZE = '#cd8449';

/** Worth shows in the crest too: none, a round stud, pointed leaves. */
export const bronzeTrophy = () => inBox(trophy(BRONZE));
export const silverTrophy = () => inBox(shape(oval(110, 10, 15), SILVER, 4) + trophy(SILVER));
export const goldTrophy = () =>
  inBox(
    shape(leaf(72, 22, 44, 28, -44) + leaf(110, 20, 46, 28, 0) + leaf(148, 22, 44, 28, 44), '#ffe27a', 5) +
      trophy(C.gold),
  );

const sketched = (d: string, width = 5, dash = '15 10') =>
  `<path d="${d}" fill="none" stroke="${mix(C.denim, C.white, 0.35)}" stroke-width="${width}" stroke-dasharray="${dash}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The trophy that is still to be won: someone has begun to draw it. */
export function sketchedTrophy() {
  const handle = 'M50 38C-14 30 -8 136 66 146M52 62C22 58 24 108 62 122';
  const cup = 'M46 38H174Q176 172 110 172T46 38Z';
  const parts = [cup, box(38, 14, 144, 24, 11), box(66, 196, 88, 22, 9), box(46, 218, 128, 32, 8)];
  return inBox(
    [
      sketched(handle) +
        at(
          220,
          0,
          flip(() => sketched(handle)),
        ),
      sketched('M98 174V194M122 174V194', 5, '9 8'),
      fill(parts.join(''), C.white, 0.72),
      parts.map((part) => sketched(part)).join(''),
      sketched(star(110, 88, 36), 4, '9 7'),
      at(170, 140, drawingPencil(), 0.92, -144),
    ].join(''),
  );
}

/** Its point is at (0, 0) and it stands below. */
const drawingPencil = () =>
  shape('M-13 -30L0 0L13 -30Z', C.cream, 3, { line: 9 }) +
  fill('M-5 -11L0 0L5 -11Z', C.dusk) +
  shape(box(-14, -112, 28, 84, 3), C.gold, 6, { line: 9 }) +
  shape(box(-14, -130, 28, 22, 8), C.coral, 4, { line: 9 }) +
  stroke('M-4 -100V-38', mix(C.gold, C.white, 0.5), 5);
