/** Missions that are made of a word list and a template. */
import type { ContentKind, KindCode } from '../../activityKinds';
import { g } from '../../app/graphql';
import { type Requests, toDates, toParams } from '../assignments/sending';
import { missionTemplate, type TeacherMission } from '../report_model';

type CustomActivity = {
  refId: string;
  contentId: string;
  contentKind: ContentKind;
  kind: KindCode;
  title: string;
  isAssessment: boolean;
};
declare global {
  interface GraphqlInputs {
    uuid: string;
    ScheduleCustomWordListMissionToUserInput: {
      wordListRef: string;
      templateRef: string;
      userIds: string[];
      assignerId: string;
      scheduleAt?: string;
      expireAt?: string;
      mission: { refId: string; subject: string; title: string; activities: CustomActivity[] };
    };
  }
}

export const customMission = g.query(
  'MissionResults',
  { missionId: 'ID!', contentId: 'uuid!' },
  {
    customMissionTemplate: g.field('id: $missionId', missionTemplate),
    findCustomWordList: g.field(
      'id: $contentId',
      g.maybe(g.object('custom_word_lists', { id: g.string, name: g.string })),
    ),
  },
);

/** Gives the mission, records what its reference stands for and closes the list for editing: all or nothing. */
export const upsertCustomAssignmentRef = g.mutation(
  'upsertCustomAssignmentRef',
  {
    assignInput: 'ScheduleCustomWordListMissionToUserInput!',
    customAssignmentRef: 'ID!',
    missionTemplateId: 'ID!',
    customWordListId: 'ID!',
  },
  {
    scheduleCustomWordListMission: g.field('params: $assignInput', g.boolean),
    upsertCustomAssignmentRef: g.field(
      `customAssignmentRef: $customAssignmentRef, missionTemplateId: $missionTemplateId,
        customWordListId: $customWordListId`,
      g.object('CustomAssignmentRef', { customAssignmentRef: g.maybe(g.string) }),
    ),
    markCustomWordListAsAssigned: g.field(
      'id: $customWordListId',
      g.object('CustomWordListReturning', {
        returning: g.list(g.object('CustomWordListId', { id: g.string })),
      }),
    ),
  },
);

export const unAssignCustomMission = g.mutation(
  'unAssignCustomMission',
  { params: 'AssignMissionToUserInput!' },
  { unAssignCustomMission: g.field('params: $params', g.boolean) },
);

type Parts = { customAssignmentRef: string; customMissionTemplateId: string; customWordListId: string };

export function customMissionRequests(teacherId: string, parts: Parts, mission: TeacherMission): Requests {
  const { customAssignmentRef, customMissionTemplateId, customWordListId } = parts;
  const activities = mission.activities.map(({ id, contentKind, kind, name, assessment }) => ({
    refId: id,
    contentId: customWordListId,
    contentKind,
    kind,
    title: name,
    isAssessment: assessment,
  }));
  return {
    assign: {
      definition: upsertCustomAssignmentRef,
      toVariables: (userIds, schedule) => ({
        assignInput: {
          wordListRef: customWordListId,
          templateRef: customMissionTemplateId,
          userIds,
          assignerId: teacherId,
          ...toDates(schedule),
          mission: { refId: mission.id, subject: mission.strand, title: mission.name, activities },
        },
        customAssignmentRef,
        missionTemplateId: customMissionTemplateId,
        customWordListId,
      }),
    },
    unassign: {
      definition: unAssignCustomMission,
      toVariables: (userIds) => ({ params: toParams(teacherId, userIds, [mission.id]) }),
    },
  };
}
