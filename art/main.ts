import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { isMainThread, parentPort } from 'node:worker_threads';
import { writeWhole } from '../scripts/writeWhole.mjs';
import type { Art, Group, Save } from './making/asset';
import { writeManifest } from './making/manifest';
import { hash, makersHash, sourcesHash } from './making/sources';
import { inWorkers } from './making/workers';

/** Art files are found by their names: `rooms/<room>.art.ts` or `rooms/<room>/<anything>.art.ts`. */
const artFiles = import.meta.glob<{ default: Art }>('./rooms/**/*.art.ts');
const roomOf = (artFile: string) => artFile.split('/')[2]?.replace('.art.ts', '') ?? '';

const FOLDER = 'build/art';
const MEMORY = join(FOLDER, 'made.json');

/** An asset as it was made last, and the hash of what it was made from. */
type Made = { group: Group; key: string; recipe: string; files: string[]; entry: string };
type Memory = Record<string, { sources: string; assets: Made[] }>;

const isWhole = ({ files }: Made) => files.every((file) => existsSync(join(FOLDER, file)));

/** Draws what is missing or changed of the pictures, skeletons and sounds, and lists them all in the manifest. */
export async function makeArt() {
  const before: Memory = existsSync(MEMORY) ? JSON.parse(readFileSync(MEMORY, 'utf8')) : {};
  const now: Memory = {};
  const changed: string[] = [];
  for (const artFile of Object.keys(artFiles)) {
    if (!/^\w+$/.test(roomOf(artFile)))
      throw new Error(`${artFile}: views import a room by its name, so it has only letters, digits and "_".`);
    const sources = sourcesHash(join('art', artFile));
    const old = before[artFile];
    now[artFile] = { sources, assets: old?.assets ?? [] };
    if (old?.sources !== sources || !old.assets.every(isWhole)) changed.push(artFile);
  }
  const faults = changed.length ? await remake(changed, now) : [];
  removeLeftovers(before, now);
  mkdirSync(FOLDER, { recursive: true });
  writeWhole(MEMORY, JSON.stringify(now));
  writeManifest(FOLDER, byRoom(now), markOf(now));
  if (faults.length) throw new Error(`Some art could not be made.\n${faults.join('\n')}`);
}

const FILMS = 'art/films/made';

/** Changes with any asset, and with the films, which are served beside them. */
function markOf(memory: Memory) {
  const recipes = Object.values(memory).flatMap(({ assets }) => assets.map(({ recipe }) => recipe));
  const films = readdirSync(FILMS, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => readFileSync(join(entry.parentPath, entry.name), 'latin1'));
  return hash(...recipes, ...films).slice(0, 10);
}

function byRoom(memory: Memory) {
  const rooms = new Map<string, Made[]>();
  for (const [artFile, { assets }] of Object.entries(memory))
    rooms.set(roomOf(artFile), [...(rooms.get(roomOf(artFile)) ?? []), ...assets]);
  return rooms;
}

/** The big ones first, so that no core ends with a long job alone. */
const ORDER: readonly Group[] = ['skeletons', 'sheets', 'bitmapFonts', 'sounds', 'images', 'files'];

const MANY = 1000; // as at the first start

async function remake(changed: readonly string[], now: Memory) {
  const jobs: Job[] = [];
  const makers = makersHash();
  for (const artFile of changed) {
    const art = (await artFiles[artFile]?.())?.default ?? {};
    const old = now[artFile]?.assets ?? [];
    for (const [key, { group }] of Object.entries(art))
      jobs.push({ artFile, key, group, makers, old: old.find((each) => each.key === key && isWhole(each)) });
  }
  refuseTwins([...jobs, ...keptAssets(changed, now)]);
  if (jobs.length > MANY) console.log('Drawing all pictures and sounds, which takes a minute or two ...');
  jobs.sort((a, b) => ORDER.indexOf(a.group) - ORDER.indexOf(b.group));
  const answers = await inWorkers<Job, Answer>(fileURLToPath(import.meta.url), jobs);
  for (const artFile of changed) {
    const results = answers.filter((_, i) => jobs[i]?.artFile === artFile);
    const assets = results.flatMap(({ made }) => made ?? []);
    const isDone = results.every(({ fault }) => !fault);
    now[artFile] = { sources: isDone ? (now[artFile]?.sources ?? '') : 'unfinished', assets };
  }
  return answers.flatMap(({ fault }) => fault ?? []);
}

const keptAssets = (changed: readonly string[], now: Memory) =>
  Object.entries(now)
    .filter(([artFile]) => !changed.includes(artFile))
    .flatMap(([artFile, { assets }]) => assets.map(({ key }) => ({ artFile, key })));

/**
 * Before anything is drawn: of two assets with one name, the later would lie in the other's file. On Windows and macOS
 * "Lamp.png" and "lamp.png" are one name, too.
 */
function refuseTwins(assets: readonly { artFile: string; key: string }[]) {
  const owners = new Map<string, string>();
  for (const { artFile, key } of assets) {
    const name = `${roomOf(artFile)}/${key}`.toLowerCase();
    const owner = owners.get(name);
    if (owner) throw new Error(`${owner} and ${artFile} both have an asset "${key}": rename one of them.`);
    owners.set(name, artFile);
  }
}

function removeLeftovers(before: Memory, now: Memory) {
  const files = (memory: Memory) =>
    Object.values(memory).flatMap(({ assets }) => assets.flatMap((asset) => asset.files));
  const needed = new Set(files(now));
  for (const file of files(before)) if (!needed.has(file)) rmSync(join(FOLDER, file), { force: true });
}

type Job = { artFile: string; key: string; group: Group; makers: string; old?: Made };
type Answer = { made?: Made; fault?: string };

async function makeOne({ artFile, key, group, makers, old }: Job): Promise<Made> {
  const asset = (await artFiles[artFile]?.())?.default[key];
  if (!asset) throw new Error('It is gone.');
  const recipe = hash(asset.recipe(), makers);
  if (old?.recipe === recipe) return old;
  const room = roomOf(artFile);
  const files: string[] = [];
  const save: Save = (name, data) => {
    const file = `${room}/${name}`;
    mkdirSync(dirname(join(FOLDER, file)), { recursive: true });
    writeFileSync(join(FOLDER, file), data);
    files.push(file);
    return `\`\${ASSETS_URL}${file}\``;
  };
  return { group, key, recipe, entry: await asset.make(key, save), files };
}

if (!isMainThread)
  parentPort?.on('message', async (job: Job) => {
    const answer: Answer = await makeOne(job).then(
      (made) => ({ made }),
      (error: Error) => ({
        fault: `${job.artFile}, ${job.key}: ${error.stack?.split('\n').slice(0, 4).join('\n')}`,
      }),
    );
    parentPort?.postMessage(answer);
  });
