import { at, fill } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { cloud, cypress, hill, ruled, tree } from '../../../drawing/scenery';
import { oval } from '../../../drawing/shapes';
import { boy, dripping, goat, sailor } from './cast';
import { air, houses, sunlight } from './places';
import { PAINTS, sign } from './things';
import { brush, drop, zozirezi } from './zozirezi';

/** Nobody says a word. */
export const nobodySmiles = () => {
  const crest = '-20,330 180,270 400,300 640,276 880,316 1060,286 1230,320';
  const shadow = (x: number, y: number, width: number) =>
    fill(oval(x + width * 0.5, y + 3, width, width * 0.1), '#4A4470', 0.22);
  return [
    air('#8FA9CC', '#F6E3D0', 300) + sunlight(60, 250, 420, '#FFE9C8'),
    cloud(300, 90, 0.9, 0.55) + cloud(700, 66, 0.6, 0.45) + cloud(1040, 106, 1, 0.55),
    hill('-20,250 200,206 460,240 720,196 960,236 1230,196', '#B9C9D6', '#A9BDC2', 340),
    hill(crest, '#A5C09C', '#7FA48A', 800) + ruled(crest, 0.25),
    houses('1000,314,.5 1092,306,.58') + cypress(924, 312, 0.5, '#7FA38B') + tree(1172, 304, 0.38, '#7FA38B'),
    // the goats go home over the hill
    ...[
      [60, 316, 0.24, 2],
      [158, 306, 0.27, 0],
      [268, 316, 0.3, 1],
      [396, 330, 0.34, 3],
    ].map(
      ([x = 0, y = 0, s = 0, coat = 0]) =>
        shadow(x, y, 90 * s * 1.4) +
        at(x, y, goat({ gait: 'walking', mood: 'sad', look: [-0.4, 0.9], droop: 1, coat }), s),
    ),
    hill('-20,452 300,436 640,446 960,430 1230,448', '#E4D2B2', '#B99C80', 800),
    at(236, 396, sign(['BOAT', 'TRIPS'], { width: 530, posts: 130 }), 0.42),
    at(600, 390, sign(['PLEASE', 'RING'], { colour: PAINTS.purple, width: 590, posts: 130 }), 0.42),
    at(964, 392, sign(['HOT', 'SOUP'], { colour: PAINTS.red, width: 500, posts: 130 }), 0.42),
    // eleven towels in a row, eleven puddles
    ...Array.from({ length: 11 }, (_, i) => {
      const x = i < 5 ? 56 + i * 98 : 738 + (i - 5) * 86;
      const y = 606 + Math.abs(i - 5) * 4;
      return (
        fill(oval(x + 8, y + 2, 56, 10), '#86AFC4', 0.75) +
        at(
          x,
          y,
          dripping(i, [C.blue, C.coral, C.gold][i % 3] ?? C.blue, {
            mood: 'sad',
            look: [i < 5 ? 0.7 : -0.7, 0.5],
          }),
          0.265,
        ) +
        drop(x - 42, y - 30, 4, '#A9D5EA') +
        drop(x + 40, y - 16, 4, '#A9D5EA')
      );
    }),
    shadow(600, 756, 150),
    at(
      600,
      750,
      zozirezi({
        says: 'oops',
        look: [0.9, 0.9],
        lid: 0.16,
        arms: [
          { way: '-50,-140 -120,-90 -160,-40 -226,-36' },
          { way: '50,-140 120,-90 160,-40 226,-36' },
          { way: '-24,-120 -60,-50 -90,-16 -130,-14' },
          { way: '24,-120 60,-50 90,-16 130,-14' },
          {
            way: '-50,-160 -150,-130 -220,-160 -232,-230',
            holds: at(-20, 4, brush(PAINTS.blue), 1, -16) + at(18, 4, brush(C.gold), 1, 12),
            turn: -14,
          },
          {
            way: '50,-160 150,-130 220,-160 232,-230',
            holds: at(-18, 4, brush(PAINTS.red), 1, -12) + at(20, 4, brush(PAINTS.purple), 1, 16),
            turn: 14,
          },
        ],
      }),
      0.6,
    ),
    // only the boy does not look at the signs
    shadow(1050, 768, 90),
    at(1046, 766, boy('glum', { head: -3 }), 0.42),
    shadow(120, 770, 90) +
      at(
        116,
        768,
        sailor(0, { wingL: { rot: -14 }, wingR: { rot: 14 }, hat: { rot: 10, y: 4 } }, { eyes: 'sad' }),
        0.46,
      ),
    at(
      262,
      782,
      sailor(1, { wingL: { rot: -14 }, wingR: { rot: 14 }, hat: { rot: -9, y: 4 } }, { eyes: 'sad' }),
      0.46,
    ),
    fill('M0 0H1200V800H0Z', '#7C7AA8', 0.13),
  ].join('');
};
