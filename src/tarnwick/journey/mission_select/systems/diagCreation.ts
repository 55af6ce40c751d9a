import { createBlink, createCharacterFactory, createLoiter } from '../../../characters/common';
import { createElder } from '../../../characters/elder';
import { createMotions } from '../../../common/motions';
import {
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
  createRotation,
  createTween,
} from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createKeyChoice } from '../../../ui';
import { createMoves, createSpeechBubble } from '../../common';
import * as art from '../art';
import { SHADOW_H, SHADOW_W } from '../cards/cardShapes';
import { DIAG_LAYER, ELDER_LAYER, SHADOW_LAYER, SPEECH_BUBBLE_LAYER } from '../constants';
import { HAS_DIAG_STR, PLACEMENT_TEST } from '../texts';

/** The page's menu covers the upper 108 units of the stage. */
const ELDER = { id: 'jmsElder', x: 850, y: 560, scale: 1, layer: ELDER_LAYER };
const SPEECH_BUBBLE = { id: 'jmsSpeechBubble', x: 260, y: 114, layer: SPEECH_BUBBLE_LAYER };
const LOWER_ON_PHONES = 34; // there the menu is larger
const DIAG = { id: 'jmsDiag', texture: art.DIAG, x: 450, y: 350, layer: DIAG_LAYER };
const DIAG_SIZE = { width: 207, height: 220 };
const DIAG_ROTATIONAL_SPEED = 0.005; // radians for a sixtieth of a second
/** Seconds. */
const POP_IN = { delay: 0.1, duration: 0.8 };
const LEVITATE = { delay: 0.9, duration: 1.2 };
/** From the object's corner. */
const SHADOW_PLACE = { x: -20, y: 200 };

/** For a student whose placement test comes first: the elder says so, beside the object that opens it. */
export const diagCreation = ({ engine, tarnwick }: Context) => {
  const factory = createCoreFactory({ engine });
  const { addComponent } = engine.entityApi;
  const moves = createMoves({ engine });

  function createTestObject(x: number, y: number) {
    const { width, height } = DIAG_SIZE;
    factory.createSprite({ ...DIAG, x, y });
    addComponent(DIAG.id, [
      { type: 'jmsDiag', init: { homeX: x, homeY: y } },
      createTween(),
      'renderFilter',
      createHitTest({}),
      createClick(),
      createCustomCursor('pointer'),
      createKeyChoice(PLACEMENT_TEST),
      createRotation({ speed: DIAG_ROTATIONAL_SPEED, pivotX: width / 2, pivotY: height / 2 }),
    ]);
    createMotions({ engine }).popIn(DIAG.id, DIAG_SIZE, POP_IN);
    moves.float(DIAG.id, y, LEVITATE);

    const shadow = factory.createSprite({
      id: `${DIAG.id}_shadow`,
      texture: art.SHADOW,
      x: x + SHADOW_PLACE.x,
      y: y + SHADOW_PLACE.y,
      layer: SHADOW_LAYER,
    });
    addComponent(shadow, createTween());
    moves.floatShadow(shadow, { width: SHADOW_W, height: SHADOW_H }, LEVITATE);
  }

  return defineSystem({
    id: 'jsm_diag_creation',
    entities: [],
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'data', component: 'jmsData' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, data, camera }) {
      if (game.state.diagState !== 'init') return;
      game.state.diagState = 'checkForClick';
      if (!data.hasDiag()) return;
      const placed = <Place extends { x: number; y: number }>(place: Place) => ({
        ...place,
        x: camera.translateX(place.x),
        y: camera.translateY(place.y),
      });
      createCharacterFactory({ engine }).createCharacter(placed(ELDER));
      addComponent(ELDER.id, [createElder(), createLoiter(), createBlink()]);
      const speech = placed(SPEECH_BUBBLE);
      if (tarnwick.meta.isLowResolutionPhone) speech.y += LOWER_ON_PHONES;
      createSpeechBubble({ engine }, 'jms', { ...speech, text: HAS_DIAG_STR, speaker: 'right' });
      const { x, y } = placed(DIAG);
      createTestObject(x, y);
    },
  });
};
