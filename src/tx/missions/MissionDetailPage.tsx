import { ErrorKind } from '../../app/errors';
import { type DataOf, ok, QueryHook } from '../../app/graphql';
import type { TeacherPageProps } from '../app/pageProps';
import { MissionAssignmentDetail } from '../assignments/MissionAssignmentDetail';
import { missionRequests } from '../assignments/sending';
import { makeMission, type TeacherMission } from '../report_model';
import { missionById } from './missionQuery';

type Mission = TeacherMission | undefined;
const nothingYet = (): Mission => undefined;
const onData = ({ mission }: DataOf<typeof missionById>) => ok<Mission>(makeMission(mission));
const onError = () => ErrorKind.TeacherError;

/** One mission of the curriculum: what it holds, how the students did, and who should have it. */
export default function MissionDetailPage({
  userId,
  missionId,
  ...props
}: TeacherPageProps['MissionDetail']) {
  const mission = QueryHook.useWithError(
    nothingYet,
    nothingYet,
    onData,
    onError,
    { id: missionId },
    missionById,
  );
  return (
    <MissionAssignmentDetail
      {...props}
      teacherId={userId}
      mission={mission}
      requestsFor={() => missionRequests(userId, missionId)}
    />
  );
}
