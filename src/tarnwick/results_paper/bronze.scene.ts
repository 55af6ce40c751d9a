import { type Moments, wait } from '../testing/scene';
import { resultsProps } from './fixtures';

export const props = resultsProps(67);

export const moments: Moments = { bronze: [wait(6)] };
