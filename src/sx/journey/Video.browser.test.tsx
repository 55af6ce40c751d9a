import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Video } from './Video';

let root: Root;
beforeEach(() => {
  root = createRoot(document.body.appendChild(document.createElement('div')));
  vi.spyOn(HTMLMediaElement.prototype, 'canPlayType').mockReturnValue('maybe');
});
afterEach(() => {
  root.unmount();
  vi.restoreAllMocks();
});

const invitation = page.getByRole('button', { name: 'Play the film' });

test('a film begins by itself; where the browser forbids it, a big button invites', async () => {
  const refusal = new DOMException('Click first', 'NotAllowedError');
  const play = vi.spyOn(HTMLMediaElement.prototype, 'play').mockRejectedValueOnce(refusal);
  play.mockImplementation(async function (this: HTMLMediaElement) {
    this.dispatchEvent(new Event('play'));
  });
  root.render(<Video source="/film.m3u8" onEnded={() => {}} onFailed={() => {}} />);
  await invitation.click();
  await expect.poll(() => invitation.query()).toBeNull();
  expect(play).toHaveBeenCalledTimes(2);

  root.render(<Video source="/next.m3u8" onEnded={() => {}} onFailed={() => {}} />);
  await expect.poll(() => play.mock.calls.length).toBe(3);
  expect(document.querySelector('video')?.getAttribute('src')).toBe('/next.m3u8');
  expect(invitation.query()).toBeNull();
});
