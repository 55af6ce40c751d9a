import { expect, test } from 'vitest';
import { coreComponents } from '../core/components';
import type { Context } from '../core/context';
import { definePackage } from '../core/definePackage';
import { create as createEngine } from '../core/registry';
import { createCollidable, createPhysics, physicsPackage } from './index';

const FLOOR_Y = 700;
const SKIN = 4; // pixels: bodies rest so far apart at the most
const expectNear = (y: number, expected: number) => expect(Math.abs(y - expected)).toBeLessThan(SKIN);

function createWorld() {
  const engine = createEngine();
  const context = { engine } as Context;
  for (const each of [physicsPackage, definePackage({ components: coreComponents })]) each.register(context);

  function add(id: string, x: number, y: number, setUp: (physics: Components['physics']) => void) {
    engine.entityApi.create({
      id,
      components: [
        { type: 'position', params: { x, y } },
        'rotation',
        createPhysics(),
        createCollidable({ collideType: id }),
      ],
    });
    setUp(engine.entityApi.getComponent(id, 'physics'));
  }
  add('floor', 0, FLOOR_Y, (physics) => {
    physics.addRectangle({ width: 1000, height: 20 });
    physics.setMotionType('static');
  });
  const run = (steps: number) => {
    for (; steps > 0; steps -= 1) engine.update(1 / 60);
  };
  const place = (id: string) => ({ ...engine.entityApi.getComponent(id, 'position').state });
  return { engine, add, run, place };
}
const box = (physics: Components['physics']) => physics.addRectangle({ width: 40, height: 40 });

test('a body falls, lands, and both hear of it; the entity stands at the corner of its box', () => {
  const { engine, add, run, place } = createWorld();
  add('box', 100, FLOOR_Y - 100, box);
  const touched = (id: string) =>
    engine.entityApi
      .getComponent(id, 'collidable')
      .getContactStarts()
      .map(({ otherCollideType }) => otherCollideType);
  let steps = 0;
  for (; touched('box').length === 0 && steps < 100; steps += 1) run(1);
  expect([touched('box'), touched('floor')]).toEqual([['floor'], ['box']]);
  expect(steps).toBeGreaterThan(10);
  expect(
    engine.entityApi.getComponent('box', 'collidable').getImpactAmounts()[0]?.impulseNormal,
  ).toBeGreaterThan(0);
  run(200);
  expectNear(place('box').y, FLOOR_Y - 40);
  expect(touched('box')).toEqual([]);
});

test('a pre-step takes all its time in one frame; a pause takes none', () => {
  const { engine, add, run, place } = createWorld();
  add('box', 100, 100, box);
  engine.getSingleton('box2DData').runPreStep();
  run(1);
  expectNear(place('box').y, FLOOR_Y - 40);
  add('second', 300, 100, box);
  run(5);
  const { y } = place('second');
  engine.pauseEngine();
  run(50);
  expect(place('second').y).toBe(y);
});

test.each([
  { density: 0.5, y: 380, why: 'half of it is under water' },
  { density: 3, y: FLOOR_Y - 40, why: 'it lies on the ground' },
])('in water of density 1 a body of density $density comes to rest where $why', ({ density, y }) => {
  const { engine, add, run, place } = createWorld();
  engine.getSingleton('box2DData').addBuoyancyController({ offset: 400, linearDrag: 4 });
  add('box', 100, 420, (physics) => {
    box(physics);
    physics.setDensity(density);
    physics.addBodyToController();
  });
  run(900);
  expectNear(place('box').y, y);
});

test('a body may be replaced under its name, and what was there before changes nothing', () => {
  const { engine, add, run, place } = createWorld();
  function tumble() {
    for (const id of ['a', 'b', 'c', 'd'])
      add(id, 100 + id.charCodeAt(0), 300 - 50 * id.charCodeAt(0), (physics) => {
        box(physics);
        physics.setManualRotation(0.3);
      });
    run(400);
    return ['a', 'b', 'c', 'd'].map(place);
  }
  const first = tumble();
  for (const id of engine.getIDsOfFilteredEntities(['physics'])) engine.destroyEntity(id);
  add('floor', 0, FLOOR_Y, (physics) => {
    physics.addRectangle({ width: 1000, height: 20 });
    physics.setMotionType('static');
  });
  expect(tumble()).toEqual(first);
});

test('an unknown controller is a mistake, and its message names those that there are', () => {
  const { engine, add, run } = createWorld();
  engine.getSingleton('box2DData').addBuoyancyController({ id: 'sea' });
  add('box', 0, 0, (physics) => {
    box(physics);
    physics.addBodyToController('lake');
  });
  expect(() => run(1)).toThrow('Controller not found: lake. There are: sea');
});
