import { expect, test } from 'vitest';
import { fill } from '../drawing/paint';
import { box } from '../drawing/shapes';
import { type Rig, slot } from '../rigging/rig';
import { skeleton } from './skeleton';

const square = (size: number) => () => fill(box(0, 0, size, size), '#ffc93c');
const FIGURE: Rig = {
  bones: { root: ['', 0, 0] },
  slots: [slot('hat', 'root', { worn: square(10) }), slot('shoe', 'root', { worn: square(20) })],
  skins: { giant: { hat: { worn: square(40) }, shoe: { worn: square(80) } } },
};

async function fileOf(rig: Rig) {
  const files: Record<string, string> = {};
  const held = { rot: 30 };
  const wait = {
    seconds: 2,
    keys: [
      [0, { root: held }],
      [1, { root: held }],
      [2, { root: {} }],
    ],
  } as const;
  await skeleton(rig, { animations: { wait }, pages: { 'page.png': [] } }).make('figure', (name, data) => {
    files[name] = String(data);
    return '""';
  });
  return JSON.parse(files['figure.json'] ?? '');
}

test('a figure that waits in its first pose begins in it', async () => {
  const { animations } = await fileOf(FIGURE);
  expect(animations.wait.bones.root.rotate[0]).toEqual({ value: -30 });
});

test('a skin may use one picture name in several slots', async () => {
  const { skins } = await fileOf(FIGURE);
  const { hat, shoe } = skins[1].attachments;
  expect(hat.worn.path).not.toBe(shoe.worn.path);
});
