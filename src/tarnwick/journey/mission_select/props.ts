import type { OutfitRecord } from '../../characters/avatar';
import type { CurrentStudent } from '../../student/activityProps';

/** One mission as the page sends it; the map never writes into it. */
export type JourneyMapMission = {
  missionId: string;
  missionTitle: string;
  strand: string;
  /** A chest type, or "BLANK" for a mission that earns none. */
  chestRarity: string;
  locked: boolean;
  averageAccuracy?: number | null;
  teacherAssigned: boolean;
  teacherName?: string | null;
  /** In words, ready to be read. */
  dueDate?: string | null;
};
export type Missions = readonly JourneyMapMission[];

/** A friend who is shown around the map. */
export type ExtraUser = { userId: string; avatar: OutfitRecord; country?: string };

export type MissionSelectProps = {
  currentStudent: CurrentStudent;
  /** A placement test comes first: there are no missions yet. */
  hasDiag?: boolean;
  extraUsers?: readonly ExtraUser[] | null;
  completedMissions?: Missions | null;
  incompleteMissions?: Missions | null;
  /** The mission that the student opened last: while it is open, the map begins where it lies. */
  lastMissionId?: string;
};
