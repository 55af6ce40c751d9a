import { chestProps, gems, openingMoments } from './fixtures';

export const props = chestProps('GEM', [gems(12)]);
export const moments = openingMoments;
