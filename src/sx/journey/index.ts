export { chest, studentActivity } from './journeyRecords';
export { useRequestMissionsHook } from './missionRequest';
export { usePushedSoFar } from './usePushedSoFar';
