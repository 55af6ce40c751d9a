import { createAmbience } from '../../common/effects';
import { createCoreFactory, createMovement } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { BEACH, CLOSE_WAVES, DISTANT_WAVES, GULLS } from './assets';

/** Of the sand, in stage units for a sixtieth of a second. */
export const BEACH_SPEED = -2;
const WIDTH = 1280;
const LAYER = 1;

/** The beach goes by without a seam, so that crabs that tread on the spot seem to walk. */
export const beach = ({ engine }: Context) =>
  defineSystem({
    id: 'sw_background',
    entities: [],
    singleton: [{ name: 'game', component: 'swGameState' }],
    system({ game }) {
      if (game.state.backgroundState !== 'init') return;
      game.state.backgroundState = SLEEP;
      for (const x of [0, WIDTH]) {
        const id = createCoreFactory({ engine }).createSprite({ texture: BEACH, x, layer: LAYER });
        engine.entityApi.addComponent(id, [
          createMovement({ xVeloc: BEACH_SPEED }),
          { type: 'windowLoop', params: { maxX: WIDTH, needsExactLoop: true } },
        ]);
      }
    },
  });

export const seaside = createAmbience('sw', {
  tracks: {
    beachCloseTrack: { soundsAr: [{ assetKey: CLOSE_WAVES, volume: 0.5 }], minDelay: 0, maxDelay: 0 },
    beachDistantTrack: { soundsAr: [{ assetKey: DISTANT_WAVES, volume: 0.2 }], minDelay: 0, maxDelay: 0 },
    gullsTrack: {
      soundsAr: GULLS.map((assetKey) => ({ assetKey, volume: 0.2 })),
      minDelay: 3,
      maxDelay: 8,
    },
  },
});
