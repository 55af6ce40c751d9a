import { playOneOf } from '../../common/effects';
import type { Point } from '../../common/pointHelpers';
import { createCoreFactory } from '../../core/componentFactories';
import {
  DIRECTION_BACKWARD,
  DIRECTION_FORWARD,
  PLAYBACK_ONCE,
  PLAYBACK_YOYO,
} from '../../core/components/animationConstants';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { isPictured, WORD_MONSTER } from '../../popups';
import { SLEEP } from '../common/activity';
import {
  ASLEEP,
  IDLE,
  OPEN,
  PAW,
  RIGHT,
  SFX_BURP,
  SFX_CORRECT_EAT_AR,
  SFX_SNORE,
  SFX_WHIMPER,
  SFX_WRONG_EAT_AR,
  WRONG,
} from './assets';
import { createEyes } from './eyes';

/** On the stage at 1024 by 768. */
const PAWS = { layer: 20, y: 390, rightX: 255, leftX: 750 };
const HEAD_LAYER = 5;
const AT_REST = { x: 255, y: 80 };
const AGAPE = { x: 225, y: 45 };
const HAPPY = { x: 210, y: 20 };
const DISGUSTED = { x: 215, y: 15 };

type Head = EntityView<'fwmWordMonster' | 'animation' | 'texture' | 'position'>;
type Name = Head['fwmWordMonster']['state']['move'];
/** A range of frames, shown once unless it says else, and what it does after them. */
type Move = { frames: readonly string[]; from: number; to: number; at: Point; goesRound?: true; next?: Name };

const MOVES: Record<Name, Move> = {
  breathe: { frames: IDLE, from: 0, to: 12, at: AT_REST, goesRound: true },
  open: { frames: OPEN, from: 0, to: 14, at: AGAPE },
  close: { frames: OPEN, from: 14, to: 0, at: AGAPE, next: 'breathe' },
  eatRight: { frames: RIGHT, from: 0, to: 28, at: HAPPY, next: 'swallow' },
  swallow: { frames: RIGHT, from: 29, to: 37, at: HAPPY, next: 'breathe' },
  eatWrong: { frames: WRONG, from: 0, to: 19, at: DISGUSTED, next: 'burp' },
  burp: { frames: WRONG, from: 20, to: 38, at: DISGUSTED, next: 'breathe' },
  fallAsleep: { frames: ASLEEP, from: 0, to: 59, at: AT_REST, next: 'snore' },
  snore: { frames: ASLEEP, from: 60, to: 78, at: AT_REST, goesRound: true },
};
const SLEEP_TIMER_DUR = 60; // seconds of breathing
const SNORE = { instanceName: 'snore', volume: 0.4 };

const isAsleep = (move: Name) => move === 'fallAsleep' || move === 'snore';

/** What an order makes of the move it comes in; a bite is not broken off. */
function nextMove(order: Components['fwmGameState']['state']['characterState'], move: Name): Name {
  switch (order) {
    case 'openMouth':
      return move === 'breathe' || move === 'close' || isAsleep(move) ? 'open' : move;
    case 'closeMouth':
      if (isAsleep(move)) return 'breathe';
      return move === 'open' ? 'close' : move;
    case 'showCorrectAnswerFeedback':
      return 'eatRight';
    case 'showWrongAnswerFeedback':
      return 'eatWrong';
    default:
      return move;
  }
}

/** Builds the Word Monster behind its table: it breathes, opens its mouth for a card, eats, burps and falls asleep. */
export const monster = (context: Context) => {
  const { createSprite, createSpriteAnim } = createCoreFactory(context);

  let body: string[] = [];

  function build(camera: Components['camera']) {
    const place = ({ x, y }: Point) => ({ x: camera.translateX(x), y: camera.translateY(y) });
    const head = createSpriteAnim({ frames: IDLE, layer: HEAD_LAYER, ...place(AT_REST) });
    context.engine.entityApi.addComponent(head, 'fwmWordMonster');
    const { rightX, leftX, y, layer } = PAWS;
    body = [
      head,
      createSprite({ texture: PAW, layer, ...place({ x: rightX, y }) }),
      createSprite({ texture: PAW, layer, ...place({ x: leftX, y }), scaleX: -1 }),
    ];
    createEyes(context, camera);
  }

  /** A mouth that is half open, or half shut, goes back from there. */
  function firstFrame({ fwmWordMonster, animation }: Head, { frames, from, to }: Move) {
    const last = MOVES[fwmWordMonster.state.move];
    if (last.frames !== frames || last.to !== from) return from;
    const { currentFrame } = animation.state;
    return currentFrame === to ? to - Math.sign(to - from) : currentFrame;
  }

  return defineSystem({
    id: 'fwm_word_monster_animate',
    singleton: [
      { name: 'game', component: 'fwmGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [
      { name: 'heads', components: ['fwmWordMonster', 'animation', 'texture', 'position'] },
      { name: 'popups', components: ['popup'] },
    ],
    state: { seconds: 0 },
    system({ game, camera, soundEffect, heads, popups, state: memory }, dt) {
      const { state } = game;
      const order = state.characterState;
      state.characterState = SLEEP;
      if (order === 'init') return build(camera);
      const isHere = !isPictured(popups, WORD_MONSTER);
      for (const part of body) context.engine.entityApi.getComponent(part, 'visible').state.visible = isHere;

      function start(head: Head, name: Name) {
        const move = MOVES[name];
        const first = firstFrame(head, move);
        head.animation.play({
          frames: move.frames,
          start: first,
          end: move.to,
          playback: move.goesRound ? PLAYBACK_YOYO : PLAYBACK_ONCE,
          direction: move.to < move.from ? DIRECTION_BACKWARD : DIRECTION_FORWARD,
        });
        head.texture.updateTexture(move.frames[first] ?? '');
        head.position.move({ x: camera.translateX(move.at.x), y: camera.translateY(move.at.y) });
        head.fwmWordMonster.state.move = name;
        memory.seconds = 0;
        if (name === 'snore') soundEffect.add({ assetKey: SFX_SNORE, loopForever: true, ...SNORE });
        else soundEffect.deleteSound(SNORE.instanceName);
        if (name === 'eatRight') playOneOf(soundEffect, SFX_CORRECT_EAT_AR);
        if (name === 'eatWrong') playOneOf(soundEffect, SFX_WRONG_EAT_AR);
        if (name !== 'burp') return;
        for (const assetKey of [SFX_BURP, SFX_WHIMPER]) soundEffect.add({ assetKey });
        state.feedbackState = 'showWrongAnswerFeedback';
      }

      for (const head of heads) {
        const { move } = head.fwmWordMonster.state;
        const { animation } = head;
        memory.seconds += dt;
        const isTired =
          move === 'breathe' && memory.seconds >= SLEEP_TIMER_DUR && animation.state.currentFrame === 0;
        const ordered = nextMove(order, move);
        if (ordered !== move) start(head, ordered);
        else if (isTired) start(head, 'fallAsleep');
        else if (animation.state.finished && MOVES[move].next) {
          if (move === 'swallow') game.setGlobalState('exitSmallWords');
          start(head, MOVES[move].next);
        }
      }
    },
  });
};
