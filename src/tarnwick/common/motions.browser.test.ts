import { afterEach, expect, test } from 'vitest';
import { WHITE_PIXEL } from '../core/assets/coreAssets';
import { createCoreFactory, createTween } from '../core/componentFactories';
import type { TestView } from '../testing';
import { startScene } from '../testing/startScene';
import { createMotions } from './motions';

let view: TestView;
afterEach(() => view?.leave());

const SIZE = { width: 100, height: 40 };

test.each([
  { name: 'popping in', move: ({ popIn }: ReturnType<typeof createMotions>) => popIn('card', SIZE) },
  {
    name: 'a pulse',
    move: ({ pulse }: ReturnType<typeof createMotions>) =>
      pulse('card', SIZE, 1.5, { duration: 0.2, times: 2 }),
  },
])('$name keeps the middle where it is and ends at rest', async ({ move }) => {
  const build = (context: TestView) => {
    createCoreFactory(context).createSprite({ id: 'card', texture: WHITE_PIXEL, x: 300, y: 200 });
    context.engine.entityApi.addComponent('card', createTween());
  };
  view = await startScene({ moments: {}, widget: { build: build as never } });
  move(createMotions(view));
  const [position, scale] = [view.component('card', 'position').state, view.component('card', 'scale').state];
  const sizes = new Set<number>();
  for (let frame = 0; frame < 60; frame += 1) {
    view.run(1 / 60);
    sizes.add(scale.x);
    expect(position.x + (SIZE.width * scale.x) / 2).toBeCloseTo(350);
    expect(position.y + (SIZE.height * scale.y) / 2).toBeCloseTo(220);
  }
  expect(sizes.size).toBeGreaterThan(10);
  expect({ ...position, ...scale }).toMatchObject({ x: 1, y: 1 });
  expect(position).toMatchObject({ x: 300, y: 200 });
});
