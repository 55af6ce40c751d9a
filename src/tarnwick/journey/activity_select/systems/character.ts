import { createBlink, createCharacterFactory, createLoiter } from '../../../characters/common';
import { createElder } from '../../../characters/elder';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createPartsOf, SLEEP } from '../../common';
import { FLOOR_SHADOW } from '../assets';
import { ELDER_LAYER } from '../constants';

const ELDER = { id: 'elder', scale: 1.3, layer: ELDER_LAYER };
const ELDER_X = 150;
const ELDER_X_FOR_4X3_ASPECT_RATIO = 220;
const ELDER_Y = 550;
const SHADOW = { texture: FLOOR_SHADOW, x: -76, y: -12, scale: 0.78, layer: -1 };

/** The elder waits beside his portal. */
export const character = ({ engine }: Context) =>
  defineSystem({
    id: 'jas_character',
    entities: [],
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, camera }) {
      if (game.state.characterState !== 'init') return;
      game.state.characterState = SLEEP;
      const x = camera.state.virtualWidth === 1024 ? ELDER_X_FOR_4X3_ASPECT_RATIO : ELDER_X;
      createCharacterFactory({ engine }).createCharacter({
        ...ELDER,
        x: camera.translateX(x),
        y: camera.translateY(ELDER_Y),
      });
      engine.entityApi.addComponent(ELDER.id, [createElder(), createLoiter(), createBlink()]);
      createPartsOf({ engine }, ELDER.id).sprite('shadow', SHADOW);
    },
  });
