// What happens to the elder on his dune while the others tug: the text knows nothing of it.
import { at, fill } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { hatAlone, quill } from '../nothing_happened/cast';
import { elder, mast } from './cast';
import { dust, furrow, jerk, mug, rope, spilt } from './things';

const [X, Y, SIZE] = [1050, 376, 0.34];
const shadow = () => fill(oval(16, 2, 150, 18), C.dusk, 0.18);
const UP = ['-74,-286 -190,-330 -220,-430', '74,-286 190,-330 220,-430'] as const;
const far = (...parts: string[]) => at(X, Y, parts.join(''), SIZE);
/** From his belt into the sand. */
const slack = () => rope('M-110 -98Q-190 -120 -214 -30T-300 60', 24);
const taut = () => rope('M-90 -130L-330 70', 24);

/** The rope runs on under the sand, from the hole to him. */
export const trail = (from: string) => furrow(`${from} 940,404`, 12, 5);

export const drinksTea = () =>
  far(
    slack(),
    shadow(),
    elder({
      eyes: 'shut',
      arms: ['-74,-286 -150,-210 -130,-150', '74,-286 170,-230 130,-270'],
      held: at(96, -246, mug(), 0.9, -12),
    }),
  );

export const spillsTea = () =>
  far(
    taut(),
    shadow(),
    at(0, 0, elder({ eyes: 'left', brows: 16, mouth: 'small', arms: UP }), 1, -13),
    at(180, -520, mug(), 1, 60) + at(110, -600, spilt(), 1.2, -20),
    jerk('M190 -190L250 -210M180 -130L250 -130'),
  );

export const losesHat = () =>
  far(
    taut(),
    at(-30, -34, elder({ eyes: 'open', brows: 22, mouth: 'small', hat: 'none', arms: UP }), 1, -28),
    at(40, -690, at(40, -94, quill()) + hatAlone(), 1, 30),
    jerk('M200 -120L270 -130M170 -60L250 -50M0 -600L-10 -640'),
    shadow(),
  );

export const slides = () =>
  far(
    furrow('330,30 180,34 60,34', 30, 24),
    rope('M0 -30L-330 70', 24),
    at(230, -60, elder({ eyes: 'shut', mouth: 'small', arms: UP }), 0.94, -76),
    dust(250, 30, 0.9),
  );

/** He has found something to hold on to. */
export const holdsOn = () =>
  far(
    rope('M-160 -280L-330 70', 24),
    mast(272, 30, 640),
    at(
      -340,
      -250,
      elder({
        eyes: 'up',
        brows: 20,
        mouth: 'small',
        arms: ['-74,-286 -200,-420 -70,-620', '74,-286 200,-420 70,-620'],
      }),
      1,
      86,
    ),
    jerk('M-360 -340L-420 -350M-360 -180L-420 -170'),
  );
