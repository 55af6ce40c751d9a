import { expect, test } from 'vitest';
import { readPixels } from '../../testing/pixels';
import { startStage } from '../../testing/startStage';
import {
  createAlpha,
  createChild,
  createLayer,
  createPosition,
  createScale,
  createVisible,
} from '../componentFactories';

test.each([
  {
    own: [createPosition({ x: 10, y: 0 }), createScale()],
    is: { x: 120, y: 50, scaleX: 2 },
    why: 'the way is scaled',
  },
  { own: [createPosition({ x: 10, y: 0 })], is: { x: 110, y: 50, scaleX: 2 }, why: 'not without a scale' },
  { own: [createScale({ scale: 3 })], is: { x: 100, scaleX: 2 }, why: 'a scale needs a place' },
  { own: [createAlpha(0.5)], is: { alpha: 0.25 }, why: 'both shine through' },
  { own: [createLayer(3)], is: { layer: 8 }, why: 'layers add up' },
  { own: [createVisible(false)], is: { visible: false }, why: 'it may hide alone' },
])('a child under its parent: $why', ({ own, is }) => {
  const view = startStage();
  // The child is there before its parent becomes a child itself.
  view.createContainer({ id: 'parent', x: 50, y: 25, scale: 2, alpha: 0.5, layer: 2 });
  view.engine.entityApi.create({ id: 'child', components: ['display', createChild('parent'), ...own] });
  view.createContainer({ id: 'above', x: 50, y: 25, layer: 3 });
  view.engine.entityApi.addComponent('parent', createChild('above'));
  view.frame();
  expect(view.component('child', 'display').state).toMatchObject(is);
});

test('descendants go with their parent, but not with its display alone', () => {
  const view = startStage();
  const { entityApi } = view.engine;
  for (const id of ['one', 'two']) {
    view.createContainer({ id });
    view.createSprite({ id: `${id}Child`, texture: 'red' });
    view.createSprite({ id: `${id}Grandchild`, texture: 'red' });
    entityApi.addComponent(`${id}Child`, createChild(id));
    entityApi.addComponent(`${id}Grandchild`, createChild(`${id}Child`));
  }
  view.frame();
  entityApi.destroy('one');
  entityApi.removeComponent('twoGrandchild', 'display');
  view.frame();
  view.frame();
  expect(entityApi.hasEntity('oneGrandchild')).toBe(false);
  expect(entityApi.hasEntity('twoGrandchild')).toBe(true);
  expect(Object.keys(view.singleton('render').state.drawnSprites)).toEqual(['twoChild']);
});

test('higher layers lie on top, on one layer what came first', async () => {
  const view = startStage();
  view.createSprite({ id: 'red', texture: 'red', layer: 1 });
  view.createSprite({ id: 'lime', texture: 'lime', layer: 1 });
  view.createSprite({ id: 'blue', texture: 'blue', layer: -3 });
  const top = async () => {
    view.frame();
    return (await readPixels(view))(5, 5);
  };
  expect(await top()).toBe('ff0000');
  view.component('blue', 'layer').state.layer = 2;
  expect(await top()).toBe('0000ff');
  view.component('blue', 'layer').state.layer = 0;
  expect(await top()).toBe('ff0000');
  view.engine.entityApi.destroy('red');
  expect(await top()).toBe('00ff00');
});
