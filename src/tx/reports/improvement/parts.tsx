/** What the improvement reports of a student and of a class share. */
import type { ReactNode } from 'react';
import { css, cx } from '../../../core_styles/style';
import type { DateRange } from '../../report_model';
import { colours, paper, smallText, table } from '../../theme';
import { Columns, FaIcon } from '../../widgets';

const alert = css({
  marginBottom: 24,
  color: colours.blackFont,
  fontWeight: 700,
  '& svg': { marginRight: 8, verticalAlign: '-0.125em' },
});

/** Nothing to show yet, and what will change that. */
export const NoImprovement = ({ whose }: { whose: string }) => (
  <p className={alert}>
    <FaIcon iconName="exclamation-circle" color={colours.red} />
    {whose} a repeat attempt with an improved score yet. The system will automatically re-assign missions with
    low scores at a later date or you can re-assign missions with low scores yourself.
  </p>
);

const since = css({ '&&': { marginBottom: 8 } });

/** What both reports count. */
export const SinceStart = ({ range: [start] }: { range: DateRange }) => (
  <p className={cx(smallText, since)}>
    Missions done better than at the first attempt, since {start.toFormat('MMMM d, yyyy')}
  </p>
);

export const CHART_HEIGHT = '297px';
export const chartPanel = cx(paper, css({ marginBottom: 30, padding: '16px 24px' }));

const rows = css({
  '&& th, && td': { height: 40, padding: '4px 8px' },
  '&& th': { textAlign: 'left' },
  '&& th:first-of-type': { paddingLeft: 16 },
  // how many: in the middle, like the figures below
  '&& th[data-counts]': { textAlign: 'center' },
});

type Props = { heads: string[]; widths: readonly string[]; children: ReactNode };

/** A table in a frame. */
export const FramedTable = ({ heads, widths, children }: Props) => (
  <div className={paper}>
    <table className={cx(table, rows)}>
      <Columns widths={widths} />
      <thead>
        <tr>
          {heads.map((head) => (
            <th key={head} scope="col" data-counts={head.startsWith('#') || undefined}>
              {head}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>{children}</tbody>
    </table>
  </div>
);
