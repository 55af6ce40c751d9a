import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { ViewHandle } from '../../tarnwick/core/context';
import { type LaunchRequest, loadTarnwickView } from '../../tarnwick/loadTarnwickView';
import { TarnwickLauncher } from './TarnwickLauncher';

vi.mock('../../tarnwick/loadTarnwickView', async (original) => ({
  ...(await original<object>()),
  loadTarnwickView: vi.fn(),
}));

let root: Root;
let launched: LaunchRequest;
let bundle: { arrives(): Promise<void>; isUnknown(): Promise<void>; fails(): Promise<void> };
const handle = { render: vi.fn(), cleanup: vi.fn() } satisfies ViewHandle;

const nextTask = () => new Promise<void>((done) => setTimeout(done));

beforeEach(() => {
  root = createRoot(document.body.appendChild(document.createElement('div')));
  vi.mocked(loadTarnwickView).mockImplementation(
    (request) =>
      new Promise((resolve, reject) => {
        launched = request;
        bundle = {
          arrives: () => Promise.resolve(resolve(handle)).then(nextTask),
          isUnknown: () => Promise.resolve(resolve(undefined)).then(nextTask),
          fails: () => Promise.resolve(reject(new Error('no network'))).then(nextTask),
        };
      }),
  );
});
afterEach(() => {
  root.unmount();
  vi.clearAllMocks();
  vi.useRealTimers();
});

const show = (props: unknown, onDispatch = {}) =>
  flushSync(() => root.render(<TarnwickLauncher view="jig" props={props} onDispatch={onDispatch} />));

test('the running view gets every newer record once, also those that came while it loaded', async () => {
  const [first, second, third] = [{ batch: 1 }, { batch: 2 }, { batch: 3 }];
  show(first);
  show(second);
  expect(document.getElementById('jig-tarnwick-container')).not.toBeNull();
  expect(launched).toMatchObject({ view: 'jig', name: 'jig', width: 1280, height: 768, props: first });
  await bundle.arrives();
  show(third);
  show(third);
  expect(handle.render.mock.calls).toEqual([[second], [third]]);
  expect(loadTarnwickView).toHaveBeenCalledTimes(1);
});

test('in a window higher than the stage, the stage stands in the middle', () => {
  show({});
  const [container, canvas] = ['container', 'canvas'].map((part) =>
    document.getElementById(`jig-tarnwick-${part}`),
  ) as [HTMLElement, HTMLElement];
  Object.assign(container.style, { width: '300px', height: '800px' });
  Object.assign(canvas.style, { width: '300px', height: '180px' });
  expect(canvas.getBoundingClientRect().top - container.getBoundingClientRect().top).toBe(310);
});

test('a button that gets the focus beyond the edge leaves the stage in its place', () => {
  show({});
  const [container, overlay] = ['container', 'html'].map((part) =>
    document.getElementById(`jig-tarnwick-${part}`),
  ) as [HTMLElement, HTMLElement];
  container.style.height = '300px';
  const button = overlay.appendChild(document.createElement('button'));
  Object.assign(button.style, { position: 'absolute', top: '400px' });
  button.focus();
  expect(container.scrollTop).toBe(0);
});

test('a page can be enlarged with two fingers, a stage can not', () => {
  const viewport = document.createElement('meta');
  Object.assign(viewport, { name: 'viewport', content: 'width=device-width' });
  document.head.prepend(viewport);
  show({});
  expect(viewport.content).toContain('user-scalable=no');
  flushSync(() => root.unmount());
  expect(viewport.content).toBe('width=device-width');
  viewport.remove();
});

test('the view calls the newest callbacks', () => {
  const [old, newest] = [vi.fn(), vi.fn()];
  show({}, { onExit: old });
  show({}, { onExit: newest });
  launched.onDispatch.onExit?.();
  expect(old).not.toHaveBeenCalled();
  expect(newest).toHaveBeenCalledWith();
  expect(launched.onDispatch.onGoToHexlark).toBeUndefined();
});

test.each(['onPreloaderReady', 'onResultReady'])(
  'the globe turns until the view says %s, and a long wait is explained',
  (ready) => {
    vi.useFakeTimers();
    show({}, { [ready]: () => {} });
    const globe = () => document.querySelector('.Spinner');
    const notice = () => document.querySelector('[role=status]');
    expect([globe() !== null, notice()]).toEqual([true, null]);
    flushSync(() => vi.advanceTimersByTime(10_000));
    expect(notice()?.textContent).toContain('This is taking longer than usual.');
    flushSync(() => launched.onDispatch[ready]?.());
    expect([globe(), notice()]).toEqual([null, null]);
  },
);

test.each(['before', 'after'])(
  'a page that goes %s the bundle arrives leaves no view behind',
  async (when) => {
    show({});
    if (when === 'after') await bundle.arrives();
    flushSync(() => root.unmount());
    if (when === 'before') await bundle.arrives();
    expect(handle.cleanup).toHaveBeenCalledTimes(1);
  },
);

test.each(['fails', 'isUnknown'] as const)(
  'a bundle that %s is told like any failure of a view',
  async (what) => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const onFailed = vi.fn();
    show({}, { onFailed });
    await bundle[what]();
    await expect.poll(() => onFailed.mock.calls).toEqual([[{ reason: 'ViewStopped' }]]);
  },
);
