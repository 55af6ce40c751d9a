import { createKillOnTweenComplete } from '../../common/effects';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { fitStyle } from '../../common/textEstimator';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { blendColours, toHashHex } from '../../core/helpers/colourUtils';
import { SLEEP } from '../common/activity';
import { picture } from './assets';
import { allSquares, silentESquare, squareAt } from './squares';
import { LETTERS, RIGHT, RIGHT_AT_LAST, TIN_SIZE, WRONG } from './tins';
import { hasSilentE } from './words';

const HOT_SCALE = 1.1;
const HEAT_SECONDS = 0.5;
/** All places of the word slide there, and become one. */
const MERGE = { x: 583.75, seconds: 0.4 };

const MERGED_WORD = 'mergedWord';
/** In the 1024 by 768 layout. */
const TILE = { x: 359.5, y: 385, layer: 300, width: 297, height: 71.5 };
const WIDEST_WORD = 260;
const APPEAR = { delay: 0.1, duration: 0.2 };
/** While the whole word is heard it is large enough to be read with it. */
const READ = { scale: 1.7, duration: 0.4 };
/** By accuracy, from 0 to 100. */
const COLOURS = [WRONG, RIGHT_AT_LAST, RIGHT];

/** The word is done: its sounds are heard once more, one by one, and become one tile. */
export const bake = (context: Context) => {
  const { entityApi } = context.engine;
  const motions = createMotions(context);

  function createTile(questions: Components['mcQuestionData'], camera: Components['camera']) {
    const place = { x: camera.translateX(TILE.x), y: camera.translateY(TILE.y), layer: TILE.layer };
    createCoreFactory(context).createContainer({ id: MERGED_WORD, ...place, alpha: 0 });
    entityApi.addComponent(MERGED_WORD, ['mcMergedWord', createTween()]);
    const parts = createPartsOf(context, MERGED_WORD);
    parts.sprite('backing', {
      texture: picture('kitchen/mergedWordBacking.png'),
      scale: HOT_SCALE,
      tint: toHashHex(blendColours(COLOURS, questions.getAccuracyForThisWord())),
    });
    const word = questions.getCurrentWordStr();
    const box = { maxWidth: TILE.width, maxHeight: TILE.height };
    const style = fitStyle(context, word, { ...LETTERS, ...box }, WIDEST_WORD, camera);
    const label = parts.text('text', { text: word, style, layer: 2 });
    entityApi.getComponent(label, 'text').state.needsToInheritAncestorScaleForTextAlignment = true;
    const { duration, ...props } = APPEAR;
    const target = entityApi.getComponent(MERGED_WORD, 'alpha');
    entityApi.getComponent(MERGED_WORD, 'tween').add({ target, duration, values: { alpha: 1 }, props });
    motions.grow(MERGED_WORD, TILE, READ.scale, READ);
  }

  return defineSystem({
    id: 'mc_word_bake_summary',
    entities: [],
    singleton: [
      { name: 'game', component: 'mcGameState' },
      { name: 'questions', component: 'mcQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, questions, camera }) {
      const { state } = game;
      if (state.bakedWordSummaryState === SLEEP) return;
      const phonemes = questions.getPhonemes();

      function heat(place: number) {
        const isWithSilentE = hasSilentE(phonemes[place]?.name ?? '');
        for (const square of [squareAt(place), ...(isWithSilentE ? [silentESquare(questions)] : [])])
          motions.grow(square, TIN_SIZE, HOT_SCALE, { duration: HEAT_SECONDS });
      }
      function merge() {
        for (const square of allSquares(questions)) {
          const target = entityApi.getComponent(square, 'position');
          const { add } = entityApi.getComponent(square, 'tween');
          add({ target, duration: MERGE.seconds, values: { x: MERGE.x } });
          entityApi.addComponent(square, createKillOnTweenComplete());
        }
        createTile(questions, camera);
      }

      switch (state.bakedWordSummaryState) {
        case 'resetPhonemeSummary':
          questions.state.bakedPhoneme = -1;
          state.bakedWordSummaryState = 'startNextPhonemeSummary';
          break;
        case 'startNextPhonemeSummary':
          questions.state.bakedPhoneme += 1;
          if (questions.state.bakedPhoneme < phonemes.length) {
            heat(questions.state.bakedPhoneme);
            state.vocalState = 'hearBakedPhoneme';
            state.bakedWordSummaryState = 'waitForPhonemeSummaryComplete';
          } else {
            merge();
            state.vocalState = 'hearWord';
            state.bakedWordSummaryState = 'waitForWordSummaryComplete';
          }
          break;
        case 'waitForPhonemeSummaryComplete':
          if (state.vocalState === 'playlistComplete')
            state.bakedWordSummaryState = 'startNextPhonemeSummary';
          break;
        case 'waitForWordSummaryComplete':
          if (state.vocalState !== 'playlistComplete') break;
          state.bakedWordSummaryState = SLEEP;
          game.setGlobalState('deliverWordToWordMonster');
      }
    },
  });
};
