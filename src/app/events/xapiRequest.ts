import { build, type Statement } from './xapiBuilder';
import type { ActivityTypeKey, VerbKey } from './xapiRegistry';

/** The activity that an event belongs to. */
type Ids = {
  studentMissionId: number;
  studentActivityId: string;
  studentActivityAttemptId: number;
  quenmoorMissionId: string;
  quenmoorActivityId: string;
};
/** `questionIndex` counts from 0; `state` is the exercise's state as JSON text, or empty. */
type Question = Ids & { questionIndex: number; state: string };
type Assessment = Ids & { questions: { questionIndex: number; passed: boolean }[]; state: string };
/** The player as it is at the event; `message` names the control that was used. */
export type VideoRecord = {
  message: string;
  paused: boolean;
  duration: number;
  currentTime: number;
  volume: number;
  muted: boolean;
  ended: boolean;
};

/** What a student did, as pages report it. */
export type XapiRequestKind =
  | ({ kind: 'TaskStarted' | 'TaskCompleted' | 'TaskPaused' | 'TaskResumed' | 'TaskTerminated' } & Ids)
  | ({ kind: 'QuestionStarted' } & Question)
  | ({ kind: 'QuestionPassed' | 'QuestionFailed'; answers: unknown } & Question)
  | ({ kind: 'AssessmentCompleted' } & Assessment)
  | { kind: 'NoStatement' }
  | ({ kind: VideoKind } & VideoRecord)
  | { kind: 'ArcadePurchased'; gems: number }
  | { kind: 'ArcadeSubmitted'; score: unknown };

type VideoKind =
  | 'VideoInitialized'
  | 'VideoPlayed'
  | 'VideoPaused'
  | 'VideoScrubStarted'
  | 'VideoScrubEnded'
  | 'VideoMuted'
  | 'VideoVolumeChanged'
  | 'VideoEnded'
  | 'VideoTerminated';

const terms: Record<Exclude<XapiRequestKind['kind'], 'NoStatement'>, [ActivityTypeKey, VerbKey]> = {
  TaskStarted: ['TASK', 'STARTED'],
  TaskCompleted: ['TASK', 'COMPLETED'],
  TaskPaused: ['TASK', 'PAUSED'],
  TaskResumed: ['TASK', 'RESUMED'],
  TaskTerminated: ['TASK', 'TERMINATED'],
  QuestionStarted: ['QUESTION', 'STARTED'],
  QuestionPassed: ['QUESTION', 'PASSED'],
  QuestionFailed: ['QUESTION', 'FAILED'],
  AssessmentCompleted: ['ASSESSMENT', 'COMPLETED'],
  VideoInitialized: ['VIDEO', 'INITIALIZED'],
  VideoPlayed: ['VIDEO', 'PLAYED'],
  VideoPaused: ['VIDEO', 'PAUSED'],
  VideoScrubStarted: ['VIDEO', 'INTERACTED'],
  VideoScrubEnded: ['VIDEO', 'INTERACTED'],
  VideoMuted: ['VIDEO', 'INTERACTED'],
  VideoVolumeChanged: ['VIDEO', 'INTERACTED'],
  VideoEnded: ['VIDEO', 'COMPLETED'],
  VideoTerminated: ['VIDEO', 'TERMINATED'],
  ArcadePurchased: ['ARCADE', 'PURCHASED'],
  ArcadeSubmitted: ['ARCADE', 'SUBMITTED'],
};

function payloadOf(request: Exclude<XapiRequestKind, { kind: 'NoStatement' }>): unknown {
  if (request.kind === 'ArcadeSubmitted') return request.score;
  if (request.kind === 'ArcadePurchased') return { currency: 'gems', amount: request.gems };
  const { kind, ...details } = request;
  return kind === 'QuestionStarted' ? { ...details, answers: '' } : details;
}

/** The statement of what a student did; the parent id is the one that the page drew for the activity. */
export function makeXapiRequest(
  userId: string,
  parentStatementId: string | undefined,
  request: XapiRequestKind,
): Statement | undefined {
  if (request.kind === 'NoStatement') return undefined;
  const [type, verb] = terms[request.kind];
  return build({ userId, type, verb, payload: payloadOf(request), parentStatementId });
}
