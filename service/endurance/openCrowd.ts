import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { buildForNode } from '../../scripts/buildForNode.mjs';
import { classmates } from '../seeds/classmates';
import { students } from '../seeds/people';

/** Those with stories of their own. */
const KNOWN = students.length - classmates.length;
const IN_A_CLASS = 30;

/** In the place of the sample school's classmates: one class of a usual size, and everybody else. */
const crowd = {
  name: 'crowd',
  load: (id: string) =>
    id.endsWith('seeds/classmates.ts')
      ? `export const classmates = Array.from({ length: process.env.CHILDREN - ${KNOWN} }, (_, i) => ({
          givenName: 'Child' + i, familyName: 'Crowd', year: 'Year' + (i % 7 + 1),
          group: i < ${IN_A_CLASS / 2} ? 'Kingfishers' : 'Otters' }));`
      : undefined,
};

/** Opens a school of this many children, in each of which there is a year of work. */
export async function openCrowd(children: number) {
  const dataFolder = mkdtempSync(join(tmpdir(), 'quorvel-crowd-'));
  const file = fileURLToPath(await buildForNode('service/endurance/crowd.ts', 'crowd', [crowd]));
  const run = (wish: string) =>
    fork(file, [wish, dataFolder], { env: { ...process.env, CHILDREN: String(children) } });
  await once(run('fill'), 'exit');

  const start = performance.now();
  const service = run('open');
  const ask = async () => (await once(service, 'message'))[0];
  const { origin } = (await ask()) as { origin: string };
  return {
    origin,
    secondsToStart: (performance.now() - start) / 1000,
    /** In bytes. */
    async memory() {
      service.send('memory');
      return ((await ask()) as { bytes: number }).bytes;
    },
    async close() {
      service.kill();
      await once(service, 'exit');
      rmSync(dataFolder, { recursive: true });
    },
  };
}
