import { key, type Moments, pressOn, type Step, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { typedAnswerTags as tags } from '../common/typed_answer';

/** Two of three words were right before the break. */
export const options = { soundSeconds: 3 };
export const props = activityProps({ words: ['volcano', "don't", 'sea'], questionIndex: 2, numCorrect: 2 });

const start = [wait(0.5), pressOn('popupSkipBtn'), wait(0.8)];
const spellRight: Step = (view) => view.type(view.singleton('stwQuestionData').getCurrentWordStr());

export const moments: Moments = {
  'the last word': start,
  'the duel won': [
    ...start,
    spellRight,
    wait(0.1),
    key('Enter'),
    wait(2.5),
    pressOn(tags.continueBtn),
    wait(0.4),
  ],
};
