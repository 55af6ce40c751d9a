import { type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { type Half, REQUIRED_EXTRAS } from './assets';

export const options = { soundSeconds: 1.8 };
export const props = activityProps({
  words: ['night', 'star', 'moon', 'cloud', 'planet', 'rocket', "can't", 'Monday'],
  extras: REQUIRED_EXTRAS,
  seed: 7,
});

/** Taps the half of the word that is asked for, or another one. */
const choose =
  (half: Half, isRight = true): Step =>
  ({ engine, tap }) => {
    const word = engine.getSingleton('jigQuestionData').getCurrentWordStr();
    const card = engine.getIDsOfFilteredEntities('jigCard').find((id) => {
      const { state } = engine.entityApi.getComponent(id, 'jigCard');
      const fits = half === 'start' ? word.startsWith(state.letters) : word.endsWith(state.letters);
      return state.half === half && fits === isRight;
    });
    tap(card ?? '');
  };
const answer = (isRight: boolean) => [
  choose('start'),
  wait(0.3),
  choose('end', isRight),
  wait(0.3),
  pressOn('checkBtn'),
];
const board = [wait(0.5), pressOn('popupSkipBtn'), wait(1.5)];

export const moments: Moments = {
  'how to play': [wait(0.5)],
  board,
  'a half is chosen': [...board, choose('start'), wait(0.3)],
  'both are chosen': [...board, choose('start'), choose('end'), wait(0.4)],
  'in the hand': [
    ...board,
    (view) => {
      view.press(view.engine.getIDsOfFilteredEntities('jigCard')[1] ?? '');
      for (const y of [380, 450, 500, 540]) view.moveTo({ x: 500, y });
    },
    wait(0.3),
  ],
  'two words are whole': [...board, ...answer(true), wait(1.5), ...answer(true), wait(1.5)],
  'a right answer': [...board, ...answer(true)],
  'a wrong answer': [...board, ...answer(false)],
  'two wrong answers': [...board, ...answer(false), wait(2), ...answer(false)],
};
