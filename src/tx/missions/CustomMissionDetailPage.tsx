import { ErrorKind } from '../../app/errors';
import { type DataOf, fail, ok, QueryHook } from '../../app/graphql';
import type { ClassChoice } from '../app/links';
import { MissionAssignmentDetail } from '../assignments/MissionAssignmentDetail';
import { convertMissionTemplate, type TeacherMission } from '../report_model';
import type { HrefStudentLink } from '../widgets';
import { customMission, customMissionRequests } from './customMission';

type Mission = TeacherMission | undefined;
const nothingYet = (): Mission => undefined;
const onError = () => ErrorKind.CustomMissionAssignmentTeacherError;

type Props = ClassChoice & {
  userId: string;
  customAssignmentRef: string;
  customMissionTemplateId: string;
  customWordListId: string;
  hrefStudentLink: HrefStudentLink;
};

/** A word list as a mission, and the students to give it to. */
export default function CustomMissionDetailPage({
  userId,
  customAssignmentRef,
  customMissionTemplateId,
  customWordListId,
  ...props
}: Props) {
  const parts = { customAssignmentRef, customMissionTemplateId, customWordListId };
  const onData = ({ customMissionTemplate, findCustomWordList }: DataOf<typeof customMission>) =>
    findCustomWordList
      ? ok<Mission>({
          ...convertMissionTemplate(customMissionTemplate, findCustomWordList.id),
          id: customAssignmentRef,
          name: findCustomWordList.name,
        })
      : fail(ErrorKind.CustomMissionAssignmentNotFoundTeacherError);
  const variables = { missionId: customMissionTemplateId, contentId: customWordListId };
  const mission = QueryHook.useWithError(nothingYet, nothingYet, onData, onError, variables, customMission);
  return (
    <MissionAssignmentDetail
      {...props}
      teacherId={userId}
      mission={mission}
      requestsFor={(loaded) => customMissionRequests(userId, parts, loaded)}
    />
  );
}
