import { createPartsOf } from '../../common/parts';
import { createCoreFactory, createRotation } from '../../core/componentFactories';
import { PLAYBACK_YOYO } from '../../core/components/animationConstants';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { randomDecimalNumber, randomNumber } from '../../core/helpers/randomUtils';
import { degreesToRadians } from '../../core/helpers/unitConversions';
import { SLEEP } from '../common/activity';
import { CLAM, PEARL, PEARL_GLOW, STAR, THEATRE, TWINKLES } from './assets';

const LAYERS = { theatre: 1, stars: 5, clam: 10 };

/** In the 1024 by 768 layout. */
const THEATRE_X = -128;
const CLAM_PLACE = { x: 100, y: 594 };
/** On the clam. */
const GLOW_PLACE = { x: 20, y: 12 };
const PEARL_PLACE = { x: 41.7, y: 35.2 };

const MOST_STARS = 15;
const FEWEST_STARS = 10;

/** A theatre at the bottom of the sea: its clam holds a pearl that glows, and stars twinkle on the sand. */
export const theatre = (context: Context) => {
  const { entityApi } = context.engine;
  const { createSprite, createSpineAnim } = createCoreFactory(context);

  function createStar() {
    const id = createSpineAnim({
      assetKey: STAR,
      x: randomDecimalNumber(200, 950),
      y: randomDecimalNumber(700, 790),
      alpha: randomDecimalNumber(0.5, 0.9),
      scale: randomDecimalNumber(0.02, 0.05),
      layer: LAYERS.stars,
    });
    const rotation = degreesToRadians(randomDecimalNumber(0, 359));
    entityApi.addComponent(id, createRotation({ rotation }));
    const spine = entityApi.getComponent(id, 'spine');
    spine.setAnimation({ anim: chooseRandomElement(TWINKLES), loop: true });
    spine.setTimeScale(randomDecimalNumber(0.6, 1));
  }

  return defineSystem({
    id: 'wbc_background',
    entities: [],
    singleton: [
      { name: 'game', component: 'wbcGameState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, camera: { translateX, translateY } }) {
      if (game.state.backgroundState !== 'init') return;
      game.state.backgroundState = SLEEP;
      createSprite({ texture: THEATRE, x: translateX(THEATRE_X), y: translateY(0), layer: LAYERS.theatre });
      const place = { x: translateX(CLAM_PLACE.x), y: translateY(CLAM_PLACE.y) };
      const clam = createPartsOf(context, createSprite({ texture: CLAM, ...place, layer: LAYERS.clam }));
      const glow = clam.spriteAnim('glow', { frames: PEARL_GLOW, ...GLOW_PLACE, layer: 1 });
      entityApi.getComponent(glow, 'animation').play({ playback: PLAYBACK_YOYO });
      clam.sprite('pearl', { texture: PEARL, ...PEARL_PLACE, layer: 2 });
      for (let left = randomNumber(FEWEST_STARS, MOST_STARS); left > 0; left -= 1) createStar();
    },
  });
};
