import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Group } from './asset';

type Entry = { group: Group; key: string; entry: string };
const GROUPS = ['images', 'sheets', 'skeletons', 'sounds', 'bitmapFonts'] as const;

/** An unchanged file keeps its time, so that a running development server does not reload. */
function write(file: string, text: string) {
  if (!existsSync(file) || readFileSync(file, 'utf8') !== text) writeFileSync(file, text);
}

const roomModule = (
  room: string,
  entries: readonly Entry[],
) => `import { ASSETS_URL } from '../../src/settings';
import type { Sheet, Skeleton } from '../../src/tarnwick/core/assets/art';

export const ${room} = {
${GROUPS.map(
  (group) =>
    `  ${group}: {\n${entries
      .filter((each) => each.group === group)
      .map(({ key, entry }) => `    ${JSON.stringify(key)}: ${entry},\n`)
      .join('')}  },\n`,
).join('')}};
`;

const OWN = ['manifest.ts', 'address.ts'];

/**
 * One module a room and one that names them all: a bundle takes in only the rooms that it uses. A third says where all
 * assets lie: `mark` changes with them, so that browsers may keep each for good.
 */
export function writeManifest(folder: string, rooms: ReadonlyMap<string, readonly Entry[]>, mark: string) {
  for (const [room, entries] of rooms) write(join(folder, `${room}.ts`), roomModule(room, entries));
  for (const file of readdirSync(folder).filter((each) => each.endsWith('.ts')))
    if (!rooms.has(file.slice(0, -'.ts'.length)) && !OWN.includes(file)) rmSync(join(folder, file)); // of a room that has gone
  const lines = [...rooms.keys()].map((room) => `export { ${room} } from './${room}';\n`);
  write(join(folder, 'manifest.ts'), lines.join(''));
  write(join(folder, 'address.ts'), `export const KEPT_ASSETS = '/kept/${mark}/assets/';\n`);
}
