import { createJob, type Job } from '../../common/delayedJobs';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { createFallingPieces } from '../feedback/fallingPieces';
import { hasGemRow, showGemRow } from '../feedback/gemRow';
import { play } from '../feedback/play';
import { createReward } from '../feedback/reward';
import { createScoreFeedback } from '../feedback/score';
import { createTimeline, runFeedback, type Scene, sceneSingletons } from '../feedback/timeline';
import {
  createTrophyFeedback,
  STAR_GOLD,
  STAR_SILVER,
  type StatusTexts,
  type Trophies,
} from '../feedback/trophy';
import { CHEERING } from '../resultsAssets';
import { areVocalsEnabled, soundNames } from '../resultsConstants';
import * as trophies from '../trophyRules';

type PercentScene = Scene & {
  student: Components['studentData'];
  trophies: Trophies;
  statusTexts: StatusTexts;
};
type Jobs = Job<PercentScene>[];

/** Seconds from the start of the feedback. */
const TROPHY_START = 0.5;
const NEW_SCORE_START = 1.3;
const COUNT_START = 1.8;

/** From the best score so far to the new one, then the praise, then the reward. */
export const percentFeedback = (context: Context) => {
  const trophyFeedback = createTrophyFeedback(context);
  const score = createScoreFeedback(context);
  const pieces = createFallingPieces(context);
  const reward = createReward(context);

  function burstStars(scene: PercentScene, trophy: trophies.TrophyName) {
    if (trophy === trophies.GOLD_TROPHY) {
      trophyFeedback.burstStars(scene, 'trophy', STAR_GOLD);
      trophyFeedback.burstStars(scene, 'score', STAR_GOLD);
    } else if (trophy === trophies.SILVER_TROPHY) trophyFeedback.burstStars(scene, 'trophy', STAR_SILVER);
  }

  /** The trophy changes in the moment in which the count passes its score. */
  function planTrophyChanges({ student, respData }: PercentScene): Jobs {
    const { percentToBronze, percentToSilver, percentToGold } = student.state;
    const [previousBest, percent] = [respData.getPreviousBest(), respData.getPercentCorrect()];
    const steps = [
      { threshold: percentToBronze, above: trophies.BRONZE_TROPHY, below: trophies.NO_TROPHY },
      { threshold: percentToSilver, above: trophies.SILVER_TROPHY, below: trophies.BRONZE_TROPHY },
      { threshold: percentToGold, above: trophies.GOLD_TROPHY, below: trophies.SILVER_TROPHY },
    ] as const;
    const at = (threshold: number) => COUNT_START + trophies.timeUntilThreshold(previousBest, threshold);
    if (percent > previousBest)
      return steps
        .filter(({ threshold }) => trophies.justUpgradedPast(threshold, previousBest, percent))
        .map(({ threshold, above }) =>
          createJob(at(threshold), (scene) => {
            trophyFeedback.changeTrophy(scene.trophies, above);
            trophyFeedback.celebrateUpgrade(scene, scene.trophies);
          }),
        );
    return [...steps]
      .reverse()
      .filter(({ threshold }) => trophies.justDowngradedPast(threshold, previousBest, percent))
      .map(({ threshold, below }) =>
        createJob(at(threshold), (scene) => trophyFeedback.changeTrophy(scene.trophies, below)),
      );
  }

  function plan(scene: PercentScene): Jobs {
    const { respData, student } = scene;
    const [previousBest, percent] = [respData.getPreviousBest(), respData.getPercentCorrect()];
    const oldTrophy = trophies.getTrophyName(previousBest, student);
    const trophy = trophies.getTrophyName(percent, student);
    const isFeast = trophy === trophies.GOLD_TROPHY || trophy === trophies.SILVER_TROPHY;
    const praise = COUNT_START + trophies.timeUntilThreshold(previousBest, percent) + 0.1;
    return [
      createJob(0, trophyFeedback.showOldScoreLabel),
      createJob(TROPHY_START, (now) => {
        trophyFeedback.slideTrophyIn(now, oldTrophy);
        score.slideScoreIn(now);
        if (hasGemRow()) showGemRow(context, now, COUNT_START - TROPHY_START);
      }),
      createJob(NEW_SCORE_START, ({ statusTexts }) => trophyFeedback.showNewScoreLabel(statusTexts)),
      createJob(COUNT_START, score.count),
      createJob(praise, (now) => trophyFeedback.showCongratulation(now, now.statusTexts, trophy)),
      createJob(praise, (now) => pieces.burstConfetti(now, trophy)),
      createJob(praise + 0.2, (now) => burstStars(now, trophy)),
      createJob(praise + 0.2, ({ game }) => {
        if (respData.needsToPlayTrophyVocal() && areVocalsEnabled())
          game.state.vocalState = 'hearTrophyFeedback';
      }),
      createJob(praise, ({ soundEffect }) => {
        if (isFeast) play(soundEffect, { assetKey: CHEERING, volume: 0.2, instanceName: soundNames.CHEER });
      }),
      createJob(praise + 0.4, reward.rewardScore),
      ...planTrophyChanges(scene),
      createJob(COUNT_START, (now) => {
        if (percent > previousBest) score.playCountingSounds(now);
      }),
    ];
  }

  return defineSystem({
    id: 'resp_percent_feedback',
    singleton: [...sceneSingletons, { name: 'student', component: 'studentData' }],
    entities: [
      { name: 'trophies', components: ['respTrophy', 'texture'] },
      { name: 'statusTexts', components: ['respStatusText', 'texture', 'alpha'] },
      { name: 'tweenables', components: ['tween'] },
    ],
    state: { timeline: createTimeline<PercentScene>() },
    system({ state: { timeline }, isPaused, ...scene }, dt) {
      if (isPaused) return;
      const { state } = scene.game;
      state.percentFeedbackState = runFeedback(state.percentFeedbackState, { timeline, scene, dt, plan });
    },
  });
};
