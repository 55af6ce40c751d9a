import { games } from '../../../activityKinds';
import { type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { kitchenProps, kitchenWord, putOnStove } from './fixtures';

export const options = { soundSeconds: 0.6 };
export const props = kitchenProps({
  words: [
    kitchenWord('shake', 'sh a_e k', 'm ch t i_e oa l b o th u_e n ee r ck e'),
    kitchenWord('picnic', 'p i c n i c', 'b e t m a g d u'),
  ],
  activityMetadata: { title: games.mc.title },
  seed: 1,
});

const pour =
  (phoneme: string): Step =>
  (view) =>
    putOnStove(view as never, phoneme);

const kitchen = [pressOn('skipBtn'), wait(2.5)];
const silentE = [...kitchen, pour('sh'), wait(4.5), pour('a_e')];
const baked = [...silentE, wait(6.6), pour('k'), wait(4.2)];

export const moments: Moments = {
  kitchen,
  opening: [],
  'a pause in the opening': [pressOn('pauseBtn'), wait(1)],
  'how to play': [wait(5.4)],
  'the guest': [wait(5.4), pressOn('popupSkipBtn'), wait(1)],
  'a sound is poured': [...kitchen, pour('sh')],
  'in the pot': [...kitchen, pour('sh'), wait(2.4)],
  'a silent e': silentE,
  'a wrong sound': [...kitchen, pour('ch'), wait(3.6)],
  'the right can follows': [...kitchen, pour('ch'), wait(8), pour('m'), wait(5.6)],
  baked,
  served: [...baked, wait(3.6)],
};
