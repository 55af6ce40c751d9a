import { afterEach, describe, expect, test } from 'vitest';
import { countResources, startView, type TestOptions, type TestView } from '../../testing';
import { NEXT_BTN, PREV_BTN } from '../common';
import { hoverCardOf } from './cards/hoverCard';
import { friends, mapProps, mission, missions } from './fixtures';
import missionSelectView from './index';
import type { MissionSelectProps } from './props';

let map: Awaited<ReturnType<typeof openMap>>;
afterEach(() => map?.leave());

async function openMap(
  props: Partial<MissionSelectProps>,
  options: Partial<TestOptions<MissionSelectProps>> = {},
) {
  const callbacks = { onGoToHexlark: null };
  const view = startView(missionSelectView, { callbacks, ...options, props: mapProps(props) });
  await view.launch();
  view.run(3);

  const { engine } = view as unknown as TestView;
  const cards = () =>
    engine.getIDsOfFilteredEntities('jmsMission').map((id) => ({
      id,
      x: Math.round(view.component(id, 'display').state.x),
      missionId: view.component(id, 'jmsMission').state.missionObj.missionId,
    }));
  const idOf = (missionId: string) => cards().find((card) => card.missionId === missionId)?.id ?? 'none';
  return {
    ...view,
    /** Missions whose cards lie wholly on the stage, from left to right. */
    page: () =>
      cards()
        .filter(({ x }) => x > 0 && x < 1100)
        .sort((a, b) => a.x - b.x)
        .map(({ missionId }) => missionId),
    idOf,
    choose: (missionId: string) => view.tap(idOf(missionId)),
    turn(key: 'ArrowLeft' | 'ArrowRight') {
      view.key(key);
      view.run(0.6);
    },
    has: (id: string) => engine.hasEntity(id),
    isShown: (id: string) => view.component(id, 'display').state.visible,
    gloves: () => engine.getFilteredEntityCount('glovePointer'),
    chosen: () => view.host.payloadsOf('onJourneyMissionSelected'),
  };
}

test('an open mission is told once by its id, and then nothing is', async () => {
  map = await openMap({ incompleteMissions: missions('a', 4) });
  map.choose('a2');
  map.run(0.5);
  map.choose('a1');
  map.key('ArrowRight');
  map.run(1);
  expect(map.chosen()).toEqual(['a2']);
  expect(map.page()).toEqual(['a1', 'a2', 'a3']);
});

test("a friend's hat whose picture is missing keeps nobody from the map", async () => {
  const hat = { slot: { name: 'head' }, textures: ['no_such_hat'], tint: [] };
  const extraUsers = friends.map((friend) => ({ ...friend, avatar: { ...friend.avatar, items: [hat] } }));
  const files = { 'no_such_hat.png': null };
  map = await openMap({ extraUsers, incompleteMissions: missions('a', 2) }, { files });
  expect(map.host.names()).not.toContain('onFailed');
  expect(map.page()).toEqual(['a1', 'a2']);
});

test('on a slow computer the cards float no lower than their home', async () => {
  map = await openMap({ incompleteMissions: missions('a', 3) }, { frameRate: 1 });
  const { homeY } = map.component(map.idOf('a1'), 'jmsMission').state;
  for (let frame = 0; frame < 10; frame++) {
    map.run(1);
    for (const id of ['a1', 'a2', 'a3'].map(map.idOf))
      expect(map.component(id, 'position').state.y).toBeLessThanOrEqual(homeY);
  }
});

describe('pages', () => {
  const completedMissions = missions('done', 25, { averageAccuracy: 90 });
  const incompleteMissions = missions('a', 7);

  test('open missions lie to the right, the newest completed ones next to them on the left', async () => {
    map = await openMap({ completedMissions, incompleteMissions });
    const seen = [map.page()];
    for (let page = 0; page < 3; page++) {
      map.turn('ArrowRight');
      seen.push(map.page());
    }
    expect(seen).toEqual([['a1', 'a2', 'a3'], ['a4', 'a5', 'a6'], ['a7'], ['a7']]);

    map.tap({ x: 640, y: 730 }); // the home button
    map.run(0.6);
    map.turn('ArrowLeft');
    expect(map.page()).toEqual(['done23', 'done24', 'done25']);
    for (let page = 0; page < 9; page++) map.turn('ArrowLeft');
    expect(map.page()).toEqual(['done6', 'done7']);
  });

  test.each([
    { last: 'a5', page: ['a4', 'a5', 'a6'] },
    { last: 'done25', page: ['a1', 'a2', 'a3'] }, // finished meanwhile
    { last: 'locked', page: ['a1', 'a2', 'a3'] }, // a teacher has given others meanwhile
  ])('a student who comes back from mission $last finds $page', async ({ last, page }) => {
    const open = [...incompleteMissions, mission('locked', { locked: true })];
    map = await openMap({ completedMissions, incompleteMissions: open, lastMissionId: last });
    expect(map.page()).toEqual(page);
    map.tap({ x: 640, y: 730 }); // the home button, where there is one
    map.run(0.6);
    expect(map.page()).toEqual(['a1', 'a2', 'a3']);
  });

  test('arrows show over the strip where a page follows, and turn it as a swipe does', async () => {
    map = await openMap({ incompleteMissions });
    expect([map.isShown(PREV_BTN), map.isShown(NEXT_BTN)]).toEqual([false, false]);
    map.moveTo({ x: 640, y: 560 });
    map.run(0.1);
    expect([map.isShown(PREV_BTN), map.isShown(NEXT_BTN)]).toEqual([false, true]);
    map.tap(NEXT_BTN);
    map.run(0.6);
    expect(map.page()).toEqual(['a4', 'a5', 'a6']);
    map.drag({ x: 500, y: 560 }, { x: 900, y: 560 });
    map.run(0.6);
    expect(map.page()).toEqual(['a1', 'a2', 'a3']);
  });
});

describe('refused clicks', () => {
  const props = {
    completedMissions: missions('done', 1, { averageAccuracy: 70 }),
    incompleteMissions: [mission('open'), mission('locked', { locked: true })],
  };

  test('the third quick one brings a tip, which holds everything until its OK', async () => {
    map = await openMap(props);
    for (let click = 0; click < 3; click++) {
      map.choose('locked');
      map.run(0.5);
      expect(map.has('lockedMissionPopup')).toBe(click === 2);
      expect(map.gloves()).toBe(click === 2 ? 0 : 1);
    }
    map.choose('open');
    expect(map.chosen()).toEqual([]);

    map.tap('popupOkBtn');
    map.run(1);
    expect(map.has('lockedMissionPopup')).toBe(false);
    map.choose('locked');
    map.run(0.5);
    expect(map.has('lockedMissionPopup')).toBe(false);
    map.choose('open');
    expect(map.chosen()).toEqual(['open']);
  });

  test('an arrow key pressed under the tip turns the page after its OK', async () => {
    map = await openMap({ incompleteMissions: [mission('locked', { locked: true }), ...missions('a', 3)] });
    for (let click = 0; click < 3; click++) {
      map.choose('locked');
      map.run(0.4);
    }
    map.turn('ArrowRight');
    expect(map.page()).toContain('locked');
    map.tap('popupOkBtn');
    map.run(1);
    expect(map.page()).toEqual(['a3']);
  });

  test('slow ones only shake the card', async () => {
    map = await openMap(props);
    for (let click = 0; click < 4; click++) {
      map.choose('locked');
      map.run(1.2);
    }
    expect(map.has('lockedMissionPopup')).toBe(false);
  });

  test('a card that is still growing grows up all the same', async () => {
    map = await openMap({ ...props, incompleteMissions: [] });
    map.render(mapProps(props));
    map.run(2);
    map.render(mapProps({ ...props, incompleteMissions: [...props.incompleteMissions, mission('new')] }));
    map.run(0.5);
    map.choose('locked');
    map.run(1);
    expect(map.component(map.idOf('locked'), 'scale').state).toMatchObject({ x: 1, y: 1 });
  });
});

test('the keyboard finds what is on the page, keeps its place and chooses', async () => {
  map = await openMap({
    incompleteMissions: missions('a', 5).map((each, index) => ({
      ...each,
      locked: index === 2 || index === 3,
    })),
  });
  const SOUNDS = 'Turn the sounds off';
  const locked = (id: string) => `Mission ${id}. Finish your other Missions to unlock this one.`;
  expect(map.choices()).toEqual(['Mission a1', 'Mission a2', locked('a3'), SOUNDS]);
  map.focus('Mission a1');
  map.turn('ArrowRight');
  expect(map.choices()).toEqual([locked('a4'), 'Mission a5', 'Home', SOUNDS]);
  expect(map.focused(), 'the open one').toBe('Mission a5');
  map.enter('Home');
  map.run(1);
  expect(map.focused()).toBe('Mission a2');
  map.turn('ArrowRight');
  map.focus(locked('a4'));
  map.run(1.5);
  const shownOf = (id: string) => map.component(hoverCardOf(map.idOf(id)), 'alpha').state.alpha;
  expect([shownOf('a4'), shownOf('a5')]).toEqual([1, 0]); // what the mission is called

  for (let click = 0; click < 3; click++) {
    map.enter(map.focused() ?? '');
    map.run(0.5);
  }
  expect(map.has('lockedMissionPopup')).toBe(true);
  expect(map.choices()).toEqual(['OK']);
  map.enter(map.focused() ?? '');
  map.run(1);
  expect(map.focused()).toMatch('Mission a4');
  map.enter('Mission a5');
  expect(map.chosen()).toEqual(['a5']);
});

describe('a map without open missions', () => {
  const WAIT = 'loadingIncompleteMissions';
  const noticeCount = () => map.engine.getFilteredEntityCount('jmsNoIncompleteMissionBlock');

  test('shows missions as soon as the page sends them, without a new start', async () => {
    map = await openMap({ incompleteMissions: [] });
    expect(map.has(WAIT)).toBe(true);
    map.render(mapProps({ incompleteMissions: missions('late', 2) }));
    map.run(1);
    expect(map.has(WAIT)).toBe(false);
    map.run(2);
    map.choose('late2');
    expect(map.chosen()).toEqual(['late2']);
  });

  test('turns no page under the popup, or nobody would see what follows', async () => {
    map = await openMap({ incompleteMissions: null, completedMissions: missions('done', 9) });
    const page = () => map.singleton('jmsNavData').state.currentPageIndex;
    map.turn('ArrowLeft');
    map.drag({ x: 500, y: 560 }, { x: 900, y: 560 });
    map.run(28);
    expect([noticeCount(), page()]).toEqual([1, 0]);
    map.turn('ArrowLeft');
    expect(page()).toBe(-1);
  });

  test('says sorry after its time, until missions come after all', async () => {
    map = await openMap({ incompleteMissions: null });
    map.run(28);
    expect([map.has(WAIT), noticeCount()]).toEqual([false, 1]);
    map.render(mapProps({ incompleteMissions: missions('late', 1) }));
    map.run(0.1);
    expect([map.page(), noticeCount()]).toEqual([['late1'], 0]);
  });

  test('does not begin its wait anew when only the date of a finished mission reads otherwise', async () => {
    const finished = (dueDate: string) => missions('done', 4, { teacherAssigned: true, dueDate });
    map = await openMap({ completedMissions: finished('in 2 hours') });
    map.run(28);
    map.turn('ArrowLeft');
    map.render(mapProps({ completedMissions: finished('in 1 hour') }));
    map.run(1);
    expect([map.has(WAIT), noticeCount(), map.page()]).toEqual([false, 1, ['done2', 'done3', 'done4']]);
  });
});

test('the same missions in another order leave the map as it is, new ones bring back its first page', async () => {
  const list = missions('a', 7);
  map = await openMap({ incompleteMissions: list });
  map.turn('ArrowRight');
  map.render(mapProps({ incompleteMissions: list.toReversed() }));
  map.run(0.6);
  expect(map.page()).toEqual(['a4', 'a5', 'a6']);
  map.render(mapProps({ incompleteMissions: [mission('new'), ...list] }));
  map.run(3);
  expect(map.page()).toEqual(['new', 'a1', 'a2']);
});

test('a mission that a teacher gives, moves or locks shows it at once, where it stands', async () => {
  const list = missions('a', 7);
  map = await openMap({ incompleteMissions: list });
  map.turn('ArrowRight');
  const changed = list.map((each) => (each.missionId === 'a5' ? { ...each, locked: true } : each));
  map.render(mapProps({ incompleteMissions: changed }));
  map.run(1);
  expect(map.page()).toEqual(['a4', 'a5', 'a6']);
  map.choose('a5');
  map.run(0.5);
  expect(map.chosen()).toEqual([]);
});

test("the page's records may be frozen, friends may come twice and a mission may earn no chest", async () => {
  const frozen = Object.freeze({ ...friends[0], avatar: Object.freeze({ ...friends[0]?.avatar }) });
  const twice = [frozen, frozen, friends[1]] as typeof friends;
  const blank = Object.freeze(mission('blank', { chestRarity: 'BLANK', strand: 'constructor' }));
  map = await openMap({ extraUsers: twice, incompleteMissions: Object.freeze([blank]) });
  expect([map.has('friend-1'), map.has('friend-2')]).toEqual([true, true]);
  map.choose('blank');
  expect(map.chosen()).toEqual(['blank']);
});

test('a student who does nothing is shown what to press, every ten seconds', async () => {
  map = await openMap({ incompleteMissions: missions('a', 4) });
  map.run(6.5);
  expect(map.gloves()).toBe(0);
  map.run(1);
  expect(map.gloves()).toBe(1);
  map.turn('ArrowRight');
  expect(map.gloves()).toBe(0);
  map.run(9);
  expect(map.gloves()).toBe(0);
  map.run(1);
  expect(map.gloves()).toBe(1);
});

describe('before the placement test', () => {
  test('there are neither missions nor friends, and the test is told once', async () => {
    map = await openMap({ hasDiag: true, incompleteMissions: missions('a', 2) });
    expect([map.page(), map.has('friend-1')]).toEqual([[], false]);
    map.tap('jmsDiag');
    map.run(0.5);
    map.tap('jmsDiag');
    expect(map.host.names().filter((name) => name.startsWith('onJourney'))).toEqual([
      'onJourneyReady',
      'onJourneyDiagSelected',
    ]);
  });

  test('a page that knows the other word app gets its button, and keeps its map', async () => {
    map = await openMap({ hasDiag: true }, { callbacks: {} });
    map.tap('hexlarkBtn');
    map.run(0.2);
    map.tap('hexlarkBtn'); // a double click
    map.tap('jmsDiag');
    expect(map.host.names().slice(-3)).toEqual(['onJourneyReady', 'onGoToHexlark', 'onJourneyDiagSelected']);
  });
});

test('arrow keys still reach the page, and nothing listens any more once the map is left', async () => {
  const pressed: string[] = [];
  document.onkeydown = ({ key }) => void pressed.push(key);
  const resources = countResources();
  const before = resources.count().listeners;
  map = await openMap({ incompleteMissions: missions('a', 4) });
  map.turn('ArrowRight');
  map.leave();
  expect(pressed).toEqual(['ArrowRight']);
  // files that were on their way are let go a moment later
  await expect.poll(() => resources.count().listeners).toBe(before);
  resources.giveBack();
  document.onkeydown = null;
});
