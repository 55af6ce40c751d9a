import { chestProps, openingMoments, tile } from './fixtures';

export const props = chestProps('RARE', [tile('S')]);
export const moments = openingMoments;
