import { type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';

export const options = { soundSeconds: 1.5 };
export const props = activityProps({
  words: ['rain', 'tail', 'stay', 'hay', 'nail', 'play', 'wait', 'day', 'sail', 'mail', 'snail', 'fish'],
  seed: 7,
});

const choose = [wait(0.5), pressOn('popupSkipBtn'), wait(3)];
const pick =
  (isRight: boolean): Step =>
  (view) => {
    const asked = view.singleton('fwQuestionData').getCurrentWordStr();
    const ids = view.engine.getIDsOfFilteredEntities('wordChoice');
    const isAsked = (id: string) => view.component(id, 'wordChoice').state.word === asked;
    view.tap(ids.find((id) => isAsked(id) === isRight) ?? '');
  };

export const moments: Moments = {
  choose,
  'how to play': [wait(0.5)],
  'a wrong bubble': [...choose, pick(false), wait(0.1)],
  'the right bubble': [...choose, pick(true), wait(0.1)],
  'after a minute': [...choose, wait(60)],
};
