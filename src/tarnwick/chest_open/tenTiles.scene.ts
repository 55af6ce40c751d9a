import { chestProps, openingMoments, tile } from './fixtures';

export const props = chestProps('COMMON', [...'abcdefghij'].map(tile));
export const moments = openingMoments;
