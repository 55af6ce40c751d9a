import { useMemo } from 'react';
import { useAnswer } from '../../../app/graphql';
import { css, cx } from '../../../core_styles/style';
import {
  type ChosenDates,
  getSchoolYearStartDate,
  type ReportData,
  useDateRange,
  useNewDay,
  useNow,
} from '../../report_model';
import { ReportChart } from '../../report_model/ReportChart';
import { BandsLegend, type ImprovementMode, ImprovementSelect, useImprovement } from '../../results';
import { colours, paper, smallText, UPRIGHT } from '../../theme';
import { DateRangeFields, FilterCard, LoadingIndicator } from '../../widgets';
import { StudentNoOverviewPanel } from '../panels';
import { dashboardSummary, defaultRange, overviewOf } from './overview';

const dates = css({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  color: colours.blackFont,
  '&&': { width: 'auto' },
});
const numbers = css({
  display: 'grid',
  gridTemplateColumns: '1fr 1fr',
  gap: 30,
  marginBottom: 30,
  '& section': {
    display: 'grid',
    gridTemplateColumns: '1fr 124px',
    columnGap: 8,
    alignItems: 'center',
    minHeight: 142,
    padding: '20px 24px 16px',
  },
  // the heading has the line to itself
  [UPRIGHT]: {
    gap: 20,
    '& section h2': { gridColumn: '1 / -1' },
    '& section span': { gridArea: '2 / 2' },
  },
  '& p': { gridColumn: '1 / -1', marginTop: 8 },
  '& strong': {
    gridColumn: 1,
    color: colours.blackFont,
    fontSize: '4.57rem',
    fontVariantNumeric: 'tabular-nums',
    lineHeight: 1,
  },
});
/** On paper the heading goes to the next sheet with its chart. */
const unbroken = css({ breakInside: 'avoid' });
const usage = css({
  display: 'flex',
  justifyContent: 'center',
  gap: 30,
  padding: 24,
  '& > :first-of-type': { minWidth: 0 }, // on paper the chart makes room for the names beside it
});
const legend = css({
  display: 'flex',
  flexDirection: 'column',
  gap: 12,
  color: colours.blackFont,
  whiteSpace: 'nowrap',
});

type Improved = Record<ImprovementMode, number>;

function BigNumbers({ attempted, improved }: { attempted: number; improved: Improved }) {
  const [mode, setMode] = useImprovement();
  return (
    <div className={numbers}>
      <section className={paper}>
        <h2>Mission Attempts</h2>
        <strong>{attempted}</strong>
        <p className={smallText}>Missions completed in these dates</p>
      </section>
      <section className={paper}>
        <h2>Missions Improved</h2>
        <ImprovementSelect mode={mode} onChange={setMode} />
        <strong aria-live="polite">{improved[mode]}</strong>
        <p className={smallText}>Of these, done better than at the first attempt</p>
      </section>
    </div>
  );
}

const StrandChart = ({ data }: { data: ReportData }) => (
  <section className={unbroken}>
    <h3>Missions: Strand Usage</h3>
    <div className={cx(paper, usage)}>
      <div>
        <ReportChart label="Missions by strand and result" height="270px" width="50vw" data={data} />
      </div>
      <div className={legend}>
        <b>Mission Results</b>
        <BandsLegend />
      </div>
    </div>
  </section>
);

type Props = {
  studentId: string;
  chosenDates: ChosenDates;
  onChooseDates: (dates: ChosenDates) => void;
  schoolYearCommencesMonth: number;
};

/** What a student did within some dates, at one glance. */
export function StudentOverview(props: Props) {
  const { studentId, chosenDates, onChooseDates, schoolYearCommencesMonth: startMonth } = props;
  const now = useNow();
  const range = useDateRange(defaultRange(now, startMonth), chosenDates, onChooseDates);
  const { data, error, again } = useAnswer(dashboardSummary, { userIds: [studentId] });
  useNewDay(again);
  const overview = useMemo(
    () => data && overviewOf(data, studentId, range.dateRange),
    [data, studentId, range.dateRange],
  );
  const report = () => {
    if (error) return <p role="alert">{error.message}</p>;
    if (!data) return <LoadingIndicator height={540} />;
    if (!overview) return <StudentNoOverviewPanel />;
    return (
      <>
        <BigNumbers {...overview} />
        <StrandChart data={overview.strands} />
      </>
    );
  };
  return (
    <>
      <FilterCard>
        <div className={dates}>
          <DateRangeFields {...range} minDate={getSchoolYearStartDate(now, startMonth)} />
        </div>
      </FilterCard>
      {report()}
    </>
  );
}
