import { expect, test, vi } from 'vitest';
import { errorReporting } from './errorReporting';

test('errors reach the reporting service, without tokens, once it is started, and the console before', async () => {
  const post = vi.spyOn(window, 'fetch').mockResolvedValue(new Response());
  const print = vi.spyOn(console, 'error').mockReturnValue();
  errorReporting.send('TeacherError');
  expect(post).not.toHaveBeenCalled();
  expect(print).toHaveBeenCalledExactlyOnceWith('TeacherError');

  errorReporting.start({
    key: 'https://public@errors.example/path/42',
    ignoreErrors: ['WebGLNotSupported', /Loading chunk \d+ failed/],
  });
  location.hash = '#/auth/callback?id_token=secret';
  errorReporting.send('WebGLNotSupported');
  errorReporting.send('Loading chunk 7 failed');
  errorReporting.captureException(new TypeError(`x is null ${'castle '.repeat(1000)}`), {
    userId: 'ari',
    extra: { componentStack: 'Page' },
  });
  location.hash = '';

  expect(post).toHaveBeenCalledOnce();
  const [address, request] = post.mock.calls[0] ?? [];
  expect(address).toBe('https://errors.example/path/api/42/envelope/?sentry_key=public&sentry_version=7');
  const [, , event = ''] = String(request?.body).split('\n');
  expect(event).not.toContain('secret');
  expect(JSON.parse(event)).toMatchObject({
    release: expect.stringMatching(/^\d+\.\d+\.\d+$/),
    user: { id: 'ari' },
    extra: { componentStack: 'Page' },
    exception: {
      values: [
        {
          type: 'TypeError',
          value: expect.stringMatching(/^x is null [a-z ]{240}\.\.\.$/),
          stacktrace: {
            frames: expect.arrayContaining([expect.objectContaining({ lineno: expect.any(Number) })]),
          },
        },
      ],
    },
  });
  expect(errorReporting.hasReported()).toBe(true);
});

test('a message of one long word holds nobody up', () => {
  vi.spyOn(window, 'fetch').mockResolvedValue(new Response());
  errorReporting.start({ key: 'https://public@errors.example/path/42' });
  const start = performance.now();
  errorReporting.captureException(new Error('a'.repeat(100_000)));
  expect(performance.now() - start).toBeLessThan(1000); // a pattern that looks back takes ten seconds
});
