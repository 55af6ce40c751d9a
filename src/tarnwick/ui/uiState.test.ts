import { expect, test, vi } from 'vitest';
import alpha from '../core/components/alpha';
import visible from '../core/components/visible';
import type { Context } from '../core/context';
import { definePackage } from '../core/definePackage';
import { create as createEngine } from '../core/registry';
import { uiComponent } from './components';
import { create as uiStateSystem } from './systems/uiState';
import { create as uiVisibility } from './systems/uiVisibility';
import { CLICK, ENTER_PRESSED } from './uiEvents';
import { CLEAR_INPUT_TEXT } from './uiNotifications';
import uiState from './uiState';

/** A registry with widgets that can be shown, hidden and clicked. */
function start() {
  const engine = createEngine();
  definePackage({
    systems: [uiStateSystem, uiVisibility],
    components: [uiState, uiComponent, visible, alpha],
    singletons: ['uiState'],
  }).register({ engine } as Context);
  const state = engine.getSingleton('uiState');
  const { getComponent } = engine.entityApi;
  return {
    engine,
    uiState: state,
    add: (id: string, tag = id, isPauseable = true) =>
      engine.entityApi.create({
        id,
        isPauseable,
        components: [{ type: 'uiComponent', params: { tag } }, 'visible'],
      }),
    frame: () => engine.update(1 / 60),
    isShown: (id: string) => getComponent(id, 'visible').state.visible,
    click: (id: string) => getComponent(id, 'uiComponent').addEvent(CLICK),
    heard(tag: string) {
      const entities: unknown[] = [];
      state.onEvent(tag, [CLICK, ENTER_PRESSED], ({ entity }) => entities.push(entity));
      return entities;
    },
  };
}

test.each([
  { asked: ['hide', 'show'], shown: false, why: 'hiding wins whatever the order' },
  { asked: ['show', 'hide'], shown: false, why: 'hiding wins whatever the order' },
  { asked: ['show'], shown: true, why: 'a later frame shows it again' },
] as const)('$asked in one frame leaves it shown: $shown, $why', ({ asked, shown }) => {
  const { uiState, add, frame, isShown } = start();
  add('first', 'card');
  add('second', 'card');
  uiState.hide('card');
  frame();
  for (const name of asked) uiState[name]('card');
  frame();
  expect([isShown('first'), isShown('second')]).toEqual([shown, shown]);
});

test('a click is told in one frame, by the widget of the tag that was clicked', () => {
  const { add, frame, click, heard } = start();
  add('left', 'arrow');
  add('right', 'arrow');
  click('right');
  expect(heard('arrow')).toEqual([]);
  frame();
  expect(heard('arrow')).toEqual(['right']);
  frame();
  expect(heard('arrow')).toEqual([]);
});

test('a request that no widget carries is forgotten, and any word may be a tag', () => {
  const { uiState, add, frame, isShown, heard } = start();
  uiState.hide('constructor');
  expect(heard('constructor')).toEqual([]);
  frame();
  add('constructor');
  frame();
  expect(isShown('constructor')).toBe(true);
});

test('a notification without a tag is an error line, not a request', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const { uiState } = start();
  uiState.notify('', CLEAR_INPUT_TEXT);
  expect(log.mock.calls[0]?.slice(0, 2)).toEqual(['Invalid UI tag for notification:', CLEAR_INPUT_TEXT]);
  expect(uiState.state.actions).toEqual([]);
  log.mockRestore();
});

test('what is asked of paused widgets waits for the end of the pause, the menu gets its requests at once', () => {
  const { engine, uiState, add, frame, isShown } = start();
  add('card');
  add('menu', 'menu', false);
  engine.pauseEngine();
  for (const tag of ['card', 'menu', 'nobody']) uiState.hide(tag);
  frame();
  frame();
  expect([isShown('card'), isShown('menu')]).toEqual([true, false]);
  expect(uiState.state.actions).toHaveLength(1);

  uiState.show('menu');
  frame();
  engine.resumeEngine();
  frame();
  expect([isShown('card'), isShown('menu')]).toEqual([false, true]);
});

test('a click on a widget that stood still before anyone read it is told after the pause, and only once', () => {
  const { engine, add, frame, click, heard } = start();
  for (const id of ['check', 'read']) {
    add(id);
    click(id);
  }
  frame();
  expect(heard('read')).toEqual(['read']);
  engine.pauseEngine();
  frame();
  frame();
  expect(heard('check')).toEqual([]);
  engine.resumeEngine();
  frame();
  expect([heard('check'), heard('read')]).toEqual([['check'], []]);
  frame();
  expect(heard('check')).toEqual([]);
});
