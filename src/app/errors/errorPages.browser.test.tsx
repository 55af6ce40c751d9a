import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { App, ErrorBoundary, ErrorKind, type ErrorState, Modal, useErrorModal } from '.';
import { errorPictures, keepErrorPictures } from './pictures';

let root: Root;
beforeEach(() => {
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
afterEach(() => root.unmount());

const reporter = { send: vi.fn(), showReportDialog: vi.fn() };

type FailingProps = { failWith(state: ErrorState): void };
function FailingPage({ failWith }: FailingProps) {
  const state = useErrorModal();
  return (
    <button type="button" onClick={() => failWith(state)}>
      Fail
    </button>
  );
}

/** A page whose button fails as the test says. */
function showPage(failWith: FailingProps['failWith'], onClickHome = () => {}) {
  root.render(
    <App reporter={reporter}>
      <Modal onClickHome={onClickHome}>{() => <FailingPage failWith={failWith} />}</Modal>
    </App>,
  );
  return page.getByRole('button', { name: 'Fail' });
}
const { TeacherError, WebGLNotSupported } = ErrorKind;

test.each<[string, string, (state: ErrorState) => void]>([
  ['We seem to have encountered an error.', 'TeacherError', (state) => state.onSetError(TeacherError)],
  ['Oh no! We need WebGL turned on.', 'WebGLNotSupported', (state) => state.onSetError(WebGLNotSupported)],
  [
    'No class',
    'WebGLNotSupported',
    (state) => state.onSetErrorWithMessage('No class', undefined, WebGLNotSupported),
  ],
  [
    'No class',
    'TeacherError ::: 404',
    (state) => state.onSetErrorWithMessage('No class', '404', TeacherError),
  ],
])('the page gives way to "%s", filed as "%s", until "Retry"', async (message, report, failWith) => {
  const button = showPage(failWith);
  await button.click();
  await expect.element(page.getByRole('heading', { name: message })).toBeVisible();
  expect(reporter.send).toHaveBeenLastCalledWith(report);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect.element(button).toBeVisible();
});

test('what failed without a network goes on by itself when that is back', async () => {
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const button = showPage(({ onSetError }) => onSetError(TeacherError));
  await button.click();
  await expect.element(page.getByText('You are not connected to the internet.')).toBeVisible();
  online.mockRestore();
  window.dispatchEvent(new Event('online'));
  await expect.element(button).toBeVisible();
});

test('"Missions" forgets the error before it goes home', async () => {
  const isBack = vi.fn();
  const button = showPage(({ onSetError }) => onSetError(TeacherError), isBack);
  await button.click();
  await page.getByRole('button', { name: 'Missions' }).click();
  expect(isBack).toHaveBeenCalledOnce();
  await expect.element(button).toBeVisible();
});

let isBroken = false;
function FragilePage() {
  if (isBroken) throw new Error('broken');
  return <p>The page</p>;
}

test.each([
  ['"Retry"', () => page.getByRole('button', { name: 'Retry' }).click()],
  ["the browser's Back", () => window.dispatchEvent(new PopStateEvent('popstate'))],
])('a page that fails to draw is tried again with %s', async (_, tryAgain) => {
  const printed = vi.spyOn(console, 'error').mockImplementation(() => {});
  isBroken = true;
  root.render(
    <ErrorBoundary onClickHome={() => {}}>
      <FragilePage />
    </ErrorBoundary>,
  );
  await expect.element(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  isBroken = false;
  await tryAgain();
  await expect.element(page.getByText('The page')).toBeVisible();
  printed.mockRestore();
});

test('the pictures are kept ahead of time, except for what a network breaks off or gives in their place', async () => {
  const before = { ...errorPictures };
  const file = (type: string, body: BodyInit = 'text') =>
    new Response(body, { headers: { 'content-type': type } });
  const brokenOff = new ReadableStream({ start: (body) => body.error(new TypeError('network error')) });
  const answers = [file('text/html'), file('image/svg+xml', brokenOff), file('image/svg+xml')];
  const asked = vi.spyOn(window, 'fetch').mockImplementation(async () => answers.shift() as Response);
  await keepErrorPictures();
  asked.mockRestore();
  expect(errorPictures).toEqual({ ...before, missions: expect.stringMatching(/^blob:/) });
});
