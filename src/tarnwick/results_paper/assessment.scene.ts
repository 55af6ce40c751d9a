import { type Moments, wait } from '../testing/scene';
import { resultsProps } from './fixtures';

export const props = resultsProps(90, { needsToShowMissionComplete: true });

export const moments: Moments = { 'its gem chest pops up': [wait(5.5)], 'the chest is counted': [wait(7)] };
