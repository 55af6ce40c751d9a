import { truncateWord } from '../../core/helpers/stringUtils';
import type { JourneyMapMission } from './props';
import { MISSION_TITLE_MISSING_LABEL } from './texts';

const MAX_TITLE_LENGTH = 40;
const MAX_LINE_LENGTH = 45;

/** What the hover card says: the title, then by whom the mission was assigned and until when, as far as known. */
export function linesOf({ missionTitle, teacherAssigned, teacherName, dueDate }: JourneyMapMission) {
  const lines = [truncateWord(missionTitle || MISSION_TITLE_MISSING_LABEL, MAX_TITLE_LENGTH)];
  if (teacherAssigned && teacherName) lines.push(truncateWord(teacherName, MAX_LINE_LENGTH));
  if (teacherAssigned && dueDate) lines.push(truncateWord(`Due: ${dueDate}`, MAX_LINE_LENGTH));
  return lines;
}

export type Thresholds = { percentToMaster: number; percentToPass: number };

export function resultOf(accuracy: number, { percentToMaster, percentToPass }: Thresholds) {
  if (accuracy >= percentToMaster) return 'mastered';
  return accuracy >= percentToPass ? 'passed' : 'failed';
}
