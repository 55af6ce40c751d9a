import { expect, onTestFinished, test } from 'vitest';
import { startView } from '../testing';
import demo from '.';

test.each([{ width: 1280 }, { width: 1024 }])(
  'bell, gems and words on a stage $width wide',
  async ({ width }) => {
    const view = startView(demo, { props: {}, width });
    onTestFinished(view.leave);
    await view.launch();
    view.run(0.1);

    view.tap('bell');
    view.run(0.5);
    expect(view.component('rings', 'bitmapText').state.text).toBe('1');
    view.run(0.5);
    expect(view.component('rings', 'bitmapText').state.text).toBe('2');
    expect(view.component('bell', 'spine').getAnimNamesForTrack()).toEqual(['ring', 'hang']);

    const [gem] = view.engine.getIDsOfFilteredEntities('demoGem');
    const { x, y } = view.component('chest', 'display').state;
    view.drag(gem ?? '', { x, y });
    expect(view.engine.getFilteredEntityCount('demoGem')).toBe(2);
    expect(view.component('chest', 'spine').getAnimNamesForTrack()).toEqual(['open', 'idle']);

    view.type('ship');
    view.run(0.1);
    expect(view.component('word', 'text').state.text).toBe('ship');
  },
);
