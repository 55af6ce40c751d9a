import { chestProps, openingMoments } from './fixtures';

export const props = chestProps('COMMON', []);
export const moments = openingMoments;
