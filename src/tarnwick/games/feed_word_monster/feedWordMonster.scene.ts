import { drag, type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';

export const options = { soundSeconds: 1.8 };
export const props = activityProps({
  words: ['cake', "can't", 'lantern', 'Monday', 'whisper', 'incomprehensible'],
  seed: 7,
});

/** Taps the right card or a wrong one. */
const feed =
  (isRight: boolean): Step =>
  ({ engine, tap }) => {
    const word = engine.getSingleton('fwmQuestionData').getCurrentWordStr();
    const card = engine.getIDsOfFilteredEntities('fwmSmallCard').find((id) => {
      const { state } = engine.entityApi.getComponent(id, 'fwmSmallCard');
      return !state.isLocked && (state.word === word) === isRight;
    });
    tap(card ?? '');
  };
const hold: Step = (view) => {
  view.press({ x: 500, y: 570 });
  for (const x of [560, 640, 800, 900]) view.moveTo({ x, y: 350 });
};

const thought = [wait(0.5), pressOn('popupSkipBtn'), wait(1.2)];
const choose = [wait(0.5), pressOn('popupSkipBtn'), wait(4)];

export const moments: Moments = {
  'how to play': [wait(0.5)],
  'a thought': thought,
  choose,
  'a card comes near': [...choose, hold, wait(1)],
  'let go elsewhere': [...choose, drag([500, 570], [1100, 300]), wait(0.1)],
  'it eats': [...choose, feed(true)],
  'it burps': [...choose, feed(false), wait(1.3)],
  'one answer': [...choose, feed(false), wait(3.5)],
  'two answers': [...choose, feed(false), wait(3), feed(false), wait(4)],
  'it falls asleep': [...choose, wait(57)],
  'it snores': [...choose, wait(66)],
};
