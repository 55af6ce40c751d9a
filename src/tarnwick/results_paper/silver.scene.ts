import { type Moments, wait } from '../testing/scene';
import { resultsProps } from './fixtures';

export const props = resultsProps(80);

export const moments: Moments = { 'silver and confetti': [wait(6)] };
