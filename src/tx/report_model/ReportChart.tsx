import {
  BarController,
  BarElement,
  CategoryScale,
  Chart,
  type ChartOptions,
  LinearScale,
  LineController,
  LineElement,
  PointElement,
  Title,
  Tooltip,
} from 'chart.js';
import { useEffect, useRef } from 'react';
import { css } from '../../core_styles/style';
import { hidden } from '../theme';
import { fontFamily } from '../theme/theme';
import { constructChartData, type ReportData } from './chartData';

Chart.register(
  BarController,
  BarElement,
  CategoryScale,
  LinearScale,
  LineController,
  LineElement,
  PointElement,
  Title,
  Tooltip,
);

Chart.defaults.font.family = fontFamily;

// what the reports count comes in whole numbers
const axis = { stacked: true, ticks: { color: '#3a3a3a', precision: 0 }, border: { dash: [2, 1, 2, 1] } };
const defaults: ChartOptions<'bar' | 'line'> = {
  animation: false,
  maintainAspectRatio: false,
  interaction: { mode: 'index', intersect: false },
  plugins: { legend: { display: false } },
  scales: {
    defaultY: { ...axis, type: 'linear', beginAtZero: true, grid: { color: '#a3e0f5' } },
    defaultX: { ...axis, type: 'category', grid: { color: '#a3e0f5', display: false } },
  },
};

/** In pixels: a sheet of A4 between its margins, and between those of a panel, too. */
const [PAPER_WIDTH, PANEL_WIDTH] = [730, 660];
const frame = css({
  position: 'relative',
  maxWidth: '100%',
  margin: '0 auto',
  '@media print': {
    height: 'auto !important',
    '& canvas': { maxWidth: '100%', height: 'auto !important', margin: 'auto' },
  },
});

type Props = {
  /** What the chart tells, for those who cannot see it: its figures follow as a table. */
  label: string;
  height: string;
  width: string;
  data: ReportData;
  options?: ChartOptions<'bar' | 'line'>;
};

/** Draws the data, and holds the same figures as text. */
export function ReportChart({ label, height, width, data, options }: Props) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const { labels = [], datasets } = constructChartData(data);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only new data are drawn anew
  useEffect(() => {
    if (!canvas.current) return;
    const chart = new Chart(canvas.current, {
      type: data.kind === 'Line' ? 'line' : 'bar',
      data: constructChartData(data),
      options: { ...defaults, ...options, plugins: { ...defaults.plugins, ...options?.plugins } },
    });
    let isShown = true;
    // a canvas keeps the letters with which it was drawn
    document.fonts.ready.then(() => isShown && chart.update());
    // and the width that it had on the screen: on paper its last months would be cut off
    const fitPaper = () => {
      const share = chart.width / window.innerWidth; // a narrow one stays narrow: shrunk, its letters would be too small
      chart.resize(Math.min(share * PAPER_WIDTH, PANEL_WIDTH), chart.height);
    };
    // a moment later: Firefox tells it while the paper's looks still hold
    const fitScreen = () => requestAnimationFrame(() => isShown && chart.resize());
    window.addEventListener('beforeprint', fitPaper);
    window.addEventListener('afterprint', fitScreen);
    return () => {
      isShown = false;
      window.removeEventListener('beforeprint', fitPaper);
      window.removeEventListener('afterprint', fitScreen);
      chart.destroy();
    };
  }, [data]);
  return (
    <div className={frame} style={{ height, width }}>
      <canvas ref={canvas} />
      {/* Firefox would show the caption of a table that is hidden itself. */}
      <div className={hidden}>
        <table>
          <caption>{label}</caption>
          <thead>
            <tr>
              <td />
              {datasets.map((dataset, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two may share a name
                <th key={place} scope="col">
                  {dataset.label}
                </th>
              ))}
            </tr>
          </thead>
          <tbody>
            {labels.map((each, place) => (
              <tr key={each}>
                <th scope="row">{each}</th>
                {datasets.map((dataset, column) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: as above
                  <td key={column}>{dataset.data[place]}</td>
                ))}
              </tr>
            ))}
          </tbody>
        </table>
      </div>
    </div>
  );
}
