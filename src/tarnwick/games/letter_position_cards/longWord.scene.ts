import { type Moments, pressOn, wait } from '../../testing/scene';
import { activityProps } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';
import { choose } from './fixtures';

export const options = { soundSeconds: 1.8 };
export const props = activityProps({ words: ['uncharacteristically'], extras: REQUIRED_EXTRAS });

const right = [choose(true), wait(1.6)];
export const moments: Moments = {
  'half of it': [
    wait(0.5),
    pressOn('popupSkipBtn'),
    wait(3),
    ...Array.from({ length: 10 }, () => right).flat(),
  ],
};
