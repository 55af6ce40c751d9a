import { type Ease, eased } from '../../rigging/animation';
import { guest, type Moment, WAITS } from './guest';

/** A moment by the index of its frame: fifteen are shown in a second. Those between two of them are worked out. */
type Key = readonly [index: number, moment: Partial<Moment>, ease?: Ease];
type Play = {
  count: number;
  keys: readonly Key[];
  /** Where two frames may share a picture. */
  slow?: (index: number) => boolean;
  /** From here on scraps of paper fly. */
  bite?: number;
};

const AGAPE: Partial<Moment> = {
  mouth: 'gape',
  open: 0.92,
  lift: 52,
  pupils: 1.35,
  look: [0, -0.2],
  stretch: 0.045,
};

/** The mouth snaps shut over a word and is full. */
const snap: readonly Key[] = [
  [0, { ...AGAPE, open: 1, stretch: 0.05 }],
  [2, { ...AGAPE, open: 1, lift: 58, stretch: 0.075 }, 'out'],
  [3, { mouth: 'yum', bend: 0, eyes: 'glad', full: 1, stretch: -0.085, limp: 0.12 }, 'in'],
  [5, { mouth: 'yum', bend: -0.4, eyes: 'glad', full: 1, stretch: 0.02 }],
];

const chew = (from: number, strokes: number, length: number, food: (stroke: number) => number): Key[] =>
  Array.from({ length: strokes }, (_, i): Key => {
    const side = i % 2 ? -1 : 1;
    const index = from + i * length;
    return [
      index,
      {
        mouth: 'yum',
        eyes: 'glad',
        bend: side,
        full: food(i),
        lean: side * 2.6,
        stretch: i % 2 ? -0.045 : 0.01,
      },
    ];
  });

const disgusted: Partial<Moment> = {
  mouth: 'munch',
  eyes: 'squeezed',
  bend: 0,
  full: 1.1,
  stretch: -0.05,
  limp: 0.5,
};
const sorry: Partial<Moment> = {
  mouth: 'lips',
  bend: -1,
  look: [0, 0.6],
  lids: 0.36,
  slant: 11,
  limp: 1,
  stretch: -0.05,
  sink: 12,
};
const asleep: Partial<Moment> = {
  eyes: 'shut',
  mouth: 'oh',
  open: 0.62,
  limp: 0.7,
  stretch: -0.07,
  sink: 40,
  bubble: 0.3,
};

const PLAYS = {
  idle: {
    count: 13,
    slow: () => true,
    keys: [
      [0, { eyes: 'empty' }],
      [12, { eyes: 'empty', breath: 1 }],
    ],
  },
  open: {
    count: 15,
    keys: [
      [0, {}],
      [2, { pupils: 1.25, look: [0, 0], stretch: -0.035, limp: 0.05 }],
      [3, { mouth: 'gape', open: 0.25, lift: 10, pupils: 1.35, stretch: 0 }, 'in'],
      [7, { ...AGAPE, open: 1, lift: 58, stretch: 0.058 }, 'out'],
      [10, { ...AGAPE, open: 0.86, lift: 47, stretch: 0.03 }],
      [14, AGAPE],
    ],
  },
  sleep: {
    count: 79,
    slow: (index) => index < 34 || index > 42,
    keys: [
      [0, {}],
      [5, { lids: 0.42, slant: 5, bend: 0.7 }],
      [8, { lids: 0.3, slant: 5, bend: 0.5, stretch: -0.03 }],
      [10, { mouth: 'gape', open: 0.1, eyes: 'shut', lift: 6, stretch: -0.03 }],
      [17, { mouth: 'gape', open: 0.86, eyes: 'shut', lift: 40, sink: 16, stretch: -0.01, lean: -2.5 }],
      [22, { mouth: 'gape', open: 0.8, eyes: 'shut', lift: 37, sink: 16, stretch: -0.01, lean: 2.5 }],
      [26, { mouth: 'gape', open: 0.1, eyes: 'shut', lift: 4, stretch: -0.05 }],
      [27, { lids: 0.6, slant: 7, bend: 0.6, stretch: -0.04 }],
      [30, { lids: 0.42, slant: 6, bend: 0.6 }],
      [35, { lids: 0.68, slant: 8, bend: 0.4, sink: 22, stretch: -0.045, limp: 0.4, lean: 2 }, 'in'],
      [36, { eyes: 'shut', bend: 0.4, sink: 30, stretch: -0.05, limp: 0.45, lean: 2.5 }],
      [38, { lids: 0.05, bend: 0.6, pupils: 0.84, sink: 3 }, 'out'],
      [41, { lids: 0.16, slant: 4, bend: 0.7 }],
      [45, { lids: 0.5, slant: 6, bend: 0.6, look: [0, 0.3] }],
      [49, { lids: 0.7, slant: 8, bend: 0.5, look: [0, 0.5], sink: 14, stretch: -0.03, limp: 0.3 }],
      [50, { eyes: 'shut', bend: 0.5, sink: 18, stretch: -0.03, limp: 0.32 }],
      [56, { ...asleep, mouth: 'lips', bend: 0.4, sink: 44, stretch: -0.085, bubble: 0 }],
      [57, { ...asleep, open: 0.4, sink: 44, stretch: -0.082, bubble: 0 }],
      [60, asleep],
      [78, { ...asleep, open: 1, limp: 0.55, stretch: -0.035, sink: 34, bubble: 1.1 }],
    ],
  },
  correct: {
    count: 42,
    bite: 3,
    keys: [
      ...snap,
      ...chew(7, 8, 3, (stroke) => Math.max(0.82, 1 - stroke * 0.06)),
      // down it goes
      [30, { mouth: 'yum', eyes: 'glad', bend: 0, full: 0.5, stretch: -0.05 }],
      [32, { mouth: 'lips', eyes: 'glad', full: 0, stretch: 0.075, lift: 8, limp: -0.05 }, 'out'],
      [33, { mouth: 'gape', open: 0.3, eyes: 'glad', lift: 10, stretch: 0.03 }],
      [35, { mouth: 'gape', open: 0.34, eyes: 'glad', lift: 8, stretch: -0.03 }],
      [36, { stretch: -0.01 }],
      [37, {}],
    ],
  },
  wrong: {
    count: 39,
    bite: 3,
    keys: [
      ...snap,
      ...chew(7, 2, 3, () => 1),
      // something is wrong with this word
      [12, { mouth: 'munch', bend: 0, full: 1, pupils: 0.72, look: [0, -0.1], stretch: 0.03 }, 'out'],
      [14, { mouth: 'munch', bend: 0, full: 1, pupils: 0.72, look: [0, 0.3], stretch: 0.02 }],
      [15, { ...disgusted, lean: -3 }, 'out'],
      [17, { ...disgusted, lean: 3 }],
      [19, { ...disgusted, stretch: -0.09, full: 1.2 }],
      // and out it comes
      [20, { mouth: 'gape', open: 0.9, eyes: 'squeezed', lift: 44, stretch: 0.07, limp: 0.2 }, 'jump'],
      [23, { mouth: 'gape', open: 0.8, eyes: 'squeezed', lift: 38, stretch: 0.05, limp: -0.05 }],
      [25, { mouth: 'yuck', eyes: 'squeezed', limp: 0.5, stretch: -0.04, lean: -2 }],
      [28, { mouth: 'yuck', eyes: 'squeezed', limp: 0.4, lean: 2 }],
      [30, sorry, 'out'],
      [34, { ...sorry, look: [0, 0.4] }],
      [36, { lids: 0.2, slant: 6, bend: -0.1, limp: 0.4, stretch: 0.01 }],
      [38, {}],
    ],
  },
} satisfies Record<string, Play>;

const NUMBERS = [
  'bend',
  'open',
  'lift',
  'pupils',
  'lids',
  'slant',
  'full',
  'breath',
  'limp',
  'stretch',
  'sink',
  'lean',
  'bubble',
] as const;

function between(keys: readonly Key[], index: number): Moment {
  const next = keys.findIndex(([at]) => at > index);
  const [from, before] = keys.at(next < 0 ? -1 : next - 1) ?? [0, {}];
  const [to, after, ease = 'smooth'] = keys[next] ?? [from + 1, before];
  const share = eased(ease, (index - from) / (to - from));
  const [a, b]: [Moment, Moment] = [
    { ...WAITS, ...before },
    { ...WAITS, ...after },
  ];
  const mixed = (low: number, high: number) => Math.round((low + (high - low) * share) * 1000) / 1000;
  return {
    ...a,
    ...Object.fromEntries(NUMBERS.map((name) => [name, mixed(a[name], b[name])])),
    look: [mixed(a.look[0], b.look[0]), mixed(a.look[1], b.look[1])],
  };
}

const height = ({ stretch, sink, lift }: Moment) => stretch * 330 - sink + lift * 0.2;

/** The crest follows late: it is pressed down by a jump and flies up when the head stops. */
function momentAt(name: keyof typeof PLAYS, frame: number): Moment {
  const { keys, slow, bite = frame }: Play = PLAYS[name];
  const index = slow?.(frame) ? Math.floor(frame / 2) * 2 : frame;
  const moment = between(keys, index);
  const rise = height(moment) - height(between(keys, Math.max(0, index - 1.2)));
  return {
    ...moment,
    limp: Math.max(-0.08, Math.min(1, moment.limp + rise * 0.012)),
    scraps: Math.max(0, frame - bite) / 15,
  };
}

export const frameOf = (name: keyof typeof PLAYS, frame: number) => guest(momentAt(name, frame));

export const COUNTS = Object.fromEntries(
  Object.entries(PLAYS).map(([name, { count }]) => [name, count]),
) as Record<keyof typeof PLAYS, number>;
