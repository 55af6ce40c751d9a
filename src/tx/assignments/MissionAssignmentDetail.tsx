import Button from '@mui/material/Button';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { ErrorKind } from '../../app/errors';
import { useAnswer } from '../../app/graphql';
import { DocumentTitle } from '../../app/page_frame';
import { css } from '../../core_styles/style';
import type { ClassChoice } from '../app/links';
import {
  ALL_STUDENTS,
  type Classes,
  type OpenMission,
  studentInGroup,
  type TeacherMission,
  useClasses,
} from '../report_model';
import { BARS_HEIGHT, colours } from '../theme';
import {
  AssignmentIcons,
  ClassSelect,
  CountChip,
  type HrefStudentLink,
  LabeledIcon,
  Legend,
  LoadingIndicator,
} from '../widgets';
import { AssignDialog } from './AssignDialog';
import { AssignmentTable, TOOLBAR_HEIGHT } from './AssignmentTable';
import { type AssignmentSummary, missionResults, toSummaries, withMission } from './rosterQuery';
import { type Selection, toggle, toggleAll } from './selection';
import { type Requests, type Schedule, toDates } from './sending';
import { MissionPreviewCard } from './TeacherMissionCard';
import { UnassignDialog } from './UnassignDialog';

const legend = css({ margin: '16px 0 8px' });
/** Count and buttons stay in sight however far down the last student stands. */
const toolbar = css({
  position: 'sticky',
  zIndex: 1,
  top: BARS_HEIGHT,
  display: 'flex',
  alignItems: 'center',
  gap: 16,
  height: TOOLBAR_HEIGHT,
  margin: '0 -8px',
  padding: '0 8px',
  background: 'white',
  color: colours.blackFont,
  '&&:focus-visible': { outlineOffset: -3 }, // what lies above and below would cover the mark
  '@media print': { position: 'static' }, // on paper it would cover a student
});
const groupFilter = css({ width: 260, marginLeft: 'auto' });

/** What the teacher has changed since the results came: the mission given, or undefined where it was taken. */
type Changes = ReadonlyMap<string, Partial<OpenMission> | undefined>;

const countInSequence = (summaries: readonly AssignmentSummary[], selection: Selection) =>
  summaries.filter(({ student, openMission }) => openMission?.autoAssigned && selection.has(student.userId))
    .length;

type Props = ClassChoice & {
  teacherId: string;
  mission: TeacherMission;
  hrefStudentLink: HrefStudentLink;
  requests: Requests;
};

function Roster({ students, groups, mission, hrefStudentLink, requests, ...choice }: Classes & Props) {
  const { selectedGroup: groupId = ALL_STUDENTS, onSelectGroup } = choice;
  const { data, isLoading, error } = useAnswer(
    missionResults,
    { missionId: mission.id },
    { errorKind: ErrorKind.TeacherError },
  );
  const reports = data?.studentMissionsReports;
  const [selection, setSelection] = useState<Selection>(new Set());
  const [changes, setChanges] = useState<Changes>(new Map());
  const isFresh = !isLoading && !error;
  useEffect(() => {
    if (isFresh) setChanges(new Map()); // a newer answer knows of them, and of what was taken elsewhere
  }, [isFresh]);
  const [showSchedule, setShowSchedule] = useState(false);
  /** It stays with the students for whom it was opened: an earlier one may end its sending behind it, and untick them. */
  const [dialog, setDialog] = useState<{ action: keyof Requests; userIds: string[] }>();
  const close = () => setDialog(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the browser's Back, which leads to another class, closes it
  useEffect(close, [groupId]);

  const loaded = useMemo(() => reports && toSummaries(students, reports), [students, reports]);
  const summaries = useMemo(
    () =>
      loaded?.map((summary) => {
        const { userId } = summary.student;
        return changes.has(userId) ? withMission(summary, changes.get(userId)) : summary;
      }),
    [loaded, changes],
  );
  const onSelectStudent = useCallback((userId: string) => setSelection((now) => toggle(now, userId)), []);

  const userIds = dialog?.userIds ?? [...selection];
  const unseenCount = students.filter(
    (student) => selection.has(student.userId) && !studentInGroup(student, groupId),
  ).length;
  const tools = useRef<HTMLDivElement>(null);
  const isDone = dialog !== undefined && selection.size === 0;
  useEffect(() => {
    if (!isDone) return;
    // The button that opened the dialog is grey when it closes: whoever works by keyboard goes on beside it.
    return () => tools.current?.focus();
  }, [isDone]);
  /** The dialog tells of its success itself, and stays; the list behind it follows at once. */
  const onChanged = (given?: Partial<OpenMission>) => {
    setChanges((now) => new Map([...now, ...userIds.map((userId) => [userId, given] as const)]));
    setSelection(new Set());
  };
  const onAssigned = (schedule: Schedule) => {
    const { scheduleAt = null, expireAt = null } = toDates(schedule);
    onChanged({ teacherAssignmentId: 'new', scheduleAt, expireAt });
  };
  const isIdle = selection.size === 0 || dialog !== undefined;
  return (
    <>
      <div ref={tools} className={toolbar} tabIndex={-1}>
        <b>Selected Students</b>
        <CountChip count={selection.size} />
        {unseenCount > 0 && `${unseenCount} of them not shown`}
        <Button
          variant="contained"
          disabled={isIdle || mission.activities.length === 0}
          onClick={() => setDialog({ action: 'assign', userIds })}
        >
          Assign
        </Button>
        <Button
          variant="contained"
          disabled={isIdle}
          onClick={() => setDialog({ action: 'unassign', userIds })}
        >
          Unassign
        </Button>
        <ClassSelect
          className={groupFilter}
          everybody="All Students"
          groups={groups}
          value={groupId}
          disabled={groups.length === 0}
          onSelect={onSelectGroup}
        />
      </div>
      <AssignDialog
        isOpen={dialog?.action === 'assign'}
        missionName={mission.name}
        userIds={userIds}
        request={requests.assign}
        onSuccess={onAssigned}
        onClose={close}
      />
      <UnassignDialog
        isOpen={dialog?.action === 'unassign'}
        missionId={mission.id}
        missionName={mission.name}
        userIds={userIds}
        inSequence={countInSequence(summaries ?? [], new Set(userIds))}
        request={requests.unassign}
        onSuccess={() => onChanged()}
        onClose={close}
      />
      {summaries ? (
        <AssignmentTable
          summaries={summaries}
          groupId={groupId}
          selection={selection}
          showSchedule={showSchedule}
          onToggleShowSchedule={() => setShowSchedule(!showSchedule)}
          onHeaderCheckbox={(listed) => setSelection((now) => toggleAll(now, listed))}
          onSelectStudent={onSelectStudent}
          hrefStudentLink={hrefStudentLink}
        />
      ) : (
        <LoadingIndicator height={600} />
      )}
    </>
  );
}

type PageProps = Omit<Props, 'mission' | 'requests'> & {
  /** Missing until it has come. */
  mission?: TeacherMission;
  requestsFor: (mission: TeacherMission) => Requests;
};

/** A mission, and all students to give it to or take it from. The page decides how that is sent. */
export function MissionAssignmentDetail({ mission, requestsFor, ...props }: PageProps) {
  const { data: classes } = useClasses(props.teacherId, ErrorKind.TeacherError);
  return (
    <DocumentTitle title="Assign Missions Detail - Teaching - Quorvel">
      {mission && (
        <>
          <MissionPreviewCard mission={mission} />
          <Legend className={legend}>
            <LabeledIcon label="Teacher Assigned">
              <AssignmentIcons.TeacherAssigned />
            </LabeledIcon>
            <LabeledIcon label="Scheduled">
              <AssignmentIcons.Calendar />
            </LabeledIcon>
            <LabeledIcon label="In Learning Sequence">
              <AssignmentIcons.InLearningSequence />
            </LabeledIcon>
          </Legend>
        </>
      )}
      {mission && classes ? (
        <Roster {...classes} {...props} mission={mission} requests={requestsFor(mission)} />
      ) : (
        <LoadingIndicator height={600} />
      )}
    </DocumentTitle>
  );
}
