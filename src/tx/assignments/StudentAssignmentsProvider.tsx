import { useApolloClient } from '@apollo/client/react';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ErrorKind } from '../../app/errors';
import { useAnswer } from '../../app/graphql';
import { useLocation } from '../../app/router';
import { missionPage } from '../app/missionPage';
import { PageLink } from '../app/PageLink';
import { LoadingIndicator, StudentAssignmentsContext, TeacherModal } from '../widgets';
import { StudentAssignmentsDialog } from './StudentAssignmentsDialog';
import { readAssignments, studentAssignments } from './studentAssignments';

type DialogProps = {
  teacherId: string;
  classicUserId: string;
  onUnassigned: () => void;
  onClose: () => void;
};

function Dialog({ teacherId, classicUserId, onUnassigned, onClose }: DialogProps) {
  const variables = { teacherId, students: [classicUserId] };
  const { data, error } = useAnswer(studentAssignments, variables, {
    errorKind: (fault) => fault ?? ErrorKind.TeacherError,
  });
  if (error) return null;
  if (!data)
    return (
      <TeacherModal isOpen title={'\u00a0'} onClose={onClose}>
        <LoadingIndicator height={300} />
      </TeacherModal>
    );
  const student = readAssignments(data, classicUserId);
  return (
    <TeacherModal isOpen title={student?.name ?? 'Student'} onClose={onClose}>
      {student ? (
        <StudentAssignmentsDialog
          {...student}
          teacherId={teacherId}
          hrefMissionLink={(assignment) => (
            <PageLink page={missionPage(assignment)} onClick={onClose}>
              {assignment.title}
            </PageLink>
          )}
          onUnassigned={onUnassigned}
          onClose={onClose}
        />
      ) : (
        <p>Error fetching student</p>
      )}
    </TeacherModal>
  );
}

/** Lets every page below open a student's assignments. They belong to the address at which they were asked for. */
export function StudentAssignmentsProvider({
  teacherId,
  children,
}: {
  teacherId: string;
  children: ReactNode;
}) {
  const { pathname, search } = useLocation();
  const [asked, setAsked] = useState<string>();
  const hasChanged = useRef(false);
  const client = useApolloClient();
  function close() {
    setAsked(undefined);
    if (hasChanged.current) client.refetchQueries({ include: 'active' }); // the page behind counts them too
    hasChanged.current = false;
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the browser's Back, to a page or a class, closes them
  useEffect(close, [pathname, search]);
  return (
    <StudentAssignmentsContext.Provider value={setAsked}>
      {asked !== undefined && (
        <Dialog
          teacherId={teacherId}
          classicUserId={asked}
          onUnassigned={() => {
            hasChanged.current = true;
          }}
          onClose={close}
        />
      )}
      {children}
    </StudentAssignmentsContext.Provider>
  );
}
