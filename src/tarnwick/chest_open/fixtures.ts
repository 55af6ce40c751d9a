import { type Moments, pressOn, wait } from '../testing/scene';
import type { ChestItem } from './chestItems';
import type { ChestOpenProps } from './index';

/** "m" is common, "M" rare and "*m" mythic. */
export const tile = (letters: string): ChestItem => ({
  __typename: 'StudentTile',
  name: letters.replace('*', '').toLowerCase(),
  rarity: letters.startsWith('*') ? 'MYTHIC' : letters === letters.toLowerCase() ? 'COMMON' : 'RARE',
});
export const gems = (quantity: number): ChestItem => ({ __typename: 'ChestGem', quantity });

export const chestProps = (chest: ChestOpenProps['chest'], items: ChestItem[]): ChestOpenProps => ({
  chest,
  heading: '85%',
  description: 'Long a: rain and play',
  items,
});

const open = [wait(0.5), pressOn('chopenOpenBtn')];
export const openingMoments: Moments = { 'all is there': [...open, wait(5)], opening: [...open, wait(1)] };
