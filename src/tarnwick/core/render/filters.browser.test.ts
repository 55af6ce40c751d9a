import { expect, test } from 'vitest';
import { readPixels } from '../../testing/pixels';
import { startStage } from '../../testing/startStage';
import { createRenderFilter } from '../componentFactories';
import type { FilterStyle } from '../components/renderFilter';

function createCard() {
  const view = startStage();
  view.createSprite({ id: 'card', texture: 'red', x: 20, y: 20, scale: 4 });
  view.engine.entityApi.addComponent('card', createRenderFilter());
  view.frame();
  return { view, filter: view.component('card', 'renderFilter') };
}

const on = { enabled: true };
test.each<{ change: (filter: Components['renderFilter']) => void; inside: string; outside: string }>([
  {
    change: (f) => f.updateColourReplace({ ...on, origColour: '#ff0000', newColour: 'lime' }),
    inside: '00ff00',
    outside: 'none',
  },
  {
    change: (f) => f.updateMultiColorReplace({ ...on, replacements: [['0xff0000', 'blue']] }),
    inside: '0000ff',
    outside: 'none',
  },
  {
    change: (f) => f.updateOutline({ ...on, thickness: 5, colour: 'blue' }),
    inside: 'ff0000',
    outside: '0000ff',
  },
  {
    change: (f) => f.updateDropShadow({ ...on, distance: 12, rotation: 0, blur: 0, alpha: 1 }),
    inside: 'ff0000',
    outside: '000000',
  },
  { change: (f) => f.updateGlow({ ...on, colour: 'black' }), inside: 'ff0000', outside: '000000' },
])('filter %#: $inside inside, $outside beside it', async ({ change, inside, outside }) => {
  const { view, filter } = createCard();
  change(filter);
  view.frame();
  const colourAt = await readPixels(view);
  expect([colourAt(40, 40), colourAt(62, 40)]).toEqual([inside, outside]);
});

test('of a colour near the one that is replaced only a part changes, so that edges stay smooth', async () => {
  const { view, filter } = createCard();
  const blueIn = async (origColour: string) => {
    filter.updateColourReplace({ ...on, origColour, newColour: 'blue' });
    view.frame();
    return Number.parseInt((await readPixels(view))(40, 40).slice(4), 16);
  };
  const [same, near, far] = [await blueIn('#ff0000'), await blueIn('#e60000'), await blueIn('#c00000')];
  expect([same, far]).toEqual([255, 0]);
  expect(near).toBeGreaterThan(90);
  expect(near).toBeLessThan(170);
});

test('filters apply in the order in which they were switched on, and keep their settings while off', () => {
  const { view, filter } = createCard();
  const order = () => {
    view.frame();
    return Object.keys(filter.state.filtersObj);
  };
  filter.updateGlow({ ...on, outerStrength: 9 });
  expect(order()).toEqual(['glow']);
  filter.updateOutline(on);
  filter.updateGlow({ outerStrength: null });
  expect(order()).toEqual(['glow', 'outline']);
  filter.updateGlow({ enabled: false });
  expect(order()).toEqual(['outline']);
  filter.updateGlow(on);
  expect(order()).toEqual(['outline', 'glow']);
  expect(filter.state.style.glow).toMatchObject({ outerStrength: 9 } satisfies Partial<FilterStyle['glow']>);
  view.engine.entityApi.removeComponent('card', 'renderFilter');
  view.frame();
  expect(view.singleton('render').state.drawnSprites.card?.filters).toEqual([]);
});
