import { useMemo } from 'react';
import { ErrorKind } from '../../app/errors';
import { type DataOf, useAnswer } from '../../app/graphql';
import { css } from '../../core_styles/style';
import { type Bar, type DateRange, fromUtcIso, toIsoRange, toYearWeekStr } from '../report_model';
import { ReportChart } from '../report_model/ReportChart';
import { BandsLegend } from '../results';
import { colours } from '../theme';
import { LoadingIndicator } from '../widgets';
import { activityStats } from './queries';
import { splitIntoWeeks, weekLabel } from './weeks';

const CHART_HEIGHT = 270;
const ACTIVE = [6, 151, 204, 1] as const;

const panel = css({
  margin: '0 0 30px',
  padding: '16px 24px 8px',
  border: `1px solid ${colours.borderBlue}`,
  borderRadius: '0.86rem',
});
const legend = css({
  display: 'flex',
  justifyContent: 'space-evenly',
  marginBottom: 8,
  color: colours.blackFont,
  '& b': { display: 'block', marginBottom: 4 },
});
const activeStudents = css({
  display: 'inline-flex',
  alignItems: 'center',
  gap: 8,
  '&::before': {
    width: 24,
    height: 24,
    borderRadius: '50%',
    background: `rgba(${ACTIVE.join()})`,
    content: '""',
  },
});
/** Words that lie on the chart. */
const chart = css({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  alignItems: 'center',
  '& > *': { gridArea: '1 / 1' },
  '& > p': { color: colours.blackFont, textAlign: 'center' },
});

type Week = DataOf<typeof activityStats>['teacherDashboardActivityStats'][number];

const readWeeks = ({ teacherDashboardActivityStats: weeks }: DataOf<typeof activityStats>) =>
  new Map(weeks.map((week) => [toYearWeekStr(fromUtcIso(week.dateRange.start)), week]));

/** One bar for those who were there, and one beside it for how their missions went. */
const barsOf = (week: Week | undefined): Bar[] => [
  {
    point: ['Active Students', week?.numActiveStudents ?? 0, ACTIVE],
    dataset: 'students',
    stack: 'students',
  },
  {
    point: ['Working Towards', week?.numWorkingToward ?? 0, [255, 114, 102, 1]],
    dataset: 'fail',
    stack: 'results',
  },
  {
    point: ['Near Proficiency', week?.numNearProficient ?? 0, [255, 199, 89, 1]],
    dataset: 'pass',
    stack: 'results',
  },
  { point: ['Proficient', week?.numProficient ?? 0, [159, 233, 161, 1]], dataset: 'excel', stack: 'results' },
];

/** Week by week: how many students played, and how their missions went. */
export function ActivityChart({ dateRange }: { dateRange: DateRange }) {
  const weeks = useMemo(() => splitIntoWeeks(dateRange), [dateRange]);
  const variables = useMemo(() => ({ dateRanges: weeks.map(toIsoRange) }), [weeks]);
  const { data: stats } = useAnswer(activityStats, variables, {
    read: readWeeks,
    errorKind: ErrorKind.TeacherDashboardError,
  });
  const data = useMemo(
    () =>
      stats && {
        kind: 'StackedBar' as const,
        labels: weeks.map(weekLabel),
        bars: weeks.flatMap(([start]) => barsOf(stats.get(toYearWeekStr(start)))),
      },
    [stats, weeks],
  );
  return (
    <section className={panel}>
      <div className={legend}>
        <div>
          <b># of Active Students</b>
          <span className={activeStudents}>Students</span>
        </div>
        <div>
          <b>Mission Results</b>
          <BandsLegend />
        </div>
      </div>
      {data ? (
        <div className={chart}>
          <ReportChart
            label="Students and mission results by week"
            height={`${CHART_HEIGHT}px`}
            width="90vw"
            data={data}
          />
          {data.bars.every(({ point: [, count] }) => count === 0) && (
            <p>No student activity in this period</p>
          )}
        </div>
      ) : (
        <LoadingIndicator height={CHART_HEIGHT} />
      )}
    </section>
  );
}
