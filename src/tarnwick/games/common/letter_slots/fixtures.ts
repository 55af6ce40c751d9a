import type { Spot, TestView } from '../../../testing';
import type { Step } from '../../../testing/scene';
import { SECOND_TAP } from '../pieces';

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
    play.run(SECOND_TAP); // others may roll over the next one, or into the place of this one
  }
}

/** What lies in the row, with dots for free slots. */
export const rowOf = (play: Play) => {
  const letters = lettersOf(play);
  return letters.map((_, place) => letters.find(({ slot }) => slot === place)?.letter ?? '.').join('');
};

/** For scenes. */
export const put =
  (text: string): Step =>
  (view) =>
    spell(view, text);

/** Takes a letter there and keeps it in the hand. */
export const hold =
  (letter: string, to: Spot): Step =>
  (view) => {
    const { x, y } = view.component(letterIn(view, letter), 'position').state;
    const from = { x: x + 30, y: y + 30 };
    view.press(from);
    for (const part of [0.3, 0.6, 0.9, 1])
      view.moveTo({ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
    view.run(0.5);
  };
