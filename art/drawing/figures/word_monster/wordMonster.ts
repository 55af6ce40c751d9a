// The Word Monster as a frame animation shows it behind its table, and whole. Its rig is in rooms/word_monster.
import { at, flip, pair, shape } from '../../paint';
import { C } from '../../palette';
import { pebble } from '../../shapes';
import * as parts from './parts';

/** All that changes from frame to frame. */
type Moment = {
  eyes: () => string;
  mouth: () => string;
  /** How far the mouth pushes the beak up. */
  lift?: number;
  /** How limp the crest is, 0 to 1. */
  limp?: number;
  isFull?: boolean;
  /** How much taller and narrower the body is, -0.1 to 0.1. */
  stretch?: number;
  /** How far it has sunk behind its table. */
  sink?: number;
  /** The size of the bubble at its beak. */
  bubble?: number;
  /** One wing is somewhere else. */
  isListening?: boolean;
};

/** Down to where its table stands. (0, 0) lies between its eyes. */
function bust({
  eyes,
  mouth,
  lift = 0,
  limp = 0,
  isFull,
  stretch = 0,
  sink = 0,
  bubble,
  isListening,
}: Moment) {
  return `<g transform="translate(0 ${250 + sink}) scale(${1 - stretch * 0.6} ${1 + stretch}) translate(0 -250)">${[
    at(-178, 150, parts.arm()) + (isListening ? '' : at(178, 150, flip(parts.arm))),
    at(0, 440, parts.body()),
    at(0, 216, parts.napkin()),
    at(0, 84, parts.cheeks(isFull ? 1 : 0)),
    at(0, -lift * 0.6, eyes()),
    at(0, 104 - lift, mouth()),
    at(0, 67 - lift * 0.7, parts.beak()),
    at(0, -45 - lift * 0.2, parts.crest(limp)),
    isFull ? at(0, 104, parts.crumbs()) : '',
    bubble ? at(86, 98, parts.snore(bubble)) : '',
  ].join('')}</g>`;
}

export const MOMENTS = {
  waits: { eyes: () => parts.looking([0, 0]), mouth: () => parts.lips() },
  opens: { eyes: () => parts.looking([0, -0.1], 1.35), mouth: () => parts.gape(), lift: 46, stretch: 0.05 },
  chews: { eyes: parts.glad, mouth: () => parts.munch(0.5), isFull: true, stretch: -0.04 },
  swallows: { eyes: parts.glad, mouth: () => parts.gape(0.3), lift: 6 },
  'is disappointed': {
    eyes: () => parts.heavy([0, 0.6]),
    mouth: () => parts.lips(-1),
    limp: 1,
    stretch: -0.05,
    sink: 14,
  },
  burps: { eyes: parts.squeezed, mouth: parts.yuck, limp: 0.4 },
  sleeps: { eyes: parts.asleep, mouth: () => parts.oh(), limp: 0.7, stretch: -0.07, sink: 44, bubble: 1 },
} satisfies Record<string, Moment>;

const foot = () => shape(pebble(0, -34, 132, 50, 0.6), C.gold, 6, { line: 8 });

/** The whole bird; (0, 0) is the ground under it. */
export const wordMonster = (moment: Moment = MOMENTS.waits) =>
  at(140, -80, parts.tail()) + pair(foot, 84, 6) + at(0, -440, bust(moment));
