import { expect, test, vi } from 'vitest';
import { isWebGLSupported } from './webGL';

test('graphics that were gone for a moment are found again', () => {
  const getContext = vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue(null);
  expect(isWebGLSupported()).toBe(false);
  getContext.mockRestore();
  expect(isWebGLSupported()).toBe(true);
});
