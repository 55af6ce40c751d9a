import { createChestFactory } from '../chests';
import { ROBOTO_BLACK_AR } from '../core/assets/fonts';
import {
  createChild,
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
} from '../core/componentFactories';
import { TYPE_RECT } from '../core/components/hitTestTypes';
import type { Context } from '../core/context';
import { HAND_CURSOR } from '../core/helpers/cursors';
import { truncateWord } from '../core/helpers/stringUtils';
import { CHEST_TEXTURE } from './assets';

export const CHEST_ID = 'chopenChest';

const CONTAINER = { x: 350, y: 500 };
const BOX = { scale: 0.5, layer: 2 };
const CHEST = { x: -20, y: 110, scale: 0.23, layer: 3 };
const TOUCHABLE = { type: TYPE_RECT, width: 150, height: 160, offsetX: -75, offsetY: -100 } as const;
export const TEXT_LAYER = 500;
const LONGEST_DESCRIPTION = 32;

export const WHITE_ON_DARK = {
  alignH: 'center',
  fontFamily: ROBOTO_BLACK_AR,
  fontWeight: '900',
  textColour: '#FFFFFF',
  dropShadow: true,
  dropShadowAlpha: 0.8,
  dropShadowDistance: 3,
  dropShadowAngle: Math.PI / 2,
} as const;
const HEADING = { y: 30, style: { ...WHITE_ON_DARK, fontSize: 44, maxWidth: 360 } };
const DESCRIPTION = { y: 80, style: { ...WHITE_ON_DARK, fontSize: 22, letterSpacing: 1, maxWidth: 360 } };

/** The chest before its banner, which says what it was earned with. */
export function showChest(
  { engine }: Pick<Context, 'engine'>,
  camera: Components['camera'],
  { chest, heading, description }: Components['chopenData']['state'],
) {
  const factory = createCoreFactory({ engine });
  const place = { x: camera.translateX(CONTAINER.x), y: camera.translateY(CONTAINER.y) };
  const container = factory.createContainer(place);
  const text = (id: string, line: typeof HEADING, words: string) =>
    factory.createText({ id, text: words, x: 50, layer: TEXT_LAYER, ...line });
  const parts = [
    factory.createSprite({ id: 'chopenBox', texture: CHEST_TEXTURE[chest], ...BOX }),
    createChestFactory({ engine }).createAnimatedChest({ id: CHEST_ID, type: chest, ...CHEST }),
    text('chopenHeading', HEADING, heading),
    text('chopenDescription', DESCRIPTION, truncateWord(description, LONGEST_DESCRIPTION)),
  ];
  for (const part of parts) engine.entityApi.addComponent(part, createChild(container));
  // Children go for the lid before they go for a button.
  engine.entityApi.addComponent(CHEST_ID, [
    createHitTest(TOUCHABLE),
    createClick(),
    createCustomCursor(HAND_CURSOR),
  ]);
}
