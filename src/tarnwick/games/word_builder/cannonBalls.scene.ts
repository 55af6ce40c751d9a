import { type Moments, press, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { spell } from '../common/letter_slots/fixtures';

export const options = { soundSeconds: 0.6 };
export const props = activityProps({
  words: ['treasure', 'cat', 'Mom', 'island', 'lantern', 'whisper'],
  questionIndex: 5,
  numCorrect: 1,
  seed: 3,
});

const put =
  (text: string): Step =>
  (view) =>
    spell(view, text);

/** A finger takes something there and stays. */
const hold =
  ([x, y]: readonly [number, number], to: readonly [number, number]): Step =>
  (view) => {
    view.press({ x, y });
    for (const part of [0.3, 0.6, 0.9, 1])
      view.moveTo({ x: x + (to[0] - x) * part, y: y + (to[1] - y) * part });
    view.run(0.5);
  };

/** Nobody knows when. */
const untilTheyFire: Step = ({ component, run }) => {
  while (!component('wbOceanTargetSpine', 'spine').getNumAnimsForTrack(10)) run(0.1);
};

const word = [pressOn('skipBtn'), wait(4)];
const checked = (text: string) => [...word, put(text), pressOn('checkBtn')];

export const moments: Moments = {
  'a word': word,
  opening: [],
  'the captain speaks': [wait(4)],
  'a ship in sight': [wait(10.5)],
  'how to play': [wait(13.5)],
  'balls roll down': [...word, press(752 + 50, 485)],
  'the row gives way': [...word, put('tres'), wait(0.5), hold([800, 485], [420, 600])],
  'letters in the row': [...word, put('tre'), wait(0.5)],
  'the crocodiles fire': [...word, untilTheyFire, wait(0.25)],
  'order to fire': [...checked('tresaure'), wait(1)],
  'to the cannons': [...checked('tresaure'), wait(2.6)],
  'the cannons fire': [...checked('tresaure'), wait(4.2)],
  'some hit': [...checked('tresaure'), wait(7)],
  'it sails away': [...checked('tresaure'), wait(11)],
  'once more': [...checked('tresaure'), wait(15.5)],
  'all hit': [...checked('treasure'), wait(9.7)],
  'it goes under': [...checked('treasure'), wait(11)],
  right: [...checked('treasure'), wait(15.5)],
  'none right': [...checked('reuserta'), wait(15.5)],
};
