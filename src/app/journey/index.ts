export { type Avatar, defaultSkin, makeAvatar, makeOptionalAvatar, playerEquipped } from './avatarData';
export { chest, studentActivity } from './journeyRecords';
export { useRequestMissionsHook } from './missionRequest';
export { usePushedSoFar } from './usePushedSoFar';
