import { at, fill, shape, stroke, text } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval } from '../../drawing/shapes';
import { between, HEIGHT, share, smooth, WIDTH } from '../film';
import { still } from '../still';
import { explorer, slip } from './cast';
import { land, REPORT } from './desert';
import { isTalking } from './script';

const FONT = 'Baloo 2 ExtraBold';

/** Half of a word, with what it once meant. */
type Piece = { letters: string; means: string; colour: string };
const piece = ({ letters, means, colour }: Piece, width: number) =>
  still({ width: width + 40, height: 260, x: -width / 2 - 20, y: -130 }, () =>
    [
      shape(box(-width / 2, -104, width, 204, 18), colour, 9, { line: 11 }),
      text(0, 16, letters, 128, C.white, { font: FONT }),
      text(0, 76, means, 40, C.white),
    ].join(''),
  );

/** A word that comes apart where it was once joined; its middle is (0, 0). */
export function joined(first: Piece, second: Piece, [left, right]: readonly [number, number]) {
  const [a, b] = [piece(first, left), piece(second, right)];
  return (apart: number) => at(-right / 2 - apart, 0, a()) + at(left / 2 + apart, 0, b());
}

const dessert = joined(
  { letters: 'des', means: 'un-', colour: '#D7596A' },
  { letters: 'sert', means: 'serve', colour: '#7A5BB8' },
  [270, 300],
);
const desert = joined(
  { letters: 'de', means: 'un-', colour: '#D7596A' },
  { letters: 'sert', means: 'join', colour: '#C98A2E' },
  [200, 300],
);

const night = still({ width: WIDTH, height: HEIGHT }, () => {
  const rings = Array.from({ length: 9 }, (_, i) => oval(1060, 620, 120 + i * 95, 80 + i * 70)).join('');
  return fill(`M0 0H${WIDTH}V${HEIGHT}H0Z`, '#1F2B4D') + stroke(rings, mix('#1F2B4D', '#7FA0D0', 0.22), 3);
});

/** She finds the letter that sent them to the pudding. */
export function closeUp(time: number) {
  const isFound = time > 2.6;
  const mark = share(time, 2.4, 2.8);
  return [
    at(-420, -500, land(), 1.7),
    at(
      860,
      1000,
      explorer(
        { arms: [30, 30], head: isFound ? 3 : -3, look: [-0.5, 0.5] },
        { look: [-0.9, 0.7], isTalking: isTalking('explorer', 'slip', time), isAmazed: isFound && time < 3 },
      ),
      1.16,
    ),
    at(
      360,
      360,
      slip(REPORT) +
        (mark > 0
          ? `<g stroke-dasharray="${420 * mark} 420">${stroke(oval(16, 21, 38, 36), C.wrong, 9)}</g>`
          : ''),
      1.08,
      -5,
    ),
  ].join('');
}

const OPENS = { dessert: 6.6, desert: 11.6 };
const gap = (time: number, at: number) => 26 * smooth(share(time, at, at + 0.25));
const SECOND = 10.4; // the other word comes, and the first makes room for it
const fallen = (time: number, start: number) => 1 - (1 - share(time, start, start + 0.3)) ** 2;

/** Two words, and why one of them has the letter twice. */
export function joins(time: number) {
  return [
    night(),
    at(
      640,
      between(-140, between(330, 190, smooth(share(time, SECOND - 0.4, SECOND))), fallen(time, 0.3)),
      dessert(gap(time, OPENS.dessert)),
    ),
    at(640, between(-140, 460, fallen(time, SECOND)), desert(gap(time, OPENS.desert))),
  ].join('');
}
