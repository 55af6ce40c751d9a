import { SKIP_BTN_STR } from '../../common/commonGameTexts';
import { backEasing } from '../../common/easing';
import { createClick, createCoreFactory, createHitTest } from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { createKeyChoice, entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { SENTENCE, SENTENCE_Y, sayWord } from './sentence';

/** Where the first line goes, in the 1024 by 768 layout. */
const READ_Y = 384;
const OFFSTAGE_Y = 868;
/** Seconds. */
const MOVE = { duration: 0.5, gap: 0.015 };

const CLICK_REGION = 'clickRegion';
const CLICK_LAYER = 60; // over the sentence
const TOOLBAR_HEIGHT = 68;

/** With its word in place, the sentence rises and is read word by word; a tap on the stage leads on. */
export const reading = (context: Context) => {
  const { entityApi } = context.engine;
  function listenForSkip({ state: { virtualWidth: width, virtualHeight } }: Components['camera']) {
    createCoreFactory(context).createContainer({ id: CLICK_REGION, y: TOOLBAR_HEIGHT, layer: CLICK_LAYER });
    entityApi.addComponent(CLICK_REGION, [
      'ssClickToSkip',
      createClick(),
      createHitTest({ type: TYPE_RECT, width, height: virtualHeight - TOOLBAR_HEIGHT }),
      createKeyChoice(SKIP_BTN_STR),
    ]);
  }

  return defineSystem({
    id: 'ss_reading',
    singleton: [
      { name: 'game', component: 'ssGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'words', components: ['ssSentenceWord', 'position', 'tween', 'alpha'] },
      { name: 'regions', components: ['ssClickToSkip', 'click'] },
    ],
    state: { ...atFirstAct(), wordIndex: 0, isSpeaking: false, isSkipped: false },
    system({ game, camera, words, regions, state: memory }, dt) {
      const { state } = game;
      if (state.readingState !== 'read') return;
      memory.isSkipped ||= regions.some(entityQueries.wasClicked);

      function moveTo(y: number) {
        for (const { ssSentenceWord, position, tween } of words) {
          const { index, yPos } = ssSentenceWord.state;
          const props = { delay: index * MOVE.gap, ease: backEasing.easeInOut };
          const values = { y: y - SENTENCE_Y + yPos };
          tween.add({ target: position, duration: MOVE.duration, values, props });
        }
      }
      const areStill = () => entityQueries.areAllTweensComplete(words);
      function readOn() {
        if (memory.isSkipped) return true;
        if (memory.isSpeaking && state.vocalState === 'playlistComplete') {
          memory.isSpeaking = false;
          memory.wordIndex += 1;
        }
        const word = words.find(({ ssSentenceWord }) => ssSentenceWord.state.index === memory.wordIndex);
        if (!word) return areStill();
        if (!memory.isSpeaking) sayWord(context, word);
        memory.isSpeaking = true;
        return false;
      }
      function leave() {
        for (const { tween } of words) tween.clearAll();
        Object.assign(memory, { wordIndex: 0, isSpeaking: false, isSkipped: false });
        moveTo(OFFSTAGE_Y);
      }
      function clear() {
        entityApi.destroy(SENTENCE);
        entityApi.destroy(CLICK_REGION);
      }

      const isOver = inTurn(memory, dt, [
        () => {
          listenForSkip(camera);
          moveTo(READ_Y);
        },
        areStill,
        readOn,
        leave,
        areStill,
        clear,
      ]);
      if (!isOver) return;
      state.readingState = SLEEP;
      game.setGlobalState('incrementQuestionIndex');
    },
  });
};
