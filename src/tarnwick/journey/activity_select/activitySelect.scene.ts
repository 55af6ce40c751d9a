import { key, type Moments, press, pressOn, type Step, wait } from '../../testing/scene';
import { activity, sceneProps } from './fixtures';

/** A long mission: every state that a tile can have. */
export const props = sceneProps({
  activities: [
    activity('video', { kind: 'Instructional', complete: true }),
    activity('scored', { complete: true, bestScore: 90 }),
    activity('half done', { kind: 'stw', inProgress: true }),
    activity('new', { kind: 'smc' }),
    activity('ticked', { kind: 'lesson', complete: true, bestScore: 80 }),
    activity('locked', { kind: 'fw', locked: true }),
    activity('7', { kind: 'sw' }),
    activity('8', { kind: 'mem', complete: true }),
    activity('nothing right', { kind: 'wb', complete: true, bestScore: 0 }),
    activity('all right', { kind: 'st', complete: true, bestScore: 100 }),
    activity('11', { kind: 'spell_test', assessment: true }),
    activity('12', { kind: 'tupperware', assessment: true, locked: true }),
  ],
});

const restOn =
  (x: number, y: number): Step =>
  (view) =>
    view.moveTo({ x, y });
const nextPage = [key('ArrowRight'), wait(1)];
const refused = [pressOn('locked'), wait(0.4)];

export const moments: Moments = {
  'arriving: the first line': [wait(2)],
  'the second line': [wait(5)],
  'the third line': [wait(9)],
  'under the pointer': [wait(9), restOn(680, 600), wait(0.2)],
  'the next page': [wait(2), ...nextPage],
  'the last page': [wait(2), ...nextPage, ...nextPage],
  'an idle student': [wait(11.4)],
  'a refused click': [wait(2), ...refused, wait(0.5)],
  'three refused clicks': [wait(2), ...refused, ...refused, ...refused, wait(0.6)],
  'the sound is off': [wait(2), press(1144, 58), wait(0.2)],
};
