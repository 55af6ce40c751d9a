import { type BurstKind, burst } from '../../common/effects';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { overLife } from '../../core/particles/config';

import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { PIECE } from '../common/pieces';
import { CHEER, GLOW, SPARKLE, STAR } from './assets';
import { createCards } from './board';

/** Seconds. */
const FADE = { delay: 0.4, duration: 0.8 };
const LAST_LOOK = 1;

/** From the corner of a card. */
const BURST = { x: 90, y: 20, layer: 50 };
const VOLUME = 0.3;
const CHEER_DELAY = 0.5;

const WHITE = { start: '#ffffff', end: '#ffffff' };
/** A light over the whole sail, and stars that are thrown up and fall. */
const LUCK: readonly BurstKind[] = [
  {
    textures: [GLOW],
    config: {
      scale: { start: 20, end: 20 },
      color: { start: '#ffffff', end: '#000000' },
      noRotation: true,
      lifetime: { min: 0.5, max: 0.5 },
      blendMode: 'add',
      frequency: 0.001,
      emitterLifetime: 0.1,
      maxParticles: 1,
      spawnType: 'point',
    },
  },
  {
    textures: [STAR],
    config: {
      alpha: overLife([0, 0], [0.1, 1], [0.8, 1], [1, 0]),
      scale: {
        ...overLife([0, 0.25], [0.25, 1.25], [0.5, 1.2], [1, 0.1]),
        minimumScaleMultiplier: 0.75,
      },
      color: WHITE,
      speed: { start: 750, end: 750, minimumSpeedMultiplier: 0.5 },
      acceleration: { x: 0, y: 1200 },
      startRotation: { min: -110, max: -70 },
      rotationSpeed: { min: -100, max: 100 },
      lifetime: { min: 0.8, max: 1.2 },
      frequency: 0.0001,
      emitterLifetime: 0.25,
      maxParticles: 32,
      spawnType: 'rect',
      spawnRect: { x: 0, y: 80, w: 40, h: 0 },
    },
  },
];

type Card = EntityView<'memCard' | 'position'>;

/** A pair that was found fades; two cards that do not match turn back. */
export const feedback = (context: Context) => {
  const { turn } = createCards(context);
  const { getComponent } = context.engine.entityApi;

  /** Neither card had ever been seen before. */
  function celebrate(pair: readonly Card[], soundEffect: Components['soundEffect']) {
    soundEffect.add({ assetKey: CHEER, volume: VOLUME, delay: CHEER_DELAY });
    soundEffect.add({ assetKey: SPARKLE, volume: VOLUME });
    for (const { position } of pair) {
      const place = { x: position.state.x + BURST.x, y: position.state.y + BURST.y, layer: BURST.layer };
      burst(context, { ...place, width: 0, height: 0, kinds: LUCK });
    }
  }

  return defineSystem({
    id: 'mem_feedback',
    singleton: [
      { name: 'game', component: 'memGameState' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'cards', components: [...PIECE, 'memCard'] }],
    state: atFirstAct(),
    system({ game, soundEffect, cards, state: progress }, dt) {
      const { state } = game;
      if (state.feedbackState === SLEEP) return;
      const pair = cards.filter(({ memCard }) => memCard.state.side === 'up');

      if (state.feedbackState === 'showCorrectAnswerFeedback') {
        state.feedbackState = SLEEP;
        if (pair.every(({ memCard }) => !memCard.state.wasSeen)) celebrate(pair, soundEffect);
        for (const { id, memCard, tween } of pair) {
          memCard.state.side = 'found';
          const { duration, delay } = FADE;
          tween.add({ target: getComponent(id, 'alpha'), duration, values: { alpha: 0 }, props: { delay } });
        }
      } else if (state.feedbackState === 'showWrongAnswerFeedback') {
        if (!inTurn(progress, dt, [(seconds) => seconds >= LAST_LOOK])) return;
        state.feedbackState = SLEEP;
        for (const { id, memCard } of pair) {
          Object.assign(memCard.state, { side: 'down', wasSeen: true });
          turn(id, false);
        }
        game.setGlobalState('enable');
      }
    },
  });
};
