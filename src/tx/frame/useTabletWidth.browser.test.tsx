import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { useTabletWidth } from './useTabletWidth';

function Area() {
  useTabletWidth();
  return null;
}

test.each([
  ['phone', 390, 844, 'width=720'],
  ['phone held sideways', 844, 390, 'width=720'],
  ['tablet', 768, 1024, 'width=device-width'],
])('on a %s the tables have room, and other areas get their width back', (_, width, height, expected) => {
  vi.spyOn(screen, 'width', 'get').mockReturnValue(width);
  vi.spyOn(screen, 'height', 'get').mockReturnValue(height);
  const viewport = document.createElement('meta');
  Object.assign(viewport, { name: 'viewport', content: 'width=device-width' });
  document.head.prepend(viewport);
  const root = createRoot(document.createElement('div'));
  flushSync(() => root.render(<Area />));
  expect(viewport.content).toBe(expected);
  flushSync(() => root.unmount());
  expect(viewport.content).toBe('width=device-width');
  viewport.remove();
});
