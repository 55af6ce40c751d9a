import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { FilmWait } from './FilmWait';

test('a film that stands still shows that it loads, then the ways on; one that moves or rests shows nothing', () => {
  vi.useFakeTimers();
  const box = document.body.appendChild(document.createElement('div'));
  const root = createRoot(box);
  onTestFinished(() => {
    root.unmount();
    vi.useRealTimers();
  });
  const film = { paused: true, readyState: 4, currentTime: 0 };
  const onTryAgain = vi.fn();
  const pass = (seconds: number) => flushSync(() => vi.advanceTimersByTime(1000 * seconds));
  const ref = { current: film as HTMLVideoElement };
  flushSync(() => root.render(<FilmWait film={ref} onTryAgain={onTryAgain} onContinue={() => {}} />));
  pass(20);
  expect(box.innerHTML).toBe('');

  film.paused = false;
  pass(2);
  pass(0.2); // the spinner has a patience of its own
  expect(box.querySelector('img')?.alt).toBe('Loading');
  film.currentTime = 1;
  pass(0.5);
  expect(box.innerHTML).toBe('');

  pass(11);
  expect(box.textContent).toContain('The film won’t play just now.');
  flushSync(() => box.querySelector('button')?.click());
  expect(onTryAgain).toHaveBeenCalledOnce();
  expect(box.innerHTML).toBe('');
});
