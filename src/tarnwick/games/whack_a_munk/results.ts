import { checkAndStartJobs, createJob, type Job } from '../../common/delayedJobs';
import { backEasing } from '../../common/easing';
import type { BurstKind } from '../../common/effects';
import { createMotions } from '../../common/motions';
import { createPartsOf, ROUND_ITS_PLACE } from '../../common/parts';
import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import { MIKADO_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import * as art from './assets';
import * as bursts from './bursts';
import { GAME_COMPLETE, GAME_OVER } from './texts';

const COVER = { id: 'gameOverDarkCover', layer: 45, alpha: 0.5, duration: 1 };
/** In the 1024 by 768 layout; what lies on the board counts from its corner. */
const BOARD = { id: 'gameOverBackdrop', x: 135, y: 158, width: 747, height: 482, layer: 50 };
const HEART = { width: 137, height: 127 };
const HEARTS = [
  { x: 135, y: 220 },
  { x: 305, y: 220 },
  { x: 470, y: 220 },
];
const TEXT = { x: BOARD.width / 2, y: 142 };
const TEXT_STYLE = {
  fontFamily: MIKADO_AR,
  fontSize: 65,
  fontWeight: 'normal',
  textColour: '#673F14',
  ...ROUND_ITS_PLACE,
} as const;
const EFFECTS = { id: 'resultsCelebrationVfxID', layer: 60 };

/** Seconds since the last level or the last life. */
const COVER_DELAY = 1.5;
const BOARD_DELAY = 2;
const TEXT_DELAY = 2.1;
const HEART_DELAYS = [2.5, 2.7, 2.9];
const CELEBRATION_DELAY = 3.5;
const GAME_OVER_DELAY = 4.7;
const GAME_COMPLETE_DELAY = 8.2;

const POP = { duration: 0.2, ease: backEasing.easeOut };
const HEART_SOUND = { assetKey: art.SFX_GAINED_LIFE, volume: 0.6, delay: 0.2 };

/** With each life that is left more paper flies. */
const CELEBRATION = [
  [bursts.BOARD_GLOW, bursts.EDGE_CONFETTI],
  [bursts.CENTRAL_CONFETTI],
  [bursts.FALLING_RIBBONS, bursts.FALLING_CONFETTI],
];

/** A board with the hearts that are left, when nobody is out in the clearing any more. */
export const results = (context: Context) => {
  const { entityApi } = context.engine;
  const factory = createCoreFactory(context);
  const { popIn } = createMotions(context);

  type Stage = { camera: Components['camera']; soundEffect: Components['soundEffect']; finish(): void };

  function darken({ camera: { state } }: Stage) {
    const { id, layer, alpha, duration } = COVER;
    const size = { scaleX: state.virtualWidth, scaleY: state.virtualHeight };
    factory.createSprite({ id, layer, texture: WHITE_PIXEL, tint: '#000000', alpha: 0, ...size });
    entityApi.addComponent(id, createTween());
    const target = entityApi.getComponent(id, 'alpha');
    entityApi.getComponent(id, 'tween').add({ target, duration, values: { alpha } });
  }
  function showBoard({ camera, soundEffect }: Stage) {
    const { id, layer } = BOARD;
    const place = { x: camera.translateX(BOARD.x), y: camera.translateY(BOARD.y) };
    factory.createSprite({ id, layer, texture: art.SCORE_AND_HEALTH_BACKING, ...place });
    entityApi.addComponent(id, createTween());
    popIn(id, BOARD, POP);
    soundEffect.add({ assetKey: art.SFX_SWOOSH });
  }
  function showText(_: Stage, lives: number) {
    const text = lives === 0 ? GAME_OVER : GAME_COMPLETE;
    const id = createPartsOf(context, BOARD.id).text('text', { text, style: TEXT_STYLE, layer: 5, ...TEXT });
    entityApi.addComponent(id, createTween());
    popIn(id, { width: 0, height: 0 }, POP); // it lies round its place
  }
  function showHeart({ soundEffect }: Stage, index: number, lives: number) {
    const isFull = index < lives;
    const texture = isFull ? art.LIFE_FULL_LARGE : art.LIFE_EMPTY_LARGE;
    const { x = 0, y = 0 } = HEARTS[index] ?? {};
    const id = createPartsOf(context, BOARD.id).sprite(`heart${index}`, { texture, x, y, layer: 1 });
    entityApi.addComponent(id, createTween());
    popIn(id, HEART, POP);
    soundEffect.add({ assetKey: art.SFX_POP });
    if (!isFull) return;
    celebrate(`heart${index}`, { x: x + HEART.width / 2, y: y + HEART.height / 2 }, [
      bursts.GAINED_HEART_FLASH,
      bursts.HEART_CRUMBS,
    ]);
    soundEffect.add(HEART_SOUND);
  }
  /** From a place on the board. */
  function celebrate(name: string, { x, y }: { x: number; y: number }, kinds: readonly BurstKind[]) {
    const board = entityApi.getComponent(BOARD.id, 'position').state;
    const place = { x: board.x + x, y: board.y + y, layer: EFFECTS.layer };
    const id = factory.createParticle({ id: `${EFFECTS.id}_${name}`, ...place });
    const { add } = entityApi.getComponent(id, 'particle');
    for (const { textures, config } of kinds) add({ assetKeys: textures, config });
  }
  function throwConfetti({ soundEffect }: Stage, lives: number) {
    if (lives === 0) return;
    celebrate('confetti', { x: 0, y: 0 }, CELEBRATION.slice(0, lives).flat());
    soundEffect.add({ assetKey: art.SFX_BANG });
  }

  const plan = (lives: number): Job<Stage>[] => [
    createJob(COVER_DELAY, darken),
    createJob(BOARD_DELAY, showBoard),
    createJob(TEXT_DELAY, showText, [lives]),
    ...HEART_DELAYS.map((delay, index) => createJob(delay, showHeart, [index, lives])),
    createJob(CELEBRATION_DELAY, throwConfetti, [lives]),
    createJob(lives === 0 ? GAME_OVER_DELAY : GAME_COMPLETE_DELAY, ({ finish }: Stage) => finish()),
  ];

  return defineSystem({
    id: 'wam_game_over_popup_v2',
    singleton: [
      { name: 'game', component: 'wamGameState' },
      { name: 'questions', component: 'wamQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'guests', components: ['wamVaveriza'] }],
    state: { timer: 0, jobs: [] as Job<Stage>[] },
    system({ game, questions, camera, soundEffect, guests, state: memory }, dt) {
      const { state } = game;
      if (state.resultsState !== 'show') return;
      if (memory.jobs.length === 0) memory.jobs = plan(questions.state.lives);
      const isClear = guests.length === 0;
      if (isClear || memory.timer + dt < COVER_DELAY) memory.timer += dt;
      checkAndStartJobs(memory.jobs, memory.timer, {
        camera,
        soundEffect,
        finish() {
          soundEffect.deleteAllSounds();
          state.resultsState = SLEEP;
          game.setGlobalState('activityComplete');
        },
      });
    },
  });
};
