export { type Avatar, defaultSkin, makeAvatar, makeOptionalAvatar, playerEquipped } from './avatarData';
