import { assign, checkWindow, unassign } from '../school/assigning';
import { findMission, type KnownMission } from '../school/missions';
import { Refusal } from '../school/refusal';
import { makeMission } from '../school/wordListMissions';
import { readList } from '../school/wordLists';
import { type Context, mustBeAdult } from './context';
import { timeOf } from './reports';
import { mustTeach, ownStudents } from './roster';

type Dates = { scheduleAt?: string | null; expireAt?: string | null };
type ToStudents = { userIds: string[]; assignerId: string };
type Missions = { missions: { refId: string }[] };
type Params<T> = { params: ToStudents & T };
type WordListMission = Dates & { wordListRef: string; templateRef: string; mission: { refId: string } };

const windowOf = ({ scheduleAt, expireAt }: Dates) => ({
  startsAt: scheduleAt ? timeOf(scheduleAt) : null,
  endsAt: expireAt ? timeOf(expireAt) : null,
});

/** Teachers for their classes, parents for their children. A request is done whole or not at all. */
function teach(context: Context, { assignerId, userIds }: ToStudents) {
  mustTeach(context, assignerId);
  return { teacherId: assignerId, students: ownStudents(context, userIds) };
}

function give(context: Context, params: ToStudents & Dates, find: () => (KnownMission | undefined)[]) {
  const { teacherId, students } = teach(context, params);
  const window = windowOf(params);
  checkWindow(window);
  const missions = find().map((mission) => {
    if (!mission || mission.isPast) throw new Refusal('There is no such mission.');
    return mission;
  });
  for (const mission of missions)
    for (const { userId } of students) assign(context.school, userId, { mission, teacherId, window });
  return true;
}

function take({ params }: Params<Missions>, context: Context) {
  const { students } = teach(context, params);
  for (const { refId } of params.missions)
    for (const { userId } of students) unassign(context.school, userId, refId);
  return true;
}

type Ref = { customAssignmentRef: string; missionTemplateId: string; customWordListId: string };

export const assignmentFields = {
  scheduleMission: ({ params }: Params<Missions & Dates>, context: Context) =>
    give(context, params, () => params.missions.map(({ refId }) => findMission(refId))),
  unAssignMission: take,
  unAssignCustomMission: take,

  /** Records the reference and closes the list as well, so that nothing is left half done. */
  scheduleCustomWordListMission({ params }: Params<WordListMission>, context: Context) {
    const { mission, templateRef, wordListRef } = params;
    const parts = { templateId: templateRef, listId: wordListRef };
    return give(context, params, () => [
      makeMission(context.school.state, mission.refId, parts, context.user.userId),
    ]);
  },
  upsertCustomAssignmentRef(asked: Ref, context: Context) {
    const { customAssignmentRef, missionTemplateId: templateId, customWordListId: listId } = asked;
    mustBeAdult(context);
    makeMission(context.school.state, customAssignmentRef, { templateId, listId }, context.user.userId);
    return { customAssignmentRef };
  },
  /** Assigning has closed it already. */
  markCustomWordListAsAssigned({ id }: { id: string }, { school, user }: Context) {
    const list = readList(school.state, id, user.userId);
    return { returning: list?.isAssigned ? [{ id, name: list.name }] : [] };
  },
};
