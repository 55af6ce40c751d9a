import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';
import { ReportChart } from './ReportChart';

const data = {
  kind: 'Line' as const,
  points: ['Nov', 'Dec', 'Jan'].map((month, value) => [month, value, [0, 0, 0, 1]] as const),
};

test('a wide chart is drawn small enough for paper, and as wide as before afterwards', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(<ReportChart label="Months" height="270px" width="1100px" data={data} />);
  const width = () => document.querySelector('canvas')?.getBoundingClientRect().width;
  await expect.poll(width).toBe(1100);
  await new Promise((resolve) => setTimeout(resolve, 200)); // the chart measures its place once more
  const canvas = document.querySelector('canvas') as HTMLCanvasElement;
  window.dispatchEvent(new Event('beforeprint'));
  expect(width()).toBeLessThan(700);
  canvas.style.margin = '0 220px'; // in Firefox the paper's looks still hold when it tells the end
  window.dispatchEvent(new Event('afterprint'));
  canvas.style.margin = '';
  await expect.poll(width).toBe(1100);
  root.unmount();
});
