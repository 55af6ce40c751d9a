import {
  DIRECTION_BACKWARD,
  PLAYBACK_ONCE,
  SPEED_15_FPS,
  SPEED_30_FPS,
} from '../../core/components/animationConstants';

// Places on the shared timeline, counted from 0.
export const ENTER = { start: 0, end: 14 };
export const SNIFF = { start: 15, end: 54 };
const CORRECT = { start: 74, middle: 82, end: 101 };
const WRONG = { start: 102, middle: 109, end: 120 };
export const EXIT = { start: 121, end: 135 };

/** The pull at the card: each part has its own first frame, and its own way to let go. */
export const STRETCH_FRAMES = 13;
export const STRETCH = { face: 57, antlers: 56, body: 56 };
export const RELEASE = {
  face: { start: 70, end: 76 },
  antlers: { start: 69, end: 75 },
  body: { start: 120, end: 124 },
};

/** How far below its place the card is drawn while its word can be read, by frame. */
export const CARD_DIPS: Readonly<Record<number, number>> = {
  ...{ 8: -14, 9: -14, 10: 4, 11: 10, 12: 10, 13: 2, 14: 0 }, // comes up
  ...{ 74: 0, 75: 0, 76: 0, 77: 0, 78: 33, 79: 44, 80: 44, 81: 35, 82: 35, 83: 20.5, 84: 18, 85: 18 }, // cheers
  ...{ 86: 27, 87: 27, 88: 41.5, 89: 44, 90: 44, 91: 35, 92: 35, 93: 20.5, 94: 18, 95: 18 },
  ...{ 96: 27, 97: 27, 98: 41.5, 99: 44, 100: 44, 101: 26 },
  ...{ 121: 12, 122: 12, 123: -3, 124: -8, 125: -8, 126: -11, 127: -12 }, // ducks; the word goes just before its card shrinks
};

/** How it is held aslant meanwhile, in degrees. */
export const CARD_TILTS: Readonly<Record<number, number>> = {
  ...{ 81: -1.7, 82: -1.7, 83: -4.5, 84: -5, 85: -5, 86: -3.3, 87: -3.3 },
  ...{ 91: 1.7, 92: 1.7, 93: 4.5, 94: 5, 95: 5, 96: 3.3, 97: 3.3 },
};

export const SNIFF_SPEED = SPEED_15_FPS;
export const MOVE_SPEED = SPEED_30_FPS;

/** Out to the peak of the feeling and half the way back. */
const thereAndBack = ({ start, middle, end }: typeof CORRECT) => [
  { start, end, playback: PLAYBACK_ONCE } as const,
  { start: end, end: middle, playback: PLAYBACK_ONCE, direction: DIRECTION_BACKWARD } as const,
];
const once = (range: typeof ENTER) => [{ ...range, playback: PLAYBACK_ONCE } as const];

export const MOVES = {
  enter: once(ENTER),
  correct: thereAndBack(CORRECT),
  wrong: thereAndBack(WRONG),
  loiter: once(SNIFF),
  exit: once(EXIT),
};
export type Move = keyof typeof MOVES;

/** Colours that the art is painted in, and what the game puts in their place. */
export const VAVERIZA_BODY_SAMPLE_COLOUR = '#CD6035';
export const ANTLER_SAMPLE_COLOUR = '#BB713F';
export const VAVERIZA_COLOURS = ['#CD6035', '#D05757', '#E09439', '#E5693E'];
export const VAVERIZA_ANTLER_COLOURS = ['#B54526', '#BB713F', '#C0614B', '#943737'];
/** So near in colour, as a fraction, are their light and shaded sides: these change, too. */
export const SHADES_WITHIN = 0.3;
