import type { CustomInfo } from '../report_model';
import type { TeacherPage } from './teacherPage';

/** A mission by its id; `customInfo` for one that was made of a word list. */
export type MissionRef = { missionRefId: string; customInfo?: CustomInfo | null };

/** Where a mission is given to students. */
export const missionPage = ({ missionRefId, customInfo }: MissionRef): TeacherPage =>
  customInfo
    ? {
        name: 'CustomMissionDetail',
        customAssignmentRef: missionRefId,
        customMissionTemplateId: customInfo.templateRef,
        customWordListId: customInfo.wordListRef,
      }
    : { name: 'MissionDetail', missionId: missionRefId };
