import { ROUND_ITS_PLACE } from '../../common/parts';
import { createTextEstimator } from '../../common/textEstimator';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createChild, createCoreFactory, createRotation, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';

/** In a Vaveriza's own box, which most games show at half its size or three quarters. */
const CARD = { x: 273, y: 352 };
const WIDEST = 424;
const LAYER = 4; // over the card
const STYLE = {
  fontFamily: SCHOOL_FONT_AR,
  textColour: '#3C3E3F',
  ...ROUND_ITS_PLACE,
  trim: false,
} as const;

export const wordOf = (vaveriza: string) => `${vaveriza}_word`;

type Word = { text: string; fontSize: number; isMirrored?: boolean; shift?: number };

/** It can be read while the card is out of the hole. Longer words are written smaller; a `shift` lowers it. */
export function writeOnCard(
  { engine }: Pick<Context, 'engine'>,
  vaveriza: string,
  { text, fontSize: size, isMirrored = false, shift = 0 }: Word,
) {
  const measure = createTextEstimator({ engine }).estimateInitialDimensions;
  const { width } = measure(text, { ...STYLE, fontSize: size }, 1, engine.getSingleton('camera'));
  const fit = Math.min(1, WIDEST / width);
  const homeY = CARD.y + shift;
  const id = createCoreFactory({ engine }).createText({
    id: wordOf(vaveriza),
    text,
    style: { ...STYLE, fontSize: size * fit },
    x: CARD.x + (isMirrored ? width * fit : 0),
    y: homeY,
    scaleX: isMirrored ? -1 : 1,
    layer: LAYER,
    visible: false,
  });
  engine.entityApi.addComponent(id, [
    createChild(vaveriza),
    createTween(),
    createRotation({}),
    { type: 'vaverizaWord', params: { homeY } },
  ]);
  return id;
}

/** For one whose card bursts. */
export function dropCard({ engine: { entityApi } }: Pick<Context, 'engine'>, vaveriza: string) {
  for (const id of [wordOf(vaveriza), `${vaveriza}_card_entity`])
    if (entityApi.hasEntity(id)) entityApi.destroy(id);
}
