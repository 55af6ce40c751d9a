import { eyes, type Face, mouth } from '../../drawing/figures/face';
import { fill, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { leaf, oval } from '../../drawing/shapes';

/** Eyes, nose, cheeks and mouth; (0, 0) lies between the eyes. */
const features = (face: Face & { smile?: number }, more = '') =>
  fill(oval(-112, 50, 27, 16) + oval(112, 50, 27, 16), '#ffe9d8', 0.4) +
  fill(oval(0, 36, 15, 10), C.dusk, 0.36) +
  eyes(0, -6, 92, '#8a7a86', { gap: 1.18, ...face }) +
  mouth(0, face.mood === 'glad' ? 54 : 62, face.smile ?? (face.mood === 'glad' ? 64 : 54), face.mood) +
  more;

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
};
