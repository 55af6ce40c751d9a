import type { Accent } from '../../app/locale';
import { type ActivityKind, getActivityKind, hasPlayer, isEngineKind, startsAnew } from './activityKind';
import {
  type CurrentStudentProps,
  calcPercent,
  getActivityContent,
  getActivityTitle,
  getMissions,
  getStudent,
  makeCurrentStudent,
  makeTarnwickActivityProps,
  makeVideoSource,
  makeWordGameContent,
  type TarnwickActivityProps,
} from './dataToProps';
import { exerciseToPlay } from './exerciseToPlay';
import type { GameResponse, ResponseActivity, ResponseMission, ResponseStudent } from './gameAnswer';

type Chest = ResponseMission['chest'];
const NO_CHEST: Chest = 'BLANK';

/** What the results view shows. */
export type ResultProps = {
  currentStudent: CurrentStudentProps;
  results: {
    percentCorrect: number;
    chest: Chest;
    /** The view has moved: it must measure its place again. */
    needsToRefreshDivOffsets: boolean;
    needsToShowMissionComplete: boolean;
  };
};

/** All that the activity page knows of the activity being played. */
export type ActivityState = {
  tupperwareDoc?: string;
  /** The saved exercise of the current attempt. */
  persistedState?: string;
  /** With the status "finished" a spelling test ends after the word that it is at. */
  tarnwickActivityProps?: TarnwickActivityProps & { status?: 'finished' };
  tarnwickResultProps?: ResultProps;
  tarnwickCurrentStudentProps?: CurrentStudentProps;
  backgroundColor: string;
  /** The results view is on the page, out of sight until it is ready. */
  loadResults: boolean;
  showResults: boolean;
  activityLoaded: boolean;
  /** Where a resumed activity goes on; later the last question answered, counted from 1. */
  questionIndex: number;
  numCorrect: number;
  numComplete: number;
  /** The service's count of an attempt that has ended: another computer may have had a part in it. */
  countedPercent?: number;
  title: string;
  kind: ActivityKind;
  chest: Chest;
  videoSource?: string;
  currentAttemptId: number;
  assessment: boolean;
  /** All else of its mission is done. */
  endsMission: boolean;
  accent?: Accent;
  /** The words of a spelling test. */
  wordList?: ReturnType<typeof makeWordGameContent>;
  quenmoorMissionId: string;
  quenmoorActivityId: string;
  studentMissionId: number;
};

export const initialState: ActivityState = {
  backgroundColor: '#FFFFFF',
  loadResults: false,
  showResults: false,
  activityLoaded: false,
  questionIndex: 0,
  numCorrect: 0,
  numComplete: 0,
  title: '',
  kind: { name: 'NONE' },
  chest: NO_CHEST,
  currentAttemptId: 0,
  assessment: false,
  endsMission: false,
  quenmoorMissionId: '',
  quenmoorActivityId: '',
  studentMissionId: 0,
};

/** What happened in the player. Questions count from 1. */
export type ActivityAction =
  | {
      type:
        | 'ResetActivity'
        | 'ActivityCompleted'
        | 'ActivityPaused'
        | 'ActivityReachedEnd'
        | 'ActivityReady'
        | 'ActivityResumed'
        | 'ActivityStarted'
        | 'ActivityExited'
        | 'AttemptEndedElsewhere'
        | 'QuestionOpened'
        | 'LastWordOpened'
        | 'ResultsReady';
    }
  | { type: 'AttemptCounted'; percentCorrect?: number }
  | {
      type: 'PopulateFromQuery';
      response: GameResponse;
      studentActivityId: number;
      onActivityNotFound: () => void;
    }
  | { type: 'QuestionFailedAt' | 'QuestionPassedAt'; question: number }
  | { type: 'PreloaderReady'; backgroundColor: string };
export type ActivityDispatch = (action: ActivityAction) => void;

/** Fills the state for the activity's kind. Fails where the activity cannot be played. */
export function runActivity(
  state: ActivityState,
  student: ResponseStudent,
  studentMission: ResponseMission,
  studentActivity: ResponseActivity,
): ActivityState {
  const { id, chest, mission, complete, activities } = studentMission;
  const content = getActivityContent(student);
  const kind = getActivityKind(content);
  const title = getActivityTitle(studentActivity);
  if (!hasPlayer(kind)) throw new Error(`No player for the kind ${kind.name}`);
  if (kind.name === 'VIDEO') return { ...state, kind, title, videoSource: makeVideoSource(content) };

  const { activity, assessment, currentAttempt } = studentActivity;
  const currentStudent = makeCurrentStudent(student);
  const filled: ActivityState = {
    ...state,
    studentMissionId: id,
    quenmoorMissionId: mission.refId,
    quenmoorActivityId: activity.refId,
    currentAttemptId: currentAttempt.id,
    tarnwickCurrentStudentProps: currentStudent,
    numComplete: currentAttempt.numComplete,
    numCorrect: currentAttempt.numCorrect,
    endsMission: !complete && activities.every((each) => each === studentActivity || each.complete),
    ...{ assessment, chest, kind, title },
  };
  const resumed: ActivityState = {
    ...filled,
    questionIndex: currentAttempt.questionIndex,
    persistedState: currentAttempt.state || undefined, // an empty text is no saved exercise
  };
  if (kind.name === 'TUPPERWARE') return { ...resumed, ...exerciseToPlay(kind, resumed.persistedState) };
  const wordGameContent = makeWordGameContent(content);
  if (!isEngineKind(kind)) return { ...resumed, wordList: wordGameContent };
  const done = startsAnew(kind) ? { numComplete: 0, numCorrect: 0 } : currentAttempt;
  const { numComplete } = done;
  const numCorrect = numCorrectToResume(done, countQuestions(kind, wordGameContent));
  return {
    ...filled,
    numComplete,
    numCorrect,
    questionIndex: numComplete,
    tarnwickActivityProps: makeTarnwickActivityProps(currentStudent, content, numComplete, numCorrect, title),
  };
}

/** The kitchen asks for each sound of a word, and the train has its questions at stations. */
const countQuestions = (
  { name }: ActivityKind,
  { words, stations }: ReturnType<typeof makeWordGameContent>,
) =>
  name === 'MONSTER_CHEF'
    ? words.flatMap(({ phonemes }) => phonemes).length
    : words.length + stations.flatMap(({ questions }) => questions).length;

/** Left between its last answer and its end, a game asks its last question again: that one counts anew. */
const numCorrectToResume = (
  { numComplete, numCorrect }: Pick<ActivityState, 'numComplete' | 'numCorrect'>,
  questions: number,
) => (questions > 0 && numComplete >= questions ? Math.min(numCorrect, questions - 1) : numCorrect);

export function populateDataFromQuery(
  state: ActivityState,
  response: GameResponse,
  studentActivityId: number,
  onActivityNotFound: () => void,
): ActivityState {
  const student = getStudent(response);
  for (const mission of getMissions(student))
    for (const activity of mission.activities)
      if (activity.id === studentActivityId) return runActivity(state, student, mission, activity);
  onActivityNotFound();
  return state;
}

export function calculateResults(state: ActivityState): ActivityState {
  const { tarnwickCurrentStudentProps: currentStudent, numCorrect, numComplete, chest } = state;
  if (!currentStudent) return state;
  const results = {
    // A question answered twice counts twice, and the results view refuses more than 100.
    percentCorrect: state.countedPercent ?? Math.min(100, calcPercent(numCorrect, numComplete)),
    chest: state.endsMission ? chest : NO_CHEST,
    needsToRefreshDivOffsets: state.showResults,
    needsToShowMissionComplete: state.assessment || state.endsMission,
  };
  return { ...state, tarnwickResultProps: { currentStudent, results } };
}

const answered = (state: ActivityState, question: number): ActivityState => ({
  ...state,
  numComplete: Math.max(question, state.numComplete),
  questionIndex: question,
});

export function reducer(state: ActivityState, action: ActivityAction): ActivityState {
  switch (action.type) {
    case 'PopulateFromQuery': {
      const { response, studentActivityId, onActivityNotFound } = action;
      return populateDataFromQuery(state, response, studentActivityId, onActivityNotFound);
    }
    case 'ResetActivity':
    case 'ActivityExited':
      return initialState;
    case 'PreloaderReady':
      return { ...state, backgroundColor: action.backgroundColor };
    case 'ActivityReady':
      return { ...state, activityLoaded: true };
    case 'LastWordOpened': {
      const { tarnwickActivityProps: props } = state;
      return { ...state, tarnwickActivityProps: props && { ...props, status: 'finished' } };
    }
    case 'QuestionFailedAt':
      return answered(state, action.question);
    case 'QuestionPassedAt':
      return { ...answered(state, action.question), numCorrect: state.numCorrect + 1 };
    case 'ActivityCompleted':
      return calculateResults(state);
    case 'ActivityReachedEnd':
      return calculateResults({ ...state, loadResults: true });
    case 'ResultsReady':
      return calculateResults({ ...state, showResults: true });
    case 'AttemptEndedElsewhere':
      return { ...state, endsMission: false }; // its chest was earned and shown there
    case 'AttemptCounted':
      return { ...state, countedPercent: action.percentCorrect };
    default:
      return state;
  }
}
