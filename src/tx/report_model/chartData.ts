import type { ChartData } from 'chart.js';

type Colour = readonly [red: number, green: number, blue: number, alpha: number];
export type Point = readonly [label: string, value: number, colour: Colour];
export type Bar = { point: Point; dataset: string; stack: string };

/** A line of points, or bars that stand beside and on one another: one value for each label and dataset. */
export type ReportData =
  { kind: 'Line'; points: readonly Point[] } | { kind: 'StackedBar'; bars: readonly Bar[]; labels: string[] };

const toCss = (colour: Colour) => `rgba(${colour.join(', ')})`;
const axes = { yAxisID: 'defaultY', xAxisID: 'defaultX' };

export function constructChartData(data: ReportData): ChartData<'line' | 'bar', number[], string> {
  if (data.kind === 'Line') {
    const colours = data.points.map(([, , colour]) => toCss(colour));
    return {
      labels: data.points.map(([label]) => label),
      datasets: [
        {
          ...axes,
          label: '',
          data: data.points.map(([, value]) => value),
          backgroundColor: colours,
          borderColor: colours,
          borderWidth: 4,
          fill: false,
        },
      ],
    };
  }
  const names = [...new Set(data.bars.map(({ dataset }) => dataset))];
  return {
    labels: data.labels,
    datasets: names.map((name) => {
      const bars = data.bars.filter(({ dataset }) => dataset === name);
      const colours = bars.map(({ point: [, , colour] }) => toCss(colour));
      return {
        ...axes,
        label: bars.at(-1)?.point[0],
        data: bars.map(({ point: [, value] }) => value),
        backgroundColor: colours,
        borderColor: colours,
        borderWidth: 1,
        categoryPercentage: 0.5,
        barPercentage: 0.96,
        maxBarThickness: 44,
        stack: bars.at(-1)?.stack,
      };
    }),
  };
}
