import { ErrorKind } from '../../app/errors';
import { type Failed, fail, useAnswer } from '../../app/graphql';
import type { ClassChoice } from '../app/links';
import { MissionAssignmentDetail } from '../assignments/MissionAssignmentDetail';
import { convertMissionTemplate, type TeacherMission } from '../report_model';
import type { HrefStudentLink } from '../widgets';
import { customMission, customMissionRequests } from './customMission';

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
  const variables = { missionId: customMissionTemplateId, contentId: customWordListId };
  const { data: mission } = useAnswer(customMission, variables, {
    read: ({ customMissionTemplate, findCustomWordList: list }): TeacherMission | Failed<ErrorKind> =>
      list
        ? {
            ...convertMissionTemplate(customMissionTemplate, list.id),
            id: customAssignmentRef,
            name: list.name,
          }
        : fail(ErrorKind.CustomMissionAssignmentNotFoundTeacherError),
    errorKind: ErrorKind.CustomMissionAssignmentTeacherError,
  });
  return (
    <MissionAssignmentDetail
      {...props}
      teacherId={userId}
      mission={mission}
      requestsFor={(loaded) => customMissionRequests(userId, parts, loaded)}
    />
  );
}
