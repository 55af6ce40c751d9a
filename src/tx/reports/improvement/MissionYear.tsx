import { useAnswer } from '../../../app/graphql';
import { type CustomInfo, FilterContext, yearEnumToString } from '../../report_model';
import { missionYear } from './improvement';

/** What the school calls the year of a curriculum mission. */
function CurriculumYear({ missionId }: { missionId: string }) {
  const { isLoading: isWaiting, years } = FilterContext.use();
  const { data, error } = useAnswer(missionYear, { id: missionId }, { isCached: true });
  if ((!data && !error) || isWaiting) return null;
  const year = data?.mission.yearLevel;
  return years.find(([label]) => year && label === yearEnumToString(year))?.[1] ?? 'Year data unavailable';
}

type Props = { missionRefId: string; customInfo: CustomInfo | null };

export const MissionYear = ({ missionRefId, customInfo }: Props) =>
  customInfo ? 'Custom mission' : <CurriculumYear missionId={missionRefId} />;
