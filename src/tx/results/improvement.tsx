import { type ReactNode, useState } from 'react';
import { css, cx } from '../../core_styles/style';
import { smallText, UPRIGHT } from '../theme';
import { LabeledSelect } from '../widgets';

/** What the first attempt at a mission is held against. */
export type ImprovementMode = 'FirstVsLatest' | 'FirstVsBest';

const options: [ImprovementMode, string][] = [
  ['FirstVsLatest', 'First vs. Latest'],
  ['FirstVsBest', 'First vs. Best'],
];
/** The same choice where a report shows one attempt. */
export const attemptOptions: [ImprovementMode, string][] = [
  ['FirstVsLatest', 'Latest Attempt'],
  ['FirstVsBest', 'Best Attempt'],
];

export const useImprovement = () => useState<ImprovementMode>('FirstVsBest');

type Props = {
  mode: ImprovementMode;
  onChange: (mode: ImprovementMode) => void;
  items?: typeof options;
  className?: string;
};

export const ImprovementSelect = ({ mode, onChange, items = options, className }: Props) => (
  <LabeledSelect
    labelAsPlaceholder
    label="Improvement"
    className={className}
    items={items}
    value={mode}
    onSelect={(value) => onChange(value === 'FirstVsLatest' ? value : 'FirstVsBest')}
  />
);

const underHead = css({
  maxWidth: 140,
  margin: '4px auto 0',
  [UPRIGHT]: { marginInline: -5, '& select': { fontSize: 13 } }, // the longer choice just fits
  '@media print': { display: 'none' },
});
/** From the second sheet on, Chromium repeats a select as an empty box. */
const onPaper = css({ display: 'none', '@media print': { display: 'block' } });
/** The head of a column that shows one of them. */
export const ImprovementHead = ({ children, ...select }: Props & { children?: ReactNode }) => (
  <th scope="col" rowSpan={children ? 2 : undefined}>
    Improvement
    <ImprovementSelect className={underHead} {...select} />
    <span className={cx(smallText, onPaper)}>{options.find(([mode]) => mode === select.mode)?.[1]}</span>
    {children}
  </th>
);
