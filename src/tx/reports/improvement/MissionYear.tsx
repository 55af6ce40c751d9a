import { g } from '../../../app/graphql';
import {
  type CustomInfo,
  curriculumYears,
  FilterContext,
  useCachedQuery,
  yearEnumToString,
} from '../../report_model';

export const missionYear = g.query(
  'quenmoorMission',
  { id: 'ID!' },
  {
    mission: g.field(
      'id: $id',
      g.object('Quenmoor_Mission', { yearLevel: g.maybe(g.oneOf('Quenmoor_YearLevel', curriculumYears)) }),
      'Quenmoor_mission',
    ),
  },
);

/** What the school calls the year of a curriculum mission. */
function CurriculumYear({ missionId }: { missionId: string }) {
  const { isLoading: isWaiting, years } = FilterContext.use();
  const { isLoading, data } = useCachedQuery(missionYear, { id: missionId });
  if (isLoading || isWaiting) return null;
  const year = data?.mission.yearLevel;
  return years.find(([label]) => year && label === yearEnumToString(year))?.[1] ?? 'Year data unavailable';
}

type Props = { missionRefId: string; customInfo: CustomInfo | null };

export const MissionYear = ({ missionRefId, customInfo }: Props) =>
  customInfo ? 'Custom mission' : <CurriculumYear missionId={missionRefId} />;
