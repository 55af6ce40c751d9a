import { isMoveOver, letSniff, startMove, wordOf } from '../../characters/vaveriza';
import { backEasing, expoEasing, sineEasing } from '../../common/easing';
import { burst } from '../../common/effects';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { HOLE_GLOW, MISSED_BITS, MISSED_PUFFS } from './bursts';

const SECONDS_OUT_OF_HOLE = 4;

export const FLYING_LAYER = 45; // over the near leaves
/** The word of a missed card leaps up, then falls and fades. Seconds and stage units. */
const LEAP = { scale: 1.5, duration: 0.25 };
const FALL = { height: 112, duration: 0.75 };
const FADE = { delay: 0.5, duration: 0.25 };

type Vaveriza = EntityView<'wamVaveriza' | 'vaveriza' | 'character' | 'loiter' | 'child' | 'hitTest'>;

/** Up, a while outside, and home again. A right card that goes home costs a life. */
export const vaverizas = (context: Context) => {
  const { entityApi } = context.engine;

  function isReadable(id: string) {
    const word = wordOf(id);
    return entityApi.hasEntity(word) && entityApi.getComponent(word, 'visible').state.visible;
  }
  function enterPhase(phase: 'entering' | 'up' | 'leaving', vaverizas: readonly Vaveriza[]) {
    if (phase === 'up') letSniff(vaverizas);
    else startMove(vaverizas, phase === 'entering' ? 'enter' : 'exit');
    for (const { wamVaveriza } of vaverizas) wamVaveriza.state.phase = phase;
  }

  /** Once more, for all to see: this was the sound. */
  function showMissedWord(id: string) {
    const word = wordOf(id);
    const { x, y, scaleX: size } = entityApi.getComponent(word, 'display').state;
    for (const type of ['child', 'vaverizaWord'] as const) entityApi.removeComponent(word, type);
    entityApi.addComponent(word, 'killOnTweenComplete');
    const [position, scale] = [
      entityApi.getComponent(word, 'position'),
      entityApi.getComponent(word, 'scale'),
    ];
    position.move({ x, y });
    scale.setScale(0.01);
    entityApi.getComponent(word, 'layer').state.layer = FLYING_LAYER;
    entityApi.getComponent(word, 'visible').state.visible = true;
    const { add } = entityApi.getComponent(word, 'tween');
    const leap = { x: size * LEAP.scale, y: size * LEAP.scale };
    add({ target: scale, duration: LEAP.duration, values: leap, props: { ease: backEasing.easeOut } });
    const fall = { y: y + FALL.height };
    add({ target: position, duration: FALL.duration, values: fall, props: { ease: sineEasing.easeIn } });
    const fade = { delay: FADE.delay, ease: expoEasing.easeIn };
    const target = entityApi.getComponent(word, 'alpha');
    add({ target, duration: FADE.duration, values: { alpha: 0 }, props: fade });
  }
  function showMissed({ id, child }: Vaveriza) {
    const hole = entityApi.getComponent(child.state.parent ?? '', 'display').state;
    const place = { x: hole.x + hole.width / 2, y: hole.y + hole.height / 2, scale: hole.scaleX };
    const kinds = [MISSED_PUFFS, MISSED_BITS, HOLE_GLOW];
    burst(context, { ...place, width: 0, height: 0, layer: FLYING_LAYER, kinds });
    showMissedWord(id);
  }

  return defineSystem({
    id: 'wam_vaveriza',
    singleton: [
      { name: 'game', component: 'wamGameState' },
      { name: 'questions', component: 'wamQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [
      { name: 'all', components: ['wamVaveriza', 'vaveriza', 'character', 'loiter', 'child', 'hitTest'] },
    ],
    system({ game, questions, hotStreakCounter, all }, dt) {
      const { state } = game;
      const inPhase = (phase: string) => all.filter(({ wamVaveriza }) => wamVaveriza.state.phase === phase);
      const isOver = (move: 'enter' | 'correct') => (each: Vaveriza) => isMoveOver([each], move);

      if (state.spawnState === 'sendHome') {
        for (const { wamVaveriza } of all) wamVaveriza.state.isLocked = true;
        hotStreakCounter.forget(); // a streak ends with its level, in silence
        state.spawnState = SLEEP;
      }
      enterPhase('entering', inPhase('new'));
      enterPhase('up', inPhase('entering').filter(isOver('enter')));
      const up = inPhase('up');
      for (const { wamVaveriza } of up) wamVaveriza.state.secondsUp += dt;
      enterPhase('leaving', [
        ...up.filter(
          ({ wamVaveriza: { state } }) => state.isLocked || state.secondsUp >= SECONDS_OUT_OF_HOLE,
        ),
        ...inPhase('right').filter(isOver('correct')),
      ]);

      for (const each of all) {
        const { isCorrect, isLocked } = each.wamVaveriza.state;
        // A right card counts to the last moment; nobody pays for one that can't be read any more.
        const isLate = isCorrect && each.wamVaveriza.state.phase === 'leaving';
        each.hitTest.state.enabled = !isLocked && (isLate || isReadable(each.id));

        if (!isCorrect || isLocked || !each.vaveriza.state.exitAnimComplete) continue;
        each.wamVaveriza.state.isLocked = true;
        questions.clearCorrectAnswerIsActive();
        questions.loseLife();
        hotStreakCounter.reset();
        showMissed(each);
        if (!questions.isOutOfLives()) state.vocalState = 'hearMissedFeedback';
      }
    },
  });
};
