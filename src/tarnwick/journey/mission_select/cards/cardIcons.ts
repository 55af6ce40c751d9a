import type { IconDrawing } from '../../../ui';
import { iconShape } from '../../common';

const BOX = '0 0 100 100';
const fill = (d: string) => `<path fill="#fff" d="${d}"/>`;
const line = (d: string, width: number) =>
  `<path fill="none" stroke="#fff" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${d}"/>`;
const icon = (name: string, defs: string) =>
  iconShape(60, 60, `jmsStrand${name}`, { viewBox: BOX, defs } satisfies IconDrawing);

/** An open book. */
const READING = fill('M47 26Q28 12 6 19V80Q28 73 47 86ZM53 26Q72 12 94 19V80Q72 73 53 86Z');

/** By the strand's name in small letters. */
const ICONS = {
  /** A mouth that speaks. */
  phonics: icon(
    'Phonics',
    line('M10 32Q50 47 90 32Q86 84 50 84T10 32Z', 9) +
      fill('M15 36Q50 49 85 36L81 52Q50 60 19 52Z') +
      fill('M31 74Q50 60 69 74Q62 84 50 84T31 74Z'),
  ),
  /** A letter under the glass. */
  spelling: icon(
    'Spelling',
    line('M42 8A34 34 0 1 1 41.900 8Z', 9) +
      line('M68 68L89 89', 15) +
      line('M54 30V55M54 42.500A12.500 12.500 0 1 1 53.900 42', 8.5),
  ),
  /** An eye that knows the word at once. */
  sightwords: icon(
    'SightWords',
    line('M6 50Q28 20 50 20T94 50Q72 80 50 80T6 50Z', 9) +
      fill('M50 32A18 18 0 1 1 49.900 32ZM57 40A5.500 5.500 0 1 0 57.100 40Z'),
  ),
  /** Blocks that make a sentence, up to its full stop. */
  grammar: icon(
    'Grammar',
    fill('M12 20H48Q54 20 54 26V42Q54 48 48 48H12Q6 48 6 42V26Q6 20 12 20Z') +
      line('M68 25H90V43H68Z', 9) +
      line('M11 61H33V79H11Z', 9) +
      fill(
        'M52 56H72Q78 56 78 62V78Q78 84 72 84H52Q46 84 46 78V62Q46 56 52 56ZM90 71A6.500 6.500 0 1 1 89.900 71Z',
      ),
  ),
  comprehension: icon('Comprehension', READING),
  /** For a strand that has no picture: a pencil that writes. */
  other: icon(
    'Other',
    fill('M66 12L88 34L36 86L12 92Q7 93 8 88L14 64ZM72 6Q78 0 84 6L94 16Q100 22 94 28L92 30L70 8Z'),
  ),
};
export const STRAND_ICONS = Object.values(ICONS);

export function strandIconOf(strand: string) {
  const name = strand.toLowerCase();
  return Object.hasOwn(ICONS, name) ? ICONS[name as keyof typeof ICONS] : ICONS.other;
}

/** A ribbon that lies behind the card's upper edge. */
export const TEACHER_ASSIGNED_BACKING = {
  assetKey: 'jmsTeacherAssignedBacking',
  svg: '<svg xmlns="http://www.w3.org/2000/svg" width="137" height="40"><path fill="#ffe08a" d="M11 0H126Q130 0 132 3L136 9Q137 10 136 12L129 22V40H8V22L1 12Q0 10 1 9L5 3Q7 0 11 0Z"/></svg>',
};
export const TEACHER_ASSIGNED_ICON = {
  assetKey: 'jmsTeacherAssignedIcon',
  svg: '<svg xmlns="http://www.w3.org/2000/svg" width="18" height="13"><g fill="#3b4c90"><circle cx="9" cy="3.500" r="3.500"/><path d="M0 13Q0 7.500 9 7.500T18 13Z"/></g></svg>',
};
