import { expect, test } from 'vitest';
import { readPixels } from '../../testing/pixels';
import { startStage } from '../../testing/startStage';
import { createMaskableByRect, createMaskableBySprite, createRenderFilter } from '../componentFactories';

/** What is drawn along a line through a picture of 40 by 40 that begins at 20, 20. */
async function lineThrough(view: ReturnType<typeof startStage>) {
  view.frame();
  const colourAt = await readPixels(view);
  return [15, 25, 35, 45, 55, 65].map((x) => (colourAt(x, 40) === 'none' ? '-' : '#')).join('');
}

test.each([{ hasFilter: false }, { hasFilter: true }])(
  'a rectangle of the stage clips, with filters too: $hasFilter',
  async ({ hasFilter }) => {
    const view = startStage();
    const { entityApi } = view.engine;
    view.createSprite({ id: 'card', texture: 'red', x: 20, y: 20, scale: 4 });
    view.createSprite({ id: 'other', texture: 'red', x: 60, y: 20, scale: 1 });
    expect(await lineThrough(view)).toBe('-####-');
    entityApi.addComponent('card', createMaskableByRect({ x: 30, y: 0, width: 20, height: 100 }));
    if (hasFilter) {
      entityApi.addComponent('card', createRenderFilter());
      view
        .component('card', 'renderFilter')
        .updateColourReplace({ enabled: true, origColour: 'blue', newColour: 'red' });
    }
    expect(await lineThrough(view)).toBe('--##--');
    view.component('card', 'maskableByRect').setMask({ x: 40, y: 0, width: 100, height: 100 });
    expect(await lineThrough(view)).toBe('---##-');
    view.component('card', 'maskableByRect').clearMask();
    expect(await lineThrough(view)).toBe('-####-');
  },
);

test('a sprite clips another and is not drawn itself', async () => {
  const view = startStage();
  view.createSprite({ id: 'card', texture: 'red', x: 20, y: 20, scale: 4 });
  view.createSprite({ id: 'hole', texture: 'white', x: 30, y: 20, scaleX: 2, scaleY: 4, layer: 5 });
  view.engine.entityApi.addComponent('card', createMaskableBySprite('hole'));
  expect(await lineThrough(view)).toBe('--##--');
  view.component('hole', 'position').state.x = 40;
  expect(await lineThrough(view)).toBe('---##-');
  view.engine.entityApi.destroy('hole');
  expect(await lineThrough(view)).toBe('-####-');
});
