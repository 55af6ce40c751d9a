import { afterEach, expect, test, vi } from 'vitest';
import { startView, type TestOptions } from '../testing';
import { corePackage } from './corePackage';
import { createView, type ViewParts, viewWatchers } from './createView';
import { defineSystem } from './declare';
import { definePackage } from './definePackage';

const log = { steps: [] as number[], released: 0, isBroken: false };

const counter = definePackage({
  systems: [
    () =>
      defineSystem({
        id: 'counter',
        entities: [],
        system(_, dt) {
          if (log.isBroken) throw new Error('a clip is missing');
          log.steps.push(Math.round(dt * 1000));
        },
        destroy() {
          log.released += 1;
        },
      }),
  ],
});

const start = (parts: Partial<ViewParts<object>> = {}, options: Partial<TestOptions<object>> = {}) =>
  startView(createView<object>({ packages: [corePackage, counter], ...parts }), { props: {}, ...options });

afterEach(() => {
  Object.assign(log, { steps: [], released: 0, isBroken: false });
  vi.restoreAllMocks();
});

test('time runs from the second frame on and stands still while the page is hidden', () => {
  const view = start();
  view.run(3 / 60);
  view.hide();
  view.run(10);
  view.show();
  view.run(2 / 60);
  expect(log.steps).toEqual([0, 0, 17, 17, 0, 0, 17]);
  view.leave();
});

test('a fast screen gets 60 updates a second', () => {
  const view = start({}, { frameRate: 120 });
  view.run(1);
  expect(log.steps.length).toBeGreaterThan(58);
  expect(log.steps.length).toBeLessThan(64);
  view.leave();
});

test('after the cleanup one more update runs, then everything is released', () => {
  const view = start();
  view.leave();
  view.leave();
  expect(log).toMatchObject({ steps: [0, 0], released: 1 });
});

test.each([
  ['while hidden', (view: ReturnType<typeof start>) => view.hide()],
  ['after an error', breakView],
])('a view left %s is released at once', (_, before) => {
  const view = start();
  before(view);
  const updates = log.steps.length;
  view.leave();
  expect(log.steps.length).toBe(updates);
  expect(log.released).toBe(1);
});

function breakView(view: ReturnType<typeof start>) {
  log.isBroken = true;
  expect(() => view.run(1 / 60)).toThrow('a clip is missing');
  log.isBroken = false;
}

test('an error in a frame ends the view for good, and the page hears of it', () => {
  const view = start();
  breakView(view);
  expect(view.host.names()).toEqual(['onFailed']);
  view.hide();
  view.show();
  view.run(1);
  expect(log.steps).toEqual([0]);
  view.leave();
});

test('an entry that throws has released everything', () => {
  const setUp = () => {
    throw new Error('an empty list');
  };
  expect(() => start({ setUp })).toThrow('an empty list');
  expect(log).toMatchObject({ steps: [], released: 1 });
});

test('a page that leaves the view within a callback', () => {
  const view = start(
    {
      render: (_, { engine }) => engine.getSingleton('dispatch').activityExit(),
    },
    { callbacks: { onExit: () => view.leave() } },
  );
  view.render({});
  view.run(1);
  expect(log).toMatchObject({ steps: [0, 0], released: 1 });
});

test('a browser that cannot draw: the page hears of it, and nothing runs', () => {
  const takeAway: Parameters<typeof viewWatchers.add>[0] = ({ tarnwick }) => {
    tarnwick.isWebGLSupported = () => false;
  };
  viewWatchers.add(takeAway);
  const view = start();
  viewWatchers.delete(takeAway);
  view.run(1);
  expect(view.host.calls).toEqual([{ name: 'onFailed', payload: { reason: 'WebGLNotSupported' } }]);
  view.leave();
  expect(log).toMatchObject({ steps: [], released: 1 });
});
