import { type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { openCarts, placeOn, trainProps } from './fixtures';

export const options = { soundSeconds: 0.7 };
export const props = trainProps({
  stations: [
    [
      'begins s: sun map dog',
      'begins sh: shell cheese bell sun',
      'ends ng: king queen drum frog',
      'contains igh: kite train bee',
    ],
    ['begins b: bus net cow', 'contains oa: snowman crown clock glove'],
  ],
});

const until =
  (holds: (view: Parameters<Step>[0]) => boolean): Step =>
  (view) => {
    for (let frames = 0; !holds(view) && frames < 6000; frames += 6) view.run(0.1);
  };
const isRiding = until((view) => view.singleton('stGameState').state.speed > 0);
const isAtHouse = until((view) => view.singleton('stGameState').state.deliveryState !== 'sleep');

/** Puts the right cart on the train, or a wrong one. */
const load =
  (isRight: boolean): Step =>
  (view) => {
    until(() => openCarts(view).length > 0)(view);
    view.run(0.6);
    const cart = openCarts(view).find(({ word }) => word?.isCorrect === isRight);
    view.drag(cart?.id ?? '', placeOn(view));
  };
const hold: Step = (view) => {
  const cart = openCarts(view).find(({ word }) => word?.isCorrect)?.id ?? '';
  view.press(cart);
  view.moveTo({ x: 600, y: 400 });
  view.moveTo({ x: 620, y: 460 });
};

const question = [pressOn('skipBtn'), wait(3)];
const ride = [...question, load(true), load(true), load(true), load(true), isRiding];
const house = [...ride, isAtHouse];

export const moments: Moments = {
  opening: [wait(0.2)],
  'how to play': [wait(3.2)],
  question,
  'in the hand': [...question, hold, wait(0.2)],
  'a right cart': [...question, load(true), wait(0.3)],
  'a wrong cart': [...question, load(false), wait(0.3)],
  'the answer comes by itself': [...question, load(false), load(false), wait(3)],
  'one aboard': [...question, load(true), wait(4)],
  'the train leaves': ride,
  'on its way': [...ride, wait(4)],
  'at full speed': [...ride, wait(1.5), (view) => view.press('trainEngine'), wait(0.6)],
  house,
  'a picture flies': [...house, wait(1)],
  'the truck is glad': [...house, wait(8.4)],
  'the next station': [...house, wait(21)],
};
