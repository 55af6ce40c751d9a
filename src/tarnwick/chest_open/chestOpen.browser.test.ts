import { afterEach, expect, test } from 'vitest';
import { startView, type TestView } from '../testing';
import type { ChestItem } from './chestItems';
import { chestProps, gems, tile } from './fixtures';
import chestOpenView, { type ChestOpenProps } from './index';

let view: TestView<ChestOpenProps> | undefined;
afterEach(() => view?.leave());

async function openScene(items: ChestItem[], more: Partial<ChestOpenProps> = {}, files = {}) {
  const started = startView(chestOpenView, { props: { ...chestProps('RARE', items), ...more }, files });
  view = started;
  await started.launch();
  await started.until(() => started.host.names().includes('onRewardReady'));
  started.run(0.1);
  const idsOf = (type: 'tile' | 'gem') => started.engine.getIDsOfFilteredEntities(type);
  return {
    ...started,
    idsOf,
    word: () => idsOf('tile').map((id) => started.component(id, 'tile').state.letter),
    /** Left edge, right edge and top of a row at rest. */
    row(type: 'tile' | 'gem', width: number) {
      const boxes = idsOf(type).map((id) => {
        const { x, y } = started.component(id, 'position').state;
        return { x, y, right: x + width * started.component(id, 'scale').state.x };
      });
      return [boxes[0]?.x, boxes.at(-1)?.right, boxes[0]?.y].map((value) => Math.round(value ?? Number.NaN));
    },
  };
}

test.each([
  { what: 'one tile', items: [tile('a')], tiles: [550, 730, 120] },
  { what: 'ten tiles', items: [...'abcdefghij'].map(tile), tiles: [150, 1130, 165] },
  { what: 'twenty gems', items: [gems(12), gems(8)], gemRow: [150, 1130, 187] },
  {
    what: 'tiles and gems',
    items: [tile('a'), gems(2), { __typename: 'Sock' }],
    tiles: [550, 730, 84],
    gemRow: [538, 742, 290],
  },
])('$what fly out into the middle of the stage', async ({ items, tiles, gemRow }) => {
  const scene = await openScene(items);
  scene.tap('chopenOpenBtn');
  expect(scene.idsOf('tile').concat(scene.idsOf('gem')), 'the lid comes first').toEqual([]);
  scene.run(6);
  if (tiles) expect(scene.row('tile', 256)).toEqual(tiles);
  if (gemRow) expect(scene.row('gem', 248)).toEqual(gemRow);
  expect(scene.idsOf('tile').length > 0).toBe(Boolean(tiles));
});

test('an empty chest says why, and can be left like any other', async () => {
  const scene = await openScene([gems(0)]);
  scene.tap('chopenOpenBtn');
  scene.run(3);
  expect(scene.component('chopenEmptyChestText', 'text').state.text).toMatch(/^You need a higher score/);
  expect(scene.choices()).toEqual(['Close', 'My Avatar']);
});

test.each<{ how: string; steps: string[]; told: string[] }>([
  { how: 'closed again', steps: ['chopenCloseBtn'], told: ['onRewardCancelled'] },
  { how: 'opened', steps: ['chopenOpenBtn', 'chopenCloseBtn'], told: ['onRewardAccepted', 'onExit'] },
  {
    how: 'opened by its lid',
    steps: ['chopenChest', 'myAvatarBtn'],
    told: ['onRewardAccepted', 'onGoToMyAvatar'],
  },
])('a chest that is $how tells the page once', async ({ steps, told }) => {
  const scene = await openScene([tile('a')]);
  const spots = { left: { x: 460, y: 690 }, right: { x: 700, y: 690 }, lid: { x: 450, y: 620 } };
  for (const step of steps) {
    scene.tap(step);
    scene.run(1.6);
  }
  for (const spot of Object.values(spots)) scene.tap(spot);
  scene.key('Enter');
  scene.run(5);
  expect(scene.host.names()).toEqual(['onRewardReady', ...told]);
});

test.each([
  { taps: 2, apart: 0.2 },
  { taps: 12, apart: 0.3 },
  { taps: 3, apart: 0.5 },
])('$taps taps on "Open Chest" open it, and do not lead past the present', async ({ taps, apart }) => {
  const scene = await openScene([tile('a')]);
  const spot = { x: 700, y: 690 };
  for (let tap = 1; tap <= taps; tap += 1) {
    scene.tap(spot);
    scene.run(apart);
  }
  scene.run(1.5 - apart);
  expect(scene.host.names()).toEqual(['onRewardReady', 'onRewardAccepted']);
  scene.tap(spot);
  scene.run(0.1);
  expect(scene.host.names()).toContain('onGoToMyAvatar');
});

test('by keyboard: Enter opens, and the way out is named', async () => {
  const scene = await openScene([tile('a')]);
  scene.run(0.3);
  scene.key('Enter');
  scene.run(0.1);
  scene.key('Enter'); // once more, in the joy of it
  scene.enter('Close');
  expect(scene.host.names()).toEqual(['onRewardReady', 'onRewardAccepted', 'onExit']);
});

test('the letters never spell something bad, and else keep their order', async () => {
  const files = { 'en_au_banned_words.txt': 'ab\ncab\n' };
  const bad = await openScene(['A', 'b'].map(tile), {}, files);
  bad.tap('chopenOpenBtn');
  bad.run(1);
  expect(bad.word()).toEqual(['b', 'a']);
  bad.leave();
  const fine = await openScene([...'bca'].map(tile), {}, files);
  fine.tap('chopenOpenBtn');
  fine.run(1);
  expect(fine.word()).toEqual(['b', 'c', 'a']);
});

test('a chest that nobody has named does not open', () => {
  const props = { ...chestProps('RARE', []), chest: '' as 'RARE' };
  expect(() => startView(chestOpenView, { props })).toThrow('No chestOpen data has been pass in!');
});
