export { chest, studentActivity } from './journeyRecords';
export { useRequestMissionsHook } from './missionRequest';
export { useNewestMissions } from './missionsAdded';
