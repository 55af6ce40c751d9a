/** Events of activities: questions, their answers and the ends of attempts. */
import { endMission } from '../chests';
import { addLateAnswer, isActivityDone, totalsOf } from '../marks';
import { findActivity, findOwnActivity, findOwnMission, isLost, newAttempt } from '../missions';
import { notAllowed, Refusal } from '../refusal';
import { noteAnswers, noteResults } from '../results';
import { findLeftOpen, joinExercises } from '../savedExercise';
import type { School } from '../school';
import type { EndedAttempt, StudentActivity, StudentMission, StudentRecord } from '../state';
import { isRecord, type LearningEvent } from './parse';

const MAX_QUESTIONS = 1000;
const LONGEST_EXERCISE = 100_000; // letters

/** An activity under way, or an attempt at it that had ended before the event came. */
type Play = { mission: StudentMission; activity: StudentActivity; ended?: EndedAttempt };

/** What an event names, which must be the student's own. */
export function playOf({ state }: School, { userId }: StudentRecord, { details }: LearningEvent): Play {
  const mission = findOwnMission(state, userId, Number(details.studentMissionId));
  const activity = mission?.activities.find(({ id }) => id === Number(details.studentActivityId));
  if (!mission || !activity) throw notAllowed('the activity belongs to another student.');
  const attemptId = Number(details.studentActivityAttemptId);
  const ended = activity.finished.find(({ id }) => id === attemptId);
  if (!ended && activity.current.id !== attemptId)
    throw notAllowed('the attempt belongs to another activity.');
  return { mission, activity, ended };
}

function questionIndexOf(value: unknown) {
  const index = Number(value);
  if (typeof value !== 'number' || !Number.isInteger(index) || index < 0 || index >= MAX_QUESTIONS)
    throw new Refusal('The learning event names no question.');
  return index;
}

/**
 * Keeps the saved exercise of the later moment, with what was answered on other devices. An empty text is no exercise,
 * and one without end is kept as it was.
 */
function keepExercise({ activity: { current }, ended }: Play, { details, at }: LearningEvent) {
  const { state } = details;
  if (ended) return; // the student still looks at it
  if (typeof state !== 'string' || state === '' || state.length > LONGEST_EXERCISE) return;
  const before = current.exercise;
  // Who opens the saved exercise goes on from there, whatever time their device has.
  if (!before || state === before.text) current.exercise = { text: state, at };
  else if (at >= before.at) current.exercise = { text: joinExercises(before.text, state), at };
  else before.text = joinExercises(state, before.text);
}

type Answer = { questionIndex: number; passed: boolean };

/**
 * The latest answer counts, and any answer more than a question that was handed in without one. After the end of an
 * attempt, another tab can only add what has no answer yet.
 */
function mark({ state }: School, play: Play, answers: Answer[], { at, details }: LearningEvent) {
  const { mission, activity, ended } = play;
  const { results } = activity.current;
  const isLeftOpen = findLeftOpen(details.state);
  for (const { questionIndex, passed } of answers) {
    const before = results[questionIndex];
    const isOpen = isLeftOpen(questionIndex);
    if (ended) isOpen || addLateAnswer(ended, questionIndex, passed);
    else if (!before || before.isOpen || (!isOpen && at >= before.at))
      results[questionIndex] = { passed, at, ...(isOpen && { isOpen }) };
  }
  if (ended) noteResults(state, mission.userId, [mission]);
  noteAnswers(state, mission.userId, [at]);
}

export function questionStarted(school: School, student: StudentRecord, event: LearningEvent) {
  const play = playOf(school, student, event);
  const attempt = play.ended ?? play.activity.current;
  attempt.questionIndex = questionIndexOf(event.details.questionIndex);
  keepExercise(play, event);
}

const questionAnswered =
  (passed: boolean) => (school: School, student: StudentRecord, event: LearningEvent) => {
    const play = playOf(school, student, event);
    mark(school, play, [{ questionIndex: questionIndexOf(event.details.questionIndex), passed }], event);
    keepExercise(play, event);
  };
export const questionPassed = questionAnswered(true);
export const questionFailed = questionAnswered(false);

export function assessmentCompleted(school: School, student: StudentRecord, event: LearningEvent) {
  const play = playOf(school, student, event);
  const questions = Array.isArray(event.details.questions) ? event.details.questions.filter(isRecord) : [];
  const answers = questions.map(({ questionIndex, passed }) => ({
    questionIndex: questionIndexOf(questionIndex),
    passed: passed === true,
  }));
  if (answers.length > 0) mark(school, play, answers, event);
  endAttempt(school, student, play);
}

export const taskCompleted = (school: School, student: StudentRecord, event: LearningEvent) =>
  endAttempt(school, student, playOf(school, student, event));

/** Films name no activity: the one that the student asked for last has ended. */
export function videoCompleted(school: School, student: StudentRecord) {
  const found = findOwnActivity(school.state, student.userId, student.lastOpenedActivityId ?? -1);
  if (found && findActivity(found.activity.ref)?.kind === 'Instructional') endAttempt(school, student, found);
}

/** Opens a fresh attempt; with the last activity that can be played the mission is complete, once. */
function endAttempt(school: School, student: StudentRecord, { mission, activity, ended }: Play) {
  if (ended) return;
  activity.finished.push(totalsOf(activity.current));
  activity.current = newAttempt(school.newId);
  if (mission.completedAt !== null) noteResults(school.state, mission.userId, [mission]);
  else if (mission.activities.every((each) => isActivityDone(each) || isLost(each)))
    endMission(school, student, mission);
}
