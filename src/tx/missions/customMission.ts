/** Missions that are made of a word list and a template. */
import { type DataOf, g } from '../../app/graphql';
import { type Requests, toDates, toParams } from '../assignments/sending';
import { type ActivityKind, activityKinds, type ContentKind, type TeacherMission } from '../report_model';

type CustomActivity = {
  refId: string;
  contentId: string;
  contentKind: ContentKind;
  kind: ActivityKind;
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
    customMissionTemplate: g.field(
      'id: $missionId',
      g.object('mission_templates', {
        id: g.string,
        name: g.string,
        strand: g.object('mission_strands', { name: g.string }),
        activities: g.field(
          'order_by: { order: asc }',
          g.list(
            g.object('activity_templates', {
              id: g.string,
              name: g.string,
              kind: g.oneOf('ContentGameKind', activityKinds),
              mode: g.string,
            }),
          ),
        ),
      }),
    ),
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

type Answer = DataOf<typeof customMission>;
type WordList = NonNullable<Answer['findCustomWordList']>;

/** The template's activities, played with the words of the list. The mission is called like the list. */
export const convertMissionTemplate = (
  { strand, activities }: Answer['customMissionTemplate'],
  customAssignmentRef: string,
  list: WordList,
): TeacherMission => ({
  id: customAssignmentRef,
  name: list.name,
  strand: strand.name,
  activities: activities.map((activity) => ({
    ...activity,
    assessment: activity.mode === 'Test',
    contentId: list.id,
    contentVersion: 'custom',
    contentKind: 'custom_word_list',
  })),
});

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
