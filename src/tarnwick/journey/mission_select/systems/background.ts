import { createClouds } from '../../../common/effects';
import { WHITE_PIXEL } from '../../../core/assets/coreAssets';
import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { SLEEP } from '../../common';
import * as art from '../art';
import { BG_BUSH_LAYER, BG_LAYER, CLOUDS, SEASON_LAYER, SKY_LAYER } from '../constants';
import { isEasterThemeEnabled, isRamadanThemeEnabled } from '../switches';

const SYSTEM_ID = 'jms_background';
const SKY_COLOUR = '#7FCFE9';
/** On a wide stage the landscape begins at its left edge. */
const BG_X = -128;

const BUSHES = [
  { id: 'bush1', texture: art.BUSH, x: 130, y: 255, layer: BG_BUSH_LAYER },
  { id: 'bush2', texture: art.BUSH, x: 800, y: 255, layer: BG_BUSH_LAYER },
];
const EGGS = [
  { texture: art.RED_EGG, x: 48, y: 310, layer: SEASON_LAYER + 1 },
  { texture: art.BLUE_EGG, x: 19, y: 310, layer: SEASON_LAYER },
  { texture: art.YELLOW_EGG, x: 635, y: 300, layer: SEASON_LAYER },
  { texture: art.GREEN_EGG, x: 641, y: 300, layer: SEASON_LAYER + 1 },
];
const ORNAMENT = { texture: art.RAMADAN_ORNAMENT, x: 455, y: 100, scale: 0.5, layer: SEASON_LAYER };

/** Sky, clouds, land, and what the season brings. */
export const background = ({ engine }: Context) =>
  defineSystem({
    id: SYSTEM_ID,
    entities: [],
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, camera }) {
      if (game.state.backgroundState !== 'init') return;
      game.state.backgroundState = SLEEP;
      engine.systemApi.disable(SYSTEM_ID);

      const factory = createCoreFactory({ engine });
      factory.createSprite({
        id: 'jmsBGSky',
        texture: WHITE_PIXEL,
        tint: SKY_COLOUR,
        scaleX: camera.state.virtualWidth,
        scaleY: camera.state.virtualHeight,
        layer: SKY_LAYER,
      });
      createClouds({ engine }, CLOUDS);
      const scenery = [
        { id: 'jmsBG', texture: art.BG, x: BG_X, y: 0, layer: BG_LAYER },
        ...BUSHES,
        ...(isEasterThemeEnabled() ? EGGS : []),
        ...(isRamadanThemeEnabled() ? [ORNAMENT] : []),
      ];
      for (const { x, y, ...look } of scenery)
        factory.createSprite({ ...look, x: camera.translateX(x), y: camera.translateY(y) });
    },
  });
