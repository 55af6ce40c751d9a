import { playerOf } from '../common/typed_answer/fixtures';
import lookSayCoverWrite from './index';

export const playLookSayCoverWrite = playerOf(lookSayCoverWrite, 'fcu');
