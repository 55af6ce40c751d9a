import { execFileSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';

const project = mkdtempSync(join(tmpdir(), 'workshop-'));
const made = (file: string) => join(project, 'build/art/lamps', file);
const drawnAt = (file: string) => statSync(made(file)).mtimeMs;

/** A room of two pictures; `colour` changes one of them. */
const writeRoom = (colour: string, extra = '') =>
  writeFileSync(
    join(project, 'art/rooms/lamps.art.ts'),
    `import { fill } from '../drawing/paint';
     import { box } from '../drawing/shapes';
     import { image } from '../making/image';
     export default {
       'lamp.png': image(20, 20, () => fill(box(2, 2, 16, 16, 4), '${colour}')),
       'wall.png': image(20, 20, () => fill(box(0, 0, 20, 20), '#8899aa')),
       ${extra}
     };`,
  );
const makeArt = () =>
  execFileSync('node', ['scripts/art.mjs'], { cwd: project, stdio: 'pipe', encoding: 'utf8' });

beforeAll(() => {
  for (const path of ['art', 'scripts', 'package.json', 'tsconfig.json', 'src/settings.ts'])
    cpSync(path, join(project, path), { recursive: true, filter: (from) => !/art.rooms./.test(from) });
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'), 'junction'); // Windows lets everybody make those
  writeRoom('#ffcc00');
  makeArt();
});
afterAll(() => rmSync(project, { recursive: true }));

test('the manifest names what was made', () => {
  const manifest = readFileSync(join(project, 'build/art/lamps.ts'), 'utf8');
  expect(manifest).toMatch(/"lamp\.png": .*lamps\/lamp\.webp/);
});

test('only what is changed or missing is drawn again', () => {
  const [lamp, wall] = [drawnAt('lamp.webp'), drawnAt('wall.webp')];
  makeArt();
  expect([drawnAt('lamp.webp'), drawnAt('wall.webp')]).toEqual([lamp, wall]);

  writeRoom('#00ccff');
  makeArt();
  expect(drawnAt('lamp.webp')).toBeGreaterThan(lamp);
  expect(drawnAt('wall.webp')).toBe(wall);

  rmSync(made('wall.webp'));
  makeArt();
  expect(existsSync(made('wall.webp'))).toBe(true);
});

test('a fault is told by the name of its asset and costs no other picture', () => {
  writeRoom('#00ccff', `'ghost.png': image(20, 20, () => { throw new Error('no ink') }),`);
  expect(makeArt).toThrow(/ghost\.png: Error: no ink/);
  expect(existsSync(made('lamp.webp'))).toBe(true);
  writeRoom('#00ccff');
  makeArt();
});

test.each(['lamp.png', 'Lamp.png'])(
  'an error names two files of a room that have the same key (%s), and neither draws over the other',
  (key) => {
    const before = readFileSync(made('lamp.webp'));
    const twin = join(project, 'art/rooms/lamps/lamp.art.ts');
    mkdirSync(dirname(twin), { recursive: true });
    writeFileSync(
      twin,
      `import { image } from '../../making/image';
     export default { '${key}': image(20, 20, () => []) };`,
    );
    expect(makeArt).toThrow(
      /(lamps\/lamp|lamps)\.art\.ts and .*(lamps\/lamp|lamps)\.art\.ts both have .*lamp\.png/i,
    );
    expect(readFileSync(made('lamp.webp'))).toEqual(before);
    rmSync(twin);
  },
);
