import { ErrorKind } from '../../app/errors';
import { useAnswer } from '../../app/graphql';
import { DocumentTitle } from '../../app/page_frame';
import { css } from '../../core_styles/style';
import { CURRICULUM_OUTCOMES_URL } from '../../settings';
import { type CurriculumYear, FilterContext, makeMission, yearToEnum } from '../report_model';
import { colours, hidden } from '../theme';
import { FilterCard, LabeledSelect, LoadingIndicator, Prompt, StrandChip } from '../widgets';
import { missionsOfYear } from './browseQuery';

const find = css({ marginBottom: 16 });
/** Names and strands stand under their filters. */
const list = css({
  margin: 0,
  padding: 0,
  listStyle: 'none',
  '& li': {
    display: 'grid',
    gridTemplateColumns: '260px auto',
    columnGap: 32,
    alignItems: 'center',
    justifyItems: 'start',
    minHeight: 48,
    padding: '4px 24px',
    borderBottom: `1px dotted ${colours.borderBlue}`,
  },
  '& li:hover': { background: '#f5fbfd' },
});

type Props = {
  selectedYear?: string;
  selectedStrand: string;
  onSelectYear: (year: string) => void;
  onSelectStrand: (strand: string) => void;
  /** The mission's page, for a link and for a double click beside it. */
  hrefMission: (missionId: string) => string;
  visitMission: (missionId: string) => void;
};
type ResultsProps = Pick<Props, 'hrefMission' | 'visitMission'> & { year: CurriculumYear; strand?: string };

function Results({ year, strand, hrefMission, visitMission }: ResultsProps) {
  const { data: missions } = useAnswer(
    missionsOfYear,
    { year, strand },
    {
      read: ({ missions: found }) => found.map(makeMission),
      errorKind: ErrorKind.TeacherError,
    },
  );
  if (!missions) return <LoadingIndicator />;
  if (missions.length === 0) return <p>No mission data</p>;
  return (
    <ul className={list}>
      {missions.map(({ id, name, strand: own }) => (
        <li key={id} onDoubleClick={() => visitMission(id)}>
          <a href={hrefMission(id)}>{name}</a>
          <StrandChip>{own}</StrandChip>
        </li>
      ))}
    </ul>
  );
}

/** What do I give them next? The missions of a year, each with a link to the page where it is assigned. */
export default function BrowseMissionsPage(props: Props) {
  const { selectedYear, selectedStrand, onSelectYear, onSelectStrand, hrefMission, visitMission } = props;
  const { years, getStrandOptionsByYear } = FilterContext.use();
  const year = yearToEnum(selectedYear);
  return (
    <DocumentTitle title="Assign Missions - Teaching - Quorvel">
      <h1 className={hidden}>Assign Missions</h1>
      {CURRICULUM_OUTCOMES_URL && (
        <p className={find}>
          Find missions by{' '}
          <a href={CURRICULUM_OUTCOMES_URL} target="_blank" rel="noreferrer">
            curriculum/standard outcomes
          </a>
        </p>
      )}
      <FilterCard>
        <LabeledSelect
          labelAsPlaceholder
          label="Select Year"
          items={years}
          value={selectedYear}
          disabled={years.length === 0}
          onSelect={onSelectYear}
        />
        <LabeledSelect
          labelAsPlaceholder
          label="Select Strand"
          items={getStrandOptionsByYear(selectedYear)}
          value={year && selectedStrand}
          disabled={!year}
          onSelect={onSelectStrand}
        />
      </FilterCard>
      {year ? (
        <Results
          year={year}
          strand={selectedStrand === 'All' ? undefined : selectedStrand}
          hrefMission={hrefMission}
          visitMission={visitMission}
        />
      ) : (
        <Prompt picture="selectStrand" title="What will your students learn next?">
          Select a year above to see its missions.
        </Prompt>
      )}
    </DocumentTitle>
  );
}
