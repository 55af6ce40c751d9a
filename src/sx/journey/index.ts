export { type Avatar, defaultSkin, makeAvatar, makeOptionalAvatar, playerEquipped } from '../../app/avatar';
export { chest, studentActivity } from './journeyRecords';
export { useRequestMissionsHook } from './missionRequest';
export { usePushedSoFar } from './usePushedSoFar';
