import type { TestView } from '../../../testing';

type Play = Pick<TestView, 'engine' | 'tap'>;

/** The letter things, in the order in which they were made. */
const lettersOf = ({ engine }: Play) =>
  engine
    .getIDsOfFilteredEntities('slotLetter')
    .map((id) => ({ id, ...engine.entityApi.getComponent(id, 'slotLetter').state }));

/** Taps the letters of a text, one after another. */
export function spell(play: Play, text: string) {
  for (const wanted of text) {
    const found = lettersOf(play).find(({ letter, slot }) => letter === wanted && slot === null);
    if (!found) throw new Error(`There is no "${wanted}" for "${text}"`);
    play.tap(found.id);
  }
}

/** What lies in the row, with dots for free slots. */
export const rowOf = (play: Play) => {
  const letters = lettersOf(play);
  return letters.map((_, place) => letters.find(({ slot }) => slot === place)?.letter ?? '.').join('');
};
