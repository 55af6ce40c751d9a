import { expect } from 'vitest';
import { learningEvent, readDisk, SEND_EVENT, signIn } from '../service/testing';

export type Activity = {
  id: number;
  activity: { refId: string };
  attemptAggregates: { attempts: number; bestScore: number } | null;
  currentAttempt: { id: number };
};
type Mission = { id: number; title: string; complete: boolean; activities: Activity[] };
type Student = { missions: Mission[]; rewards: { source: { id: number } | null }[] };

const STUDENT = `query($userId: String!) { currentStudent(userId: $userId) {
  rewards { source { ... on StudentMission { id } } }
  missions { id title complete activities {
    id activity { refId } attemptAggregates { attempts bestScore } currentAttempt { id } } } } }`;

/** What the service holds of a student, and one of the student's missions. */
export async function lookUp(origin: string, account: string, title: string) {
  const me = await signIn(origin, account);
  const read = async () =>
    (await me.ask<{ currentStudent: Student }>(STUDENT, { userId: me.userId })).data.currentStudent;
  /** Open ones stand last: a mission may have been completed before. */
  const missionIn = (student: Student) =>
    student.missions.findLast((each) => each.title === title) as Mission;
  const mission = missionIn(await read());
  const flashCard = mission.activities.find(({ activity }) => activity.refId.endsWith('-fc')) as Activity;

  function send(
    { id, currentAttempt }: Activity,
    type: 'task' | 'question',
    verb: 'complete' | 'passed' | 'failed',
    more = {},
  ) {
    const ids = {
      studentMissionId: mission.id,
      studentActivityId: String(id),
      studentActivityAttemptId: currentAttempt.id,
    };
    const event = learningEvent(me.userId, type, verb, { ...ids, ...more });
    return me.ask(SEND_EVENT, { event: JSON.stringify(event) });
  }
  return {
    mission,
    flashCard,
    async now() {
      const student = await read();
      const { complete, activities } = missionIn(student);
      return {
        isMissionComplete: complete,
        chests: student.rewards.filter(({ source }) => source?.id === mission.id).length,
        ...activities.find(({ id }) => id === flashCard.id)?.attemptAggregates,
      };
    },
    /** All of the mission but the flash cards. */
    async finishTheRest() {
      for (const each of mission.activities) if (each !== flashCard) await send(each, 'task', 'complete');
    },
    /** One of its games, counted from 0, with so many right answers to ten questions. */
    async playThrough(place: number, right: number) {
      const game = mission.activities[place] as Activity;
      for (let questionIndex = 0; questionIndex < 10; questionIndex += 1)
        await send(game, 'question', questionIndex < right ? 'passed' : 'failed', { questionIndex });
      await send(game, 'task', 'complete');
    },
    async answerRight(questionCount: number) {
      for (let questionIndex = 0; questionIndex < questionCount; questionIndex += 1)
        await send(flashCard, 'question', 'passed', { questionIndex });
    },
  };
}

type Details = {
  studentActivityId: string;
  studentActivityAttemptId: number;
  questionIndex?: number;
  answers?: string;
};

/** The learning events of one activity, as the service holds them. */
export const eventsOf = (school: { dataFolder: string }, { id, currentAttempt }: Activity) =>
  readDisk<{ event: string }>(school, 'SELECT event FROM events ORDER BY rowid')
    .map(({ event }) => JSON.parse(event))
    .map(({ verb, context }) => ({
      verb: verb.id.split('/').at(-1),
      ...(Object.values(context.extensions)[0] as Details),
    }))
    .filter((event) => event.studentActivityId === String(id))
    .map(({ verb, studentActivityAttemptId, questionIndex, answers }) => {
      expect(studentActivityAttemptId).toBe(currentAttempt.id);
      return [verb, questionIndex, answers].filter((each) => each !== undefined && each !== '').join(' ');
    });
