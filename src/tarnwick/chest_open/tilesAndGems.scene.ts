import { chestProps, gems, openingMoments, tile } from './fixtures';

export const props = chestProps('RARE', [...['t', 'n', 'R', 'U'].map(tile), gems(6)]);
export const moments = openingMoments;
