// The printing press of the Evening Blot, and the room round it.
import { fill, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { box, limb, oval } from '../../../drawing/shapes';

const IRON = '#5A6288';
const WOOD = '#9A6A4C';

/** An iron arm that presses paper on letters. It stands on (0, 0), 420 high and 380 wide. */
export const press = () =>
  [
    shape(box(-150, -60, 44, 60, 6) + box(106, -60, 44, 60, 6), mix(IRON, C.dusk, 0.3), 6, { line: 10 }),
    shape(limb('-128,-60 -128,-220 -110,-330', 20, 18) + limb('128,-60 128,-220 110,-330', 20, 18), IRON, 7, {
      line: 11,
    }),
    shape(box(-26, -330, 52, 150, 8), '#C3CBDA', 6, {
      line: 10,
      inside: stroke('M-40 -300L40 -318M-40 -274L40 -292M-40 -248L40 -266M-40 -222L40 -240', '#8791A8', 7),
    }),
    shape(box(-92, -196, 184, 36, 8), mix(IRON, C.white, 0.2), 7, { line: 10 }),
    shape(
      'M-146 -318Q-120 -392 0 -400Q120 -392 146 -318Q148 -300 130 -300H-130Q-148 -300 -146 -318Z',
      IRON,
      9,
      { line: 11, inside: fill(oval(0, -346, 21), C.gold) },
    ),
    shape(box(-190, -124, 380, 30, 6), '#C3CBDA', 5, { line: 10 }),
    shape(box(-176, -96, 352, 38, 6), WOOD, 6, { line: 10 }),
    shape(limb('20,-214 110,-236 196,-262', 10, 9), IRON, 4, { line: 9 }) +
      shape(limb('176,-256 222,-270', 13), C.coral, 4, { line: 9 }),
  ].join('');

const CLOTH = '#FBF6EA';
/** As over a parrot's cage: it hangs from the top of the press. */
export const teaTowel = () => {
  const d =
    'M-158 -398Q0 -424 158 -398Q170 -330 160 -236Q138 -214 112 -230Q84 -206 52 -224Q20 -202 -12 -222Q-46 -200 -76 -222Q-108 -204 -134 -224Q-152 -218 -164 -232Q-172 -330 -158 -398Z';
  return (
    shape(d, CLOTH, 10, {
      line: 10,
      shade: 0.16,
      inside:
        stroke(
          'M-180 -376Q0 -402 180 -376M-180 -362Q0 -388 180 -362M-180 -250Q0 -236 180 -254M-180 -264Q0 -250 180 -268',
          '#5E93C9',
          6,
        ) +
        stroke('M-110 -420L-118 -200M-98 -420L-106 -200M104 -420L112 -200M92 -420L100 -200', '#E0707A', 6),
    }) + stroke('M-60 -380Q-70 -300 -60 -236M50 -386Q62 -300 54 -236', mix(CLOTH, C.dusk, 0.2), 5)
  );
};

export const kettle = (isHot = false) =>
  [
    isHot ? stroke('M96 -104Q118 -126 104 -150T118 -196M112 -96Q140 -112 134 -140', C.white, 8, 0.6) : '',
    stroke('M-46 -96Q-44 -152 0 -152T46 -96', lineOf('#7E6BB0'), 21) +
      stroke('M-46 -96Q-44 -152 0 -152T46 -96', '#4B4569', 10),
    shape(limb('50,-44 82,-66 92,-96', 16, 10), '#7E6BB0', 5, { line: 10 }),
    shape('M-66 0Q-86 -64 -44 -96H44Q86 -64 66 0Q0 10 -66 0Z', '#7E6BB0', 8, { line: 10 }),
    shape(oval(0, -98, 46, 11), mix('#7E6BB0', C.white, 0.2), 3, { line: 8 }) +
      shape(oval(0, -112, 10), C.gold, 2, { line: 7 }),
  ].join('');

export const cup = (colour: string = C.coral) =>
  stroke('M28 -44Q58 -46 54 -24T26 -12', lineOf(colour), 15) +
  stroke('M28 -44Q58 -46 54 -24T26 -12', colour, 7) +
  shape('M-36 -58H36Q36 -8 18 0H-18Q-36 -8 -36 -58Z', colour, 6, {
    line: 9,
    inside: fill(oval(0, -30, 8) + oval(-24, -20, 6) + oval(22, -44, 6), C.white, 0.8),
  }) +
  shape(oval(0, -58, 36, 8), '#9A5A3A', 2, { line: 7 });
