import { wait } from '../testing/scene';
import { chestProps, openingMoments, tile } from './fixtures';

export const props = chestProps('MYTHIC', ['m', 'TH', 'a', 'O', '*z'].map(tile));
export const moments = { closed: [wait(1)], ...openingMoments };
