import { sound_train as art } from '#art';
import { COMMON_GAME_ASSETS } from '../../common/commonGameAssets';
import { artOf, type TextureOf } from '../../core/assets/art';
import { CORE_ASSETS } from '../../core/assets/coreAssets';
import { VAVERIZA_ENGINEER_ASSETS } from '../../popups';
import { UI_ASSETS } from '../../ui';

export type TrainArt = typeof art;
/** Compiles only for a picture that the workshop makes. */
export const picture = (name: TextureOf<TrainArt>) => name;
export const sound = (name: keyof TrainArt['sounds']) => name;

export const ASSETS = [
  ...CORE_ASSETS,
  ...UI_ASSETS,
  ...COMMON_GAME_ASSETS,
  ...artOf(art),
  ...VAVERIZA_ENGINEER_ASSETS,
];
