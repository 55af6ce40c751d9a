import type { Point } from '../../../common/pointHelpers';
import type { Context } from '../../../core/context';
import type { EntityView } from '../../../core/declare';
import type { TextStyle } from '../../../core/render/textStyle';
import { PIECE } from '../pieces';
import type { RowShape } from './rules';

export const LETTER = ['slotLetter', ...PIECE] as const;
export type Letter = EntityView<(typeof LETTER)[number]>;

type Sounds = { oneOf: readonly string[]; volume: number };

/** What the letters are in a game, and where they lie. Sizes are those at full scale. */
export type LetterTable = {
  /** A letter lies in the middle of its picture. */
  size: { width: number; height: number };
  picture: string;
  style: Partial<TextStyle> & { fontSize: number };
  layer: number;

  row: RowShape;
  /** Pictures of a slot; `offset` is from the corner of the letter that lies in it. Some give a little under a letter. */
  slot: { picture: string; glow: string; offset: Point; layer: number; gives?: number };
  /** Where a letter that is let go falls into the row, from top to bottom. */
  catches: readonly [top: number, bottom: number];
  /** A letter in the hand pushes those aside that are nearer than that. */
  pushes: number;

  /** Letter by letter, where they lie at first. */
  homes(count: number, context: Context): readonly Point[];
  /** The letters as a child reads them there. */
  read?(letters: readonly string[]): string;
  /** The home of a letter that comes back; without it each has its own. */
  findHome?(letter: Letter, letters: readonly Letter[], homes: readonly Point[]): number;

  sounds: { pick: Sounds; intoSlot: Sounds; home?: Sounds };
};

/** In the order of their slots; letters that lie in none stay out. */
export const lettersInRow = <L extends EntityView<'slotLetter'>>(letters: readonly L[]) =>
  letters
    .filter(({ slotLetter }) => slotLetter.state.slot !== null)
    .sort((a, b) => (a.slotLetter.state.slot ?? 0) - (b.slotLetter.state.slot ?? 0));

export const textOf = (letter: string) => `${letter}_text`;
export const pictureOf = (letter: string) => `${letter}_picture`;
export const slotOf = (slot: number) => `letterSlot_${slot}`;
