import { createChestFactory, isChestType } from '../../../chests';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createPartsOf, SLEEP } from '../../common';
import { FLOOR_SHADOW } from '../assets';
import { CHEST_LAYER } from '../constants';

const CHEST = { id: 'chest', layer: CHEST_LAYER };
const CHEST_X = 950;
const CHEST_Y = 450;
/** Farther back in the room, where a long row of activities does not hide it. */
const CHEST_Y_BEHIND_THE_ROW = 320;
const CHEST_W = 180;
const SHADOW = { texture: FLOOR_SHADOW, x: -4, y: 147, layer: -1 };

/** What the mission earns, if anything. */
export const chestCreation = ({ engine }: Context) =>
  defineSystem({
    id: 'jas_chest_creation',
    entities: [],
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'data', component: 'jasData' },
      { name: 'nav', component: 'jasNavData' },
    ],
    system({ game, camera, data, nav }) {
      if (game.state.chestState !== 'init') return;
      game.state.chestState = SLEEP;
      const type = data.state.mission.chest;
      if (!isChestType(type)) return;
      const { virtualWidth } = camera.state;
      // A narrow stage ends before the chest would.
      const x = Math.min(camera.translateX(CHEST_X), virtualWidth - CHEST_W);
      const endOfRow = (virtualWidth + nav.state.contentWidth) / 2;
      createChestFactory({ engine }).createStaticChest({
        ...CHEST,
        type,
        x,
        y: camera.translateY(endOfRow > x ? CHEST_Y_BEHIND_THE_ROW : CHEST_Y),
      });
      createPartsOf({ engine }, CHEST.id).sprite('shadow', SHADOW);
    },
  });
