import { type Moments, press, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { hold, put } from '../common/letter_slots/fixtures';

export const options = { soundSeconds: 0.6 };
export const props = activityProps({
  words: ['treasure', 'cat', 'Mom', 'island', 'lantern', 'whisper'],
  questionIndex: 5,
  numCorrect: 1,
  seed: 3,
});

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
  'the row gives way': [...word, put('tres'), wait(0.5), hold('e', { x: 420, y: 600 })],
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
