import { parseArgs } from 'node:util';
import { type ServiceOptions, startService } from './index';
import { FolderInUse } from './school/folderLock';
import { fullName, people } from './seeds/people';

/** PowerShell keeps the "--" before options to itself: older versions of npm then take them for their own. */
const takenByNpm = (option: string) => process.env[`npm_config_${option}`];

/** Runs the service as the command line asks, and says where it is and who can sign in. */
export async function runService(more: ServiceOptions = {}) {
  const { values } = parseArgs({
    options: {
      data: { type: 'string' },
      fresh: { type: 'boolean' },
      port: { type: 'string' },
      'token-life': { type: 'string' },
    },
  });
  const port = Number(values.port ?? takenByNpm('port') ?? process.env.PORT ?? 4000);
  const dataFolder = values.data ?? takenByNpm('data') ?? process.env.DATA ?? '.data';
  const startIn = (folder: string) => `npm start -- --data="${folder}"`;
  const again = dataFolder === '.data' ? 'npm start --' : startIn(dataFolder); // this school, and no other
  const service = await startService({
    port,
    fresh: values.fresh ?? takenByNpm('fresh') === 'true',
    eventDays: process.env.EVENT_DAYS ? Number(process.env.EVENT_DAYS) : undefined,
    tokenLife: Number(values['token-life'] ?? process.env.TOKEN_LIFE ?? 3600),
    dataFolder,
    speaksAhead: true,
    ...more,
  }).catch((error) => {
    if (error instanceof FolderInUse)
      console.error(
        `${error.message} A second school needs a folder of its own: ${startIn(`${dataFolder}-2`)} --port=${port}`,
      );
    else if (error.code === 'EADDRINUSE')
      console.error(
        `Port ${port} is taken: perhaps the school runs already. Choose another one: ${again} --port=${port + 1}`,
      );
    else if (error.code === 'EACCES' && error.syscall === 'listen')
      // Windows lends whole rows of ports to virtual machines.
      console.error(
        `This computer keeps port ${port} for itself. Choose another one: ${again} --port=${port + 1000}`,
      );
    else throw error;
    process.exit(1);
  });

  const guests = people.filter(({ shows }) => shows);
  const names = guests.map((person) => `${person.account.padEnd(10)} ${fullName(person).padEnd(15)}`);
  console.log(`\nQuorvel is ready at ${service.origin}\n\nWho can sign in, without a password:`);
  for (const [i, { shows }] of guests.entries()) console.log(`  ${names[i]} ${shows}`);
  console.log(`\nStraight in: ${service.origin}/identity/login?as=journey`);
  console.log(`Progress is kept in ${dataFolder}; "${again} --fresh" begins anew. Ctrl+C stops.`);

  for (const signal of ['SIGINT', 'SIGTERM'])
    process.once(signal, () => {
      void service.close().then(() => process.exit(0));
    });
}
