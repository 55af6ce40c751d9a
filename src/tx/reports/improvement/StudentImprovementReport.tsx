import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { ErrorKind, useErrorModal } from '../../../app/errors';
import { useAnswer } from '../../../app/graphql';
import type { HrefMissionLink } from '../../app/links';
import { FilterContext, strandName } from '../../report_model';
import { ReportChart } from '../../report_model/ReportChart';
import { type ImprovementMode, ImprovementSelect, useImprovement } from '../../results';
import { FilterCard, LoadingIndicator } from '../../widgets';
import { StrandSelect } from '../StrandSelect';
import {
  type Answer,
  countByMonth,
  cumulativeLine,
  improvementSummary,
  improvementsIn,
  schoolYearSoFar,
  yearColumnTitle,
} from './improvement';
import { MissionYear } from './MissionYear';
import { CHART_HEIGHT, chartPanel, FramedTable, NoImprovement, SinceStart } from './parts';

const FAILED = 'There was a problem getting Student Summary Data';

type ResultsProps = {
  answer: Answer;
  strand: string;
  mode: ImprovementMode;
  hrefMissionLink: HrefMissionLink;
};

function Results({ answer, strand, mode, hrefMissionLink }: ResultsProps) {
  const { schoolYearCommencesMonth: startMonth } = FilterContext.use();
  const { range, improvements, line } = useMemo(() => {
    const range = schoolYearSoFar(DateTime.now(), startMonth);
    const improvements = improvementsIn(answer, mode, range).filter(
      (improvement) => strand === 'All' || improvement.strand === strand,
    );
    return { range, improvements, line: cumulativeLine(countByMonth(improvements, range), range) };
  }, [answer, strand, mode, startMonth]);
  return (
    <>
      <h3>Improvements</h3>
      <SinceStart range={range} />
      {improvements.length === 0 && <NoImprovement whose="Your student does not have" />}
      <div className={chartPanel}>
        <ReportChart label="Improvements so far, by month" height={CHART_HEIGHT} width="94vw" data={line} />
      </div>
      <h3>Missions Improved On</h3>
      <FramedTable heads={['Mission', yearColumnTitle(answer), 'Strand']} widths={['auto', '25%', '25%']}>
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
  const { onSetErrorWithMessage } = useErrorModal();
  const variables = { userId: teacherId, userIds: [studentId] };
  const { data: answer } = useAnswer(improvementSummary, variables, {
    errorKind: (error) => error ?? ErrorKind.TeacherError,
    onFailed: (kind) => onSetErrorWithMessage(FAILED, undefined, kind),
  });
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
