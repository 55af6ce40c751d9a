import { areAllJobsStarted, checkAndStartJobs, type Job } from '../../common/delayedJobs';
import type { Context } from '../../core/context';
import type { EntityView } from '../../core/declare';
import type { FeedbackStep } from '../components';

/** What a job of the feedback works with, as it is in the job's own frame. */
export type Scene = {
  game: Components['respGameState'];
  respData: Components['respData'];
  camera: Components['camera'];
  soundEffect: Components['soundEffect'];
  tweenables: readonly EntityView<'tween'>[];
};

export const sceneSingletons = [
  { name: 'game', component: 'respGameState' },
  { name: 'respData', component: 'respData' },
  { name: 'camera', component: 'camera' },
  { name: 'soundEffect', component: 'soundEffect' },
] as const;

export type Timeline<S> = { timer: number; jobs: Job<S>[] };
export const createTimeline = <S>(): Timeline<S> => ({ timer: 0, jobs: [] });

type Run<S> = { timeline: Timeline<S>; scene: S; dt: number; plan: (scene: S) => Job<S>[] };

const steps: Record<FeedbackStep, <S extends Scene>(run: Run<S>) => FeedbackStep> = {
  sleep: () => 'sleep',
  startTimer({ timeline, scene, plan }) {
    timeline.timer = 0;
    timeline.jobs = plan(scene);
    return 'updateTimer';
  },
  updateTimer({ timeline, scene, dt }) {
    timeline.timer += dt;
    checkAndStartJobs(timeline.jobs, timeline.timer, scene);
    return areAllJobsStarted(timeline.jobs) ? 'handleFeedbackComplete' : 'updateTimer';
  },
  handleFeedbackComplete({ scene: { game } }) {
    // A button of this very frame has the last word.
    if (game.state.globalState !== 'exit') game.setGlobalState('handleFeedbackComplete');
    return 'sleep';
  },
  /** What moves stops where it is, and falls silent. */
  exit({ scene: { tweenables, soundEffect } }) {
    for (const { tween } of tweenables) tween.clearAll();
    soundEffect.deleteAllSounds();
    return 'sleep';
  },
};

/** One frame of a feedback: the step that it is at, and the one that comes next. */
export const runFeedback = <S extends Scene>(step: FeedbackStep, run: Run<S>) => steps[step](run);

export type Stage = Context & Pick<Scene, 'camera'>;
