import { ErrorKind } from '../../app/errors';
import { useAnswer } from '../../app/graphql';
import type { ClassChoice } from '../app/links';
import { MissionAssignmentDetail } from '../assignments/MissionAssignmentDetail';
import { missionRequests } from '../assignments/sending';
import { makeMission } from '../report_model';
import type { HrefStudentLink } from '../widgets';
import { missionById } from './missionQuery';

type Props = ClassChoice & { userId: string; missionId: string; hrefStudentLink: HrefStudentLink };

/** One mission of the curriculum: what it holds, how the students did, and who should have it. */
export default function MissionDetailPage({ userId, missionId, ...props }: Props) {
  const { data: mission } = useAnswer(
    missionById,
    { id: missionId },
    {
      read: ({ mission }) => makeMission(mission),
      errorKind: ErrorKind.TeacherError,
    },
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
