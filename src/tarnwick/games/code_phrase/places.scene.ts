import { key, type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps, word } from '../common/activity/fixtures';

const PLACES = ['castle', 'den', 'control room', 'laundry', 'library', 'tree house', 'treasury'];
export const options = { soundSeconds: 0.2 };
export const props = activityProps({
  words: Array.from({ length: 2 * PLACES.length }, (_, i) => word(`word${i}`, `${i} is right.`)),
});

const answer: Step = (view) => {
  const { state } = view.singleton('cpGameState');
  while (state.userInputState !== 'waitForCheckBtnClick') view.run(0.1);
  view.run(0.2);
  view.type(view.singleton('cpQuestionData').getCurrentPhraseText());
  view.run(0.1);
  view.key('Enter');
  view.run(0.1);
};
const start = [wait(6), pressOn('popupSkipBtn'), wait(3)];
const nextPlace = [answer, answer, wait(1), key('Enter'), wait(6)];

export const moments: Moments = Object.fromEntries(
  PLACES.map((place, level) => [place, [...start, ...Array.from({ length: level }, () => nextPlace).flat()]]),
);
