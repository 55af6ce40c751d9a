import { type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';

export const options = { soundSeconds: 1.5 };
export const props = activityProps({ words: ['snow', 'slow', 'glow', 'show', 'grow'], seed: 7 });

const first = [wait(0.5), pressOn('popupSkipBtn'), wait(1.7)];
const wanted: Step = (view) => {
  const { state, getCurrentWordStr } = view.singleton('snapQuestionData');
  for (let tenths = 0; tenths < 300 && state.currentVaverizaWord !== getCurrentWordStr(); tenths += 1)
    view.run(0.1);
  view.run(1);
};
const take: Step = (view) => view.tap(view.engine.getIDsOfFilteredEntities('snapVaveriza')[0] ?? '');

export const moments: Moments = {
  'how to play': [wait(0.5)],
  'a card': first,
  'the same word': [...first, wanted],
  matched: [...first, wanted, take, wait(0.1)],
  'not the same': [...first, take, wait(0.1)],
  'let go': [...first, wanted, wait(4)],
};
