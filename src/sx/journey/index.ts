export { chest, studentActivity } from './journeyRecords';
export { useOpenedMission } from './lastOpened';
export { useRequestMissionsHook } from './missionRequest';
export { useNewestMissions } from './missionsAdded';
