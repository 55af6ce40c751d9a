import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { useTabletWidth } from './useTabletWidth';

function Area() {
  useTabletWidth();
  return null;
}

test.each([
  ['phone', 390, 844, 390, 'width=720'],
  ['phone held sideways', 844, 390, 844, 'width=720'],
  ['tablet', 768, 1024, 768, 'width=device-width'],
  ['tablet beside another app', 1024, 768, 507, 'width=720'],
])(
  'on a %s the tables have room, and other areas get their width back',
  (_, width, height, window, expected) => {
    const view = vi.spyOn(VisualViewport.prototype, 'width', 'get').mockReturnValue(window);
    vi.spyOn(screen, 'width', 'get').mockReturnValue(width);
    vi.spyOn(screen, 'height', 'get').mockReturnValue(height);
    const viewport = document.createElement('meta');
    Object.assign(viewport, { name: 'viewport', content: 'width=device-width' });
    document.head.prepend(viewport);
    const root = createRoot(document.createElement('div'));
    flushSync(() => root.render(<Area />));
    expect(viewport.content).toBe(expected);
    view.mockReturnValue(width); // the other app has gone
    visualViewport?.dispatchEvent(new Event('resize'));
    expect(viewport.content).toBe(Math.min(width, height) < 720 ? 'width=720' : 'width=device-width');
    flushSync(() => root.unmount());
    expect(viewport.content).toBe('width=device-width');
    viewport.remove();
  },
);
