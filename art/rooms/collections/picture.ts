import { at, fade, fill, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box } from '../../drawing/shapes';
import type { Worth } from '../../drawing/things';
import { count, type Rarity, tile } from '../../drawing/tiles';
import { type ButtonState, cabinetWall, chestCard, compartment, drawer, gemBadge } from './cabinet';

const bold = (font: string) => ({ font, more: 'font-weight="900"' });
const ROBOTO = bold('Roboto Black');

const heading = () => {
  const { def, url } = fade('#043249', '#0C9BE4', 100, 210);
  return (
    def +
    fill('M0 0H1280V210H0Z', url) +
    fill('M0 210H1280V211H0Z', C.white) +
    text(58, 142, 'Collections', 33, C.white, { font: 'Lato', anchor: 'start' })
  );
};

const card = (x: number, worth: Worth, title: string, description: string) =>
  at(
    x,
    221,
    chestCard(worth) +
      text(223, 86, title, 34, C.white, bold('Lato')) +
      text(223, 108, description, 14, C.white, bold('Lato')),
  );

type Group = [letters: string, amount: number, hasGem?: boolean];
const group = (x: number, y: number, [letters, amount, hasGem]: Group, isSelected = false) => {
  const state: ButtonState = isSelected ? 'selected' : amount ? 'rest' : 'none';
  const colour = amount ? '#21A4E7' : '#AAAAAA';
  const size = letters.length > 1 ? 38 : 53;
  const foot = letters.length > 1 ? 52 : 54;
  return at(
    x,
    y,
    compartment(state) +
      text(45.6, foot + 2.1, letters, size, '#000', ROBOTO) +
      text(43.5, foot, letters, size, colour, ROBOTO) +
      (amount ? text(13, 75, amount, 16, C.white, { ...ROBOTO, anchor: 'start' }) : '') +
      (hasGem ? at(60, 64, gemBadge()) : ''),
    isSelected ? 107 / 87 : 1,
  );
};

const FIRST: Group[] = [
  ['a', 12, true],
  ['b', 4],
  ['c', 6],
  ['ch', 3, true],
  ['d', 5],
  ['e', 15, true],
  ['f', 2],
  ['g', 0],
  ['h', 4],
  ['i', 9],
  ['j', 1, true],
];
const SECOND: Group[] = [
  ['k', 2],
  ['l', 7],
  ['m', 5, true],
  ['n', 8],
  ['ng', 0],
  ['o', 11],
  ['p', 3],
  ['qu', 1, true],
  ['r', 6],
  ['s', 10, true],
  ['sh', 2],
];
const THIRD: Group[] = [
  ['t', 9],
  ['th', 4, true],
  ['u', 5],
  ['v', 0],
  ['w', 3],
  ['wh', 1],
  ['x', 0],
  ['y', 4],
  ['z', 0],
];
const CHOSEN = 5;

const row = (y: number, groups: readonly Group[], chosen = -1) => {
  const width = groups.length * 99.5 + (chosen < 0 ? 0 : 20);
  return groups
    .map((each, i) => {
      const x = (1280 - width) / 2 + 6.25 + i * 99.5 + (chosen >= 0 && i > chosen ? 20 : 0);
      return group(x, i === chosen ? y + 26 : y + 6.25, each, i === chosen);
    })
    .join('');
};

const earned: [Rarity, number][] = [
  ['common', 11],
  ['rare', 3],
  ['mythic', 1],
];

const top = () =>
  cabinetWall() +
  heading() +
  card(116, 'mythic', '85%', 'Long a: rain and play') +
  card(476, 'rare', '100%', 'Silent letters') +
  card(836, 'common', 'Bonus!', 'For your hard work');

const inDrawer = ([rarity, amount]: (typeof earned)[number], i: number) =>
  at(
    428 + i * 148,
    511,
    fill(box(12, 18, 248, 248, 30), C.dusk, 0.3) + tile('e', rarity) + count(amount),
    0.5,
  );

/** The letter e is chosen: its drawer is open and shows what there is of it by rarity. */
export const page = () =>
  top() + at(0, 475, drawer()) + row(356, FIRST, CHOSEN) + earned.map(inDrawer).join('') + row(675, SECOND);

/** No letter is chosen. */
export const closedPage = () =>
  top() + [FIRST, SECOND, THIRD].map((groups, i) => row(356 + i * 99.5, groups)).join('');
