import { at, clip, fill, shape, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box, curve, type Point } from '../../drawing/shapes';
import { points, tile } from '../../drawing/tiles';
import { hero } from '../../rooms/avatar/hero';
import { MOVES } from '../../rooms/avatar/moves';
import { kalimba, rustle, swoosh, thud } from '../../sounding/instruments';
import type { Entry } from '../../sounding/samples';
import { step } from '../../sounding/scale';
import { pencil } from '../cast';
import { between, HEIGHT, type Shot, share, smooth, WIDTH } from '../film';
import { still } from '../still';
import { page } from './page';

/** The sounds of one word, and when each of them drops in. */
const SOUNDS = [
  { spelling: 'sh', time: 0.4, x: 300, worth: 'rare' },
  { spelling: 'i', time: 1.2, x: 640, worth: 'common' },
  { spelling: 'p', time: 2, x: 980, worth: 'mythic' },
] as const;
const JOINED = 3.3;
const WRITTEN = 3.7;
const LEAVES = 3.9; // the student hops off the page, to fetch the ship
const SAILS = 4.3;

const tiles = SOUNDS.map(({ spelling, worth }) =>
  still({ width: 280, height: 280, x: -140, y: -268 }, () =>
    at(-128, -256, tile(spelling, worth) + points(1)),
  ),
);

function soundTile(index: number, time: number) {
  const { time: start, x } = SOUNDS[index] ?? SOUNDS[0];
  const fall = share(time, start, start + 0.3);
  if (fall === 0) return '';
  const hop = Math.sin(Math.PI * share(time, start + 0.3, start + 0.6)) * 46;
  const squash = Math.sin(Math.PI * share(time, start + 0.24, start + 0.42)) * 0.14;
  const together = smooth(share(time, JOINED - 0.4, JOINED));
  const jump = Math.sin(Math.PI * share(time, JOINED, JOINED + 0.35)) * 50;
  const place = [between(x, 640 + (index - 1) * 252, together), between(-40, 330, fall ** 2) - hop - jump];
  return `<g transform="translate(${place}) scale(${1 + squash} ${1 - squash})">${tiles[index]?.()}</g>`;
}

/** Where the tiles will land: what the film is about is seen before it begins. */
const place = still(
  { width: 280, height: 280, x: -140, y: -268 },
  () =>
    fill(box(-122, -250, 244, 244, 34), C.gold, 0.1) +
    `<g stroke-dasharray="2 26">${stroke(box(-122, -250, 244, 244, 34), C.gold, 9, 0.9)}</g>`,
);
const emptyPlaces = (time: number) =>
  SOUNDS.filter((sound) => time < sound.time + 0.3)
    .map(({ x }) => at(x, 330, place()))
    .join('');

/** Waves to whoever watches, cheers the word, and is off. */
function student(time: number) {
  const gone = share(time, LEAVES, LEAVES + 0.8);
  if (gone === 1) return '';
  const hops = 90 * Math.abs(Math.sin(Math.PI * 3 * gone));
  const move = time < 2 ? hero(MOVES.Wave01, time + 0.6) : hero(MOVES.Idle, time);
  const figure = time > JOINED ? hero(MOVES.Victory01, time - JOINED + 0.1) : move;
  return at(between(640, -200, gone), 690 - hops, figure, 0.5);
}

const sail = () =>
  stroke('M0 10V-190', C.earth, 12) +
  shape('M12 -180Q130 -120 118 -24H12Z', C.white, 8, {
    inside: stroke('M0 -130H140M0 -90H140M0 -50H140', '#c6d3e0', 4),
  }) +
  shape('M-10 -150Q-96 -100 -88 -24H-10Z', C.gold, 6) +
  shape('M0 -196L52 -214L0 -232Z', C.coral, 3, { line: 8 });
const hull = () =>
  shape('M-170 0H170Q150 92 90 92H-90Q-150 92 -170 0Z', C.wrong, 11, {
    inside: fill('M-200 0H200V26H-200Z', C.white, 0.85),
  });
const rig = still({ width: 400, height: 360, x: -200, y: -250 }, sail);
const body = still({ width: 400, height: 140, x: -200, y: -20 }, hull);

const sea = (time: number, y: number, colour: string, pace: number) => {
  const points = Array.from(
    { length: 24 },
    (_, i): Point => [-60 + i * 62, y + 9 * Math.sin(i * 1.3 + time * pace)],
  );
  return fill(`${curve(points)}V${HEIGHT}H-60Z`, colour);
};

/** Three sounds make a word, and the word comes sailing by. */
export const lesson: Shot = {
  seconds: 8.2,
  picture(time) {
    const flood = 190 * smooth(share(time, SAILS - 0.5, SAILS + 0.3));
    const x = between(-260, WIDTH * 0.56, smooth(share(time, SAILS, 6.6)));
    const roll = 4 * Math.sin(time * 3);
    const line = share(time, WRITTEN - 0.2, WRITTEN + 0.4);
    const underline = `M262 374Q640 352 ${between(262, 1018, line)} ${between(374, 368, line)}`;
    const ship =
      rig() +
      clip('M-400 -600H400V20H-400Z', at(-104, 66, hero(MOVES.Wave01, (time - 5) % 2.2), 0.34)) +
      body();
    return [
      page(),
      emptyPlaces(time),
      line > 0 ? stroke(underline, C.gold, 12) : '',
      SOUNDS.map((_, i) => soundTile(i, time)).join(''),
      line > 0 && line < 1 ? at(between(262, 1018, line) + 44, 306, pencil(), 0.9, 212) : '',
      student(time),
      sea(time, HEIGHT + 20 - flood, '#8fd3ee', 2.2),
      at(x, HEIGHT - 48 - flood * 0.62, ship, 0.85, roll),
      sea(time + 2, HEIGHT + 50 - flood * 0.9, '#4fb3e0', -2.8),
    ].join('');
  },
  sounds: () => [
    ...SOUNDS.flatMap(({ time }, i): Entry[] => [
      [time + 0.26, thud(130, 0.2), 0.5],
      [time + 0.28, kalimba(step(i * 2), 0.9), 0.8],
    ]),
    ...[0, 2, 4].map((note): Entry => [JOINED, kalimba(step(note), 1), 0.6]),
    [WRITTEN - 0.2, rustle(0.6, 4, 3200), 0.4],
    [SAILS, swoosh(1.6, 300, 900), 0.4],
  ],
};
