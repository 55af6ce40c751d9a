import { activityKinds, type ContentKind, contentKinds, type KindCode } from '../../activityKinds';
import { g } from '../../app/graphql';
import { type CurriculumYear, curriculumYears } from './years';

export const kindCodes = Object.keys(activityKinds) as KindCode[];

/** A mission as teachers see it before they give it to somebody. */
export type TeacherMission = {
  /** Of the curriculum, or the reference under which a word list is assigned. */
  id: string;
  name: string;
  strand: string;
  yearLevel?: CurriculumYear;
  activities: TeacherActivity[];
};
export type TeacherActivity = {
  id: string;
  name: string;
  kind: KindCode;
  /** "Learn", "Practice" or "Test". */
  mode: string;
  assessment: boolean;
  contentId: string;
  contentVersion: string;
  contentKind: ContentKind;
};

const activity = g.object('Quenmoor_Activity', {
  id: g.string,
  level: g.maybe(g.int),
  name: g.string,
  kind: g.oneOf('Quenmoor_GameKind', kindCodes),
  isAssessment: g.boolean,
  isReady: g.boolean,
  contentId: g.maybe(g.string),
  contentVersion: g.maybe(g.string),
  contentKind: g.maybe(g.oneOf('Quenmoor_ContentKind', contentKinds)),
});

/** What a query selects of a curriculum mission that `makeMission` reads. */
export const curriculumMission = g.object('Quenmoor_Mission', {
  id: g.string,
  name: g.string,
  version: g.int,
  strand: g.field('', g.string, 'subject'),
  yearLevel: g.maybe(g.oneOf('Quenmoor_YearLevel', curriculumYears)),
  activities: g.field('readyOnly: true, level: 1, onlyWithContent: true', g.list(activity)),
});

/** None for an activity that is not ready, too hard or without content. */
function makeActivity({
  level,
  isReady,
  isAssessment,
  contentId,
  contentVersion,
  contentKind,
  ...rest
}: ReturnType<typeof activity.read>): TeacherActivity[] {
  if (!isReady || (level ?? 0) > 1 || !contentId || !contentVersion || !contentKind) return [];
  const mode = activityKinds[rest.kind].teaches ? 'Learn' : 'Practice';
  const content = { contentId, contentVersion, contentKind };
  return [{ ...rest, ...content, assessment: isAssessment, mode: isAssessment ? 'Test' : mode }];
}

export const makeMission = ({
  id,
  name,
  strand,
  yearLevel,
  activities,
}: ReturnType<typeof curriculumMission.read>): TeacherMission => ({
  id,
  name,
  strand,
  yearLevel: yearLevel ?? undefined,
  activities: activities.flatMap(makeActivity),
});

/** What a mission that is not from the curriculum was made of. */
export type CustomInfo = { templateRef: string; wordListRef: string };
export const customInfo = g.maybe(
  g.union('CustomMissionType', { CustomWordListMission: { templateRef: g.string, wordListRef: g.string } }),
);
