import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Sqlite from 'libsql';
import { buildForNode } from '../scripts/buildForNode.mjs';
import { learningEvent, SEND_EVENT, signIn, startSchool } from './testing';

const CHILDREN = ['journey', 'poppy', 'locked', 'ruby', 'lena', 'kofi'];
const QUESTIONS = 1000; // no attempt has more
const RICH = 1_000_000; // gems

type Child = { account: string; answers: number };
type Play = { studentMissionId: number; studentActivityId: string; studentActivityAttemptId: number };
type Student = {
  gems: number;
  missions: {
    id: number;
    activities: { id: number; currentAttempt: { id: number; numCorrect: number } }[];
  }[];
};
const STUDENT = `query($userId: String!) { currentStudent(userId: $userId) { gems missions { id
  activities { id currentAttempt { id numCorrect } } } } }`;

async function open(origin: string, { account }: Child) {
  const me = await signIn(origin, account);
  const { gems, missions } = (await me.ask<{ currentStudent: Student }>(STUDENT, { userId: me.userId })).data
    .currentStudent;
  const mission = missions.at(-1);
  const activity = mission?.activities.at(-1);
  if (!mission || !activity) throw new Error(`"${account}" has no mission to play.`);
  const { id, numCorrect } = activity.currentAttempt;
  const play: Play = {
    studentMissionId: mission.id,
    studentActivityId: String(activity.id),
    studentActivityAttemptId: id,
  };
  return { ...me, play, gems, numCorrect };
}

/** One answer, and one gem for the arcade. Their ids stay: what has arrived before is sent again under them. */
async function answerNext({ ask, userId, play }: Awaited<ReturnType<typeof open>>, child: Child) {
  const id = `answer ${child.answers}`;
  const answer = { ...play, questionIndex: child.answers % QUESTIONS };
  for (const event of [
    learningEvent(userId, 'question', 'passed', answer, { id }),
    learningEvent(
      userId,
      'game',
      'purchase',
      { currency: 'gems', amount: 1 },
      { id: `${id} paid`, game: 'arcade' },
    ),
  ]) {
    const { errors } = await ask(SEND_EVENT, { event: JSON.stringify(event) });
    if (errors) throw new Error(errors[0]?.message);
  }
  child.answers += 1;
}

/**
 * Children answer without a pause while their service is killed again and again. Tells how many answers they gave, and
 * how many of them were lost or counted twice.
 */
export async function killAtWork(kills: number) {
  const dataFolder = mkdtempSync(join(tmpdir(), 'quorvel-school-'));
  await (await startSchool({ dataFolder })).close();
  const disk = new Sqlite(join(dataFolder, 'school.db'));
  disk.exec(`UPDATE students SET record = json_set(record, '$.gems', ${RICH})`);
  disk.close();
  const service = await buildForNode('service/index.ts', 'killed');
  const run = `const { startService } = await import(${JSON.stringify(service)});
    console.log((await startService({ port: 0, dataFolder: ${JSON.stringify(dataFolder)} })).origin);`;
  const children = CHILDREN.map((account): Child => ({ account, answers: 0 }));
  const count = () => children.reduce((sum, { answers }) => sum + answers, 0);

  async function workUntilKilled(running: ChildProcess, origin: string) {
    const enough = count() + 1 + Math.random() * 60;
    const work = children.map(async (child) => {
      const me = await open(origin, child);
      while (!running.killed) {
        await answerNext(me, child);
        if (count() >= enough) running.kill('SIGKILL');
      }
    });
    const faults = (await Promise.allSettled(work)).filter(({ status }) => status === 'rejected');
    if (!running.killed) throw (faults[0] as PromiseRejectedResult).reason;
  }
  for (let kill = 0; kill < kills; kill += 1) {
    const running = spawn(process.execPath, ['--input-type=module', '-e', run], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    const origin = String((await once(running.stdout, 'data'))[0]).trim();
    await workUntilKilled(running, origin);
    // As if the service's last words had not reached the page.
    for (const child of children) child.answers = Math.max(0, child.answers - 1);
  }

  const { origin, close } = await startSchool({ dataFolder });
  let wrong = 0;
  for (const child of children) {
    const me = await open(origin, child);
    for (const _ of ['heard', 'unheard']) await answerNext(me, child); // the last answer, and one that was on its way
    const { gems, numCorrect } = await open(origin, child);
    wrong +=
      Math.abs(RICH - gems - child.answers) + Math.abs(numCorrect - Math.min(child.answers, QUESTIONS));
  }
  await close();
  rmSync(dataFolder, { recursive: true });
  return { answers: count(), wrong };
}
