import { eyes, type Face, mouth } from '../../drawing/figures/face';
import { clip, fill, shape, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { leaf, oval, pebble } from '../../drawing/shapes';

const cheeksAndNose =
  fill(oval(-112, 50, 27, 16) + oval(112, 50, 27, 16), '#ffe9d8', 0.4) +
  fill(oval(0, 36, 15, 10), C.dusk, 0.36);

const openEyes = (face: Face = {}) => eyes(0, -6, 92, '#8a7a86', { gap: 1.18, ...face });

/** Eyes, nose, cheeks and mouth; (0, 0) lies between the eyes. */
const features = (face: Face & { smile?: number }, more = '') =>
  cheeksAndNose +
  openEyes(face) +
  mouth(0, face.mood === 'glad' ? 54 : 62, face.smile ?? (face.mood === 'glad' ? 64 : 54), face.mood) +
  more;

/** A closed eye that laughs (1) or dreams (-1). */
const closedEye = (side: 1 | -1, way: 1 | -1) =>
  stroke(`M${side * 54 - 33} ${way * 8}Q${side * 54} ${way * -42} ${side * 54 + 33} ${way * 8}`, C.dusk, 12);

const lashes = [-1, 1]
  .map((side) => stroke(`M${side * 92} -30L${side * 110} -42M${side * 84} -44L${side * 98} -60`, C.dusk, 7))
  .join('');

export const FACES = {
  male_face: () => features({}),
  female_face: () => features({}, lashes),
  face_happy: () => features({ mood: 'glad' }),
  face_freckles: () =>
    features(
      { look: [0.3, -0.2] },
      fill(
        [-128, -112, -96, 96, 112, 128].map((x, i) => oval(x, 42 + (i % 2) * 12, 4.5)).join(''),
        '#9a5a3a',
        0.6,
      ),
    ),
  face_moustache: () =>
    features({}, fill(leaf(-3, 54, 66, 26, -104, -0.16) + leaf(3, 54, 66, 26, 104, 0.16), C.dusk, 0.85)),
  face_cheeky: () =>
    features({ look: [0.7, 0], smile: 76 }, fill('M16 74Q32 80 46 70Q48 96 32 96T16 74Z', C.coral)),
  /** The rims lie outside the lids of a blink. */
  face_glasses: () =>
    cheeksAndNose +
    eyes(0, -8, 80, '#8a7a86', { gap: 1.5 }) +
    mouth(0, 66, 54) +
    [C.dusk, C.wrong]
      .map((colour, i) =>
        stroke(
          `${oval(-62, -8, 55, 61)}${oval(62, -8, 55, 61)}M-118 -20L-140 -28M118 -20L140 -28`,
          colour,
          i ? 7 : 16,
        ),
      )
      .join(''),
  face_wink: () =>
    cheeksAndNose +
    clip('M-150 -80H0V120H-150Z', openEyes({ look: [0.3, 0] })) +
    closedEye(1, 1) +
    mouth(0, 54, 64, 'glad'),
  face_amazed: () =>
    cheeksAndNose +
    eyes(0, -10, 106, '#8a7a86', { gap: 1.04 }) +
    fill(oval(0, 82, 18, 22), C.plum) +
    fill(oval(0, 94, 11, 8), C.coral),
  face_dreamy: () => cheeksAndNose + closedEye(-1, -1) + closedEye(1, -1) + mouth(0, 62, 50),
  /** A grin in which one tooth is missing. */
  face_tooth: () => {
    const grin = 'M-44 56Q0 72 44 56Q40 102 0 102Q-40 102 -44 56Z';
    const teeth = fill('M-50 50H-4V80H-24V84H-50ZM18 50H50V80H18Z', C.white);
    return (
      cheeksAndNose +
      openEyes() +
      stroke(grin, C.plum, 8) +
      fill(grin, C.plum) +
      clip(grin, teeth + fill(oval(0, 104, 22, 13), C.coral))
    );
  },
  face_whiskers: () =>
    features(
      {},
      stroke(
        'M-88 38L-140 26M-88 52L-143 54M-88 66L-138 82M88 38L140 26M88 52L143 54M88 66L138 82',
        C.dusk,
        7,
      ) + fill('M-20 28Q0 20 20 28Q14 48 0 50Q-14 48 -20 28Z', C.wrong),
    ),
  face_rainbow: () =>
    features(
      {},
      [-108, 108]
        .flatMap((x) =>
          [C.wrong, C.gold, C.blue].map((colour, i) => {
            const r = 32 - i * 9;
            return stroke(`M${x - r} 76A${r} ${r} 0 0 1 ${x + r} 76`, colour, 9);
          }),
        )
        .join(''),
    ),
  face_beard: () =>
    cheeksAndNose +
    openEyes() +
    shape(
      pebble(-78, 40, 86, 62) + pebble(78, 40, 86, 62) + pebble(-36, 56, 90, 58) + pebble(36, 56, 90, 58),
      C.white,
      6,
      { line: 9, shade: 0.16 },
    ) +
    mouth(0, 66, 48, 'glad'),
};
