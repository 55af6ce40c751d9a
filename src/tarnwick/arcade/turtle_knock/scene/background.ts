import { sineEasing } from '../../../common/easing';
import { SLEEP } from '../../../common/orders';
import { WHITE_PIXEL } from '../../../core/assets/coreAssets';
import {
  createChild,
  createCoreFactory,
  createRotation,
  createTween,
} from '../../../core/componentFactories';
import type { TweenRequest } from '../../../core/components/tween';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createCollidable, createPhysics } from '../../../physics';
import {
  CANNON_X_POS,
  CANNON_Y_POS,
  GAME_CANNON,
  GAME_WORLD,
  layers,
  SEAFLOOR_Y,
  WATER_Y_POS,
} from '../constants';
import { getWaterOverlayTint, getWorldBGData, type SceneryEntry, WATER_SURFACE_DATA } from './scenery';

const SEA = { density: 1, linearDrag: 4, angularDrag: 1 };
const WATER_H = SEAFLOOR_Y - WATER_Y_POS;
const WATER_BEYOND_EDGE = 150; // it begins to the left of the world
const WATER_W = 3990;
const WATER_OVERLAY_OPACITY = 0.4;
const SEAFLOOR_W = 3840;
const SEAFLOOR_H = 5;
const SEAFLOOR_FRICTION = 100;

const BOAT = { x: 20, y: 533 };
const CANNON_PIVOT_Y = 11;

/** The swell moves them so far and back, in pixels. */
const ROCKING = { distance: 3, seconds: 1.8 };
const WAVES = { distance: -60, seconds: 7 };

/** Sets up the world when a play begins, and with every round its scenery, the sea, the boat and the cannon. */
export const backgroundCreation = ({ engine }: Pick<Context, 'engine'>) => {
  const { createSprite, createContainer } = createCoreFactory({ engine });
  const { addComponent, getComponent } = engine.entityApi;
  const own = ['tkBackground', 'arcadeGame'] as const;

  function sway(
    id: string,
    type: 'position' | 'tkParallax',
    values: TweenRequest['values'],
    duration: number,
  ) {
    addComponent(id, createTween());
    const props = { repeatCount: 0, reflect: true, ease: sineEasing.easeInOut };
    getComponent(id, 'tween').add({ target: getComponent(id, type), duration, values, props });
  }

  function addScenery({ ratio, isFlipped, xScale = 1, ...picture }: SceneryEntry) {
    const params = { startX: picture.x, startY: picture.y, scaleX: isFlipped ? -1 : xScale, ratio };
    addComponent(createSprite(picture), [...own, { type: 'tkParallax', params }]);
  }

  function addStaticBody(id: string, collideType: 'water' | 'floor', width: number, height: number) {
    addComponent(id, [...own, createPhysics(), createCollidable({ collideType })]);
    const physics = getComponent(id, 'physics');
    physics.addRectangle({ width, height });
    physics.setMotionType('static');
    physics.setUserData({ collideType });
    return physics;
  }

  /** What is under the surface shows through it. */
  function addWater(tint: string) {
    const overlay = createSprite({
      id: 'waterOverlay',
      texture: WHITE_PIXEL,
      x: -WATER_BEYOND_EDGE,
      y: WATER_Y_POS,
      scaleX: WATER_W,
      scaleY: WATER_H,
      layer: layers.WATER_OVERLAY,
      alpha: WATER_OVERLAY_OPACITY,
      tint,
    });
    addComponent(overlay, createChild(GAME_WORLD));
    addStaticBody(overlay, 'water', WATER_W, WATER_H).setIsSensor(true);
  }
  function addFloor() {
    const floor = addStaticBody(
      createContainer({ id: 'gameFloor', y: SEAFLOOR_Y }),
      'floor',
      SEAFLOOR_W,
      SEAFLOOR_H,
    );
    floor.setFriction(SEAFLOOR_FRICTION);
    floor.setRestitution(0);
  }

  function addBoat() {
    const boat = createSprite({ id: 'gameBoat', texture: 'tk_boat.png', ...BOAT, layer: layers.BOAT });
    const cannon = createSprite({
      id: GAME_CANNON,
      texture: 'tk_cannon.png',
      x: CANNON_X_POS,
      y: CANNON_Y_POS - CANNON_PIVOT_Y,
      layer: layers.CANNON,
    });
    for (const id of [boat, cannon]) addComponent(id, [...own, createChild(GAME_WORLD)]);
    addComponent(cannon, ['tkCannon', createRotation({ pivotY: CANNON_PIVOT_Y })]);
    for (const id of [boat, cannon]) {
      const { state } = getComponent(id, 'position');
      sway(id, 'position', { y: state.y + ROCKING.distance }, ROCKING.seconds);
    }
  }

  return defineSystem({
    id: 'tkBackgroundCreation',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'box2DData', component: 'box2DData' },
    ],
    entities: [{ name: 'backgrounds', components: ['tkBackground'] }],
    system({ game, data, box2DData, backgrounds }) {
      const order = game.state.backgroundState;
      game.state.backgroundState = SLEEP;
      if (order === 'init') {
        box2DData.addBuoyancyController({ offset: WATER_Y_POS, ...SEA });
        createContainer({ id: GAME_WORLD });
        addComponent(GAME_WORLD, ['tkWorld', 'arcadeGame', createTween()]);
      } else if (order === 'setupRound') {
        engine.entityApi.destroyAllEntitiesInList(backgrounds);
        const { currentWorldNum } = data.state;
        getWorldBGData(currentWorldNum).forEach(addScenery);
        addWater(getWaterOverlayTint(currentWorldNum));
        for (const waves of WATER_SURFACE_DATA) {
          addScenery(waves);
          sway(waves.id, 'tkParallax', { startX: waves.x + WAVES.distance }, WAVES.seconds);
        }
        addFloor();
        addBoat();
      }
    },
  });
};
