import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { ErrorKind } from '../../../app/errors';
import { ok, QueryHook } from '../../../app/graphql';
import { css } from '../../../core_styles/style';
import type { HrefMissionLink } from '../../app/links';
import { FilterContext, type GroupOption, type StudentDetails, strandName } from '../../report_model';
import { ReportChart } from '../../report_model/ReportChart';
import { figures } from '../../theme';
import { ClassSelect, FilterCard, type HrefStudentLink, LoadingIndicator } from '../../widgets';
import {
  type Answer,
  cumulativeLine,
  improvementSummary,
  improvementsIn,
  missionsImproved,
  schoolYearSoFar,
  studentsImproved,
  yearColumnTitle,
} from './improvement';
import { MissionYear } from './MissionYear';
import { CHART_HEIGHT, chartPanel, FramedTable, NoImprovement } from './parts';

const columns = css({
  display: 'grid',
  gridTemplateColumns: '49% 49%',
  justifyContent: 'space-between',
  alignItems: 'start',
  // both heads are as high as the one that breaks, and the rows stand in line
  '&& thead th': { height: 48 },
});

const nothingYet = (): Answer | undefined => undefined;
const onData = (answer: Answer) => ok<Answer | undefined>(answer);
const onError = () => ErrorKind.TeacherError;
const options = {
  plugins: { title: { display: true, text: ['Cumulative Student Improvement Report', '(Best Attempt)'] } },
};

type Links = { hrefMissionLink: HrefMissionLink; hrefStudentLink: HrefStudentLink };

function Results({ answer, hrefMissionLink, hrefStudentLink }: Links & { answer: Answer }) {
  const { schoolYearCommencesMonth: startMonth } = FilterContext.use();
  const { line, missions, students } = useMemo(() => {
    const range = schoolYearSoFar(DateTime.now(), startMonth);
    const improvements = improvementsIn(answer, 'FirstVsBest', range);
    return {
      line: cumulativeLine(improvements, range),
      missions: missionsImproved(improvements),
      students: studentsImproved(answer, improvements),
    };
  }, [answer, startMonth]);
  const year = yearColumnTitle(answer);
  return (
    <>
      {students.length === 0 && <NoImprovement whose="None of your students have" />}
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
          <FramedTable heads={['Mission', year, 'Strand', '# of Students Improved']}>
            {missions.map((mission) => (
              <tr key={mission.missionRefId}>
                <th scope="row">{hrefMissionLink(mission, mission.title)}</th>
                <td>
                  <MissionYear {...mission} />
                </td>
                <td>{strandName(mission.strand)}</td>
                <td className={figures}>{mission.students.size}</td>
              </tr>
            ))}
          </FramedTable>
        </section>
        <section>
          <h3>Students Who Improved</h3>
          <FramedTable heads={['Student', year, '# of Missions Improved']}>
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
  students: StudentDetails[];
  groups: GroupOption[];
  selectedGroup?: string;
  onSelectGroup: (groupId: string) => void;
};

/** What the students of a class have done better than at first, since the school year began. */
export function GroupImprovementReport(props: Props) {
  const { teacherId, students, groups, selectedGroup, onSelectGroup, ...links } = props;
  const { isLoading } = FilterContext.use();
  const variables = { userId: teacherId, userIds: students.map(({ userId }) => userId) };
  const answer = QueryHook.useWithError(
    nothingYet,
    nothingYet,
    onData,
    onError,
    variables,
    improvementSummary,
  );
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
      {answer && !isLoading ? <Results answer={answer} {...links} /> : <LoadingIndicator height={400} />}
    </>
  );
}
