import Button from '@mui/material/Button';
import { css } from '../../../core_styles/style';
import type { HrefMissionLink } from '../../app/links';
import { strandName } from '../../report_model';
import { BandsLegend } from '../../results';
import { colours, smallText } from '../../theme';
import { FilterCard, LoadingIndicator } from '../../widgets';
import { StrandSelect } from '../StrandSelect';
import { CompletedMissionList } from './CompletedMissionList';
import { useCompletedMissions } from './useCompletedMissions';

const legend = css({
  display: 'flex',
  alignItems: 'center',
  marginBottom: 16,
  color: colours.blackFont,
  '& p': { marginRight: 'auto' },
});
const more = css({ display: 'flex', justifyContent: 'center', marginTop: 24 });

type ListProps = {
  teacherId: string;
  classicUserId: string;
  strand: string;
  hrefMissionLink: HrefMissionLink;
};

function Missions({ teacherId, classicUserId, strand, hrefMissionLink }: ListProps) {
  const { missions, isLoading, isAtEnd, showMore } = useCompletedMissions(teacherId, classicUserId, strand);
  const next = () => {
    if (isLoading) return <LoadingIndicator />;
    if (!isAtEnd)
      return (
        <Button variant="contained" onClick={showMore}>
          Load More Missions
        </Button>
      );
    return missions.length > 0 && <p>No more records</p>;
  };
  return (
    <>
      {missions.length === 0 && !isLoading && (
        <p>This student has not completed any missions{strand !== 'All' && ` in ${strandName(strand)}`}</p>
      )}
      <CompletedMissionList missions={missions} hrefMissionLink={hrefMissionLink} />
      <div className={more}>{next()}</div>
    </>
  );
}

type Props = ListProps & { onSelectStrand: (strand: string) => void };

/** What a student has completed, the latest first. */
export function StudentActivityReport({ onSelectStrand, ...list }: Props) {
  return (
    <>
      <FilterCard>
        <StrandSelect strand={list.strand} onSelectStrand={onSelectStrand} />
      </FilterCard>
      <div className={legend}>
        <p className={smallText}>All missions completed so far, the latest first</p>
        <BandsLegend />
      </div>
      <Missions key={`${list.classicUserId} ${list.strand}`} {...list} />
    </>
  );
}
