import { type Moments, wait } from '../testing/scene';
import { resultsProps } from './fixtures';

export const props = resultsProps(0);

export const moments: Moments = { 'nothing right': [wait(6)] };
