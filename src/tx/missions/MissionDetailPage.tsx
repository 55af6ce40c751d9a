import { ErrorKind } from '../../app/errors';
import { type DataOf, ok, QueryHook } from '../../app/graphql';
import type { ClassChoice } from '../app/links';
import { MissionAssignmentDetail } from '../assignments/MissionAssignmentDetail';
import { missionRequests } from '../assignments/sending';
import { makeMission, type TeacherMission } from '../report_model';
import type { HrefStudentLink } from '../widgets';
import { missionById } from './missionQuery';

type Mission = TeacherMission | undefined;
const nothingYet = (): Mission => undefined;
const onData = ({ mission }: DataOf<typeof missionById>) => ok<Mission>(makeMission(mission));
const onError = () => ErrorKind.TeacherError;

type Props = ClassChoice & { userId: string; missionId: string; hrefStudentLink: HrefStudentLink };

/** One mission of the curriculum: what it holds, how the students did, and who should have it. */
export default function MissionDetailPage({ userId, missionId, ...props }: Props) {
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
