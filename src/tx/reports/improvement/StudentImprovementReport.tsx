import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { ErrorKind } from '../../../app/errors';
import { ok, QueryHook } from '../../../app/graphql';
import type { HrefMissionLink } from '../../app/links';
import { FilterContext, strandName } from '../../report_model';
import { ReportChart } from '../../report_model/ReportChart';
import { type ImprovementMode, ImprovementSelect, useImprovement } from '../../results';
import { FilterCard, LoadingIndicator } from '../../widgets';
import { StrandSelect } from '../StrandSelect';
import {
  type Answer,
  cumulativeLine,
  improvementSummary,
  improvementsIn,
  schoolYearSoFar,
  yearColumnTitle,
} from './improvement';
import { MissionYear } from './MissionYear';
import { CHART_HEIGHT, chartPanel, FramedTable, NoImprovement } from './parts';

const FAILED = 'There was a problem getting Student Summary Data';
const nothingYet = (): Answer | undefined => undefined;
const onData = (answer: Answer) => ok<Answer | undefined>(answer);

type ResultsProps = {
  answer: Answer;
  strand: string;
  mode: ImprovementMode;
  hrefMissionLink: HrefMissionLink;
};

function Results({ answer, strand, mode, hrefMissionLink }: ResultsProps) {
  const { schoolYearCommencesMonth: startMonth } = FilterContext.use();
  const { improvements, line } = useMemo(() => {
    const range = schoolYearSoFar(DateTime.now(), startMonth);
    const improvements = improvementsIn(answer, mode, range).filter(
      (improvement) => strand === 'All' || improvement.strand === strand,
    );
    return { improvements, line: cumulativeLine(improvements, range) };
  }, [answer, strand, mode, startMonth]);
  return (
    <>
      <h3>Improvements</h3>
      {improvements.length === 0 && <NoImprovement whose="Your student does not have" />}
      <div className={chartPanel}>
        <ReportChart label="Improvements so far, by month" height={CHART_HEIGHT} width="94vw" data={line} />
      </div>
      <h3>Missions Improved On</h3>
      <FramedTable heads={['Mission', yearColumnTitle(answer), 'Strand']}>
        {improvements.map((improvement) => (
          <tr key={improvement.id}>
            <th scope="row">{hrefMissionLink(improvement, improvement.title)}</th>
            <td>
              <MissionYear {...improvement} />
            </td>
            <td>{strandName(improvement.strand)}</td>
          </tr>
        ))}
      </FramedTable>
    </>
  );
}

type Props = {
  teacherId: string;
  studentId: string;
  strand: string;
  onSelectStrand: (strand: string) => void;
  hrefMissionLink: HrefMissionLink;
};

/** What a student has done better than at first, since the school year began. */
export function StudentImprovementReport(props: Props) {
  const { teacherId, studentId, strand, onSelectStrand, hrefMissionLink } = props;
  const [mode, setMode] = useImprovement();
  const answer = QueryHook.useWithErrorMessage(
    FAILED,
    undefined,
    nothingYet,
    nothingYet,
    onData,
    (error) => error ?? ErrorKind.TeacherError,
    { userId: teacherId, userIds: [studentId] },
    improvementSummary,
  );
  return (
    <>
      <FilterCard>
        <StrandSelect strand={strand} onSelectStrand={onSelectStrand} />
        <ImprovementSelect mode={mode} onChange={setMode} />
      </FilterCard>
      {answer ? (
        <Results answer={answer} strand={strand} mode={mode} hrefMissionLink={hrefMissionLink} />
      ) : (
        <LoadingIndicator height={400} />
      )}
    </>
  );
}
