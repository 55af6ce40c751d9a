import { sineEasing } from '../../common/easing';
import { createKillOnTweenComplete } from '../../common/effects';
import { createCoreFactory, createRotation, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { randomDecimalNumber, randomNumber } from '../../core/helpers/randomUtils';
import { degreesToRadians } from '../../core/helpers/unitConversions';
import { SLEEP } from '../common/activity';
import { ISLANDS, METEOR, MOON, SKY, STAR, TWINKLES } from './assets';
import { createPlaces } from './choosing';

const LAYERS = { sky: 1, stars: 2, meteor: 4, moon: 5 };
const WIDTH = 1280; // of the picture, in the middle of the stage
const MOON_PLACE = { x: 868, y: -8 };
const FLOATING_ISLAND_TWEEN_DUR = 4; // seconds, down and as long up again

const STARS = {
  count: [10, 15],
  x: [200, 1080],
  y: [10, 250],
  alpha: [0.2, 0.9],
  scale: [0.02, 0.05],
} as const;

const METEOR_PAUSE = { min: 3, max: 90 }; // seconds
const METEOR_FLIGHT = { min: 0.6, max: 0.8 }; // seconds
/** From the right to the left, in degrees and places of the picture. */
const METEOR_PATHS = [
  { turn: 0, from: [1300, 60], to: [-94.5, 60] },
  { turn: 12, from: [1338, 197.45], to: [-29.6, -72] },
  { turn: 12, from: [1338, 277.45], to: [-29.6, 8] },
  { turn: 24, from: [1302, 392.5], to: [21.5, -155.5] },
  { turn: -6, from: [1342.7, 49.1], to: [-39.4, 194.55] },
  { turn: -6, from: [1342.7, 193.1], to: [-39.4, 338.55] },
  { turn: -12, from: [1222.15, -58.05], to: [-138.15, 231] },
  { turn: -6, from: [1294.7, -46.9], to: [-87.4, 98.55] },
] as const;

/** A night sky: islands bob, stars twinkle, and now and then a meteor flies by. */
export const sky = (context: Context) => {
  const { entityApi } = context.engine;
  const { createSprite, createSpineAnim } = createCoreFactory(context);

  function build(left: number) {
    createSprite({ texture: SKY, x: left, layer: LAYERS.sky });
    createSprite({ texture: MOON, x: left + MOON_PLACE.x, y: MOON_PLACE.y, layer: LAYERS.moon });
    for (const { texture, x, y, layer, bob } of ISLANDS) {
      const id = createSprite({ texture, x: left + x, y, layer });
      entityApi.addComponent(id, createTween());
      entityApi.getComponent(id, 'tween').add({
        target: entityApi.getComponent(id, 'position'),
        duration: FLOATING_ISLAND_TWEEN_DUR,
        values: { y: y + bob },
        props: { repeatCount: 0, reflect: true, ease: sineEasing.easeInOut },
      });
    }
    for (let count = randomNumber(...STARS.count); count > 0; count -= 1) {
      const id = createSpineAnim({
        assetKey: STAR,
        x: left + randomNumber(...STARS.x),
        y: randomNumber(...STARS.y),
        alpha: randomDecimalNumber(...STARS.alpha),
        scale: randomDecimalNumber(...STARS.scale),
        layer: LAYERS.stars,
      });
      entityApi.addComponent(id, createRotation({ rotation: degreesToRadians(randomNumber(0, 359)) }));
      const spine = entityApi.getComponent(id, 'spine');
      spine.setAnimation({ anim: chooseRandomElement(TWINKLES), loop: true });
      spine.setTimeScale(randomDecimalNumber(0.6, 1));
    }
  }

  function launchMeteor(left: number) {
    const { turn, from, to } = chooseRandomElement(METEOR_PATHS);
    const place = { x: left + from[0], y: from[1], alpha: 0, layer: LAYERS.meteor };
    const id = createSprite({ texture: METEOR, ...place });
    entityApi.addComponent(id, [
      createRotation({ rotation: degreesToRadians(turn) }),
      createTween(),
      createKillOnTweenComplete(),
    ]);
    const duration = randomDecimalNumber(METEOR_FLIGHT.min, METEOR_FLIGHT.max);
    const { add } = entityApi.getComponent(id, 'tween');
    add({ target: entityApi.getComponent(id, 'position'), duration, values: { x: left + to[0], y: to[1] } });
    add({ target: entityApi.getComponent(id, 'alpha'), duration: duration / 3, values: { alpha: 1 } });
  }

  const nextPause = () => randomDecimalNumber(METEOR_PAUSE.min, METEOR_PAUSE.max);

  return defineSystem({
    id: 'jig_background',
    entities: [],
    singleton: [
      { name: 'game', component: 'jigGameState' },
      { name: 'camera', component: 'camera' },
    ],
    state: { untilMeteor: nextPause() },
    system({ game, camera, state: memory }, dt) {
      const left = (camera.state.virtualWidth - WIDTH) / 2;
      if (game.state.backgroundState === 'init') {
        game.state.backgroundState = SLEEP;
        build(left);
        createPlaces(context, camera);
      }
      if (!game.state.isInitialised) return;
      memory.untilMeteor -= dt;
      if (memory.untilMeteor > 0) return;
      memory.untilMeteor = nextPause();
      launchMeteor(left);
    },
  });
};
