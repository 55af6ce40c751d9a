import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Sqlite from 'libsql';
import { buildForNode } from '../../scripts/buildForNode.mjs';
import { removeFolder, startSchool } from '../testing';
import { type Child, sitDown } from './child';

const RICH = 1_000_000; // gems

/** A school whose children can buy without end. */
async function makeSchool() {
  const dataFolder = mkdtempSync(join(tmpdir(), 'quorvel-school-'));
  await (await startSchool({ dataFolder })).close();
  const disk = new Sqlite(join(dataFolder, 'school.db'));
  disk.exec(`UPDATE students SET record = json_set(record, '$.gems', ${RICH})`);
  disk.close();
  return dataFolder;
}

/**
 * Children answer without a pause while their service is killed again and again. Tells how many answers they gave, and
 * how many of them were lost or counted twice.
 */
export async function killAtWork(kills: number) {
  const dataFolder = await makeSchool();
  const service = await buildForNode('service/index.ts', 'killed');
  const run = `const { startService } = await import(${JSON.stringify(service)});
    console.log((await startService({ port: 0, dataFolder: ${JSON.stringify(dataFolder)} })).origin);`;
  const answered = new Map(
    ['journey', 'poppy', 'locked', 'ruby', 'lena', 'kofi'].map((account) => [account, 0]),
  );
  const count = () => [...answered.values()].reduce((sum, each) => sum + each, 0);

  /** Each answer costs a gem. Their ids stay: what has arrived before is sent again under them. */
  async function answerNext(account: string, child: Child) {
    const number = answered.get(account) ?? 0;
    await child.answer(number);
    await child.buy(number);
    answered.set(account, number + 1);
  }
  async function workUntilKilled(running: ChildProcess, origin: string) {
    const enough = count() + 1 + Math.random() * 60;
    const work = [...answered.keys()].map(async (account) => {
      const child = await sitDown(origin, account);
      while (!running.killed) {
        await answerNext(account, child);
        if (count() >= enough) running.kill('SIGKILL');
      }
    });
    const [fault] = (await Promise.allSettled(work)).filter(({ status }) => status === 'rejected');
    if (!running.killed) throw (fault as PromiseRejectedResult).reason;
  }
  for (let kill = 0; kill < kills; kill += 1) {
    const running = spawn(process.execPath, ['--input-type=module', '-e', run], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    await workUntilKilled(running, String((await once(running.stdout, 'data'))[0]).trim());
    // As if the service's last words had not reached the page.
    for (const [account, number] of answered) answered.set(account, Math.max(0, number - 1));
  }

  const { origin, close } = await startSchool({ dataFolder });
  let wrong = 0;
  for (const account of answered.keys()) {
    const child = await sitDown(origin, account);
    // Each kill may have set the child back by one; what has arrived before counts no second time.
    for (let again = 0; again < kills + 2; again += 1) await answerNext(account, child);
    const { gems, numCorrect } = await sitDown(origin, account);
    const answers = answered.get(account) ?? 0;
    wrong += Math.abs(RICH - gems - answers) + Math.abs(numCorrect - answers);
  }
  await close();
  removeFolder(dataFolder);
  return { answers: count(), wrong };
}
