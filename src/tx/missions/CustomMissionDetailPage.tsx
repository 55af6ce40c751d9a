import { ErrorKind } from '../../app/errors';
import { type DataOf, fail, ok, QueryHook } from '../../app/graphql';
import { DocumentTitle } from '../../sx/navigation';
import type { TeacherPageProps } from '../app/pageProps';
import { MissionAssignmentDetail } from '../assignments/MissionAssignmentDetail';
import { convertMissionTemplate, type TeacherMission } from '../report_model';
import { LoadingIndicator } from '../widgets';
import { customMission, customMissionRequests } from './customMission';

type Mission = TeacherMission | undefined;
const nothingYet = (): Mission => undefined;
const onError = () => ErrorKind.CustomMissionAssignmentTeacherError;

/** A word list as a mission, and the students to give it to. */
export default function CustomMissionDetailPage({
  userId,
  hrefStudentLink,
  ...parts
}: TeacherPageProps['CustomMissionDetail']) {
  const { customAssignmentRef, customMissionTemplateId, customWordListId } = parts;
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
    <DocumentTitle title="Assign Missions Detail - Teaching - Quorvel">
      {mission ? (
        <MissionAssignmentDetail
          teacherId={userId}
          mission={mission}
          hrefStudentLink={hrefStudentLink}
          requests={customMissionRequests(userId, parts, mission)}
        />
      ) : (
        <LoadingIndicator height={600} />
      )}
    </DocumentTitle>
  );
}
