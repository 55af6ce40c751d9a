import { afterEach, expect, test } from 'vitest';
import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { corePackage } from '../../../core/corePackage';
import { createView } from '../../../core/createView';
import { defineSystem } from '../../../core/declare';
import { definePackage } from '../../../core/definePackage';
import { startView, type TestView } from '../../../testing';
import { createKeyChoices, keyChoice } from '../../../ui';
import { goHome, handled, lift, makePiece, makePlace, PIECE, piecesPackage, setOpen } from './index';

let said: string[] = [];

const table = () =>
  defineSystem({
    id: 'table',
    entities: [
      { name: 'pieces', components: [...PIECE] },
      { name: 'zones', components: ['piecePlace', 'hitTest'] },
    ],
    system({ pieces, zones }) {
      const { tapped, lifted, dropped, zone } = handled(pieces, zones);
      if (tapped) said.push(`tap ${tapped.id}`);
      if (lifted) lift(lifted, 1.1);
      if (!dropped) return;
      said.push(`${dropped.id} ${zone ? `on ${zone.id}` : 'home'}`);
      if (zone) setOpen([dropped], false);
      else goHome(dropped, 0.4);
    },
  });

function lay(context: Context) {
  const factory = createCoreFactory(context);
  for (const [index, id] of ['table', 'shelf'].entries()) {
    factory.createContainer({ id, x: 400 + 400 * index, y: 400, layer: 5 });
    makePlace(context, id, { name: id, width: 300, height: 200 });
  }
  for (const [index, id] of ['a', 'b', 'c'].entries()) {
    factory.createContainer({ id, x: 100 + 200 * index, y: 100, layer: 20 });
    const kind = { canBeDragged: id !== 'b', needsPlace: id === 'c' };
    makePiece(context, id, { name: id, width: 100, height: 60, ...kind });
  }
}
const view = createView({
  packages: [
    corePackage,
    definePackage({ components: [keyChoice], systems: [createKeyChoices({})] }),
    piecesPackage,
    definePackage({ systems: [table] }),
  ],
  setUp: lay,
});

let shown: TestView;
function start() {
  said = [];
  shown = startView(view, { props: undefined as never });
  shown.run(0.2);
}
afterEach(() => shown?.leave());
const placeOf = (id: string) => shown.component(id, 'position').state;

test('a piece is heard, dropped in or out, and deaf when closed', () => {
  start();
  shown.tap('a');
  shown.drag('a', { x: 1000, y: 200 });
  const layer = () => shown.component('a', 'layer').state.layer;
  expect(layer()).toBeGreaterThan(20); // it flies over the others
  shown.run(0.5);
  expect(placeOf('a')).toMatchObject({ x: 100, y: 100 });
  expect(layer()).toBe(20);
  shown.drag('a', 'table');
  shown.tap('table');
  shown.drag('b', 'table'); // it can only be tapped
  shown.enter('b');
  expect(said).toEqual(['tap a', 'a home', 'a on table', 'tap b']);
});

test('a piece that is caught on its way home lies under the finger', () => {
  start();
  shown.drag('a', { x: 150, y: 400 });
  shown.run(0.2);
  const finger = { x: 110, y: placeOf('a').y + 10 }; // it flies up
  shown.press(finger);
  shown.moveTo({ ...finger, x: 300 });
  shown.run(0.5);
  expect(placeOf('a').x).toBeCloseTo(290, -1);
  expect(finger.y - placeOf('a').y).toBeLessThan(60);
  shown.release({ ...finger, x: 300 });
  shown.run(0.5);
  expect(placeOf('a')).toMatchObject({ x: 100, y: 100 });
});

test('when the piece with the focus goes, its neighbour has it', () => {
  start();
  shown.focus('c');
  shown.engine.entityApi.destroy('c');
  shown.run(0.1);
  expect(shown.focused()).toBe('b');
});

test('by keyboard a piece is picked up, carried from place to place, put back or left there', () => {
  start();
  shown.enter('c');
  expect(shown.choices()).toEqual(['table', 'shelf']);
  expect(shown.focused()).toBe('table');
  expect(placeOf('c')).toMatchObject({ x: 500, y: 470 }); // in the middle of the table
  shown.key('Escape');
  shown.run(0.5);
  expect(placeOf('c')).toMatchObject({ x: 500, y: 100 });
  expect(shown.focused()).toBe('c');

  shown.enter('c');
  shown.press({ x: 20, y: 700 });
  shown.release({ x: 20, y: 700 });
  expect(shown.choices()).toEqual(['a', 'b', 'c']);

  shown.enter('c');
  shown.focus('shelf');
  shown.run(0.1);
  expect(placeOf('c')).toMatchObject({ x: 900, y: 470 });
  shown.enter('shelf');
  expect(said).toEqual(['tap c', 'c home', 'tap c', 'c home', 'tap c', 'c on shelf']);
  expect(shown.choices()).toEqual(['a', 'b']); // what lies on its place is closed
});
