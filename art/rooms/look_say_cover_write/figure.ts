import { eyes, mouth } from '../../drawing/figures/face';
import { at, fill, flip, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../drawing/shapes';
import { type Rig, slot } from '../../rigging/rig';
import { lampLight } from './scenery';

const SKIN = '#35B5A4';
const BELLY = '#BFEBD9';
const WOOD = '#C58A58';
const BRASS = '#F0B83E';

/** The head of the bed is a book that stands open. */
const headboard = () => {
  const cover = 'M-210 0V-262Q-106 -314 0 -268Q106 -314 210 -262V0Z';
  const pages = 'M-194 0V-248Q-100 -292 0 -248Q100 -292 194 -248V0Z';
  const lines = [0, 1, 2, 3].map(
    (i) =>
      `M-176 ${-216 + i * 30}Q-100 ${-250 + i * 30} -22 ${-216 + i * 30}M176 ${-216 + i * 30}Q100 ${-250 + i * 30} 22 ${-216 + i * 30}`,
  );
  return (
    shape(cover, '#C4576B', 9) +
    shape(pages, '#F3EBD8', 8, {
      line: 6,
      inside: stroke(lines.join(''), '#A9B8CC', 5, 0.7) + fill(box(-8, -300, 16, 300), C.dusk, 0.12),
    })
  );
};

const post = (height: number, colour: string) => () =>
  shape(`M-15 0V${-height}L0 ${-height - 36}L15 ${-height}V0Z`, colour, 5, {
    line: 10,
    inside:
      fill(
        `M-20 ${-height + 2}L-8 ${-height - 6}L0 ${-height + 2}L8 ${-height - 6}L20 ${-height + 2}V-99H-20Z`,
        colour,
      ) +
      fill(
        `M-20 ${-height - 40}H20V${-height}L8 ${-height - 7}L0 ${-height}L-8 ${-height - 7}L-20 ${-height}Z`,
        C.cream,
      ) +
      fill(`M-9 ${-height - 17}L0 ${-height - 40}L9 ${-height - 17}Z`, C.dusk),
  });

const pillow = () => shape(pebble(0, -64, 372, 130, 0.5, 0.9), '#E9E4F7', 8, { shade: 0.16 });

const body = () =>
  shape(pebble(0, -190, 266, 300, 0.55, 0.8), SKIN, 14, {
    inside:
      fill(oval(0, 44, 92, 82), BELLY) +
      fill(
        oval(-70, -122, 11, 9) +
          oval(-40, -146, 8, 7) +
          oval(-92, -92, 7, 6) +
          oval(64, -134, 9, 8) +
          oval(88, -104, 6),
        '#A8F0DA',
      ) +
      fill(oval(-94, -14, 19, 12) + oval(94, -14, 19, 12), '#F7A6A0', 0.8),
  });
const ear = () => shape(leaf(0, 0, 74, 62, -74) + leaf(0, 10, 58, 44, -108), mix(SKIN, C.denim, 0.25), 6);

/** Two small teeth stand up from the lower jaw. */
const tooth = (x: number, y: number) =>
  shape(`M${x - 9} ${y}Q${x - 7} ${y - 22} ${x} ${y - 24}Q${x + 7} ${y - 22} ${x + 9} ${y}Z`, C.white, 2, {
    line: 6,
    shade: 0.1,
  });
const lips = () => tooth(-30, 11) + tooth(30, 11) + stroke('M-58 2Q0 34 58 2', C.plum, 8);
const singing = () =>
  shape(pebble(0, -14, 60, 54, 0.6), C.plum, 5, {
    line: 6,
    lit: 0,
    inside: fill(oval(0, 40, 22, 16), C.coral),
  }) +
  tooth(-14, 38) +
  tooth(14, 38);

const fin = () =>
  shape(leaf(0, -6, 96, 62, 160, -0.1), mix(SKIN, C.denim, 0.14), 7) +
  stroke('M18 52L22 76M36 42L44 64', lineOf(SKIN), 5);

const PATCHES = ['#F0838A', '#F6C65B', '#8C7BD0', '#5AA9DD', '#F4E7C8', '#6CC2A0'];
/** Many small pieces of cloth, from the hem down; its end is behind the foot of the bed. */
const blanket = (length: number) => () => {
  const d = `M-204 ${length}V34Q-200 2 -160 0Q0 -22 160 0Q200 2 204 34V${length}Z`;
  const rows = Math.ceil((length - 22) / 48);
  const patches = Array.from({ length: 7 * rows }, (_, i) => {
    const [column, row] = [i % 7, Math.floor(i / 7)];
    return fill(
      box(-210 + column * 60, 22 + row * 48, 60, 48),
      PATCHES[(column * 5 + 14 - row * 2) % PATCHES.length] ?? C.coral,
    );
  });
  const seams =
    [0, 1, 2, 3, 4, 5].map((i) => `M${-150 + i * 60} 20V${length}`).join('') +
    Array.from({ length: rows }, (_, row) => `M-210 ${22 + row * 48}H210`).join('');
  return shape(d, C.cream, 12, {
    inside:
      patches.join('') +
      `<g stroke-dasharray="9 8">${stroke(seams, C.white, 3, 0.7)}</g>` +
      fill('M-210 -30H210V40Q0 12 -210 40Z', '#FBF3E2'),
  });
};

/** How far the blanket may be pulled up before its end shows: then it takes the next length. */
export const LENGTHS = [
  ['short', 136, 45],
  ['long', 176, 85],
  ['longer', 216, 125],
  ['longest', 256, 170],
] as const;

const footboard = () =>
  shape(box(-214, -72, 428, 60, 16), WOOD, 8, {
    inside: stroke(
      'M-190 -52Q-60 -60 40 -52T190 -54M-190 -34Q-90 -28 20 -34T190 -32',
      mix(WOOD, C.dusk, 0.25),
      4,
    ),
  });

/** It hangs over the end of the bed, which is too short. */
const tail = () =>
  shape(
    leaf(0, 0, 70, 42, 212, -0.06) + leaf(0, 0, 70, 42, 148, 0.06) + limb('0,-8 0,4', 15, 13),
    mix(SKIN, C.denim, 0.14),
    7,
  );

/** Drawn upright but seen lying on its left side: its light has to come from the right. */
const lying = (body: string) => `<g transform="scale(-1 1)">${body}</g>`;
const arm = (length: number) =>
  shape(limb(`0,0 0,${-length}`, 7.5), BRASS, 4, { line: 9 }) +
  shape(oval(0, 0, 13), '#D9832F', 4, { line: 8 });
const shade = (isLit: boolean) => () =>
  lying(
    shape(pebble(0, 24, 38, 40, 0.6), isLit ? '#FFF3B8' : '#8FA3B8', 4, { line: 7 }) +
      shape('M-16 -20Q0 -30 16 -20L46 36Q0 52 -46 36Z', C.coral, 7, { line: 11 }) +
      shape(oval(0, -22, 15, 12), BRASS, 4, { line: 8 }),
  );

const pad = () =>
  shape(box(-60, -40, 120, 78, 7), C.white, 5, {
    lit: 0,
    shade: 0.12,
    line: 9,
    inside: fill(box(-60, -40, 120, 14), C.blue, 0.8),
  }) +
  stroke('M-42 -8Q-32 -20 -22 -8T-2 -8T18 -8', C.slate, 5) +
  stroke('M-42 14H10', '#B9C3D6', 4);
const pen = () =>
  shape('M-9 -62H9V28L0 50L-9 28Z', C.gold, 4, {
    line: 8,
    inside:
      fill('M-12 26H12V60H-12Z', C.cream) +
      fill('M-12 41H12V60H-12Z', C.dusk) +
      fill('M-12 -70H12V-46H-12Z', C.coral),
  });

/** A doll that looks like somebody. */
const doll = () =>
  shape(
    limb('-16,20 -34,34 -44,26', 8, 7) + limb('16,20 34,34 44,26', 8, 7) + pebble(0, -44, 64, 76, 0.46, 0.6),
    C.purple,
    6,
    { line: 9 },
  ) +
  fill(oval(-12, -6, 7.5) + oval(12, -6, 7.5), C.cream) +
  fill([-14.5, -9.5, 9.5, 14.5].map((x) => oval(x, -6, 1.6)).join(''), C.dusk) +
  stroke('M-7 9Q0 15 7 9', C.dusk, 3);

const look = (face: Parameters<typeof eyes>[4]) => () => eyes(0, 0, 76, SKIN, { gap: 1.3, ...face });
const shut = () => stroke('M-76 4Q-50 24 -24 4M24 4Q50 24 76 4', C.dusk, 9);

/** The lamp's arms at rest: how long, and how far each leans from upright. */
const [ARM, LEAN_A, LEAN_B] = [230, -101.8, -21.8];
const endOf = (lean: number): [number, number] => {
  const angle = (lean * Math.PI) / 180;
  return [ARM * Math.sin(angle), -ARM * Math.cos(angle)];
};
const leaning = (body: () => string, lean: number) => () => at(0, 0, body(), 1, lean);

/** A lantern fish in bed, with a reading lamp where others have a light. (0, 0) is the floor under the bed. */
export const LAMP_FISH: Rig = {
  bones: {
    root: ['', 0, 0],
    bed: ['root', 0, -34],
    body: ['root', 0, -196],
    earL: ['body', -122, -40],
    earR: ['body', 122, -40],
    eyes: ['body', 0, -74],
    mouth: ['body', 0, -14],
    lampA: ['body', 0, -184],
    lampB: ['lampA', ...endOf(LEAN_A)],
    shade: ['lampB', ...endOf(LEAN_B)],
    doll: ['root', -166, -190],
    blanket: ['root', 0, -152],
    pad: ['root', -10, -118],
    finL: ['blanket', -112, -10],
    finR: ['blanket', 112, -10],
    pen: ['finR', -26, 50],
    tail: ['root', 148, -58],
  },
  slots: [
    // from the lamp's bulb on
    slot('light', 'shade', () => at(34, 6, lampLight(0, 0), 1, 4)),
    slot('postBackL', 'bed', () => at(-222, 30, post(282, '#5AA9DD')())),
    slot('postBackR', 'bed', () => at(222, 30, post(282, '#5AA9DD')())),
    slot('headboard', 'bed', headboard),
    slot('pillow', 'bed', () => at(0, -168, pillow())),
    slot('earL', 'earL', ear),
    slot('earR', 'earR', () => flip(ear)),
    slot('body', 'body', body),
    slot(
      'lampB',
      'lampB',
      leaning(() => arm(ARM), LEAN_B),
    ),
    slot(
      'lampA',
      'lampA',
      leaning(() => lying(arm(ARM)), LEAN_A),
    ),
    slot('shade', 'shade', { lit: leaning(shade(true), -80.8), dark: leaning(shade(false), -80.8) }),
    slot('eyes', 'eyes', {
      ahead: look({ look: [0, 0.1] }),
      aside: look({ look: [1, 0.3] }),
      up: look({ look: [-0.1, -0.9] }),
      down: look({ look: [0.1, 0.9] }),
      shut,
      glad: look({ mood: 'glad' }),
      sad: look({ mood: 'sad', look: [0, 0.5] }),
    }),
    slot('mouth', 'mouth', {
      lips,
      small: () =>
        shape(pebble(0, -6, 40, 36, 0.6), C.plum, 4, { line: 6, lit: 0 }) + tooth(-9, 29) + tooth(9, 29),
      singing,
      sorry: () => tooth(-22, 14) + tooth(22, 14) + stroke('M-42 20Q0 0 42 20', C.plum, 8),
      glad: () => mouth(0, 0, 70, 'glad') + tooth(-17, 42) + tooth(17, 42),
    }),
    slot('doll', 'doll', doll),
    slot('blanket', 'blanket', Object.fromEntries(LENGTHS.map(([name, length]) => [name, blanket(length)]))),
    slot('pad', 'pad', { pad }, { shown: null }),
    slot('pen', 'pen', { pen }, { shown: null }),
    slot('finL', 'finL', () => flip(fin)),
    slot('finR', 'finR', fin),
    slot('footboard', 'root', footboard),
    slot('tail', 'tail', tail),
    slot('postL', 'root', () => at(-222, 0, post(92, C.gold)())),
    slot('postR', 'root', () => at(222, 0, post(92, C.gold)())),
  ],
  trails: {
    earL: { end: [-60, 10], stiffness: 0.8 },
    earR: { end: [60, 10], stiffness: 0.8 },
    lampB: { end: endOf(LEAN_B), stiffness: 0.7, weight: 0.7 },
  },
};
