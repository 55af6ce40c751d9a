import type { SoundBitRequest } from '../../core/components/soundEffect';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';

/** One sound of a group, at random, so that a thing never sounds quite the same. */
export const playOneOf = (
  soundEffect: Components['soundEffect'],
  group: readonly string[],
  how: Omit<SoundBitRequest, 'assetKey'> = {},
) => soundEffect.add({ ...how, assetKey: chooseRandomElement(group) });
