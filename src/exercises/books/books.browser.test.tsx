import { useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { showPage } from '../fixtures';
import PdfPages from './PdfPages';

const PATIENCE = { timeout: 20_000 };

const bookOf = (width: number, height: number, writing = '', pages = [3]) =>
  `data:application/pdf,${encodeURIComponent(`%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[${pages.map((id) => `${id} 0 R`).join(' ')}]/Count ${pages.length}>>endobj
${pages.map((id) => `${id} 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${width} ${height}]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>>endobj`).join('\n')}
4 0 obj<</Length ${writing.length}>>stream
${writing}
endstream endobj
5 0 obj<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>endobj
trailer<</Root 1 0 R>>`)}`;
const drawnSize = () => {
  const seen = document.querySelector<HTMLElement>('.BookPage:not(.isHidden) canvas');
  return [seen?.offsetWidth, seen?.offsetHeight];
};
const ignore = () => {};

test.each([
  { shape: 'square', pdf: bookOf(500, 500), drawn: [300, 300] },
  { shape: 'wide', pdf: bookOf(800, 400), drawn: [300, 150] },
  { shape: 'high', pdf: bookOf(400, 800), drawn: [150, 300] },
])('a $shape page fits its place', async ({ pdf, drawn }) => {
  const place = { width: 300, height: 300 };
  const { root } = showPage(
    <PdfPages pdf={pdf} page={0} size={place} loading={null} onLoad={ignore} onFailed={ignore} />,
  );
  await expect.poll(drawnSize, PATIENCE).toEqual(drawn);
  root.unmount();
});

test.each([
  { letters: 20, smallest: 8, drawn: 300, why: 'they can be read' },
  { letters: 10, smallest: 8, drawn: 400, why: 'so large that they can be read' },
  { letters: 2, smallest: 8, drawn: 420, why: 'never so large that nobody sees where the text begins' },
])('a page with letters of $letters: $why', async ({ letters, smallest, drawn }) => {
  const { root } = showPage(
    <PdfPages
      pdf={bookOf(500, 500, `BT /F ${letters} Tf 20 200 Td (Once upon a time) Tj ET`)}
      page={0}
      size={{ height: 300 }}
      smallestLetters={smallest}
      loading={null}
      onLoad={ignore}
      onFailed={ignore}
    />,
  );
  await expect.poll(drawnSize, PATIENCE).toEqual([drawn, drawn]);
  root.unmount();
});

test.each([
  { status: 404, asked: 1, why: 'whoever waited would wait for nothing' },
  { status: 502, asked: 2, why: 'a busy line may bring it yet' },
])('a book that is answered with $status is asked for $asked times: $why', async ({ status, asked }) => {
  const fetched = vi.spyOn(window, 'fetch').mockReturnValue(new Promise(() => {})); // the next one is on its way
  fetched.mockResolvedValueOnce(new Response('', { status }));
  onTestFinished(() => fetched.mockRestore());
  const overlook = (event: Event) => event.stopImmediatePropagation();
  addEventListener('unhandledrejection', overlook, true); // on a busy machine an answer comes before its reader is there
  onTestFinished(() => removeEventListener('unhandledrejection', overlook, true));
  const onFailed = vi.fn();
  const { root } = showPage(
    <PdfPages pdf="/no.pdf" page={0} size={{}} loading={null} onLoad={ignore} onFailed={onFailed} />,
  );
  onTestFinished(() => root.unmount());
  await expect.poll(() => fetched.mock.calls.length + onFailed.mock.calls.length, PATIENCE).toBe(2);
  expect(fetched).toHaveBeenCalledTimes(asked);
});

const threePages = bookOf(500, 500, '', [3, 6, 7]);
function BookToTurnBack() {
  const [page, setPage] = useState(1);
  return (
    <button type="button" onClick={() => setPage(page - 1)}>
      <PdfPages
        pdf={threePages}
        page={page}
        size={{ width: 300 }}
        loading={null}
        onLoad={ignore}
        onFailed={ignore}
      />
    </button>
  );
}
test('no page moves within the document when another is turned to: some browsers would show it white', async () => {
  const moved: Node[] = [];
  const observer = new MutationObserver((changes) => {
    for (const { removedNodes } of changes)
      moved.push(...[...removedNodes].filter((each) => each.isConnected));
  });
  observer.observe(document.body, { childList: true, subtree: true });
  const { root } = showPage(<BookToTurnBack />);
  const shownPage = () =>
    document.querySelector('.BookPage:not(.isHidden) [data-page-number]')?.getAttribute('data-page-number');
  await expect.poll(shownPage, PATIENCE).toBe('2');
  document.querySelector<HTMLElement>('button:has(.BookPages)')?.click();
  await expect.poll(shownPage, PATIENCE).toBe('1');
  expect(moved).toEqual([]);
  observer.disconnect();
  root.unmount();
});
