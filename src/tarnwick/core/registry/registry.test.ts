import { beforeEach, expect, test, vi } from 'vitest';
import alpha from '../components/alpha';
import child from '../components/child';
import position from '../components/position';
import svg from '../components/svg';
import { defineSystem } from '../declare';
import { create, type Engine } from './index';

let engine: Engine;
beforeEach(() => {
  engine = create();
  for (const component of [alpha, position, svg, child]) engine.componentApi.register(component);
});

/** Registers a system that notes what it is given in every frame. */
function watch(id = 'watch') {
  const seen: { moving: string[]; gone: string[]; dt: number }[] = [];
  engine.systemApi.register(
    defineSystem({
      id,
      entities: [{ name: 'moving', components: ['position', 'alpha'] }],
      deleted: [{ name: 'gone', components: ['position', 'alpha'] }],
      system({ moving, gone }, dt) {
        seen.push({ moving: moving.map((one) => one.id), gone: [...gone], dt });
      },
    }),
  );
  return seen;
}

test('an entity is listed while it has every component, and reported once when it loses one', () => {
  const seen = watch();
  engine.entityApi.create({ id: 'a', components: ['position'] });
  engine.entityApi.create({ id: 'b', components: ['position', 'alpha'] });
  engine.update(1);
  engine.entityApi.addComponent('a', 'alpha');
  engine.entityApi.destroy('b');
  engine.update(1);
  engine.entityApi.removeComponent('a', 'alpha');
  engine.update(1);
  engine.update(1);
  expect(seen.map(({ moving, gone }) => [moving, gone])).toEqual([
    [['b'], []],
    [['a'], ['b']],
    [[], ['a']],
    [[], []],
  ]);
});

test('a system still reads an entity that was destroyed while it runs; the next system does not see it', () => {
  const opacities: number[] = [];
  engine.systemApi.register(
    defineSystem({
      id: 'breaker',
      entities: [{ name: 'all', components: ['alpha'] }],
      system({ all }) {
        for (const { alpha } of all) {
          engine.entityApi.destroy('second');
          opacities.push(alpha.state.alpha);
        }
      },
    }),
  );
  const after = watch();
  for (const id of ['first', 'second']) engine.entityApi.create({ id, components: ['alpha', 'position'] });
  engine.update(1);
  expect(opacities).toEqual([1, 1]);
  expect(after[0]?.moving).toEqual(['first']);
});

test('a replaced component reaches the views, a removed one stays with the others', () => {
  const xs: number[] = [];
  engine.systemApi.register(
    defineSystem({
      id: 'reader',
      entities: [{ name: 'all', components: 'position' }],
      system({ all }) {
        for (const one of all) xs.push(one.position.state.x);
      },
    }),
  );
  engine.entityApi.create({ id: 'a', components: ['position', 'alpha'] });
  engine.entityApi.addComponent('a', { type: 'position', params: { x: 5 } });
  engine.entityApi.removeComponent('a', 'alpha');
  engine.entityApi.getComponent('a', 'position').move({ x: 6 });
  engine.update(1);
  expect(xs).toEqual([6]);
});

test('entities older than a system join its lists when a component is added to them', () => {
  engine.entityApi.create({ id: 'old', components: ['position', 'alpha'] });
  const seen = watch();
  engine.update(1);
  engine.entityApi.addComponent('old', 'child');
  engine.update(1);
  expect(seen.map(({ moving }) => moving)).toEqual([[], ['old']]);
});

test('a pause hides pauseable entities from every system and no others', () => {
  const seen = watch();
  engine.entityApi.create({ id: 'card', components: ['position', 'alpha'] });
  engine.entityApi.create({ id: 'menu', components: ['position', 'alpha'], isPauseable: false });
  engine.pauseEngine();
  engine.update(1);
  engine.resumeEngine();
  engine.update(1);
  expect(seen.map(({ moving }) => moving)).toEqual([['menu'], ['card', 'menu']]);
});

test.each([
  [Number.NaN, 0],
  [-1, 0],
  [0.5, 0.5],
])('a frame of %s seconds counts as %s', (given, counted) => {
  const seen = watch();
  engine.update(given);
  expect(seen[0]?.dt).toBe(counted);
});

test('an instance has its own copy of the state: init runs first, known params win', () => {
  const picture = engine.componentApi.create({ type: 'svg', init: 'star', params: { other: 1 } as object });
  expect(picture.state).toEqual({ svgKey: 'star' });
  expect(engine.componentApi.create({ type: 'svg', init: 'star', params: { svgKey: null } }).state).toEqual({
    svgKey: null,
  });
  expect(() => engine.componentApi.create('svg')).toThrow('svg requires an init param');
});

test('a requested reset runs at the end of the update: everything is forgotten, systems release what they hold', () => {
  const released: string[] = [];
  const holder = { id: 'holder', entities: [], system() {}, destroy: () => void released.push('holder') };
  engine.systemApi.register(holder);
  engine.entityApi.create({ components: 'alpha' });
  engine.resetEngineAtEndOfUpdateLoop();
  expect(released).toEqual([]);
  engine.update(1);
  expect(released).toEqual(['holder']);
  expect(engine.getSystemIdsInOrderTheyWillRun()).toEqual([]);
  engine.componentApi.register(alpha);
  expect(engine.entityApi.create({ components: 'alpha' })).toBe('entity_0');
});

test('a system that fails to release something keeps no other from it', () => {
  const released = vi.fn();
  const destroy = () => {
    throw new Error('already gone');
  };
  engine.systemApi.register({ id: 'broken', entities: [], system() {}, destroy });
  engine.systemApi.register({ id: 'holder', entities: [], system() {}, destroy: released });
  expect(() => engine.resetEngine()).toThrow('already gone');
  expect(released).toHaveBeenCalledTimes(1);
  expect(engine.getSystemIdsInOrderTheyWillRun()).toEqual([]);
});
