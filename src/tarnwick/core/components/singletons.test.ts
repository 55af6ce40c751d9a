import { beforeEach, expect, test, vi } from 'vitest';
import { create, type Engine } from '../registry';
import camera from './camera';
import dispatch from './dispatch';

let engine: Engine;
beforeEach(() => {
  engine = create();
  for (const component of [camera, dispatch]) engine.componentApi.register(component);
});

test.each([
  { stage: 1280, x: 228 },
  { stage: 1024, x: 100 },
])('100 of a 1024 layout is at $x on a stage of $stage', ({ stage, x }) => {
  const init = { virtualRect: { width: stage, height: 768 } };
  const view = engine.addAndGetSingleton({ type: 'camera', init });
  expect([view.translateX(100), view.translateY(50)]).toEqual([x, 50]);
});

test('a new canvas size changes the scale and nothing of the layout', () => {
  const view = engine.addAndGetSingleton({ type: 'camera', init: { preset: '1280x768' } });
  view.state.needsToUpdateStage = false;
  view.setActualWidth(640);
  expect(view.state).toMatchObject({ xScale: 0.5, virtualWidth: 1280, needsToUpdateStage: true });
  expect(() => engine.componentApi.create({ type: 'camera', init: { preset: 'wide' as never } })).toThrow(
    'Switch not found - camera preset: wide',
  );
});

test('the host is told in its own words', () => {
  const callbacks = {
    onExit: vi.fn(),
    onJourneyMissionSelected: vi.fn(),
    onBoardReset: vi.fn(),
    onActivityCompleted: vi.fn(),
  };
  const host = engine.addAndGetSingleton('dispatch');
  host.setCallbackFunctions(callbacks);
  host.activityExit();
  host.journeyMissionSelected({ missionID: '42' });
  host.resetBoard({ board: 7 });
  host.activityCompleted({ score: 0 });
  expect(callbacks.onExit.mock.calls).toEqual([[]]);
  expect(callbacks.onJourneyMissionSelected).toHaveBeenCalledWith('42');
  expect(callbacks.onBoardReset).toHaveBeenCalledWith({ extra: 'RESET_BOARD', board: 7 });
  expect(callbacks.onActivityCompleted).toHaveBeenCalledWith({ score: 0 });
  expect(host.hasCallback('onGoToHexlark')).toBe(false);
  expect(() => host.journeyGoToHexlark()).toThrow(
    'Tried to call onGoToHexlark() but dispatch callback is null',
  );
});
