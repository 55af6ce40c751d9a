import { createAvatar, MC_CORRECT_PHONEME, MC_WRONG_PHONEME } from '../../characters/avatar';
import { createCharacterFactory, createLoiter } from '../../characters/common';
import { createPartsOf } from '../../common/parts';
import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { createChild, createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { SLEEP } from '../common/activity';
import { makePlace } from '../common/pieces';
import { picture } from './assets';
import { placeCookware } from './cookware';
import { STOVE_NAME } from './texts';

/** All that stands in the kitchen hangs in it, counts its place from its corner, and moves with it. */
export const KITCHEN = 'kitchen';
const KITCHEN_LAYER = 200;

const WIDTH = 1280;
const WALL_HEIGHT = 310;
const WALL_COLOURS = ['#bfb2b2', '#abbfa3', '#9dbfbf', '#b7aebf'];
const BOOKS = [
  [96, 40],
  [214, 40],
  [156, 82],
  [30, 132],
  [190, 214],
  [74, 256],
  [330, 60],
  [286, 108],
  [446, 26],
  [1170, 250],
  [860, 150],
  [904, 108],
  [1030, 60],
  [1150, 104],
  [1082, 142],
  [1174, 176],
  [1000, 20],
] as const;
const BOOKWORM = { x: 1090, y: 214 };

const COOK = { x: 428, y: 430, scale: 0.35, layer: 10 };
/** Cans are put down anywhere between the wall and the letters of the word. */
const STOVE_AREA = { x: 142, y: 95, width: 990, height: 385, layer: 50 };

export function buildKitchen(context: Context, x: number) {
  const { entityApi } = context.engine;
  createCoreFactory(context).createContainer({ id: KITCHEN, x, layer: KITCHEN_LAYER });
  entityApi.addComponent(KITCHEN, ['mcKitchen', createTween()]);
  const { sprite } = createPartsOf(context, KITCHEN);

  const tint = chooseRandomElement(WALL_COLOURS);
  sprite('bg', { texture: WHITE_PIXEL, scaleX: WIDTH, scaleY: WALL_HEIGHT, layer: 1, tint });
  for (const [i, [bookX, bookY]] of BOOKS.entries())
    sprite(`brick_${i}`, { texture: picture('kitchen/longBrick.png'), x: bookX, y: bookY, layer: 5 });
  sprite('bookworm', { texture: picture('kitchen/shortBrick.png'), ...BOOKWORM, layer: 5 });
  sprite('rearWall', { texture: picture('kitchen/rearWall.png'), y: 298, scaleX: WIDTH, layer: 7 });
  sprite('floorLeft', { texture: picture('kitchen/floorLeft.png'), y: 563, layer: 8 });
  sprite('floorBottom', { texture: picture('kitchen/floorBottom.png'), x: 147, y: 736, layer: 8 });
  sprite('floorRight', { texture: picture('kitchen/floorRight.png'), x: 1152, y: 563, layer: 8 });

  const stoveEnd = { texture: picture('kitchen/stoveEnd.png'), y: 340, layer: 20 };
  sprite('stoveLeftEnd', { ...stoveEnd, x: 120 });
  sprite('stoveRightEnd', { ...stoveEnd, x: 1152, scaleX: -1 });
  const stoveMiddle = picture('kitchen/stoveMiddle.png');
  sprite('stoveMiddle', { texture: stoveMiddle, x: 166, y: 340, scaleX: 941, layer: 20 });
  sprite('stoveTop', { texture: picture('kitchen/stoveTop.png'), x: 121, y: 298, layer: 22 });
  placeCookware(context, KITCHEN);

  const { width, height, ...place } = STOVE_AREA;
  const area = createCoreFactory(context).createContainer({ id: 'dropZone', ...place });
  makePlace(context, area, { name: STOVE_NAME, width, height });
  const cook = createCharacterFactory(context).createCharacter({ id: 'avatar', ...COOK });
  entityApi.addComponent(cook, [createAvatar(), createLoiter()]);
  for (const id of [area, cook]) entityApi.addComponent(id, createChild(KITCHEN));
}

const REACTIONS: Partial<Record<string, string>> = {
  showCorrectAnswerFeedback: MC_CORRECT_PHONEME,
  showWrongAnswerFeedback: MC_WRONG_PHONEME,
};

/** The student stands at the stove and sees how each sound turns out. */
export const cook = () =>
  defineSystem({
    id: 'mc_character',
    singleton: [{ name: 'game', component: 'mcGameState' }],
    entities: [{ name: 'cooks', components: ['avatar', 'character'] }],
    system({ game: { state }, cooks }) {
      const reaction = REACTIONS[state.characterState];
      state.characterState = SLEEP;
      if (reaction) for (const { character } of cooks) character.setPendingPose(reaction);
    },
  });
