import { type Moments, type Step, wait } from '../../testing/scene';
import { mapProps } from './fixtures';
import view from './index';

const restOn =
  (x: number, y: number): Step =>
  (map) =>
    map.moveTo({ x, y });

export { view };
export const props = mapProps({ hasDiag: true });
/** A page that does not know of the other word app. */
export const options = { callbacks: { onGoToHexlark: null } };

export const moments: Moments = {
  'the test first': [wait(3)],
  'under the pointer': [wait(3), restOn(680, 420), wait(0.3)],
  'an idle student': [wait(11.4)],
};
