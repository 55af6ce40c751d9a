import { key, type Moments, pressOn, type Step, type, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { typedAnswerTags as tags } from '../common/typed_answer';

export const options = { soundSeconds: 3 };
export const props = activityProps({ words: ['volcano', "don't", 'sea'], seed: 7 });

const start = [wait(0.5), pressOn('popupSkipBtn'), wait(0.8)];
const spellRight: Step = (view) => view.type(view.singleton('stwQuestionData').getCurrentWordStr());
const right = [spellRight, wait(0.1), key('Enter')];
const wrong = [type('lava'), wait(0.1), key('Enter')];
const goOn = [wait(2.5), pressOn(tags.continueBtn), wait(0.4)];
/** Half a second after the last word. */
const after = (...answers: Step[][]) => [...start, ...answers.flatMap((answer) => [...answer, ...goOn])];

export const moments: Moments = {
  'how to play': [wait(0.5)],
  'listen and write': start,
  typing: [...start, type('volc'), wait(0.2)],
  paused: [...start, pressOn('pauseBtn'), wait(0.5)],
  'a right answer': [...start, ...right],
  'a wrong answer': [...start, ...wrong],
  'the duel won': after(right, right, right),
  'the duel drawn': after(right, wrong, right),
  'the duel lost': after(right, wrong, wrong),
};
