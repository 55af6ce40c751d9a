import { key, type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps, word } from '../common/activity/fixtures';

const words = [
  word('bridge', 'The bridge was closed, therefore we took the ferry.'),
  word('morning', '"Good morning," said the baker.'),
  word('snail', "The snail didn't wait until it rained."),
  word('cat', 'The cat sleeps in the sunny window.'),
  word('map', 'Our map shows the way to the beach.'),
];
export const options = { soundSeconds: 2 };
export const props = activityProps({ words, seed: 7 });

const phraseOf = (view: Parameters<Step>[0]) => view.singleton('cpQuestionData').getCurrentPhraseText();
/** Until the field takes letters. */
const listen: Step = (view) => {
  const { state } = view.singleton('cpGameState');
  for (let tenths = 0; state.userInputState !== 'waitForCheckBtnClick' && tenths < 200; tenths += 1)
    view.run(0.1);
  view.run(0.2);
};
const write =
  (change: (phrase: string) => string): Step =>
  (view) => {
    for (const letter of change(phraseOf(view))) view.type(letter);
  };

const start = [wait(6), pressOn('popupSkipBtn'), wait(1.3)];
const check = [wait(0.1), key('Enter'), wait(0.1)];
const right = [listen, write((phrase) => phrase), ...check];
const wrong = [
  listen,
  write((phrase) => phrase.replace('The', 'the').replace('Our', 'or').slice(0, -1)),
  ...check,
];
const goOn = [wait(1), pressOn('continueBtn')];

export const moments: Moments = {
  'the opening': [],
  'how to play': [wait(6)],
  'the guard asks': start,
  'listen and write': [...start, listen],
  typing: [...start, listen, write((phrase) => phrase.slice(0, 20)), wait(0.2)],
  'a right phrase': [...start, ...right, wait(0.5)],
  'a slip': [...start, ...wrong, wait(1)],
  'trusted, then let in': [...start, ...right, wait(8), ...right, wait(1)],
  'on they go': [...start, ...right, wait(8), ...right, wait(6)],
  'the second place': [...start, ...right, wait(8), ...right, wait(8), listen],
  caught: [...start, ...wrong, ...goOn, ...wrong, wait(1.5)],
  'the sad end': [...start, ...wrong, ...goOn, ...wrong, ...goOn, wait(0.2)],
  paused: [...start, listen, pressOn('pauseBtn'), wait(0.5)],
};
