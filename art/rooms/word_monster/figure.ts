import * as monster from '../../drawing/figures/word_monster/parts';
import { at, fill, flip, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, limb, oval } from '../../drawing/shapes';
import { type Rig, slot } from '../../rigging/rig';

/** A round table under a page of an exercise book; (0, 0) is the middle of its top. */
function table() {
  const hem =
    'C392 60 388 150 398 196Q330 232 262 208Q196 240 130 214Q66 246 0 218Q-66 246 -130 214Q-196 240 -262 208Q-330 232 -398 196C-388 150 -392 60 -392 0Z';
  return (
    shape(`M-392 0H392${hem}`, '#EDF3F8', 10, {
      line: 9,
      lit: 0,
      shade: 0.12,
      inside:
        [78, 116, 154]
          .map((y) => stroke(`M-420 ${y - 24}Q0 ${y + 34} 420 ${y - 24}`, C.sky, 5, 0.8))
          .join('') + stroke('M-256 20Q-262 120 -268 240', C.coral, 5, 0.8),
    }) + shape(oval(0, 0, 392, 46), C.white, 6, { line: 9, lit: 0, shade: 0.08 })
  );
}

const plate = () =>
  fill(oval(10, 12, 226, 24), C.dusk, 0.14) +
  shape(oval(0, 0, 220, 27), '#F4F8FC', 6, { line: 8, lit: 0, shade: 0.12 }) +
  stroke(oval(0, -2, 198, 20), C.blue, 5, 0.7) +
  stroke(oval(0, -1, 150, 12), mix(C.white, C.dusk, 0.12), 4);

/** Full stops, to season a long sentence. */
const shaker = () =>
  fill(oval(8, 2, 34, 7), C.dusk, 0.16) +
  shape(`${box(-24, -62, 48, 64, 12)}`, C.sky, 6, {
    line: 8,
    inside: [-10, 4, 14, -2].map((x, i) => fill(oval(x, -18 - i * 9, 4), C.dusk)).join(''),
  }) +
  shape('M-26 -58Q-24 -88 0 -88Q24 -88 26 -58Z', '#C9D3E0', 5, { line: 8 }) +
  fill([-9, 0, 9].map((x) => oval(x, -72, 2.6)).join(''), lineOf('#C9D3E0'));

const pupils = (size: number) => () => at(-66, 0, monster.pupil(), size) + at(66, 0, monster.pupil(), size);
const blink = () => at(-72.5, 0, monster.eyelid()) + at(72.5, 0, monster.eyelid());
const paw = () => at(-64, -50, monster.paw());

/** An arm from its shoulder down to the hand; `stance.ts` turns and stretches it. */
export const ARM = 150;
const arm = () =>
  shape(limb(`0,0 -9,${ARM / 2} 0,${ARM}`, 41, 36), monster.PLUMAGE, 8, { line: 8, open: [0, 0, 54] });

const scrap = (size: number) => () =>
  shape(
    `M${-size} ${-size * 0.7}L${size} ${-size}L${size * 0.8} ${size * 0.7}L0 ${size * 0.5}L${-size * 0.8} ${size}Z`,
    C.white,
    3,
    { line: 7, lit: 0 },
  );
export const SCRAPS = ['scrap1', 'scrap2', 'scrap3', 'scrap4', 'scrap5', 'scrap6'] as const;

export const SHOULDERS = { L: [-152, -276], R: [152, -276] } as const;
/** Where its hands lie on the table. */
export const HANDS = { L: [-62, -148], R: [208, -160] } as const;

/** At its own table; (0, 0) is the ground under it. */
export const WORD_MONSTER: Rig = {
  bones: {
    root: ['', 0, 0],
    body: ['root', 0, 0],
    tail: ['body', 128, -76],
    napkin: ['body', 0, -224],
    face: ['body', 0, -440],
    eyes: ['face', 0, 0],
    gaze: ['eyes', 0, 0],
    cheeks: ['face', 0, 84],
    mouth: ['face', 0, 104],
    beak: ['face', 0, 67],
    crest: ['face', 0, -45],
    table: ['root', -119, -150],
    plate: ['table', -73, -6],
    shaker: ['table', -336, 2],
    ...Object.fromEntries(SCRAPS.map((name) => [name, ['root', -192, -236] as const])),
    armL: ['root', ...SHOULDERS.L],
    armR: ['root', ...SHOULDERS.R],
    sleeveL: ['armL', 0, 0],
    sleeveR: ['armR', 0, 0],
    handL: ['armL', 0, ARM],
    handR: ['armR', 0, ARM],
  },
  slots: [
    slot('shadow', 'root', () => fill(oval(-38, 54, 446, 32), C.dusk, 0.18)),
    slot('tail', 'tail', monster.tail),
    slot('body', 'body', monster.body),
    slot('napkin', 'napkin', monster.napkin),
    slot('table', 'table', table),
    slot('shaker', 'shaker', shaker),
    slot('plate', 'plate', plate),
    // the face comes over the table when it eats
    slot('cheeks', 'cheeks', { rosy: () => monster.cheeks(), full: () => monster.cheeks(1) }),
    slot('eyes', 'eyes', {
      open: monster.whites,
      glad: monster.glad,
      shut: monster.asleep,
      squeezed: monster.squeezed,
    }),
    slot('pupils', 'gaze', { calm: pupils(1), greedy: pupils(1.32), small: pupils(0.74) }),
    slot(
      'lids',
      'eyes',
      { blink, sorry: () => monster.lids(0.4, 12), sleepy: () => monster.lids(0.45, 4) },
      { shown: null },
    ),
    slot('mouth', 'mouth', {
      smile: () => monster.lips(),
      sorry: () => monster.lips(-1),
      flat: () => monster.lips(0.15),
      gape: () => monster.gape(),
      laugh: () => monster.gape(0.36),
      yum: () => monster.yum(),
      munch: () => monster.munch(),
      yuck: monster.yuck,
      oh: () => monster.oh(),
    }),
    slot('beak', 'beak', monster.beak),
    slot('crest', 'crest', {
      up: () => monster.crest(),
      half: () => monster.crest(0.45),
      limp: () => monster.crest(1),
    }),
    ...SCRAPS.map((name, i) =>
      slot(name, name, { [`scrap${i % 3}`]: scrap(12 + (i % 3) * 3) }, { shown: null }),
    ),
    slot('armL', 'sleeveL', arm),
    slot('armR', 'sleeveR', () => flip(arm)),
    slot('handL', 'handL', paw),
    slot('handR', 'handR', () => flip(paw)),
  ],
  trails: { crest: { end: [0, -70], weight: 0.7 }, napkin: { end: [0, 120], stiffness: 0.5, weight: 0.5 } },
};
