// The guest behind its table at one moment. (0, 0) lies between its eyes, the table's edge 250 below.
import * as monster from '../../drawing/figures/word_monster/parts';
import { at, flip, shape } from '../../drawing/paint';
import { C } from '../../drawing/palette';

const EDGE = 250;

export type Moment = {
  eyes: 'empty' | 'open' | 'glad' | 'shut' | 'squeezed';
  mouth: 'lips' | 'gape' | 'yum' | 'munch' | 'yuck' | 'oh';
  /** The corners of its lips, 1 up or -1 down; the side on which it chews. */
  bend: number;
  /** How far the mouth is open, 0 to 1. */
  open: number;
  /** How far the mouth pushes beak and eyes up. */
  lift: number;
  look: readonly [right: number, down: number];
  pupils: number;
  /** How far the lids are down, and how much their outer ends hang. */
  lids: number;
  slant: number;
  /** Food in its cheeks, 0 to 1. */
  full: number;
  /** Air in its chest, 0 to 1: the eyes stay where they are. */
  breath: number;
  limp: number;
  stretch: number;
  sink: number;
  lean: number;
  /** The bubble at its beak. */
  bubble: number;
  /** Seconds since scraps of paper flew out of its mouth. */
  scraps: number;
};

export const WAITS: Moment = {
  eyes: 'open',
  mouth: 'lips',
  bend: 1,
  open: 0,
  lift: 0,
  look: [0, -0.15], // where the game lays pupils into empty eyes
  pupils: 1,
  lids: 0,
  slant: 0,
  full: 0,
  breath: 0,
  limp: 0,
  stretch: 0,
  sink: 0,
  lean: 0,
  bubble: 0,
  scraps: 0,
};

/** What moves between two steps looks as it did at the nearest: frames then have the same parts. */
const near = (value: number, step: number) => +(Math.round(value / step) * step).toFixed(3);

const eyes = ({ eyes, look: [right, down], pupils, lids, slant }: Moment) =>
  ({
    empty: monster.whites,
    open: () =>
      monster.looking([near(right, 0.1), near(down, 0.1)], near(pupils, 0.12)) +
      (lids > 0 ? monster.lids(near(lids, 0.1), near(slant, 3)) : ''),
    glad: monster.glad,
    shut: monster.asleep,
    squeezed: monster.squeezed,
  })[eyes]();

const mouth = ({ mouth, bend, open }: Moment) =>
  ({
    lips: () => monster.lips(near(bend, 0.25)),
    gape: () => gape(open),
    yum: () => at(bend * 24, 0, monster.yum()),
    munch: () => at(bend * 26, 0, monster.munch()),
    yuck: monster.yuck,
    oh: () => monster.oh(near(open, 0.2)),
  })[mouth]();

/** Mouths that are nearly as far open are the same one, stretched. */
function gape(open: number) {
  const shown = near(open, 0.3);
  const [wide, high] = [(112 + open * 40) / (112 + shown * 40), (50 + open * 112) / (50 + shown * 112)];
  return `<g transform="scale(${wide.toFixed(3)} ${high.toFixed(3)})">${monster.gape(shown)}</g>`;
}

const SCRAPS = [
  [-1, -150, -190, 13],
  [1, 170, -230, 15],
  [-1, -240, -120, 10],
  [1, 90, -300, 10],
  [-1, -60, -280, 9],
  [1, 260, -150, 12],
] as const;

/** Bits of a word in flight. */
const scraps = (seconds: number) =>
  SCRAPS.map(([side, right, down, size], i) => {
    const time = seconds - (i % 3) * 0.1;
    if (time <= 0 || time > 0.86) return ''; // behind the table
    const [x, y] = [side * 74 + right * time, 108 + down * time + 680 * time * time];
    const scrap = `M${-size} ${-size * 0.7}L${size} ${-size}L${size * 0.8} ${size * 0.7}L0 ${size * 0.5}L${-size * 0.8} ${size}Z`;
    return at(x, y, shape(scrap, C.white, 3, { line: 6, lit: 0 }), 1, (i * 50 + time * 300) % 360);
  }).join('');

const scaled = (wide: number, high: number, y: number, drawn: string) =>
  `<g transform="translate(0 ${y}) scale(${wide.toFixed(4)} ${high.toFixed(4)}) translate(0 ${-y})">${drawn}</g>`;

export function guest(moment: Moment) {
  const { stretch, sink, lean, lift, full, breath, limp, bubble } = moment;
  const wide = 1 - stretch * 0.6;
  const shoulder = 150 - stretch * 100 - breath * 7;
  const wing = (side: number) =>
    at(side * (171 + breath * 2), shoulder, side < 0 ? monster.arm() : flip(monster.arm));
  const trunk = scaled(1 + breath * 0.03, 1 + breath * 0.02, 0, at(0, 440, monster.body()));
  const face = [
    at(0, 216 - breath * 8, monster.napkin()),
    at(
      0,
      84 + breath,
      full > 0.05 ? monster.cheeks(1) : monster.cheeks(),
      full > 0.05 ? 0.88 + full * 0.12 : 1,
    ),
    at(0, -lift * 0.6, eyes(moment)),
    at(0, 104 - lift + breath * 2, mouth(moment)),
    at(0, 67 - lift * 0.7 + breath, monster.beak()),
    at(0, -42 - lift * 0.2 - breath * 1.4, monster.crest(near(limp, 0.12))),
    bubble > 0.05 ? at(34 + 34 * bubble, 70 + 34 * bubble, monster.snore(bubble)) : '',
    moment.scraps > 0 ? scraps(moment.scraps) : '',
  ].join('');
  const turned = `<g transform="rotate(${lean.toFixed(2)} 0 ${EDGE})">${scaled(wide, 1 + stretch, EDGE, trunk + face)}</g>`;
  return at(0, sink, wing(-1) + wing(1) + turned);
}
