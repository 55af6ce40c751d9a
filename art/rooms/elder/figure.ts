// The elder: the avatar's people grown old. An ink-pot for a hat, a quill in it, a staff that carries a planet.
import { eyes, mouth } from '../../drawing/figures/face';
import { at, fill, flip, shape, stroke, text } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../drawing/shapes';
import { type Rig, slot } from '../../rigging/rig';

const SKIN = '#86b79b';
const ROBE = '#5b4aa6';

const hair = (d: string, size: number) => shape(d, '#f3f1fa', size, { shade: 0.16 });
const hem =
  fill(box(-160, -34, 320, 54), C.gold) +
  text(4, 3, 'a b c d e', 34, ROBE, { font: 'Fredoka SemiBold', more: 'letter-spacing="10"' });

const sleeve = () => shape(limb('0,0 62,50 110,50', 36, 44), ROBE, 9);
const hand = () => shape(pebble(0, -31, 60, 62, 0.6), SKIN, 6);

const half = (sweep: 0 | 1) => () => {
  const d = `M-80 0A80 24 0 0 ${sweep} 80 0`;
  return at(0, 0, stroke(d, lineOf(C.gold), 20) + stroke(d, C.gold, 9), 1, -18);
};

const VIEWS = 10;
const LANDS = [
  [0, -20, 26, 9],
  [0.34, 14, 30, 11],
  [0.7, -4, 22, 8],
] as const;
/** A planet that has turned by a share of its day: its lands wander over the side that we see. */
const planet = (day: number) => () =>
  shape(oval(0, 0, 52), C.orange, 10, {
    inside: LANDS.map(([start, y, width, height]) => {
      const angle = (((start + day) % 1) - 0.5) * 2 * Math.PI;
      const seen = Math.cos(angle);
      return seen > 0 ? fill(oval(52 * Math.sin(angle), y, width * seen + 2, height), '#ffc477') : '';
    }).join(''),
  });
export const PLANET_VIEWS = Array.from({ length: VIEWS }, (_, i) => `planet${i}`);

const mirrored = (draw: () => string) => () => flip(draw);
const ear = () => shape(leaf(0, 0, 214, 88, -146, -0.16), SKIN, 9);
const face = (more: Parameters<typeof eyes>[4]) => () => eyes(0, 0, 78, SKIN, { gap: 1.22, ...more });

/** Skin over the eyes, with the line where the lids meet. */
const lids = (down: number) => () =>
  [-1, 1]
    .map(
      (side) =>
        fill(pebble(side * 47.5, -50, 80, 24 + 72 * down, 0.56), SKIN) +
        stroke(`M${side * 47.5 - 32} ${-30 + 46 * down}q32 ${16 * down} 64 0`, lineOf(SKIN), 8),
    )
    .join('');

export const ELDER: Rig = {
  bones: {
    root: ['', 0, 0],
    body: ['root', 0, -30],
    armL: ['body', -74, -256],
    handL: ['armL', -138, 49],
    head: ['body', 0, -320],
    earL: ['head', -106, -180],
    earR: ['head', 106, -180],
    beard: ['head', 0, -56],
    face: ['head', 0, -116],
    brows: ['face', 0, -64],
    hat: ['head', 0, -206],
    quill: ['hat', 40, -94],
    armR: ['body', 74, -256],
    handR: ['armR', 138, 49],
    staff: ['handR', 2, 0],
    planet: ['staff', -2, -249],
  },
  slots: [
    slot('shoes', 'root', () => shape(pebble(-50, -30, 92, 40) + pebble(50, -30, 92, 40), '#7a4a33', 5)),
    slot('robe', 'body', () => shape(pebble(0, -320, 270, 338, 0.84, 0.9), ROBE, 13, { inside: hem })),
    slot('sleeveR', 'armR', sleeve),
    slot('sleeveL', 'armL', mirrored(sleeve)),
    slot('handL', 'handL', hand),
    slot('earL', 'earL', ear),
    slot('earR', 'earR', mirrored(ear)),
    slot('head', 'head', () => shape(pebble(0, -252, 300, 270, 0.62, 0.74), SKIN, 13)),
    slot(
      'quill',
      'quill',
      () => hair(leaf(0, 0, 170, 56, 24, 0.12), 7) + stroke('M0 0Q42 -66 60 -130', '#afa5bf', 5),
    ),
    slot(
      'hat',
      'hat',
      () =>
        shape(pebble(0, -94, 190, 96, 0.62, 0.8), '#2f4a86', 9) +
        shape(box(-58, -118, 116, 36, 14), C.gold, 6),
    ),
    slot('beard', 'beard', () =>
      hair(leaf(0, 6, 250, 190, 180) + leaf(-60, -4, 170, 120, 204) + leaf(60, -4, 170, 120, 156), 11),
    ),
    slot('eyes', 'face', {
      open: face({}),
      left: face({ look: [-0.9, 0.2] }),
      right: face({ look: [0.9, 0] }),
      up: face({ look: [0.2, -0.9] }),
      down: face({ look: [0, 0.9] }),
      glad: face({ mood: 'glad' }),
      shut: () => stroke('M-78 6q30 24 60 0M18 6q30 24 60 0', C.dusk, 9),
    }),
    slot('lids', 'face', { half: lids(0.45), shut: lids(1) }, { shown: null }),
    slot('brows', 'brows', () => hair(leaf(-26, 0, 88, 36, -98, 0.1) + leaf(26, 0, 88, 36, 98, -0.1), 5)),
    slot('mouth', 'face', {
      calm: () => at(0, 82, mouth(0, 0, 44, 'glad')),
      wide: () => at(0, 82, mouth(0, 0, 60, 'glad')),
      small: () => at(0, 90, fill(oval(0, 0, 13, 10), C.plum)),
    }),
    slot('moustache', 'face', () =>
      at(
        0,
        58,
        hair(leaf(-6, 0, 104, 50, -112, -0.12) + leaf(6, 0, 104, 50, 112, 0.12), 6) +
          shape(pebble(0, -32, 66, 50), mix(SKIN, C.coral, 0.75), 6),
      ),
    ),
    slot('staff', 'staff', () => shape(limb('0,237 4,-3 -2,-203', 13, 11), C.earth, 5)),
    slot('ringBack', 'planet', half(1)),
    slot('planet', 'planet', Object.fromEntries(PLANET_VIEWS.map((name, i) => [name, planet(i / VIEWS)]))),
    slot('ringFront', 'planet', half(0)),
    slot('handR', 'handR', hand),
  ],
  trails: {
    earL: { end: [-100, 170] },
    earR: { end: [100, 170] },
    beard: { end: [0, 220], stiffness: 0.8, weight: 0.7 },
    quill: { end: [70, -150], stiffness: 1.4 },
  },
};
