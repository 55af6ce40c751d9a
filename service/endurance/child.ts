import { learningEvent, SEND_EVENT, signIn } from '../testing';

const QUESTIONS = 1000; // no attempt has more

type Student = {
  gems: number;
  missions: {
    id: number;
    activities: { id: number; currentAttempt: { id: number; numCorrect: number } }[];
  }[];
};
const STUDENT = `query($userId: String!) { currentStudent(userId: $userId) { gems missions { id
  activities { id currentAttempt { id numCorrect } } } } }`;

/** A child at the last activity of the last mission, as far as the service sees one. */
export async function sitDown(origin: string, account: string) {
  const { userId, ask } = await signIn(origin, account);
  const { data } = await ask<{ currentStudent: Student }>(STUDENT, { userId });
  const { gems, missions } = data.currentStudent;
  const mission = missions.at(-1);
  const activity = mission?.activities.at(-1);
  if (!mission || !activity) throw new Error(`"${account}" has no mission to play.`);
  const { id, numCorrect } = activity.currentAttempt;
  const play = {
    studentMissionId: mission.id,
    studentActivityId: String(activity.id),
    studentActivityAttemptId: id,
  };
  async function send(event: ReturnType<typeof learningEvent>) {
    const { errors } = await ask(SEND_EVENT, { event: JSON.stringify(event) });
    if (errors) throw new Error(errors[0]?.message);
  }
  return {
    gems,
    /** How many of its questions have a right answer. */
    numCorrect,
    answer: (number: number) =>
      send(
        learningEvent(
          userId,
          'question',
          'passed',
          { ...play, questionIndex: number % QUESTIONS },
          { id: `answer ${number}` },
        ),
      ),
    buy: (number: number) => {
      const details = { currency: 'gems', amount: 1 };
      return send(
        learningEvent(userId, 'game', 'purchase', details, { id: `gem ${number}`, game: 'arcade' }),
      );
    },
  };
}
export type Child = Awaited<ReturnType<typeof sitDown>>;
