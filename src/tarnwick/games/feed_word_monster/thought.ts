import { backEasing, cubicEasing } from '../../common/easing';
import { createPartsOf } from '../../common/parts';
import { fitStyle } from '../../common/textEstimator';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { randomDecimalNumber } from '../../core/helpers/randomUtils';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { BUBBLE } from './assets';

/** On the stage at 1024 by 768. */
const THOUGHT = { id: 'fwmThought', x: 200, y: 479, layer: 25 };
const BUBBLE_WIDTH = 189;

/** Seconds. */
type Time = { duration: number; delay: number };
type Bubble = readonly [x: number, y: number, size: number, time?: Time];
/** The cloud, each part at its own pace, and what rises from it to the Word Monster's head. */
const BUBBLES: readonly Bubble[] = [
  [0, 65, 145],
  [82, 30, 25],
  [63, 225, 34],
  [99, 25, 162],
  [77, 69, 167],
  [211, 84, 134],
  [229, 0, 175],
  [309, 67, 189],
  [346, 31, 165],
  [447, 66, 155],
  [483, 230, 25],
  [517, 229, 44],
  [606, 189, 20],
  [10, -62, 66, { duration: 0.2, delay: 0.1 }],
  [13, -158, 56, { duration: 0.2, delay: 0.05 }],
  [74, -229, 31, { duration: 0.2, delay: 0 }],
];
const anyTime = (): Time => ({
  duration: randomDecimalNumber(0.2, 0.4),
  delay: randomDecimalNumber(0.15, 0.2),
});

const WORD_STYLE = {
  fontFamily: SCHOOL_FONT_AR,
  fontSize: 95,
  textColour: '#3C3E3F',
  alignH: 'center',
  alignV: 'center',
  maxWidth: 626,
  trim: false,
} as const;
const WORD_Y = 65;
const WIDEST_WORD = 430; // longer words are written smaller: it swells within the cloud
const WORD_COMES = { delay: 0.15, duration: 0.4 };
const WORD_GOES = 0.2;
const SWELL = { scale: 1.25, duration: 0.5 };
const SHORTEST_LOOK = 70 / 60;

/** The Word Monster thinks of what it would like to eat: the word is seen and heard before the cards come. */
export const thought = (context: Context) => {
  const { entityApi } = context.engine;

  function think(word: string, camera: Components['camera']) {
    const { id, x, y, layer } = THOUGHT;
    const place = { x: camera.translateX(x), y: camera.translateY(y) };
    createCoreFactory(context).createContainer({ id, layer, ...place });
    const part = createPartsOf(context, id);
    BUBBLES.forEach(([x, y, size, time = anyTime()], index) => {
      const middle = { startX: x + size / 2, startY: y + size / 2 };
      const look = { texture: BUBBLE, x, y, scale: size / BUBBLE_WIDTH, layer: 0, visible: false };
      entityApi.addComponent(part.sprite(`bubble${index}`, look), [
        { type: 'fwmBubble', params: { ...middle, ...time } },
        createTween(),
      ]);
    });
    const style = fitStyle(context, word, WORD_STYLE, WIDEST_WORD, camera);
    const text = part.text('word', { text: word, style, y: WORD_Y, layer: 1, alpha: 0 });
    entityApi.addComponent(text, ['fwmBubbleText', createTween()]);
  }

  return defineSystem({
    id: 'fwm_big_card',
    singleton: [
      { name: 'game', component: 'fwmGameState' },
      { name: 'questions', component: 'fwmQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'vocalSound', component: 'vocalSound' },
    ],
    entities: [
      { name: 'bubbles', components: ['fwmBubble', 'tween', 'position', 'scale', 'visible'] },
      { name: 'words', components: ['fwmBubbleText', 'tween', 'scale', 'alpha'] },
    ],
    state: atFirstAct(),
    system({ game, questions, camera, vocalSound, bubbles, words, state: progress }, dt) {
      const { state } = game;
      if (state.bigCardState !== 'enter') return;

      function grow() {
        for (const { fwmBubble, tween, position, scale, visible } of bubbles) {
          const { startX, startY, duration, delay } = fwmBubble.state;
          const props = { delay, ease: backEasing.easeOut };
          const [rest, size] = [{ ...position.state }, scale.state.x];
          position.move({ x: startX, y: startY });
          scale.setScale(0);
          visible.state.visible = true;
          tween.add({ target: position, duration, values: { x: rest.x, y: rest.y }, props });
          tween.add({ target: scale, duration, values: { x: size, y: size }, props });
        }
        for (const { tween, alpha } of words)
          tween.add({
            target: alpha,
            duration: WORD_COMES.duration,
            values: { alpha: 1 },
            props: { delay: WORD_COMES.delay },
          });
      }
      function swell() {
        const props = { repeatCount: 2, reflect: true, ease: cubicEasing.easeOut };
        const values = { x: SWELL.scale, y: SWELL.scale };
        for (const { tween, scale } of words)
          tween.add({ target: scale, duration: SWELL.duration, values, props });
      }
      function shrink() {
        for (const { fwmBubble, tween, position, scale } of bubbles) {
          const { startX, startY, duration, delay } = fwmBubble.state;
          const props = { delay, ease: backEasing.easeIn };
          tween.add({ target: position, duration, values: { x: startX, y: startY }, props });
          tween.add({ target: scale, duration, values: { x: 0, y: 0 }, props });
        }
        for (const { tween, alpha } of words)
          tween.add({ target: alpha, duration: WORD_GOES, values: { alpha: 0 } });
      }

      const isOver = inTurn(progress, dt, [
        () => think(questions.getCurrentWordStr(), camera),
        grow,
        () => entityQueries.areAllTweensComplete(bubbles),
        () => game.setGlobalState('hearWord'),
        () => state.vocalState !== 'hearWord', // until then the word before counts as heard
        () => vocalSound.state.hasPlaylistStarted || vocalSound.state.hasPlaylistFinished,
        swell,
        (seconds) => seconds >= SHORTEST_LOOK && state.vocalState === SLEEP,
        shrink,
        () => entityQueries.areAllTweensComplete(bubbles),
      ]);
      if (!isOver) return;
      entityApi.destroy(THOUGHT.id);
      state.bigCardState = SLEEP;
      game.setGlobalState('enterSmallWords');
    },
  });
};
