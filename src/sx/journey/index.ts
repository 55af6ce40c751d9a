export { chest, isAssigned, studentActivity, withLocks } from './journeyRecords';
export { useOpenedMission } from './lastOpened';
export { useRequestMissionsHook } from './missionRequest';
export { useNewestMissions } from './missionsAdded';
