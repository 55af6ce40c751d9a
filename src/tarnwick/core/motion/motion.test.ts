import { expect, test } from 'vitest';
import movement from '../components/movement';
import position from '../components/position';
import rotation from '../components/rotation';
import tint from '../components/tint';
import tween, { type TweenRequest } from '../components/tween';
import { create as createEngine } from '../registry';
import { create as movementSystem } from './movementSystem';
import { create as rotationSystem } from './rotationSystem';
import { create as tweenSystem } from './tweenSystem';

function startEngine() {
  const engine = createEngine();
  for (const create of [movementSystem, rotationSystem, tweenSystem]) engine.systemApi.register(create());
  for (const component of [movement, position, rotation, tint, tween])
    engine.componentApi.register(component);
  return engine;
}

/** Tweens x from 0 to 100 in one second and tells x after each quarter of a second. */
function tweenX(props: TweenRequest['props'], quarters: number, request: Partial<TweenRequest> = {}) {
  const engine = startEngine();
  const id = engine.entityApi.create({ components: ['position', 'tween'] });
  const [target, moving] = [
    engine.entityApi.getComponent(id, 'position'),
    engine.entityApi.getComponent(id, 'tween'),
  ];
  moving.add({ target, duration: 1, values: { x: 100, y: null }, props, ...request });
  const xs = Array.from({ length: quarters }, () => {
    engine.update(0.25);
    return target.state.x;
  });
  return { xs, moving, target, engine };
}

test.each([
  { props: {}, xs: [25, 50, 75, 100, 100], why: 'rests at its end' },
  { props: { delay: 0.5 }, xs: [0, 0, 25, 50, 75, 100], why: 'waits first' },
  {
    props: { repeatCount: 2, reflect: true },
    xs: [25, 50, 75, 100, 75, 50, 25, 0, 0],
    why: 'there and back',
  },
  { props: { repeatCount: 0, reflect: true }, xs: [25, 50, 75, 100, 75, 50, 25, 0, 25], why: 'for ever' },
  { props: { repeatCount: 2 }, xs: [25, 50, 75, 0, 25, 50, 75, 100, 100], why: 'twice from the start' },
  { props: { ease: (t: number) => t * t }, xs: [6.25, 25, 56.25, 100], why: 'eased' },
  { props: { paused: true }, xs: [0, 0], why: 'held' },
])('a tween $why: $xs', ({ props, xs }) => {
  expect(tweenX(props, xs.length).xs).toEqual(xs);
});

test('a tween is complete at its end and gone one step later', () => {
  const { moving, engine } = tweenX({}, 4);
  expect(moving.isComplete()).toBe(true);
  expect(moving.hasTweenForComp('position')).toBe(true);
  engine.update(0);
  expect(moving.state).toMatchObject({ tweenBits: [], tweening: false });
});

test('a tween of no length writes its end values', () => {
  const { xs, moving } = tweenX({}, 1, { duration: 0 });
  expect(xs).toEqual([100]);
  expect(moving.isComplete()).toBe(true);
});

test('the start is read when the delay has run out', () => {
  const { target, engine } = tweenX({ delay: 0.5 }, 2);
  target.state.x = 50;
  engine.update(0.5);
  expect(target.state.x).toBe(75);
});

test('a pause-menu hold and a simulated end leave the value where it stands', () => {
  const { moving, target, engine } = tweenX({}, 1);
  moving.pauseFromPauseMenu();
  engine.update(0.25);
  moving.resumeFromPauseMenu();
  moving.simulateAllTweensComplete();
  engine.update(0.25);
  expect(target.state.x).toBe(25);
  expect(moving.state.tweenBits).toEqual([]);
});

test.each([
  {
    from: { h: 350, s: 1, l: 0.5 },
    to: { h: 10, s: 1, l: 0.5 },
    middle: 360,
    why: 'past 0, not through 180',
  },
  { from: { h: 10, s: 1, l: 0.5 }, to: { h: 350, s: 1, l: 0.5 }, middle: 360, why: 'back past 0' },
  {
    from: { h: 0, s: 0, l: 1 },
    to: { h: 200, s: 1, l: 0.5 },
    middle: 200,
    why: 'white has no hue of its own',
  },
])('a tint turns from $from.h to $to.h $why', ({ from, to, middle }) => {
  const engine = startEngine();
  const id = engine.entityApi.create({ components: [{ type: 'tint', params: from }, 'tween'] });
  const target = engine.entityApi.getComponent(id, 'tint');
  engine.entityApi.getComponent(id, 'tween').add({ target, duration: 1, values: to });
  engine.update(0.5);
  expect(target.state.h).toBe(middle);
});

test('speeds count for a sixtieth of a second', () => {
  const engine = startEngine();
  const id = engine.entityApi.create({
    components: [
      'position',
      { type: 'movement', params: { xVeloc: 2, yAccel: 1 } },
      { type: 'rotation', params: { speed: 0.1 } },
    ],
  });
  engine.update(1 / 30);
  expect(engine.entityApi.getComponent(id, 'position').state).toMatchObject({ x: 4, y: 4 });
  expect(engine.entityApi.getComponent(id, 'rotation').state.rotation).toBeCloseTo(0.2);
});
