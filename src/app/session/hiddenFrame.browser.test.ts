import { expect, test } from 'vitest';
import { askInHiddenFrame, FrameIsSilent } from './hiddenFrame';

test('a frame that asks again leaves no step in the history, where Back would find it', async () => {
  const steps = history.length;
  await expect(askInHiddenFrame('data:text/html,Bad Gateway', 2500)).rejects.toThrow(FrameIsSilent);
  expect(history.length).toBe(steps);
});
