import { at, fill, soft, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { box, oval } from '../../../drawing/shapes';
import { glassFromAbove, PAINTS, potFromAbove, sign } from './things';
import { brush, drop, zozirezi } from './zozirezi';

const BLUSH = '#F07FA8';

const blot = (x: number, y: number, r: number, colour: string) =>
  fill(
    oval(x, y, r, r * 0.86) +
      [10, 70, 130, 200, 250, 310]
        .map((a, i) =>
          oval(
            x + Math.cos(a / 57.3) * r * (1.1 + (i % 3) * 0.24),
            y + Math.sin(a / 57.3) * r * (1 + (i % 2) * 0.4),
            r * (0.34 - (i % 3) * 0.08),
          ),
        )
        .join(''),
    colour,
    0.9,
  );

/** From right above: three signs, six arms and a rain of paint. */
export const putRight = () => {
  const boards = Array.from({ length: 9 }, (_, i) => {
    const y = i * 92 - 14;
    const tone = ['#E0B681', '#DBAE77', '#E5BD8A'][i % 3] ?? '#E0B681';
    const joint = 160 + ((i * 397) % 900);
    return (
      soft(box(-20, y, 1240, 92), tone, 4) +
      stroke(`M${joint} ${y}v92`, '#A87845', 4) +
      fill(
        oval(joint - 14, y + 20, 4) +
          oval(joint - 14, y + 72, 4) +
          oval(joint + 14, y + 20, 4) +
          oval(joint + 14, y + 72, 4),
        '#8C6038',
      )
    );
  });
  const lying = (
    x: number,
    y: number,
    s: number,
    turn: number,
    lines: readonly string[],
    colour: string,
    slip: readonly [number, number],
    width: number,
  ) =>
    at(x + 14, y + 18, fill(box((-width / 2) * s, -162 * s, width * s, 324 * s, 16), C.dusk, 0.2), 1, turn) +
    at(x, y, sign(lines, { colour, slip, width }), s, turn);
  const signs = [
    [222, 206, 222, 140],
    [978, 206, 222, 140],
    [600, 664, 222, 128],
    [148, 640, 110, 110],
    [1070, 650, 84, 84],
  ] as const;
  const isOnSign = (x: number, y: number) =>
    signs.some(([left, top, wide, high]) => Math.abs(x - left) < wide && Math.abs(y - top) < high);
  const rain = Array.from({ length: 90 }, (_, i) => {
    const angle = i * 2.4;
    const reach = 190 + ((i * 67) % 400);
    const [x, y] = [600 + Math.cos(angle) * reach * 1.3, 350 + Math.sin(angle) * reach];
    const colour = [PAINTS.blue, PAINTS.red, PAINTS.purple][i % 3] ?? C.gold;
    return isOnSign(x, y) ? '' : drop(x, y, 7 + ((i * 5) % 4) * 2.6, colour, (angle * 180) / Math.PI + 90);
  });
  return [
    ...boards,
    blot(330, 470, 24, PAINTS.blue) +
      blot(70, 420, 20, PAINTS.red) +
      blot(1130, 430, 24, PAINTS.purple) +
      blot(600, 60, 20, PAINTS.red) +
      blot(900, 470, 18, PAINTS.blue),
    lying(222, 206, 0.74, -4, ['BOAT', 'TRIPS'], PAINTS.blue, [0, 0], 530),
    lying(978, 206, 0.74, 4, ['HOT', 'SOUP'], PAINTS.red, [1, 2], 500),
    lying(600, 664, 0.68, -1.5, ['PLEASE', 'RING'], PAINTS.purple, [1, 0], 590),
    potFromAbove(148, 640, 92) + glassFromAbove(1056, 660, 60),
    ...rain,
    fill(oval(618, 400, 132, 136), C.dusk, 0.2),
    at(
      600,
      576,
      zozirezi({
        skin: BLUSH,
        says: 'oops',
        look: [-0.3, 0.9],
        arms: [
          { way: '-50,-270 -150,-300 -170,-420 -236,-470', holds: brush(PAINTS.blue), turn: -64 },
          { way: '-50,-210 -170,-190 -240,-240 -316,-220', holds: brush(PAINTS.blue), turn: -34 },
          { way: '50,-270 150,-300 170,-420 236,-470', holds: brush(PAINTS.red), turn: 64 },
          { way: '50,-210 170,-190 240,-240 316,-220', holds: brush(PAINTS.red), turn: 34 },
          { way: '50,-150 170,-110 290,-90 350,-10', holds: brush(PAINTS.purple), turn: 236 },
          { way: '-50,-150 -170,-110 -290,-90 -350,-10', holds: brush(PAINTS.purple), turn: 124 },
        ],
      }),
      0.76,
    ),
  ].join('');
};
