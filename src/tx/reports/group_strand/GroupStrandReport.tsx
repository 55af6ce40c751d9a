import { useMemo } from 'react';
import { ErrorKind } from '../../../app/errors';
import { useAnswer } from '../../../app/graphql';
import { DocumentTitle } from '../../../app/page_frame';
import { css, cx } from '../../../core_styles/style';
import type { HrefMissionLink } from '../../app/links';
import {
  type CurriculumYear,
  FilterContext,
  type GroupOption,
  groupToAsk,
  type StudentDetails,
  yearToEnum,
} from '../../report_model';
import { attemptOptions, BandSign, bands, ImprovementSelect, useImprovement } from '../../results';
import { colours, hidden } from '../../theme';
import {
  AssignmentIcons,
  ClassSelect,
  FilterCard,
  type HrefStudentLink,
  LabeledIcon,
  Legend,
  LoadingIndicator,
  Tick,
  usePaginateData,
} from '../../widgets';
import { headline } from '../headline';
import { NoMissions, NoStudentsPanel, SelectFiltersPanel } from '../panels';
import { StrandAndYear } from '../StrandAndYear';
import { gridStyle } from './gridStyle';
import { MissionCategory, StudentHeads } from './StrandGrid';
import { groupMissions, groupResults, missionsByCategory, readStandings, type Standings } from './standings';

const STUDENTS_ON_PAGE = 22;

const key = css({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: '16px 24px',
  marginBottom: 16,
});
const legend = css({
  display: 'inline-grid',
  gridTemplateColumns: 'repeat(4, auto)',
  gap: '0 24px',
  whiteSpace: 'nowrap',
  '& > :nth-child(5)': { gridColumn: 2 },
  '& > *': { height: 32, lineHeight: '32px' },
});
const tick = css({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  color: colours.blackFont,
  cursor: 'pointer',
  '& input': { width: 18, height: 18, margin: 0, accentColor: colours.blueFont },
});
const which = css({ display: 'flex', alignItems: 'baseline', gap: 8 });
const attempt = css({ width: 'auto' });

const StatusLegend = () => (
  <Legend className={legend}>
    {bands.toReversed().map(({ name, status }) => (
      <LabeledIcon key={name} label={name}>
        <BandSign status={status} size={24} isNamed />
      </LabeledIcon>
    ))}
    <LabeledIcon label="Teacher Assigned">
      <AssignmentIcons.TeacherAssigned />
    </LabeledIcon>
    <LabeledIcon label="Scheduled">
      <AssignmentIcons.TeacherScheduled />
    </LabeledIcon>
    <LabeledIcon label="In Learning Sequence">
      <AssignmentIcons.InLearningSequence />
    </LabeledIcon>
  </Legend>
);

/** What was there stays on show while something new is on its way. */
const settings = { errorKind: ErrorKind.ReportError, keepsLast: true };
const noStandings: Standings = new Map();

function useStrandGrid(groupId: string, isEmpty: boolean, strand?: string, year?: CurriculumYear) {
  const missions = useAnswer(missionsByCategory, year && { year, strand }, {
    ...settings,
    read: groupMissions,
  });
  const variables = useMemo(
    () => ({
      missionIds: (missions.data ?? []).flatMap((category) => category.missions.map(({ id }) => id)),
      groupId: groupToAsk(groupId),
    }),
    [missions.data, groupId],
  );
  const isNothing = isEmpty || variables.missionIds.length === 0;
  const results = useAnswer(groupResults, isNothing ? undefined : variables, {
    ...settings,
    read: readStandings,
  });
  return {
    categories: missions.data,
    standings: results.data ?? noStandings,
    isLoading: missions.isLoading || results.isLoading,
  };
}

type Props = {
  students: StudentDetails[];
  groups: GroupOption[];
  groupId: string;
  year?: string;
  selectedStrand?: string;
  showAssignment: boolean;
  onSelectGroup: (groupId: string) => void;
  onSelectStrand: (strand: string) => void;
  onSelectYear: (year: string) => void;
  /** "show" or "hide". */
  onShowAssignment: (text: string) => void;
  hrefMissionLink: HrefMissionLink;
  hrefStudentLink: HrefStudentLink;
};

/** A class at every mission of a strand: whole columns and rows tell who needs help, and what to teach again. */
export function GroupStrandReport(props: Props) {
  const { students, groups, groupId, selectedStrand: strand, showAssignment, hrefMissionLink } = props;
  gridStyle.useGlobal();
  const filters = FilterContext.use();
  const yearLabel = filters.getOptionalStrandYear(strand, props.year);
  const [mode, setMode] = useImprovement();
  const { categories, standings, isLoading } = useStrandGrid(
    groupId,
    students.length === 0,
    strand,
    yearToEnum(yearLabel),
  );
  const { items, ...pages } = usePaginateData(students, groupId, STUDENTS_ON_PAGE);

  const waiting = () => {
    if (filters.isLoading) return <LoadingIndicator height={400} />;
    if (yearLabel === undefined) return <SelectFiltersPanel strand={strand} year={yearLabel} />;
    if (!categories) return <LoadingIndicator height={400} />;
    return categories.length === 0 && <NoMissions />;
  };
  return (
    <DocumentTitle title="Group Strand - Teaching - Quorvel">
      <FilterCard>
        <ClassSelect everybody="All Classes" groups={groups} value={groupId} onSelect={props.onSelectGroup} />
        <StrandAndYear
          strand={strand}
          year={props.year}
          onSelectStrand={props.onSelectStrand}
          onSelectYear={props.onSelectYear}
        />
      </FilterCard>
      <div className={key}>
        <StatusLegend />
        <Tick
          className={tick}
          isTicked={showAssignment}
          onChange={() => props.onShowAssignment(showAssignment ? 'hide' : 'show')}
        >
          Show Assignment Data
        </Tick>
      </div>
      <h2 className={which}>
        Missions:
        <ImprovementSelect
          className={cx(headline, attempt)}
          items={attemptOptions}
          mode={mode}
          onChange={setMode}
        />
      </h2>
      {students.length === 0 ? (
        <NoStudentsPanel />
      ) : (
        <>
          <table className="StrandGrid">
            <caption className={hidden}>Missions by student</caption>
            <StudentHeads students={items} pages={pages} hrefStudentLink={props.hrefStudentLink} />
            {categories?.map((category, place) => (
              <MissionCategory
                // biome-ignore lint/suspicious/noArrayIndexKey: a title may come twice
                key={place}
                category={category}
                students={items}
                standings={standings}
                mode={mode}
                showAssignment={showAssignment}
                isLoading={isLoading}
                hrefMissionLink={hrefMissionLink}
              />
            ))}
          </table>
          {waiting()}
        </>
      )}
    </DocumentTitle>
  );
}
