import { at, fill, shape, stroke, text } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval, pebble } from '../../drawing/shapes';
import { HEIGHT, share, smooth, WIDTH } from '../film';
import { still } from '../still';
import { rescuer, slip, spoon } from './cast';
import { REPORT } from './desert';
import { isTalking } from './script';

const WALL = '#2F4468';

const lighthouse = () =>
  fill('M-26 0L-17 -130H17L26 0Z', '#F5EBDD') +
  fill('M-24 -30L-22 -56H22L24 -30ZM-20 -84L-19 -108H19L20 -84Z', C.wrong) +
  fill(box(-22, -138, 44, 10, 3) + box(-14, -162, 28, 26, 4), '#3D4D6E') +
  fill(oval(0, -149, 9), C.gold) +
  fill('M-20 -160L0 -182L20 -160Z', C.wrong);

const room = still({ width: WIDTH, height: HEIGHT }, () => {
  const planks = Array.from({ length: 9 }, (_, i) => `M0 ${i * 84}H${WIDTH}`).join('');
  const dials = [0, 1, 2].map((i) =>
    at(
      196 + i * 104,
      388,
      shape(oval(0, 0, 38), '#F3E6C8', 4, { line: 9 }) + stroke(`M0 6L${[-14, 4, 18][i]} -22`, C.wrong, 6),
    ),
  );
  return [
    fill(`M0 0H${WIDTH}V${HEIGHT}H0Z`, WALL) + stroke(planks, mix(WALL, C.dusk, 0.35), 5),
    // the harbour
    shape(box(690, 70, 470, 300, 20), '#8A5F4A', 10),
    `<g>${fill(box(712, 92, 426, 256, 8), '#A9DDEB')}${fill('M712 262H1138V348H712Z', '#3F93BE')}${at(1050, 268, lighthouse(), 0.9)}${fill('M980 268H1138V284H980Z', '#8C7A68')}${stroke('M740 292H800M850 316H930M760 332H800', '#BFE6F0', 5)}${fill('M800 268H900L880 290H818Z', C.coral)}${fill('M846 262V190L894 256Z', C.white)}</g>`,
    stroke('M925 92V348', '#8A5F4A', 12),
    // the radio
    shape(box(130, 150, 370, 400, 24), '#54729A', 12),
    shape(box(164, 184, 302, 124, 14), '#24344F', 5, { line: 9 }),
    stroke('M176 246H220L236 214L258 284L280 230L296 246H454', '#7FE0C0', 6),
    dials.join(''),
    fill(oval(184, 476, 12) + oval(226, 476, 12), C.gold) + fill(oval(268, 476, 12), C.right),
    text(315, 177, 'HARBOUR', 24, '#DCE9F5', { font: 'Lato Black' }),
  ].join('');
});
const desk = still({ width: WIDTH, height: HEIGHT }, () =>
  [
    shape(`M-30 560H${WIDTH + 30}V${HEIGHT + 30}H-30Z`, '#9A6547', 14),
    stroke(`M0 628H${WIDTH}`, mix('#9A6547', C.dusk, 0.3), 5),
    at(
      1090,
      590,
      shape(pebble(0, -84, 100, 88, 0.6), C.white, 7) + stroke('M50 -56Q88 -50 48 -16', C.white, 13),
    ),
  ].join(''),
);

const SEEN = 3.4; // he has read the slip twice
const UP = 4.6; // they are ready

/** What is written is what they go by. */
export function station(time: number) {
  const up = smooth(share(time, UP, UP + 0.35));
  const look: [number, number] = time < SEEN ? [-0.5, 0.9] : time < UP ? [0.1, 0.1] : [0.9, -0.1];
  const crew = [1010, 1160].map((x, i) =>
    at(
      x,
      650 + (1 - up) * 360,
      rescuer({
        hat: ['#FFF0C2', '#E3F1FB'][i],
        wings: [-10, 92],
        held: at(0, 0, spoon(), 1.1),
        look: [-0.8, 0],
      }),
      0.74,
    ),
  );
  return [
    room(),
    up > 0 ? crew.join('') : '',
    at(
      730,
      720,
      rescuer({
        hasHeadphones: true,
        look,
        isTalking: isTalking('station', 'station', time),
        wings: [30, 10],
      }),
      1.12,
    ),
    desk(),
    at(404, 560, slip(REPORT), 0.8, -4),
  ].join('');
}
