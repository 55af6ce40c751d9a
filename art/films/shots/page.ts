import { fill, stroke } from '../../drawing/paint';
import { HEIGHT, type Shot, WIDTH } from '../film';
import { still } from '../still';

/** An empty page of a writing book. */
export const page = still({ width: WIDTH, height: HEIGHT }, () => {
  const lines = [1, 2, 3, 4, 5, 6, 7].map((line) => `M0 ${line * 90}H${WIDTH}`);
  return fill(`M0 0H${WIDTH}V${HEIGHT}H0Z`, '#fffdf4') + stroke(lines.join(''), '#cfe6f2', 3);
});

/** Every tale ends on it: the student will write the next one. */
export const emptyPage: Shot = { seconds: 0.4, picture: page, sounds: () => [] };
