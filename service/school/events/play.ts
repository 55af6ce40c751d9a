/** Events of activities: questions, their answers and the ends of attempts. */
import { chestOf } from '../chests';
import { isActivityDone } from '../marks';
import { findActivity, findOwnActivity, newAttempt } from '../missions';
import { notAllowed, Refusal } from '../refusal';
import type { School } from '../school';
import type { Attempt, StudentActivity, StudentMission, StudentRecord } from '../state';
import { isRecord, type LearningEvent } from './parse';

const MAX_QUESTIONS = 1000;
const LONGEST_EXERCISE = 100_000; // letters

type Play = { mission: StudentMission; activity: StudentActivity; attempt: Attempt };

/** The attempt that an event names, which must be the student's own. It may have ended before the event came. */
export function playOf(student: StudentRecord, { details }: LearningEvent): Play {
  const found = findOwnActivity(student, Number(details.studentActivityId));
  if (!found || found.mission.id !== Number(details.studentMissionId))
    throw notAllowed('the activity belongs to another student.');
  const { current, finished } = found.activity;
  const attempt = [current, ...finished].find(({ id }) => id === Number(details.studentActivityAttemptId));
  if (!attempt) throw notAllowed('the attempt belongs to another activity.');
  return { ...found, attempt };
}

function questionIndexOf(value: unknown) {
  const index = Number(value);
  if (typeof value !== 'number' || !Number.isInteger(index) || index < 0 || index >= MAX_QUESTIONS)
    throw new Refusal('The learning event names no question.');
  return index;
}

/** Keeps the saved exercise of the later moment. An empty text is no exercise, and one without end is kept as it was. */
function keepExercise({ activity, attempt }: Play, { details, at }: LearningEvent) {
  if (attempt !== activity.current) return; // the student still looks at what has ended
  const { state } = details;
  if (typeof state !== 'string' || state === '' || state.length > LONGEST_EXERCISE) return;
  // Who opens the saved exercise goes on from there, whatever time their device has.
  if (at >= (attempt.exercise?.at ?? 0) || state === attempt.exercise?.text)
    attempt.exercise = { text: state, at };
}

/** The latest answer counts. After the end of an attempt, another tab can only add what has no result yet. */
function mark({ activity, attempt }: Play, questionIndex: number, passed: boolean, at: number) {
  const before = attempt.results[questionIndex];
  const isOpen = attempt === activity.current;
  if (!before || (isOpen && at >= before.at)) attempt.results[questionIndex] = { passed, at };
}

export function questionStarted(student: StudentRecord, event: LearningEvent) {
  const play = playOf(student, event);
  play.attempt.questionIndex = questionIndexOf(event.details.questionIndex);
  keepExercise(play, event);
}

export function questionAnswered(student: StudentRecord, event: LearningEvent, passed: boolean) {
  const play = playOf(student, event);
  mark(play, questionIndexOf(event.details.questionIndex), passed, event.at);
  keepExercise(play, event);
}

export function assessmentCompleted(school: School, student: StudentRecord, event: LearningEvent) {
  const play = playOf(student, event);
  const questions = Array.isArray(event.details.questions) ? event.details.questions.filter(isRecord) : [];
  const results = questions.map(({ questionIndex, passed }) => ({
    index: questionIndexOf(questionIndex),
    passed: passed === true,
  }));
  for (const { index, passed } of results) mark(play, index, passed, event.at);
  keepExercise(play, event);
  endAttempt(school, student, play);
}

/** Films name no activity: the one whose content the student asked for last has ended. */
export function videoCompleted(school: School, student: StudentRecord) {
  const found = findOwnActivity(student, student.lastOpenedActivityId ?? -1);
  if (found && findActivity(found.activity.ref)?.kind === 'Instructional')
    endAttempt(school, student, { ...found, attempt: found.activity.current });
}

/** Opens a fresh attempt; with the last activity the mission is complete and gives its chest, once. */
export function endAttempt(school: School, student: StudentRecord, { mission, activity, attempt }: Play) {
  if (activity.current !== attempt) return;
  attempt.exercise = null; // nobody goes on with it
  activity.finished.push(attempt);
  activity.current = newAttempt(school.newId);
  if (mission.completedAt !== null || !mission.activities.every(isActivityDone)) return;
  mission.completedAt = Date.now();
  const chest = chestOf(mission, student.userId, school.newId);
  if (chest) student.chests.push(chest);
}
