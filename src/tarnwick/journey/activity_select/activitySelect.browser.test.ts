import { afterEach, describe, expect, test } from 'vitest';
import { startView, type TestOptions } from '../../testing';
import { activity, sceneProps } from './fixtures';
import activitySelect from './index';
import { LOCKED_ACTIVITY_POPUP } from './popups';
import type { ActivitySelectProps } from './props';
import * as texts from './texts';

let scene: Awaited<ReturnType<typeof openScene>>;
afterEach(() => scene?.leave());

/** From the moment at which the scene takes clicks. */
async function openScene(
  props: Partial<ActivitySelectProps> = {},
  options: Partial<TestOptions<ActivitySelectProps>> = {},
) {
  const view = startView(activitySelect, { ...options, props: sceneProps(props) });
  await view.launch();
  view.run(0.1);
  return view;
}

const told = () => scene.host.calls.filter(({ name }) => name !== 'onPreloaderReady');
const READY = { name: 'onJourneyReady', payload: { backgroundColor: '#000000' } };
const { id: TIP } = LOCKED_ACTIVITY_POPUP;

test('the chosen activity is told once, and nothing after it', async () => {
  scene = await openScene();
  scene.tap('2');
  scene.run(0.1);
  scene.tap('1');
  scene.tap('backBtn');
  scene.run(0.1);
  expect(told()).toEqual([READY, { name: 'onJourneyActivitySelected', payload: '2' }]);
});

test('the way back is told once, and nothing after it', async () => {
  scene = await openScene();
  scene.tap('backBtn');
  scene.run(0.1);
  scene.tap('1');
  scene.tap('backBtn');
  scene.run(0.1);
  expect(told()).toEqual([READY, { name: 'onExit' }]);
});

test('the keyboard finds the activities by their names', async () => {
  scene = await openScene({
    activities: [activity('1'), activity('2', { locked: true }), activity('3', { assessment: true })],
  });
  expect(scene.choices()).toEqual([
    'Back',
    'Activity 1. Practice',
    'Activity 2. Practice. Finish your other Activities to unlock this one.',
    'Activity 3. Test',
    'Turn the sounds off',
  ]);
  scene.enter('Activity 3. Test');
  expect(told()).toEqual([READY, { name: 'onJourneyActivitySelected', payload: '3' }]);
});

test('the arrows of a long row cover neither an activity nor its label', async () => {
  scene = await openScene({ activities: Array.from({ length: 9 }, (_, i) => activity(String(i))) });
  scene.run(0.1);
  const { y: arrow } = scene.component('nextBtn', 'display').state;
  const { y, height } = scene.component('4_labelBacking', 'display').state;
  expect(arrow).toBeGreaterThanOrEqual(y + height);
  scene.moveTo({ x: 640, y: arrow + 40 });
  scene.run(0.1);
  expect(scene.component('nextBtn', 'visible').state.visible).toBe(true);
});

describe('the elder', () => {
  test.each([
    {
      referrer: null,
      lists: [
        texts.ARRIVE_FROM_MISSION_SELECT_WELCOME,
        texts.ARRIVE_FROM_MISSION_SELECT_PRAISE,
        texts.ARRIVE_FROM_MISSION_SELECT_SELECT,
      ],
    },
    { referrer: 'activityAbort', lists: [texts.ARRIVE_FROM_ABORTED_ACTIVITY] },
    { referrer: 'activityComplete', lists: [texts.ARRIVE_FROM_COMPLETED_ACTIVITY] },
    { referrer: 'pageRefresh', lists: [texts.ARRIVE_FROM_PAGE_REFRESH] },
    { referrer: 'the library', lists: [] },
  ])('says $lists.length lines to a student who comes from $referrer', async ({ referrer, lists }) => {
    scene = await openScene({ referrer });
    const said: string[] = [];
    for (let tenths = 0; tenths < 150; tenths++) {
      scene.run(0.1);
      const { text } = scene.component('speechBubble_text', 'text').state;
      if (scene.component('speechBubble', 'visible').state.visible && text !== said.at(-1)) said.push(text);
    }
    expect(said).toHaveLength(lists.length);
    said.forEach((line, i) => {
      expect(lists[i]).toContain(line);
    });
  });
});

test.each([
  { what: 'a locked activity', inProgress: false },
  { what: 'one that was begun before it was locked, and shows no lock', inProgress: true },
])('three quick clicks on $what bring a tip, and after it the scene goes on', async ({ inProgress }) => {
  scene = await openScene({
    activities: [activity('open'), activity('locked', { locked: true, inProgress })],
  });
  for (const _ of [1, 2]) {
    scene.tap('locked');
    scene.run(0.8);
    expect(scene.engine.hasEntity(TIP)).toBe(false);
  }
  scene.tap('locked');
  scene.run(1);
  expect(scene.engine.hasEntity(TIP)).toBe(true);
  scene.tap('open');
  scene.tap('popupOkBtn');
  scene.run(1);
  expect(told()).toEqual([READY]);
  scene.tap('open');
  expect(told().at(-1)).toEqual({ name: 'onJourneyActivitySelected', payload: 'open' });
});

test('a mission without chest, with a kind that is new, starts all the same', async () => {
  scene = await openScene({
    mission: { title: '', chest: 'BLANK' },
    activities: [activity('1', { kind: 'newest' })],
  });
  expect(scene.engine.hasEntity('chest')).toBe(false);
  expect(scene.fetched).toContainEqual(expect.stringContaining('DefaultIcon'));
  expect(told()).toEqual([READY]);
});

test.each([
  { count: 5, width: 1024, x: 52, pages: 0, why: 'a short row stands in the middle' },
  { count: 10, width: 1280, x: 30, pages: 2, why: 'a long one is turned' },
  { count: 13, width: 1280, x: 30, pages: 3, why: 'until its end is in view' },
])('$count activities on a stage of $width: $why', async ({ count, width, x, pages }) => {
  const activities = Array.from({ length: count }, (_, i) => activity(`${i}`));
  scene = await openScene({ activities }, { width });
  const strip = scene.component('navContainer', 'position').state;
  expect(strip.x).toBe(x);
  for (let turns = 0; turns < 5; turns++) {
    scene.key('ArrowRight');
    scene.run(0.6);
  }
  expect(strip.x).toBeCloseTo(x - Math.max(0, pages - 1) * (width - 190));
});

test.each([
  { done: 4, last: '0', x: 30, why: 'the next game lies on the first page' },
  { done: 8, last: '0', x: 30 - 1090, why: 'it lies on the second' },
  { done: 10, last: '8', x: 30 - 1090, why: 'the last one does, and all are done' },
  { done: 10, last: 'gone', x: 30, why: 'all are done, the last one elsewhere' },
])('with $done of 10 activities done, the row begins at $x: $why', async ({ done, last, x }) => {
  const activities = Array.from({ length: 10 }, (_, i) => activity(`${i}`, { complete: i < done }));
  scene = await openScene({ activities, lastActivityId: last });
  expect(scene.component('navContainer', 'position').state.x).toBe(x);
  scene.run(1);
  expect(scene.component('navContainer', 'position').state.x).toBeCloseTo(x);
});

test.each([
  { isDone: false, at: '3', dx: 100, why: 'the next game, not a finished one' },
  { isDone: true, at: 'backBtn', dx: 70, why: 'the way back once all games are finished' },
])('the hand points at $why', async ({ isDone, at, dx }) => {
  const activities = [
    activity('1', { complete: true }),
    activity('2', { locked: true }),
    activity('3', { complete: isDone }),
  ];
  scene = await openScene({ activities });
  scene.run(11);
  const [hand = ''] = scene.engine.getIDsOfFilteredEntities('glovePointer');
  const { x } = scene.component(at, 'display').state;
  expect(scene.component(hand, 'position').state.x - x).toBeCloseTo(dx, -2);
});

test('a title that is too long shows its end and comes back', async () => {
  scene = await openScene({ mission: { title: 'A mission of many words. '.repeat(4), chest: 'GEM' } });
  const { width } = scene.component('missionTitle', 'display').state;
  const { state } = scene.component('missionTitle', 'position');
  const home = state.x;
  scene.tap('missionTitleClickControl');
  scene.run(width / 250 + 0.5);
  expect(state.x + width).toBeCloseTo(home + 750);
  scene.tap('missionTitleClickControl');
  scene.run(width / 250 + 0.6);
  expect(state.x).toBeCloseTo(home);
});
