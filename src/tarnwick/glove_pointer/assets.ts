import { glove_pointer } from '#art';
import { artOf, type TextureOf } from '../core/assets/art';

export const GLOVE_POINTER = 'glove.png' satisfies TextureOf<typeof glove_pointer>;
export const ASSETS = artOf(glove_pointer);
