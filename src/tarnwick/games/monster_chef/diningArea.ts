import { createCharacterFactory } from '../../characters/common';
import { type CloudSettings, createClouds } from '../../common/effects';
import { createPartsOf } from '../../common/parts';
import { createChild, createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { picture } from './assets';

const DINING_AREA = 'diningArea';
const WIDTH = 1280;
const GUEST = { id: 'wordMonster', x: 728, y: 650, layer: 70 };

const CLOUDS: CloudSettings = {
  textures: [picture('diningArea/cloud01.png'), picture('diningArea/cloud02.png')],
  count: [3, 7],
  x: [-100, WIDTH],
  y: [-40, 170],
  alpha: [0.6, 0.9],
  scale: [0.3, 1],
  speed: [-1, 0],
  layers: [20],
  parent: DINING_AREA,
  width: WIDTH,
};

/** The terrace beside the kitchen, where the Word Monster waits for its words. */
export function buildDiningArea(context: Context, x: number) {
  const { entityApi } = context.engine;
  createCoreFactory(context).createContainer({ id: DINING_AREA, x });
  entityApi.addComponent(DINING_AREA, ['mcDiningArea', createTween()]);
  const { sprite } = createPartsOf(context, DINING_AREA);
  sprite('sky', { texture: picture('diningArea/sky.png'), scaleX: WIDTH, layer: 10 });
  createClouds(context, CLOUDS);
  sprite('mountains', { texture: picture('diningArea/mountains.png'), y: 82, layer: 30 });
  const ground = picture('diningArea/middleground.png');
  sprite('middleground', { texture: ground, y: 286, scaleX: WIDTH, layer: 40 });
  // One half of the terrace is the other one's mirror image.
  const half = { texture: picture('diningArea/foreground.png'), x: WIDTH / 2, y: 323, layer: 50 };
  sprite('left', { ...half, scaleX: -1 });
  sprite('right', half);
  createCharacterFactory(context).createCharacter(GUEST);
  entityApi.addComponent(GUEST.id, ['mcWordMonster', createChild(DINING_AREA)]);
}
