import { useApolloClient } from '@apollo/client/react';
import { type ReactNode, useCallback, useRef, useState } from 'react';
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

/** Lets every page below open a student's assignments. They belong to the page on which they were asked for. */
export function StudentAssignmentsProvider({
  teacherId,
  children,
}: {
  teacherId: string;
  children: ReactNode;
}) {
  const { pathname } = useLocation();
  const [asked, setAsked] = useState<{ classicUserId: string; pathname: string }>();
  const open = useCallback((classicUserId: string) => setAsked({ classicUserId, pathname }), [pathname]);
  const hasChanged = useRef(false);
  const client = useApolloClient();
  function close() {
    setAsked(undefined);
    if (hasChanged.current) client.refetchQueries({ include: 'active' }); // the page behind counts them too
    hasChanged.current = false;
  }
  return (
    <StudentAssignmentsContext.Provider value={open}>
      {asked?.pathname === pathname && (
        <Dialog
          teacherId={teacherId}
          classicUserId={asked.classicUserId}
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
