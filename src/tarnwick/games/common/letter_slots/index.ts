import { definePackage } from '../../../core/definePackage';
import { createAnswer } from './answer';
import { createArranging } from './arranging';
import { components } from './components';
import { createLetters } from './letters';

export { showRightWord } from './builtWord';
export { letterState } from './components';
export { createLetterMoves } from './letterMoves';
export { spellableWords } from './rules';
export { LETTER, type Letter, type LetterTable, lettersInRow, textOf } from './table';

export const letterSlotsPackage = definePackage({ components, singletons: ['letterPlaces'] });

/**
 * A word is spelt by putting its letters into a row: `letterState` lays them out, closes them up into the word and
 * clears them away; while `userInputState` is "waitForCheckBtnClick" the student arranges and checks them.
 */
export const createLetterSlots = (...[prefix, table, answer]: Parameters<typeof createAnswer>) => [
  createLetters(prefix, table),
  createArranging(prefix, table),
  createAnswer(prefix, table, answer),
];
