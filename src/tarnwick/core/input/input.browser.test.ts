import { afterEach, beforeEach, expect, test } from 'vitest';
import { startView, type TestView } from '../../testing';
import { createHitTest, getCoreComponents } from '../componentFactories';
import { TYPE_RECT } from '../components/hitTestTypes';
import { corePackage } from '../corePackage';
import { createView } from '../createView';
import type { ComponentRequest } from '../declare';

let view: TestView;
beforeEach(() => {
  view = startView(createView<object>({ packages: [corePackage] }), { props: {}, width: 1400 });
});
afterEach(() => view.leave());

/** A square of 100 by 100, drawn where it says. */
function square(id: string, x: number, layer: number, more: ComponentRequest[] = [], ignoreDepth = false) {
  const area = createHitTest({ type: TYPE_RECT, width: 100, height: 100, ignoreDepth });
  const components = [
    ...getCoreComponents({ x, y: 100, layer }),
    area,
    'click',
    'mousePress',
    'drag',
    ...more,
  ];
  view.engine.entityApi.create({ id, components: components as ComponentRequest[] });
  view.run(1 / 60);
}
const x = (id: string) => view.component(id, 'position').state.x;
const mouse = () => view.singleton('pointerInput').state.mouse;

test('a tap reaches the top one of what lies under it, for one frame', () => {
  square('low', 100, 5);
  square('high', 150, 7);
  square('asHigh', 150, 7);
  view.tap({ x: 175, y: 150 });
  const clicked = () => ['low', 'high', 'asHigh'].filter((id) => view.component(id, 'click').state.clicked);
  expect(clicked()).toEqual(['asHigh']);
  expect(view.component('low', 'hitTest').state).toMatchObject({ hit: true, topMost: false });
  view.run(1 / 60);
  expect(clicked()).toEqual([]);
  view.tap({ x: 200, y: 200 }); // the edge belongs to it
  expect(clicked()).toEqual(['asHigh']);
});

test('a slow tap is a tap, too; one that slips away is none', () => {
  square('one', 100, 1);
  const tapFor = (seconds: number, slip: number) => {
    view.press({ x: 150, y: 150 });
    view.run(seconds);
    view.release({ x: 150 + slip, y: 150 });
    return view.component('one', 'click').state.clicked;
  };
  expect([tapFor(3, 14), tapFor(0.1, 17)]).toEqual([true, false]);
});

test.each([
  ['hidden', () => Object.assign(view.component('one', 'visible').state, { visible: false })],
  ['disabled', () => Object.assign(view.component('one', 'hitTest').state, { enabled: false })],
])('what is %s is not hit', (_, change) => {
  square('one', 100, 1);
  change();
  view.tap({ x: 150, y: 150 });
  expect(view.component('one', 'click').state.clicked).toBe(false);
});

test('a tap on a tablet leaves no pointer behind, a mouse stays where it is', () => {
  view.tap({ x: 300, y: 200 });
  expect(mouse()).toMatchObject({ type: 'tap', new: true, down: false, onCamera: true, x: 300, y: 200 });
  view.run(1 / 60);
  expect(mouse()).toMatchObject({ type: null, new: false, down: false, onCamera: true, x: 300 });
  view.tarnwick.meta.isTablet = true;
  view.run(2 / 60);
  expect(mouse()).toMatchObject({ x: null, y: null, onCamera: false });
});

test('a drag follows the finger from where it went down, also off the entity, until it is released', () => {
  square('tile', 100, 1);
  view.component('tile', 'drag').state.yDragLocked = true;
  view.press({ x: 110, y: 110 });
  for (const to of [125, 700]) view.moveTo({ x: to, y: 400 });
  view.run(1 / 60);
  expect(view.component('tile', 'drag').state).toMatchObject({ dragging: true, released: false });
  expect(view.component('tile', 'position').state).toMatchObject({ x: 690, y: 100 });
  view.release({ x: 700, y: 400 });
  expect(view.component('tile', 'drag').state).toMatchObject({ dragging: false, released: true });
  view.run(1 / 60);
  expect(view.component('tile', 'drag').state.released).toBe(false);
});

test('what grows in a resting hand stays under it', () => {
  square('tile', 100, 1);
  view.press({ x: 150, y: 150 });
  view.moveTo({ x: 350, y: 350 });
  view.run(2 / 60);
  expect(x('tile')).toBe(300);
  view.component('tile', 'scale').setScale(1.2);
  view.run(1 / 60);
  expect(x('tile')).toBe(290);
});

test('off the stage a drag follows along the edge', () => {
  square('tile', 100, 1);
  view.press({ x: 150, y: 150 });
  view.moveTo({ x: 300, y: 300 });
  view.run(1 / 60);
  view.moveTo({ x: 500, y: -400 });
  expect(view.component('tile', 'position').state).toMatchObject({ x: 450, y: -50 });
  view.release({ x: 500, y: -400 });
  expect(view.component('tile', 'drag').state).toMatchObject({ dragging: false, released: true });
});

test.each([
  { why: 'whose release nobody told of', type: 'pointermove' },
  { why: 'that the system took over', type: 'pointercancel' },
])('a drag $why ends outside the stage', ({ type }) => {
  square('tile', 100, 1);
  square('other', 600, 1);
  view.press('tile');
  view.moveTo('other');
  view.run(1 / 60);
  expect(view.component('tile', 'drag').state.dragging).toBe(true);
  view.tarnwick.meta.canvasDiv?.dispatchEvent(new PointerEvent(type, { pointerId: 1, bubbles: true }));
  view.run(1 / 60);
  expect(view.component('tile', 'drag').state).toMatchObject({ released: true, dragging: false });
  expect(view.component('other', 'hitTest').state.hit).toBe(false);
});

/** What happens between two frames. */
function tell(type: string, { x, y }: { x: number; y: number }, buttons: number) {
  const event = { pointerId: 1, clientX: x, clientY: y, buttons, bubbles: true };
  view.tarnwick.meta.canvasDiv?.dispatchEvent(new PointerEvent(type, event));
}

test.each([
  { inOneFrame: 'the end', before: 1 },
  { inOneFrame: 'all', before: 0 },
])(
  'on a slow device, with $inOneFrame of a drag in one frame, it arrives before it is released',
  ({ before }) => {
    square('tile', 100, 1);
    tell('pointerdown', { x: 150, y: 150 }, 1);
    tell('pointermove', { x: 200, y: 150 }, 1);
    view.run(before / 60);
    tell('pointermove', { x: 700, y: 450 }, 1);
    tell('pointerup', { x: 700, y: 450 }, 0);
    const { state } = view.component('tile', 'drag');
    for (let frame = 0; frame < 5 && !state.released; frame += 1) view.run(1 / 60);
    expect(state).toMatchObject({ released: true, dragging: false });
    expect(view.component('tile', 'hitTest').state).toMatchObject({ x: 650, y: 400 });
  },
);

test('who lets go and takes the next thing within one frame drags that alone', () => {
  square('tile', 100, 1);
  square('other', 600, 1);
  view.press('tile');
  view.moveTo({ x: 300, y: 300 });
  view.run(1 / 60);
  const next = { x: 650, y: 150 };
  tell('pointerup', { x: 300, y: 300 }, 0);
  tell('pointerdown', next, 1);
  tell('pointermove', { x: 700, y: 200 }, 1);
  view.run(1 / 60);
  expect(view.component('tile', 'drag').state).toMatchObject({ released: true, dragging: false });
  view.run(2 / 60);
  expect(view.component('tile', 'drag').state.dragging).toBe(false);
  expect(view.component('other', 'position').state).toMatchObject({ x: 650, y: 150 });
});

test('who taps one thing and the next within one frame has tapped both', () => {
  square('tile', 100, 1);
  square('other', 600, 1);
  for (const x of [150, 650])
    for (const [type, buttons] of [['pointerdown', 1] as const, ['pointerup', 0] as const])
      tell(type, { x, y: 150 }, buttons);
  const clicked = () => {
    view.run(1 / 60);
    return ['tile', 'other'].filter((id) => view.component(id, 'click').state.clicked);
  };
  expect([clicked(), clicked(), clicked()]).toEqual([['tile'], ['other'], []]);
});

test('an entity below another can be dragged when it ignores depth', () => {
  square('low', 100, 1, [], true);
  square('high', 100, 2);
  view.drag('low', { x: 500, y: 150 });
  expect([x('low'), x('high')]).toEqual([450, 450]);
});

test('extents hold an entity that nobody drags, too', () => {
  square('tile', 100, 1);
  view.component('tile', 'drag').setXExtents({ min: 0, max: 60 });
  view.run(1 / 60);
  expect(x('tile')).toBe(60);
  view.drag({ x: 110, y: 150 }, { x: 900, y: 150 });
  expect(x('tile')).toBe(60);
});

test('a press ends when the pointer leaves the entity', () => {
  square('button', 100, 1);
  const press = () => view.component('button', 'mousePress').state;
  view.press('button');
  expect(press()).toMatchObject({ mouseDown: true, justStartedMouseDown: true });
  view.moveTo({ x: 160, y: 150 });
  expect(press()).toMatchObject({ mouseDown: true, justStartedMouseDown: false });
  view.moveTo({ x: 900, y: 150 });
  view.run(1 / 60);
  expect(press()).toMatchObject({ mouseDown: false, released: true });
});

test.each([
  { way: 'left', to: { x: 200, y: 300 }, helper: 'swipedLeft' as const },
  { way: 'down', to: { x: 600, y: 700 }, helper: 'swipedDown' as const },
])('a swipe $way shows for one frame', ({ to, helper }) => {
  view.drag({ x: 600, y: 300 }, to);
  expect(view.singleton('pointerInput')[helper]()).toBe(true);
  view.run(1 / 60);
  expect(view.singleton('pointerInput')[helper]()).toBe(false);
});

test('a drag that comes to rest is no swipe', () => {
  view.press({ x: 600, y: 300 });
  view.moveTo({ x: 200, y: 300 });
  view.run(0.5);
  view.release({ x: 200, y: 300 });
  expect(view.singleton('pointerInput').swipedLeft()).toBe(false);
});

test('the cursor is that of what lies under the pointer, and the page gets its own back', () => {
  square('button', 100, 1, [{ type: 'customCursor', init: 'pointer' }]);
  view.moveTo('button');
  expect(document.body.style.cursor).toBe('pointer');
  view.moveTo({ x: 900, y: 600 });
  expect(document.body.style.cursor).toBe('default');
  view.leave();
  expect(document.body.style.cursor).toBe('');
});
