import { useMemo } from 'react';
import { ErrorKind, useErrorModal } from '../../../app/errors';
import { type DataOf, useAnswer } from '../../../app/graphql';
import { css, cx } from '../../../core_styles/style';
import type { HrefMissionLink } from '../../app/links';
import { type CurriculumYear, FilterContext, toPercent, yearToEnum } from '../../report_model';
import {
  AttemptResultCells,
  AttemptResultHeader,
  AttemptsHead,
  ImprovementHead,
  useImprovement,
} from '../../results';
import { figures, paper, table } from '../../theme';
import { Columns, FilterCard, LoadingIndicator } from '../../widgets';
import { NoMissions, SelectStrandPanel } from '../panels';
import { StrandAndYear } from '../StrandAndYear';
import { strandMissions, studentMissionReports } from './strandResults';

const results = css({
  '& tbody td, & tbody th': { height: 48 },
  '& thead th': { verticalAlign: 'top' },
  '& thead th:first-of-type': { paddingLeft: 16, textAlign: 'left' },
});

type Missions = DataOf<typeof strandMissions>['missions'];
type Reports = DataOf<typeof studentMissionReports>['studentMissionsReports'];
type Report = Reports[number];

/** The error page, with a line for the log. */
function useFailure(logText: string) {
  const { onSetErrorWithMessage } = useErrorModal();
  return {
    errorKind: ErrorKind.TeacherError,
    onFailed: (kind: ErrorKind) => onSetErrorWithMessage(undefined, logText, kind),
  };
}

const toResult = (attempt: Report['best'] = null) =>
  attempt ? { score: `${attempt.averageAccuracy}%`, status: attempt.status } : undefined;

type TableProps = { missions: Missions; studentId: string; hrefMissionLink: HrefMissionLink };

function ResultsTable({ missions, studentId, hrefMissionLink }: TableProps) {
  const [mode, setMode] = useImprovement();
  const variables = useMemo(
    () => ({ missionIds: missions.map(({ id }) => id), studentNextId: [studentId] }),
    [missions, studentId],
  );
  const failure = useFailure('Error fetching StudentMissionReports for Individual Strand Report');
  const reports = useAnswer(studentMissionReports, variables, failure).data?.studentMissionsReports;
  if (!reports) return <LoadingIndicator height={400} />;
  const reportOf = (id: string) => reports.find(({ missionRefId }) => missionRefId === id);
  const improvementOf = (report?: Report) =>
    toPercent(
      (mode === 'FirstVsBest' ? report?.firstVsBestImprovement : report?.firstVsLatestImprovement) ?? 0,
    );
  return (
    <div className={paper}>
      <table className={cx(table, results)}>
        <Columns widths={['auto', '116px', '46%', '160px']} upright={['auto', '84px', '40%', '132px']} />
        <thead>
          <tr>
            <th scope="col">Mission</th>
            <AttemptsHead />
            <AttemptResultHeader />
            <ImprovementHead mode={mode} onChange={setMode} />
          </tr>
        </thead>
        <tbody>
          {missions.map(({ id, name }) => {
            const report = reportOf(id);
            return (
              <tr key={id}>
                <th scope="row">{hrefMissionLink({ missionRefId: id }, name)}</th>
                <td className={figures}>{report?.numAttempts ?? 0}</td>
                <AttemptResultCells
                  first={toResult(report?.first)}
                  best={toResult(report?.best)}
                  latest={toResult(report?.latest)}
                />
                <td className={figures}>
                  <b>{improvementOf(report)}</b>
                </td>
              </tr>
            );
          })}
        </tbody>
      </table>
    </div>
  );
}

type ResultsProps = Omit<TableProps, 'missions'> & { year: CurriculumYear; strand: string };

function Results({ year, strand, ...rest }: ResultsProps) {
  const failure = useFailure('Error fetching Quenmoor Missions for StudentMissionSummary');
  const missions = useAnswer(strandMissions, { year, strand }, failure).data?.missions;
  if (!missions) return <LoadingIndicator height={400} />;
  return missions.length === 0 ? <NoMissions /> : <ResultsTable missions={missions} {...rest} />;
}

type Props = {
  studentId: string;
  strand: string;
  year?: string;
  onSelectStrand: (strand: string) => void;
  onSelectYear: (year: string) => void;
  hrefMissionLink: HrefMissionLink;
};

/** Every mission of a strand and year, with how the student did at first, at best and of late. */
export function StudentStrandReport(props: Props) {
  const { studentId, strand, year: label, onSelectStrand, onSelectYear, hrefMissionLink } = props;
  const year = yearToEnum(FilterContext.use().getOptionalStrandYear(strand, label));
  return (
    <>
      <FilterCard>
        <StrandAndYear
          strand={strand}
          year={label}
          onSelectStrand={onSelectStrand}
          onSelectYear={onSelectYear}
        />
      </FilterCard>
      {year ? (
        <Results year={year} strand={strand} studentId={studentId} hrefMissionLink={hrefMissionLink} />
      ) : (
        <SelectStrandPanel />
      )}
    </>
  );
}
