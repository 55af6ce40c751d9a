import { expect, test } from 'vitest';
import { create as createEngine } from '../../core/registry';
import { tkJoystick } from './joystick';

function createJoystick() {
  const engine = createEngine();
  engine.componentApi.register(tkJoystick);
  const bounds = { x: 0, y: 70, width: 1024, height: 698 };
  const init = { x: 45, y: 45, maxTravelRadius: 110, virtualBoundsRect: bounds };
  return engine.addAndGetSingleton({ type: 'tkJoystick', init });
}

test('the knob stays on its ring; the further it is pulled, the quicker the aim goes, up to the edge', () => {
  const joystick = createJoystick();
  const aim = () => ({ ...joystick.state.aim });
  const start = aim();
  expect(joystick.getClampedJoystickPosition({ x: 100, y: 45 })).toEqual({ x: 100, y: 45 });
  expect(aim().x - start.x).toBe(7); // half the way is a seventh of the speed
  expect(joystick.getClampedJoystickPosition({ x: 545, y: 45 })).toEqual({ x: 155, y: 45 });
  expect(aim().x - start.x).toBe(57);
  for (let frames = 0; frames < 60; frames += 1) joystick.getClampedJoystickPosition({ x: 45, y: -500 });
  expect(aim().y).toBe(70);
});
