// Holes are white to grey: the game tints them in the colour of the ground. Each is 213 by 80, the middle of its
// opening lies at (106.5, 31).
import { at, clip, fill, soft } from '../../drawing/paint';
import { tuft } from '../../drawing/scenery';
import { oval } from '../../drawing/shapes';

const rim = () => soft(oval(0, 0, 96, 27), '#ececec', 4);

export const holeBack = () =>
  at(
    106.5,
    31,
    fill(oval(6, 10, 98, 26), '#9a9a9a', 0.5) +
      rim() +
      fill(oval(0, 0, 77, 19), '#6a6478') +
      fill('M-77 0A77 19 0 0 1 77 0A77 12 0 0 0 -77 0Z', '#4b4658'),
  );

const CLODS = [
  oval(-54, 20, 13, 8) + oval(-30, 25, 8, 5) + oval(60, 18, 10, 6),
  oval(44, 22, 14, 8) + oval(-62, 16, 9, 6),
  oval(4, 26, 12, 6) + oval(70, 14, 9, 6) + oval(-44, 22, 8, 5),
];

/** The near lip, over the body. */
export const holeFront = (kind: number) =>
  at(
    106.5,
    31,
    clip('M-120 0H-77A77 19 0 0 0 77 0H120V60H-120Z', rim() + soft(CLODS[kind] ?? '', '#cfcfcf', 3)) +
      at(kind === 1 ? 70 : -78, 18, tuft(0, 0, 0.7, '#c4c4c4')),
  );
