import type { TestView } from '../../../testing';

type Play = Pick<TestView, 'engine' | 'tap' | 'run'>;

/** The letter things, in the order in which they were made. */
const lettersOf = ({ engine }: Play) =>
  engine
    .getIDsOfFilteredEntities('slotLetter')
    .map((id) => ({ id, ...engine.entityApi.getComponent(id, 'slotLetter').state }));

/** Its id; of equal letters the first. */
export const letterIn = (play: Play, wanted: string) =>
  lettersOf(play).find(({ letter }) => letter === wanted)?.id ?? '';

/** Taps the letters of a text, one after another. */
export function spell(play: Play, text: string) {
  for (const wanted of text) {
    const found = lettersOf(play).find(({ letter, slot }) => letter === wanted && slot === null);
    if (!found) throw new Error(`There is no "${wanted}" for "${text}"`);
    play.tap(found.id);
    play.run(0.3); // others may roll over the next one
  }
}

/** What lies in the row, with dots for free slots. */
export const rowOf = (play: Play) => {
  const letters = lettersOf(play);
  return letters.map((_, place) => letters.find(({ slot }) => slot === place)?.letter ?? '.').join('');
};
