import { statSync, utimesSync } from 'node:fs';
import { readdir, rm, stat } from 'node:fs/promises';
import { join } from 'node:path';

/** All that the sample school says takes a third of it. */
const MOST_BYTES = 200_000_000;
/** What stays when room is made, so that it is seldom done. */
const STAYS = 0.9;
const DAY = 86_400_000;

/** The recordings on the disk: when they outgrow their folder, those go that nobody has asked for the longest. */
export function speechFolder(folder: string, mostBytes = MOST_BYTES) {
  let room = 0; // nobody knows yet what earlier runs have left

  async function makeRoom() {
    const entries = await readdir(folder, { recursive: true, withFileTypes: true });
    const files = await Promise.all(
      entries.map(async (entry) => {
        const path = join(entry.parentPath, entry.name);
        const found = entry.isFile() && (await stat(path).catch(() => undefined)); // drafts come and go
        return found ? [{ path, size: found.size, askedAt: found.atimeMs }] : [];
      }),
    );
    let bytes = 0;
    for (const { path, size } of files.flat().sort((one, other) => other.askedAt - one.askedAt)) {
      if (bytes + size > mostBytes * STAYS) await rm(path, { force: true });
      else bytes += size;
    }
    return mostBytes - bytes;
  }

  return {
    /** Whether it is there; then it counts as asked for, which not every disk notes by itself. */
    has(file: string) {
      const found = statSync(file, { throwIfNoEntry: false });
      if (found && found.atimeMs < Date.now() - DAY) utimesSync(file, new Date(), found.mtime);
      return Boolean(found);
    },
    /** A recording has been added. */
    async grow(file: string) {
      room -= (await stat(file)).size;
      if (room >= 0) return;
      room = Number.POSITIVE_INFINITY; // one look at a time
      room = await makeRoom().catch(() => 0);
    },
  };
}
