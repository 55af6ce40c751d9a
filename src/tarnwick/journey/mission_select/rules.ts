import { truncateWord } from '../../core/helpers/stringUtils';
import type { JourneyMapMission } from './props';
import {
  COMPLETED_MISSION_POPUP_BODY,
  LOCKED_MISSION_POPUP_BODY,
  MISSION_TITLE_MISSING_LABEL,
} from './texts';

const MAX_TITLE_LENGTH = 40;
const MAX_LINE_LENGTH = 45;

/** What the hover card says: the title, then by whom the mission was assigned and until when, as far as known. */
export function linesOf({ missionTitle, teacherAssigned, teacherName, dueDate }: JourneyMapMission) {
  const lines = [truncateWord(missionTitle || MISSION_TITLE_MISSING_LABEL, MAX_TITLE_LENGTH)];
  if (teacherAssigned && teacherName) lines.push(truncateWord(teacherName, MAX_LINE_LENGTH));
  if (teacherAssigned && dueDate) lines.push(truncateWord(`Due: ${dueDate}`, MAX_LINE_LENGTH));
  return lines;
}

/** What a screen reader says of the card, and why it may not open. */
export function nameOf(mission: JourneyMapMission, isComplete: boolean) {
  const refusal = mission.locked ? LOCKED_MISSION_POPUP_BODY : isComplete && COMPLETED_MISSION_POPUP_BODY;
  return [...linesOf(mission), refusal].filter(Boolean).join('. ');
}

export type Thresholds = { percentToMaster: number; percentToPass: number };

export function resultOf(accuracy: number, { percentToMaster, percentToPass }: Thresholds) {
  if (accuracy >= percentToMaster) return 'mastered';
  return accuracy >= percentToPass ? 'passed' : 'failed';
}
