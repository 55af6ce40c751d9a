import { sound_train as art } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { VAVERIZA_ENGINEER_ASSETS } from '../../popups';

export type TrainArt = typeof art;
/** Compiles only for a picture that the workshop makes. */
export const picture = (name: TextureOf<TrainArt>) => name;
export const sound = (name: keyof TrainArt['sounds']) => name;

export const ASSETS = [...artOf(art), ...VAVERIZA_ENGINEER_ASSETS];
