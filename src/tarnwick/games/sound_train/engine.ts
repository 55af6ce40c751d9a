import { characterPoses, createCharacterFactory, createLoiter } from '../../characters/common';
import { clamp } from '../../common/mathHelpers';
import { createPartsOf } from '../../common/parts';
import {
  createChild,
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
  createMousePress,
} from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { HAND_CURSOR } from '../../core/helpers/cursors';
import { createKeyChoice } from '../../ui';
import { GO_FAST_SPEED, GO_REGULAR_SPEED } from './figures';
import { LAYERS } from './layers';
import { REGULAR_SPEED } from './riding';
import { SPARKS } from './sparks';
import { ENGINE_NAME } from './texts';

/** On the stage at 1024 by 768. */
export const ENGINE = { x: 750, y: 480 };
const TOUCHABLE = { width: 270, height: 250 };
/** From the engine's corner. */
const BODY = { x: 145, y: 225, layer: 2 };
const ENGINEER = { x: 100, y: 150, layer: 1 };

/** Of a cart's wheels at regular speed, in radians for a sixtieth of a second: slower than they would, or nobody saw it. */
const SPOKES_TURN = 0.24;

export const TRAIN = 'trainEngine';
const SPARKLER = `${TRAIN}_sparks`;

export function createEngine(context: Context, { translateX, translateY }: Components['camera']) {
  const { entityApi } = context.engine;
  const place = { x: translateX(ENGINE.x), y: translateY(ENGINE.y), layer: LAYERS.engine };
  createCoreFactory(context).createContainer({ id: TRAIN, ...place });
  entityApi.addComponent(TRAIN, [
    createHitTest({ type: TYPE_RECT, ...TOUCHABLE }),
    createMousePress(),
    createClick(),
    createCustomCursor(HAND_CURSOR),
    createKeyChoice(ENGINE_NAME),
  ]);
  const { createCharacter } = createCharacterFactory(context);
  entityApi.addComponent(createCharacter(BODY), [createChild(TRAIN), 'stEngine']);
  entityApi.addComponent(createCharacter(ENGINEER), [createChild(TRAIN), 'stEngineer', createLoiter()]);

  createPartsOf(context, TRAIN).particle('sparks', { layer: 3 });
  const sparks = entityApi.getComponent(SPARKLER, 'particle');
  for (const { assetKey, config } of SPARKS) sparks.add({ assetKeys: [assetKey], config });
  sparks.disable();
}

/** While it is held it goes fast; by keyboard one press does until the next. */
export const engine = (context: Context) => {
  const { getComponent, hasEntity } = context.engine.entityApi;

  return defineSystem({
    id: 'st_engine',
    singleton: [{ name: 'game', component: 'stGameState' }],
    entities: [
      { name: 'engines', components: ['stEngine', 'character', 'spine'] },
      { name: 'engineers', components: ['stEngineer', 'character'] },
      { name: 'spokes', components: ['stSpokes', 'rotation'] },
    ],
    state: { pose: characterPoses.IDLE as string, isHeldByKey: false },
    system({ game: { state }, engines, engineers, spokes, state: memory }) {
      if (!hasEntity(TRAIN)) return;
      const isRiding = state.speed > 0;
      const { state: choice } = getComponent(TRAIN, 'keyChoice');
      choice.offer = isRiding ? 'always' : 'never';
      getComponent(TRAIN, 'customCursor').state.isAllowed = isRiding;
      memory.isHeldByKey = isRiding && memory.isHeldByKey !== choice.isPressed;
      state.isHurried = getComponent(TRAIN, 'mousePress').state.mouseDown || memory.isHeldByKey;

      const isFast = state.isHurried && state.speed > REGULAR_SPEED;
      const pose = !isRiding ? characterPoses.IDLE : isFast ? GO_FAST_SPEED : GO_REGULAR_SPEED;
      if (pose !== memory.pose) {
        for (const { character } of [...engines, ...engineers]) character.setPendingPose(pose);
        const sparks = getComponent(SPARKLER, 'particle');
        if (isFast) sparks.enable();
        else sparks.disable();
      }
      memory.pose = pose;
      const turns = pose === GO_REGULAR_SPEED ? clamp(state.speed / REGULAR_SPEED, 0.1, 2) : 1;
      for (const { spine } of engines) spine.setTimeScale(turns);
      for (const { rotation } of spokes) rotation.state.speed = isRiding ? turns * SPOKES_TURN : 0;
    },
  });
};
