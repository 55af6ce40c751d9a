import { avatar } from '#art';
import { ASSETS_URL } from '../../../settings';
import { type AnimationOf, artOf } from '../../core/assets/art';
import { image } from '../../core/assets/assetDescriptors';

export const AVATAR = 'Avatar' satisfies keyof typeof avatar.skeletons;
export type AvatarAnimation = AnimationOf<typeof avatar.skeletons.Avatar>;
export const WON_GAME = 'avatarWonGame' satisfies keyof typeof avatar.sounds;
export const ASSETS = artOf(avatar);

export const AVATAR_TEXTURES_URL = `${ASSETS_URL}avatar/textures/`;

/** The name comes from the service: it must not lead out of the folder. */
export const itemImage = (texture: string) =>
  image(texture, `${AVATAR_TEXTURES_URL}${encodeURIComponent(texture)}.png`);
