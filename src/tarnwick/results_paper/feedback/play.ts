import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { WOOSH_AR } from '../resultsAssets';
import { areSoundEffectsEnabled } from '../resultsConstants';

type SoundEffect = Components['soundEffect'];

export function play(soundEffect: SoundEffect, sound: Parameters<SoundEffect['add']>[0]) {
  if (areSoundEffectsEnabled()) soundEffect.add(sound);
}

/** For what slides in, after a delay in seconds. */
export const playWoosh = (soundEffect: SoundEffect, delay = 0) =>
  play(soundEffect, { assetKey: chooseRandomElement(WOOSH_AR), volume: 0.5, delay });
