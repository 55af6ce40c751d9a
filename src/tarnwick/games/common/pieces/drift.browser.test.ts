import { afterEach, expect, test } from 'vitest';
import {
  createClick,
  createCoreFactory,
  createHitTest,
  createMovement,
} from '../../../core/componentFactories';
import { TYPE_RECT } from '../../../core/components/hitTestTypes';
import type { Context } from '../../../core/context';
import { corePackage } from '../../../core/corePackage';
import { createView } from '../../../core/createView';
import { definePackage } from '../../../core/definePackage';
import { startView, type TestView } from '../../../testing';
import { createKeyChoice, createKeyChoices, keyChoice } from '../../../ui';

const view = createView({
  packages: [corePackage, definePackage({ components: [keyChoice], systems: [createKeyChoices({})] })],
  setUp(context: Context) {
    for (const [index, id] of ['left', 'right'].entries()) {
      createCoreFactory(context).createContainer({ id, x: 100 + 300 * index, y: 100, layer: 20 });
      context.engine.entityApi.addComponent(id, [
        createMovement({ xVeloc: index ? -2 : 2 }),
        createClick(),
        createHitTest({ type: TYPE_RECT, width: 100, height: 60 }),
        createKeyChoice(id),
      ]);
    }
  },
});
let shown: TestView | undefined;
afterEach(() => shown?.leave());

test('the focus stays on what drifts past something else', () => {
  shown = startView(view, { props: undefined as never });
  shown.run(0.2);
  const buttons = () => [...document.querySelectorAll('button')];
  const first = buttons()[0];
  first?.focus();
  shown.run(2); // they have changed places
  expect(shown.component('left', 'position').state.x).toBeGreaterThan(
    shown.component('right', 'position').state.x,
  );
  expect(buttons()[0]).toBe(first);
  expect(document.activeElement).toBe(first);
});
