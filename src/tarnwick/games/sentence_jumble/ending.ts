import { cubicEasing } from '../../common/easing';
import { type BurstKind, burst, playOneOf } from '../../common/effects';
import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { overLife } from '../../core/particles/config';

import { entityQueries, UI_CORRECT_GREEN } from '../../ui';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { TRAVELLER } from '../common/travel';
import { BIG_WHOOSHES, FLASH, FLASHES, STAR } from './assets';
import { BOX } from './layout';
import { lettersOf } from './words';

/** Seconds. */
const PULSE = { scale: 1.1, duration: 0.25, stagger: 0.025 };
const FLASH_AFTER = 0.3;
const STARS_AFTER = 0.05;
const LAST_LOOK = 1.5;
const MOLES_LEAVE = 0.5;
const BOXES_LEAVE = 0.35;
const FALL = { way: 768, duration: 0.75, stagger: 0.025 };

const FLASH_LAYER = 590; // behind the words
const STAR_LAYER = 700;
const { width, height } = BOX.lower;
/** Green light that spreads from the middle of the box. */
const BOX_FLASH: BurstKind = {
  textures: [FLASH],
  config: {
    alpha: { start: 0.8, end: 0 },
    scale: { start: 10, end: width / 8 },
    color: { start: UI_CORRECT_GREEN, end: UI_CORRECT_GREEN },
    lifetime: { min: 0.5, max: 0.5 },
    noRotation: true,
    frequency: 0.01,
    emitterLifetime: 0.1,
    maxParticles: 1,
    spawnType: 'point',
  },
};
/** Stars all along the edge of the box. */
const BOX_STARS: BurstKind = {
  textures: [STAR],
  config: {
    alpha: overLife([0, 1], [0.8, 1], [1, 0]),
    scale: {
      ...overLife([0, 0.1], [0.1, 2], [0.2, 1], [0.3, 1.25], [0.5, 1], [1, 0.1]),
      minimumScaleMultiplier: 0.75,
    },
    color: { start: '#ffffff', end: '#ffffff' },
    speed: { start: 200, end: 200, minimumSpeedMultiplier: 0.5 },
    acceleration: { x: 0, y: 250 },
    startRotation: { min: -100, max: -80 },
    rotationSpeed: { min: -100, max: 100 },
    lifetime: { min: 0.8, max: 1.2 },
    frequency: 0.001,
    emitterLifetime: 0.1,
    maxParticles: 32,
    addAtBack: true,
    spawnType: 'polygonalChain',
    spawnPolygon: [
      { x: 0, y: 0 },
      { x: width, y: 0 },
      { x: width, y: height },
      { x: 0, y: height },
      { x: 0, y: 0 },
    ],
  },
};

/** A sentence without a mistake is celebrated; then everything makes way for the next one. */
export const ending = (context: Context) => {
  const { entityApi } = context.engine;
  const { pulse, flashTint } = createMotions(context);

  return defineSystem({
    id: 'sj_board_cleanup',
    singleton: [
      { name: 'game', component: 'sjGameState' },
      { name: 'questions', component: 'sjQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [
      { name: 'words', components: ['sjWord', 'alpha', ...TRAVELLER] },
      { name: 'emptySlips', components: ['sjEmptySlip', 'alpha', 'position', 'tween'] },
      { name: 'boxes', components: ['sjTextBox', 'tween', 'alpha'] },
    ],
    state: atFirstAct(),
    system(
      { game, questions, camera, soundEffect, hotStreakCounter, words, emptySlips, boxes, state: progress },
      dt,
    ) {
      const { state } = game;
      if (state.boardState !== 'cleanupBoardSection') return;
      const wait = (time: number) => (seconds: number) => seconds >= time;
      const areStill = () =>
        entityQueries.areAllTweensComplete(words) &&
        words.every(
          ({ id, travel, sjWord }) =>
            travel.state.stage === 'atRest' &&
            sjWord.state.mark === 'none' &&
            entityApi.getComponent(lettersOf(id), 'tween').isComplete(),
        );
      const overBox = (kind: BurstKind, layer: number) => {
        const place = { x: camera.translateX(BOX.lower.x), y: camera.translateY(BOX.lower.y) };
        burst(context, { ...place, width, height, layer, kinds: [kind] });
      };

      function celebrate() {
        const placed = words.filter(({ sjWord }) => sjWord.state.index >= 0);
        placed.sort((a, b) => a.position.state.x - b.position.state.x);
        placed.forEach(({ id, hitTest: { state: slip } }, index) => {
          const time = { delay: PULSE.stagger * index, duration: PULSE.duration, ease: cubicEasing.easeOut };
          const size = { width: slip.rectWidth, height: slip.rectHeight };
          pulse(id, size, PULSE.scale, time);
          flashTint(lettersOf(id), UI_CORRECT_GREEN, time);
        });
        playOneOf(soundEffect, FLASHES.oneOf, { volume: FLASHES.volume, delay: 0.2 });
        state.moleState = 'whole';
      }
      function leave() {
        hotStreakCounter.forget();
        for (const { tween, alpha } of boxes)
          tween.add({ target: alpha, duration: BOXES_LEAVE, values: { alpha: 0 } });
        for (const { tween, alpha } of emptySlips)
          tween.add({ target: alpha, duration: BOXES_LEAVE, values: { alpha: 0 } });
        words.forEach(({ tween, position, alpha }, index) => {
          const values = { y: position.state.y + FALL.way };
          const props = { delay: FALL.stagger * index, ease: cubicEasing.easeIn };
          tween.add({ target: position, duration: FALL.duration, values, props });
          tween.add({ target: alpha, duration: FALL.duration, values: { alpha: 0 }, props });
        });
        playOneOf(soundEffect, BIG_WHOOSHES.oneOf, { volume: BIG_WHOOSHES.volume, delay: 0.05 });
      }

      const celebration = [
        celebrate,
        wait(FLASH_AFTER),
        () => overBox(BOX_FLASH, FLASH_LAYER),
        wait(STARS_AFTER),
        () => overBox(BOX_STARS, STAR_LAYER),
        wait(LAST_LOOK),
      ];
      const isOver = inTurn(progress, dt, [
        areStill,
        ...(questions.isFirstAttemptForThisQuestion() ? celebration : []),
        () => {
          state.moleState = 'leave';
        },
        wait(MOLES_LEAVE),
        leave,
        () => entityQueries.areAllTweensComplete([...words, ...boxes]),
      ]);
      if (!isOver) return;
      entityApi.destroyAllEntitiesInList([...words, ...emptySlips]);
      state.boardState = SLEEP;
      game.setGlobalState('incrementQuestionIndex');
    },
  });
};
