import { createChestFactory, isChestType } from '../../../chests';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { INIT, SLEEP } from '../../common';
import { CHEST_LAYER } from '../constants';

const CHEST = { id: 'chest', layer: CHEST_LAYER };
const CHEST_X = 950;
const CHEST_Y = 450;
const CHEST_W = 180;

/** What the mission earns, if anything. */
export const chestCreation = ({ engine }: Context) =>
  defineSystem({
    id: 'jas_chest_creation',
    entities: [],
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'data', component: 'jasData' },
    ],
    system({ game, camera, data }) {
      if (game.state.chestState !== INIT) return;
      game.state.chestState = SLEEP;
      const type = data.state.mission.chest;
      if (!isChestType(type)) return;
      createChestFactory({ engine }).createStaticChest({
        ...CHEST,
        type,
        // A narrow stage ends before the chest would.
        x: Math.min(camera.translateX(CHEST_X), camera.state.virtualWidth - CHEST_W),
        y: camera.translateY(CHEST_Y),
      });
    },
  });
