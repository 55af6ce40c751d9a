import { afterEach, expect, test } from 'vitest';
import { CORE_ASSETS } from '../core/assets/coreAssets';
import { createClick, createCoreFactory, createHitTest, createMovement } from '../core/componentFactories';
import { TYPE_RECT } from '../core/components/hitTestTypes';
import type { Context } from '../core/context';
import { corePackage } from '../core/corePackage';
import { createView } from '../core/createView';
import { definePackage } from '../core/definePackage';
import { startView, type TestView } from '../testing';
import {
  CHECK_BTN,
  createKeyChoice,
  createKeyChoices,
  createUIFactory,
  FLOATING_SPEAKER_ICON,
  keyChoice,
  UI_ASSETS,
  uiPackage,
} from '.';

let shown: TestView | undefined;
afterEach(() => shown?.leave());

async function show(build: (context: Context) => void) {
  const choices = createKeyChoices({ helpBtn: 'Help', pauseBtn: 'Pause' });
  const own = definePackage({ components: [keyChoice], systems: [choices] });
  const setUp = ({ engine }: Context) => engine.getSingleton('assets').add([...CORE_ASSETS, ...UI_ASSETS]);
  const view = startView(createView({ packages: [corePackage, uiPackage, own], setUp }), { props: {} });
  shown = view;
  await view.until(() => view.singleton('loader').state.regularAssetsLoaded);
  build(view);
  view.run(0.2);
  return view;
}
function addThing(context: Context, id: string, place: { x: number; y: number }) {
  createCoreFactory(context).createContainer({ id, ...place, layer: 20 });
  const hitTest = createHitTest({ type: TYPE_RECT, width: 100, height: 60 });
  context.engine.entityApi.addComponent(id, [createClick(), hitTest, createKeyChoice(id)]);
}
const buttons = () => [...document.querySelectorAll('button')];

test('Tab reads the things row by row, then comes to the buttons round them', async () => {
  await show((context) => {
    const ui = createUIFactory(context);
    for (const [index, tag] of ['pauseBtn', 'helpBtn'].entries())
      ui.createFloatingSpeakerButton(tag, {
        style: { icon: FLOATING_SPEAKER_ICON, x: 600 + 100 * index, y: 10 },
      });
    ui.createAdhocButton(CHECK_BTN, { style: { text: 'Check', x: 10, y: 10 } });
    addThing(context, 'third', { x: 90, y: 300 });
    addThing(context, 'second', { x: 400, y: 100 });
    addThing(context, 'first', { x: 100, y: 120 }); // nearly as high
    addThing(context, 'fourth', { x: 410, y: 290 });
  });
  expect(buttons().map(({ ariaLabel }) => ariaLabel)).toEqual([
    ...['first', 'second', 'third', 'fourth'],
    ...['Check', 'Help', 'Pause'],
  ]);
});

test('the focus stays on what drifts past something else', async () => {
  const { component, run } = await show((context) => {
    for (const [index, id] of ['left', 'right'].entries()) {
      addThing(context, id, { x: 100 + 300 * index, y: 100 });
      context.engine.entityApi.addComponent(id, createMovement({ xVeloc: index ? -2 : 2 }));
    }
  });
  const first = buttons()[0];
  first?.focus();
  run(2); // they have changed places
  expect(component('left', 'position').state.x).toBeGreaterThan(component('right', 'position').state.x);
  expect(buttons()[0]).toBe(first);
  expect(document.activeElement).toBe(first);
});

test('what stands alone has the focus at once, and hands it on only to who looked for it', async () => {
  const view = await show((context) => addThing(context, 'play', { x: 500, y: 500 }));
  const names = () => [document.activeElement?.ariaLabel, buttons().map(({ ariaLabel }) => ariaLabel)];
  expect(names()).toEqual(['play', ['play']]);
  const change = (gone: string, ...next: string[]) => {
    view.engine.entityApi.destroy(gone);
    for (const [index, id] of next.entries()) addThing(view, id, { x: 100 + 200 * index, y: 100 });
    view.run(0.2);
  };
  change('play', 'left', 'right');
  expect(names()).toEqual([null, ['left', 'right']]);
  buttons()[0]?.focus();
  change('left');
  expect(names()).toEqual(['right', ['right']]);
  const press = () => {
    view.key('Enter');
    return view.component('right', 'keyChoice').state.isPressed;
  };
  expect(press(), 'the rest of a double press').toBe(false);
  view.run(0.2);
  expect(press()).toBe(true);
  expect(press(), 'twice, as children press').toBe(false);
  view.run(0.3);
  expect(press()).toBe(true);
});

test('what has the focus hears a key also while others come and go', async () => {
  const view = await show((context) => addThing(context, 'left', { x: 100, y: 100 }));
  addThing(view, 'right', { x: 300, y: 100 });
  view.run(0.5);
  buttons()[0]?.focus();
  view.run(0.5);
  addThing(view, 'late', { x: 500, y: 100 });
  view.run(0.1);
  view.key('Enter');
  expect(view.component('left', 'keyChoice').state.isPressed).toBe(true);
});

test('things that are deaf for a moment keep the focus, and Tab goes on among them', async () => {
  const view = await show((context) => {
    const ui = createUIFactory(context);
    ui.createFloatingSpeakerButton('helpBtn', { style: { icon: FLOATING_SPEAKER_ICON, x: 600, y: 10 } });
    for (const [index, id] of ['left', 'right'].entries()) addThing(context, id, { x: 200 * index, y: 100 });
  });
  const open = (isOpen: boolean) => {
    for (const id of ['left', 'right']) view.component(id, 'hitTest').state.enabled = isOpen;
  };
  const [left, right] = buttons();
  left?.focus();
  open(false);
  view.run(1);
  expect(document.activeElement).toBe(left);
  right?.focus();
  view.key('Enter');
  expect(view.component('right', 'keyChoice').state.isPressed).toBe(false);
  open(true);
  view.run(0.1);
  view.key('Enter');
  expect(view.component('right', 'keyChoice').state.isPressed).toBe(true);

  open(false);
  view.run(3);
  expect(view.choices(), 'they stay deaf').toEqual(['Help']);
});

test('a button that Enter presses from anywhere has the focus, unless there is something to choose first', async () => {
  const view = await show((context) => {
    const ui = createUIFactory(context);
    ui.createFloatingSpeakerButton('helpBtn', { style: { icon: FLOATING_SPEAKER_ICON, x: 600, y: 10 } });
    addThing(context, 'answer', { x: 100, y: 300 });
    ui.createAdhocButton(CHECK_BTN, { style: { text: 'Check', x: 10, y: 10 } });
  });
  expect(document.activeElement).toBe(document.body);
  view.engine.entityApi.destroy('answer');
  view.run(0.2);
  expect(document.activeElement?.ariaLabel).toBe('Check');
});

test('a button of the frame never gets the focus by itself, though it stands alone', async () => {
  await show((context) => {
    const ui = createUIFactory(context);
    ui.createFloatingSpeakerButton('helpBtn', { style: { icon: FLOATING_SPEAKER_ICON, x: 600, y: 10 } });
  });
  expect(buttons()).toHaveLength(1);
  expect(document.activeElement).toBe(document.body);
});

test('the focus of what goes passes over what stands aside', async () => {
  const view = await show((context) => {
    addThing(context, 'mission', { x: 100, y: 100 });
    addThing(context, 'next mission', { x: 1000, y: 100 });
    addThing(context, 'advertisement', { x: 200, y: 200 });
  });
  view.component('advertisement', 'keyChoice').state.isAside = true;
  buttons()[0]?.focus();
  view.engine.entityApi.destroy('mission');
  view.run(0.2);
  expect(document.activeElement?.ariaLabel).toBe('next mission');
});

test('another button takes over the focus with the place, on a small canvas, too', async () => {
  const addButton = (context: Context, tag: string) =>
    createUIFactory(context).createFloatingSpeakerButton(tag, {
      style: { icon: FLOATING_SPEAKER_ICON, x: 600, y: 10 },
    });
  const view = await show((context) => {
    context.engine.getSingleton('camera').setActualWidth(1024);
    addThing(context, 'answer', { x: 100, y: 300 });
    addButton(context, 'helpBtn');
  });
  buttons()[1]?.focus();
  view.engine.entityApi.destroy('helpBtn');
  addButton(view, 'pauseBtn');
  view.run(0.2);
  expect(document.activeElement?.ariaLabel).toBe('Pause');
});
