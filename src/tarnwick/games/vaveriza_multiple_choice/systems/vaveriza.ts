import { createCharacterFactory, createLoiter } from '../../../characters/common';
import { createVaveriza } from '../../../characters/vaveriza';
import { SCHOOL_FONT_AR } from '../../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem, type EntityView } from '../../../core/declare';
import { randomise } from '../../../core/helpers/arrayUtils';
import { SLEEP } from '../../common/activity';
import { createTextEstimator } from '../../common/textEstimator';
import * as scene from '../constants';

const WORD_STYLE = {
  fontFamily: SCHOOL_FONT_AR,
  fontSize: scene.HEROWORD_FONT_SIZE,
  textColour: scene.DEFAULT_TEXT_COLOUR,
  alignH: 'center',
  alignV: 'center',
  trim: false,
} as const;

type Vaveriza = EntityView<'smcVaveriza' | 'character' | 'vaveriza' | 'loiter'>;

/** Brings the Vaverizas out of their holes, one after the other, and sends them home. */
export const vaveriza = ({ engine }: Context) => {
  const { entityApi } = engine;

  function styleOf(word: string, camera: Components['camera']) {
    const { width } = createTextEstimator({ engine }).estimateInitialDimensions(word, WORD_STYLE, 1, camera);
    const fontSize = WORD_STYLE.fontSize * Math.min(1, scene.MAX_HEROWORD_WIDTH / width);
    return { ...WORD_STYLE, fontSize };
  }

  /** There are as many of them as there are words. */
  function create(words: readonly string[], camera: Components['camera']) {
    scene.HOLE_POS_AR.slice(0, words.length).forEach((hole, index) => {
      const word = words[index] ?? '';
      const x = camera.translateX(hole.x + scene.VAVERIZA_OFFSET_X);
      const y = camera.translateY(hole.y + scene.VAVERIZA_OFFSET_Y);
      const id = createCharacterFactory({ engine }).createCharacter({
        x,
        y,
        layer: scene.VAVERIZA_COMPLETE_LAYER,
        scale: scene.VAVERIZA_SCALE,
      });
      entityApi.addComponent(id, [
        createVaveriza(),
        createLoiter({ minDelay: scene.MIN_SNIFF_TIMER, maxDelay: scene.MAX_SNIFF_TIMER }),
        { type: 'smcVaveriza', init: word },
      ]);
      const text = createCoreFactory({ engine }).createText({
        text: word,
        style: styleOf(word, camera),
        x: x + scene.CARD_CENTER_OFFSET_X,
        y: y + scene.CARD_CENTER_OFFSET_Y,
        layer: scene.TEXT_LAYER,
        visible: false,
      });
      entityApi.addComponent(text, [{ type: 'smcText', init: word }, createTween()]);
    });
  }
  const inTurn = (vaverizas: readonly Vaveriza[], pose: 'playEnter' | 'playExit') => {
    vaverizas.forEach(({ character, loiter }, index) => {
      character[pose](index * scene.VAVERIZA_EMERGE_DELAY);
      loiter.disable();
    });
  };

  return defineSystem({
    id: 'smc_vaveriza',
    singleton: [
      { name: 'game', component: 'smcGameState' },
      { name: 'questions', component: 'smcQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'vaverizas', components: ['smcVaveriza', 'character', 'vaveriza', 'loiter'] },
      { name: 'texts', components: ['smcText', 'visible'] },
    ],
    system({ game, questions, camera, vaverizas, texts }) {
      const { state } = game;
      switch (state.characterState) {
        case 'enterVaverizas':
          create(randomise([...questions.getCurrentAltWords(), questions.getCurrentWordStr()]), camera);
          state.characterState = 'enter';
          break;
        case 'enter':
          inTurn(vaverizas, 'playEnter');
          state.characterState = 'waitForEnterComplete';
          break;
        case 'waitForEnterComplete':
          if (!vaverizas.every(({ vaveriza }) => vaveriza.state.enterAnimComplete)) break;
          for (const { visible } of texts) visible.state.visible = true;
          for (const { loiter } of vaverizas) {
            loiter.reset();
            loiter.enable();
          }
          state.characterState = SLEEP;
          state.vocalState = 'playHeroWord';
          game.setGlobalState('waitForUserAnswer');
          break;
        case 'exitVaverizas':
          inTurn(vaverizas, 'playExit');
          entityApi.destroyAllEntitiesInList(texts);
          state.characterState = 'waitForExitComplete';
          break;
        case 'waitForExitComplete':
          if (!vaverizas.every(({ vaveriza }) => vaveriza.state.exitAnimComplete)) break;
          entityApi.destroyAllEntitiesInList(vaverizas);
          state.characterState = SLEEP;
          game.setGlobalState('exit');
      }
    },
  });
};
