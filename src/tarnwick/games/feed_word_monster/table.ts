import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { SLEEP } from '../common/activity';
import { TABLETOP, ZIGZAG } from './assets';

const WALL = { colour: '#EFEFEF', layer: 1 };
const ZIGZAGS = { colour: '#E5E5E5', layer: 2, heights: [27, 256] };
/** The cloth; its art begins a little above the edge. */
const TABLE = { y: 448, layer: 15, topY: 438, topLayer: 16 };
const PROGRESS_COLOURS = ['#FBAC35', '#734E7E', '#4180C7', '#9CCF27', '#DE5454'];
const ART_WIDTH = 1024;

/** The wall behind the guest, and the table in a colour of its own each time. */
export const table = ({ engine }: Context) =>
  defineSystem({
    id: 'fwm_background',
    entities: [],
    singleton: [
      { name: 'game', component: 'fwmGameState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, camera }) {
      if (game.state.backgroundState !== 'init') return;
      game.state.backgroundState = SLEEP;
      const { createSprite } = createCoreFactory({ engine });
      const { virtualWidth, virtualHeight } = camera.state;
      const scale = virtualWidth / ART_WIDTH;
      const tint = chooseRandomElement(PROGRESS_COLOURS);
      const tableY = camera.translateY(TABLE.y);

      createSprite({
        texture: WHITE_PIXEL,
        tint: WALL.colour,
        layer: WALL.layer,
        scaleX: virtualWidth,
        scaleY: virtualHeight,
      });
      for (const height of ZIGZAGS.heights)
        createSprite({
          texture: ZIGZAG,
          tint: ZIGZAGS.colour,
          layer: ZIGZAGS.layer,
          y: camera.translateY(height),
          scale,
        });
      createSprite({
        texture: WHITE_PIXEL,
        tint,
        layer: TABLE.layer,
        y: tableY,
        scaleX: virtualWidth,
        scaleY: virtualHeight - tableY,
      });
      createSprite({
        texture: TABLETOP,
        tint,
        layer: TABLE.topLayer,
        y: camera.translateY(TABLE.topY),
        scale,
      });
    },
  });
