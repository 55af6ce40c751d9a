import { expect, test } from 'vitest';
import { showPage } from '../fixtures';
import PdfPages from './PdfPages';

const PATIENCE = { timeout: 20_000 };

const bookOf = (width: number, height: number) =>
  `data:application/pdf,${encodeURIComponent(`%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${width} ${height}]>>endobj
trailer<</Root 1 0 R>>`)}`;

test.each([
  { shape: 'square', pdf: bookOf(500, 500), drawn: [300, 300] },
  { shape: 'wide', pdf: bookOf(800, 400), drawn: [300, 150] },
  { shape: 'high', pdf: bookOf(400, 800), drawn: [150, 300] },
])('a $shape page fits its place', async ({ pdf, drawn }) => {
  const place = { width: 300, height: 300 };
  const ignore = () => {};
  const { root } = showPage(
    <PdfPages pdf={pdf} page={0} size={place} loading={null} onLoad={ignore} onFailed={ignore} />,
  );
  const seen = () => document.querySelector<HTMLElement>('.BookPage:not(.isHidden) canvas');
  await expect.poll(() => [seen()?.offsetWidth, seen()?.offsetHeight], PATIENCE).toEqual(drawn);
  root.unmount();
});
