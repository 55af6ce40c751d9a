import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { ErrorKind } from '../../../app/errors';
import { useAnswer } from '../../../app/graphql';
import { css } from '../../../core_styles/style';
import type { HrefMissionLink } from '../../app/links';
import {
  type DateRange,
  FilterContext,
  type GroupOption,
  groupToAsk,
  strandName,
  toIsoRange,
} from '../../report_model';
import { ReportChart } from '../../report_model/ReportChart';
import { figures } from '../../theme';
import { ClassSelect, FilterCard, type HrefStudentLink, LoadingIndicator } from '../../widgets';
import {
  type ClassAnswer,
  classImprovements,
  cumulativeLine,
  missionsImproved,
  schoolYearSoFar,
  splitIntoMonths,
  studentsImproved,
  yearColumnTitle,
} from './improvement';
import { MissionYear } from './MissionYear';
import { CHART_HEIGHT, chartPanel, FramedTable, NoImprovement, SinceStart } from './parts';

/**
 * One below the other where both have no room, on any paper. No grid: Firefox would leave half of the first sheet white and
 * cut through the rows of the others.
 */
const columns = css({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '30px 2%',
  alignItems: 'start',
  '& > :first-of-type': { flex: '58 1 510px' },
  '& > :last-of-type': { flex: '40 1 352px' },
});

const options = {
  plugins: { title: { display: true, text: ['Cumulative Student Improvement Report', '(Best Attempt)'] } },
};

type Links = { hrefMissionLink: HrefMissionLink; hrefStudentLink: HrefStudentLink };

type ResultsProps = Links & { answer: ClassAnswer; range: DateRange };

function Results({ answer, range, hrefMissionLink, hrefStudentLink }: ResultsProps) {
  const { line, missions, students } = useMemo(
    () => ({
      line: cumulativeLine(answer.teacherDashboardImprovements.numImproved, range),
      missions: missionsImproved(answer),
      students: studentsImproved(answer),
    }),
    [answer, range],
  );
  const year = yearColumnTitle(answer);
  return (
    <>
      {students.length === 0 && <NoImprovement whose="None of your students have" />}
      <SinceStart range={range} />
      <div className={chartPanel}>
        <ReportChart
          label="Improvements so far, by month"
          height={CHART_HEIGHT}
          width="94vw"
          data={line}
          options={options}
        />
      </div>
      <div className={columns}>
        <section>
          <h3>Missions Students Improved On</h3>
          <FramedTable
            heads={['Mission', year, 'Strand', '# of Students Improved']}
            widths={['auto', '17%', '22%', '172px']}
          >
            {missions.map((mission) => (
              <tr key={mission.missionRefId}>
                <th scope="row">{hrefMissionLink(mission, mission.title)}</th>
                <td>
                  <MissionYear {...mission} />
                </td>
                <td>{strandName(mission.strand)}</td>
                <td className={figures}>{mission.numStudents}</td>
              </tr>
            ))}
          </FramedTable>
        </section>
        <section>
          <h3>Students Who Improved</h3>
          <FramedTable heads={['Student', year, '# of Missions Improved']} widths={['auto', '25%', '176px']}>
            {students.map((student) => (
              <tr key={student.classicUserId}>
                <th scope="row">{hrefStudentLink(student, student.name)}</th>
                <td>{student.schoolYear}</td>
                <td className={figures}>{student.numberOfMissions}</td>
              </tr>
            ))}
          </FramedTable>
        </section>
      </div>
    </>
  );
}

type Props = Links & {
  teacherId: string;
  groups: GroupOption[];
  selectedGroup?: string;
  onSelectGroup: (groupId: string) => void;
};

/** What the students of a class have done better than at first, since the school year began. */
export function GroupImprovementReport(props: Props) {
  const { teacherId, groups, selectedGroup, onSelectGroup, ...links } = props;
  const { isLoading, schoolYearCommencesMonth: startMonth } = FilterContext.use();
  const range = useMemo(() => schoolYearSoFar(DateTime.now(), startMonth), [startMonth]);
  const variables = useMemo(
    () => ({
      userId: teacherId,
      groupId: groupToAsk(selectedGroup),
      dateRanges: splitIntoMonths(range).map(toIsoRange),
    }),
    [teacherId, selectedGroup, range],
  );
  const { data: answer } = useAnswer(classImprovements, isLoading ? undefined : variables, {
    errorKind: ErrorKind.TeacherError,
  });
  return (
    <>
      <FilterCard>
        <ClassSelect
          everybody="All Classes / Groups"
          groups={groups}
          value={selectedGroup}
          onSelect={onSelectGroup}
        />
      </FilterCard>
      {answer ? <Results answer={answer} range={range} {...links} /> : <LoadingIndicator height={400} />}
    </>
  );
}
