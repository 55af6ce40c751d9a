import { at, clip, fade, fill, shape, stroke } from '../../../drawing/paint';
import { C, lineOf } from '../../../drawing/palette';
import {
  bookHouse,
  cloud,
  cypress,
  flower,
  tuft as grass,
  hill,
  ruled,
  tree,
} from '../../../drawing/scenery';
import { leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { drawRig } from '../../../rigging/preview';
import { ELDER } from '../../elder/figure';
import { crown, face, TOP } from './tuft';
import { only } from './wearing';

const HAIR = '#F3F1FA';
const ROBE = '#5B4AA6';
const SKIN = '#86B79B';

/** From his cheeks down to the grass; (0, 0) is his chin. */
const BEARD =
  'M-136 -122C-168 -30 -176 90 -216 172C-250 236 -300 262 -362 272C-310 308 -246 302 -204 290C-192 314 -130 320 -96 300C-70 328 -20 328 0 304C20 328 70 328 96 300C130 320 192 314 204 290C246 302 310 308 362 272C300 262 250 236 216 172C176 90 168 -30 136 -122C110 -70 70 -66 0 -64C-70 -66 -110 -70 -136 -122Z';
const STRANDS =
  'M-140 -40C-150 60 -176 170 -240 240M-160 120C-186 190 -224 236 -284 262M140 -40C150 60 176 170 240 240M160 120C186 190 224 236 284 262M-140 232Q-158 270 -196 284M140 232Q158 270 196 284M-64 254Q-74 280 -98 296M64 254Q74 280 98 296M0 258V296M-100 -50Q-112 -20 -116 20M100 -50Q112 -20 116 20';

const cup = () =>
  stroke('M44 -34C84 -40 84 16 38 12', lineOf(C.coral), 22) +
  stroke('M44 -34C84 -40 84 16 38 12', C.coral, 11) +
  shape('M-54 -50H54C54 10 34 38 18 40H-18C-34 38 -54 10 -54 -50Z', C.coral, 7, {
    inside: fill(
      oval(-28, -18, 8) + oval(6, -14, 8) + oval(36, -20, 8) + oval(-10, 14, 8) + oval(22, 14, 8),
      C.white,
      0.85,
    ),
  }) +
  shape(oval(0, -50, 54, 14), C.white, 0, { line: 9 }) +
  fill(oval(0, -48, 43, 9), '#B0703D');

/** Tuft's face in the hair that he has parted; his antlers and ears have found ways of their own. */
const guest = () => {
  const gap =
    'M0 46C-78 48 -116 100 -112 160C-108 214 -58 240 0 240C58 240 108 214 112 160C116 100 78 48 0 46Z';
  const size = 0.66;
  const foot = 66 - TOP * size;
  return [
    stroke(gap, '#CFC8DE', 12) + fill(gap, '#A79BC0'),
    at(0, foot, crown({ ears: -14, antlers: 10 }), size),
    clip(
      gap,
      at(
        0,
        foot,
        shape(pebble(0, TOP, 330, 500, 0.56), C.fur, 12) + face({ eyes: 'shut', mouth: 'wavy' }),
        size,
      ) + fill(oval(-70, 164, 17, 11) + oval(70, 164, 17, 11), C.coral, 0.6),
    ),
    shape(
      leaf(-8, 64, 60, 26, 222, 0.2) + leaf(8, 64, 66, 26, 140, -0.2) + leaf(0, 58, 54, 24, 178),
      HAIR,
      4,
      { shade: 0.14, line: 7 },
    ),
  ].join('');
};

/** Page 4: very near, in the sun. */
export function inTheBeard() {
  const air = fade(C.sky, '#DDF3F0', 0, 460);
  const fields = '-20,330 240,286 520,330 820,290 1220,334';
  const [x, chin] = [580, 476];
  const head = (slots: string) =>
    at(
      x,
      chin + 318,
      drawRig(
        only(ELDER, slots),
        {
          head: { rot: -4 },
          earL: { rot: 34 },
          earR: { rot: -34 },
          hat: { x: 20, y: -70, rot: 17 },
          quill: { rot: 20 },
          brows: { y: -8 },
        },
        { eyes: 'glad', mouth: 'wide' },
      ),
      0.94,
    );
  return [
    air.def + fill('M0 0H1200V800H0Z', air.url) + cloud(190, 120, 0.9) + cloud(1020, 96, 0.7, 0.8),
    hill('-20,270 200,216 470,272 760,206 1220,272', C.haze, '#a4dcd2'),
    hill(fields, C.vale, '#86cc98') + ruled(fields, 0.35),
    many('60,322,.6 1150,330,.6 1110,324,.46', (left, y, s) => cypress(left, y, s, '#74c48d')),
    bookHouse(980, 424, 0.92, C.orange) + tree(1110, 428, 0.8) + tree(130, 430, 0.7, '#5cb768'),
    hill('-20,440 260,404 640,430 960,400 1220,436', C.meadow, '#4c9f58', 800),
    many('80,560,1.1 1080,600,1.2 970,520,.8 160,740,1.3', (left, y, s) => grass(left, y, s, '#5fb45f')),
    fill(oval(x + 40, 776, 430, 26), C.dusk, 0.2),
    shape(pebble(x, 416, 560, 350, 0.72, 0.92), ROBE, 16),
    shape(oval(x - 274, 712, 52, 62) + oval(x + 274, 712, 52, 62), '#7A4A33', 8),
    fill(oval(x - 276, 712, 30, 40) + oval(x + 272, 712, 30, 40), '#96634A'),
    shape(limb(`${x - 190},540 ${x - 290},600 ${x - 346},530`, 46, 40), ROBE, 9),
    shape(limb(`${x + 190},540 ${x + 290},606`, 46) + limb(`${x + 290},606 ${x + 226},656`, 46, 40), ROBE, 9),
    head('earL earR head'),
    at(x, chin, shape(BEARD, HAIR, 14, { shade: 0.14, inside: stroke(STRANDS, '#CFC8DE', 6) }) + guest()),
    // one hand holds the tea, the other his side
    at(x - 384, 446, cup(), 1, -22) + shape(pebble(x - 356, 464, 66, 64, 0.6), SKIN, 6),
    shape(pebble(x + 200, 624, 66, 64, 0.6), SKIN, 6),
    many('140,350,13 196,324,17 244,360,11 112,394,9', (left, y, r) =>
      shape(pebble(left, y - r, r * 1.5, r * 2.2, 0.66), '#C98148', 3, { line: 6 }),
    ),
    head('hat quill brows eyes mouth moustache'),
    stroke('M452 196Q424 210 416 240M440 150Q400 168 386 206', C.white, 8, 0.9),
    many('70,740,0 1010,740,1 1120,700,2 950,650,0', (left, y, i) =>
      flower(left, y, 1.4, [C.white, C.coral, C.gold][i] ?? C.white),
    ),
  ].join('');
}
