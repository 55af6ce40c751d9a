import { isMoveOver, letSniff, placeVaveriza, startMove, writeOnCard } from '../../characters/vaveriza';
import { createClick, createCustomCursor, createHitTest } from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { randomise } from '../../core/helpers/arrayUtils';
import { HAND_CURSOR } from '../../core/helpers/cursors';
import { createKeyChoice } from '../../ui';
import { SLEEP } from '../common/activity';

/** Places in the 1024 by 768 layout: west, north, east, south. */
export const HOLES = [
  { x: 60, y: 500 },
  { x: 425, y: 350 },
  { x: 785, y: 500 },
  { x: 425, y: 690 },
];
/** From its hole. */
const VAVERIZA = { x: -50, y: -208, scale: 0.5, layer: 6 };
const TOUCHABLE = { width: 272, height: 256 };
const FONT_SIZE = 100; // of the Vaveriza's own size

/** Seconds. */
const SNIFFS = { minDelay: 1.5, maxDelay: 15 };
const EMERGE_DELAY = 0.1;

/** Brings the Vaverizas out of their holes, one after the other, and sends them home. */
export const vaveriza = ({ engine }: Context) => {
  const { entityApi } = engine;

  /** There are as many of them as there are words. */
  function create(words: readonly string[], camera: Components['camera']) {
    HOLES.slice(0, words.length).forEach((hole, index) => {
      const word = words[index] ?? '';
      const x = camera.translateX(hole.x + VAVERIZA.x);
      const y = camera.translateY(hole.y + VAVERIZA.y);
      const id = placeVaveriza({ engine }, { ...VAVERIZA, x, y }, SNIFFS);
      entityApi.addComponent(id, [
        { type: 'smcVaveriza', params: { word } },
        createClick(),
        createHitTest({ type: TYPE_RECT, ...TOUCHABLE }),
        createCustomCursor(HAND_CURSOR),
        createKeyChoice(word),
      ]);
      entityApi.getComponent(id, 'hitTest').state.enabled = false; // until it has climbed out
      const text = writeOnCard({ engine }, id, { text: word, fontSize: FONT_SIZE });
      entityApi.addComponent(text, { type: 'smcText', params: { word } });
    });
  }

  return defineSystem({
    id: 'smc_vaveriza',
    singleton: [
      { name: 'game', component: 'smcGameState' },
      { name: 'questions', component: 'smcQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'vaverizas', components: ['smcVaveriza', 'character', 'vaveriza', 'loiter'] },
      { name: 'texts', components: ['smcText'] },
    ],
    system({ game, questions, camera, vaverizas, texts }) {
      const { state } = game;
      switch (state.characterState) {
        case 'enterVaverizas':
          create(randomise([...questions.getCurrentAltWords(), questions.getCurrentWordStr()]), camera);
          state.characterState = 'enter';
          break;
        case 'enter':
          startMove(vaverizas, 'enter', EMERGE_DELAY);
          state.characterState = 'waitForEnterComplete';
          break;
        case 'waitForEnterComplete':
          if (!isMoveOver(vaverizas, 'enter')) break;
          letSniff(vaverizas);
          state.characterState = SLEEP;
          state.vocalState = 'playHeroWord';
          game.setGlobalState('waitForUserAnswer');
          break;
        case 'exitVaverizas':
          startMove(vaverizas, 'exit', EMERGE_DELAY);
          state.characterState = 'waitForExitComplete';
          break;
        case 'waitForExitComplete':
          if (!isMoveOver(vaverizas, 'exit')) break;
          entityApi.destroyAllEntitiesInList([...vaverizas, ...texts]);
          state.characterState = SLEEP;
          game.setGlobalState('exit');
      }
    },
  });
};
