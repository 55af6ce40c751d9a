import { type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps, word } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';

export const options = { soundSeconds: 0.6 };
export const props = activityProps({
  words: [
    word('moon', 'The bright moon shines over the quiet river.'),
    word('owl', 'Two owls found the green hill - and slept!'),
    word('dog', '"Come here," said the dog.'),
    word('tree', "A tree can't run."),
  ],
  extras: REQUIRED_EXTRAS,
  seed: 3,
});

/** Taps the next word, or another one. */
const choose =
  (isRight: boolean): Step =>
  ({ engine, tap }) => {
    const { state, getSentence } = engine.getSingleton('sjQuestionData');
    const found = engine.getIDsOfFilteredEntities('sjWord').find((id) => {
      const { clean, index } = engine.entityApi.getComponent(id, 'sjWord').state;
      return index < 0 && (clean === getSentence().pieces[state.wordIndex]?.clean) === isRight;
    });
    tap(found ?? '');
  };
const right = [choose(true), wait(0.9)];
const board = [wait(0.5), pressOn('popupSkipBtn'), wait(3)];
/** Of the first sentence on show, but for its last word. */
const nearlyDone = [...board, ...Array.from({ length: 7 }, () => right).flat()];

export const moments: Moments = {
  'how to play': [wait(0.2)],
  'words pop up': [wait(0.5), pressOn('popupSkipBtn'), wait(0.7)],
  board,
  'half of it is built': [...board, ...right, ...right, wait(1)],
  'a wrong word': [...board, ...right, choose(false)],
  'two wrong words': [...board, ...right, choose(false), wait(2.5), choose(false)],
  'the sentence is whole': [...nearlyDone, choose(true)],
  'in the hand': [
    ...board,
    (view) => {
      view.press(view.engine.getIDsOfFilteredEntities('sjWord')[2] ?? '');
      for (const y of [250, 350, 450, 560]) view.moveTo({ x: 600, y });
    },
    wait(0.3),
  ],
};
