import { type Moments, type, wait } from '../testing/scene';
import { resultsProps } from './fixtures';

export const props = resultsProps(100);

export const moments: Moments = {
  'the trophy comes': [wait(0.9)],
  counting: [wait(3.2)],
  'gold and confetti': [wait(6.6)],
  'a shower of planets': [wait(10), type('qwertyuiop'), wait(1.9)],
};
