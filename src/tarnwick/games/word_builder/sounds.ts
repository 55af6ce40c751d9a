import { playOneOf } from '../../common/effects';
import { clamp } from '../../common/mathHelpers';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { logWarning } from '../../core/logger';
import { EVENT_SOUNDS } from './assets';

export const VOLUME = 0.8;

/** Whoever skips does not hear the rest of it. */
const CUT_SHORT = [
  'introReride',
  'introCannon',
  'targetSpotted',
  'loadCannons',
  'pegsFire',
  'cannonResponse',
  'crocAbandonShip',
  'shipEnter',
];

/** The skeletons say what is heard while they move: how loud, in percent, and from which side. */
export const sounds = (_: Context) =>
  defineSystem({
    id: 'wb_sounds',
    singleton: [
      { name: 'game', component: 'wbGameState' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'skeletons', components: ['spine'] }],
    system({ game, soundEffect, skeletons }) {
      if (game.state.isSkipping) return soundEffect.deleteAllSoundsWithTag(CUT_SHORT);
      for (const { spine } of skeletons)
        for (const { name, stringValue, intValue, floatValue } of spine.state
          .customEventsToNotifyOtherSystems) {
          if (name !== 'sfx') continue;
          const oneOf = EVENT_SOUNDS[stringValue];
          if (!oneOf) {
            logWarning(`There is no sound "${stringValue}" among`, Object.keys(EVENT_SOUNDS).join(', '));
            continue;
          }
          const loudness = intValue === 0 ? 1 : clamp(intValue / 100, 0, 1);
          playOneOf(soundEffect, oneOf, {
            volume: VOLUME * loudness,
            stereo: clamp(floatValue, -1, 1),
            tag: stringValue,
          });
        }
    },
  });
