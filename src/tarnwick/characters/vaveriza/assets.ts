import { vaveriza } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { generateFramesAr } from '../../core/assets/assetDescriptors';

type Texture = TextureOf<typeof vaveriza>;
type Sound = keyof typeof vaveriza.sounds;

/** All parts share one timeline: a range of it is one move of the whole creature. */
export const TOTAL_FRAMES = 136;
const frames = (name: string) => generateFramesAr(name, TOTAL_FRAMES);
export const VAVERIZA_ANTLERS = frames('SM_Antlers');
export const VAVERIZA_BODY = frames('SM_Body');
export const VAVERIZA_CARD = frames('SM_Card');
export const VAVERIZA_FACES = ['SM_Face1', 'SM_Face2', 'SM_Face3', 'SM_Face4'].map(frames);

export const VAVERIZA_HOLE = 'hole.png' satisfies Texture;
export const VAVERIZA_DRAG_CARD = 'card.png' satisfies Texture;
export const VAVERIZA_CARD_WITH_HANDS = 'cardWithHands.png' satisfies Texture;
export const VAVERIZA_CARD_WITHOUT_HANDS = 'cardWithoutHands.png' satisfies Texture;

export const SFX_POPS_AR = [
  'vaverizaPop01',
  'vaverizaPop02',
  'vaverizaPop03',
  'vaverizaPop04',
  'vaverizaPop05',
] as const satisfies Sound[];
export const SFX_CHEERS_AR = [
  'vaverizaCheer01',
  'vaverizaCheer02',
  'vaverizaCheer03',
] as const satisfies Sound[];
export const SFX_SNIFFS_AR = [
  'vaverizaSniff01',
  'vaverizaSniff02',
  'vaverizaSniff03',
  'vaverizaSniff04',
  'vaverizaSniff05',
] as const satisfies Sound[];
export const SFX_SAD_AR = ['vaverizaSad01'] as const satisfies Sound[];

export const ASSETS = artOf(vaveriza);
