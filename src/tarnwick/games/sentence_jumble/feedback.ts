import { quartEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { UI_CORRECT_GREEN, UI_WRONG_RED } from '../../ui';
import { TRAVELLER } from '../common/travel';
import { sendToSentence } from './building';
import { flights } from './flights';
import { createWord, dropSlip, lettersOf, PLACED_COLOUR, WORD_COLOUR } from './words';

/** Green and red are seen before they go: on their way to blue they would pass through other colours. */
const FADE = { duration: 0.75, ease: quartEasing.easeIn }; // seconds
const MAX_WRONG_ATTEMPTS = 2;

/** A word that has landed shines green and is spoken, or red and flies back; after two wrong ones the right one comes by itself. */
export const feedback = (context: Context) => {
  const { entityApi } = context.engine;
  const { fadeTint } = createMotions(context);

  return defineSystem({
    id: 'sj_feedback',
    singleton: [
      { name: 'game', component: 'sjGameState' },
      { name: 'questions', component: 'sjQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
      { name: 'vocalSound', component: 'vocalSound' },
    ],
    entities: [{ name: 'words', components: ['sjWord', ...TRAVELLER] }],
    system({ game, questions, camera, hotStreakCounter, vocalSound, words }) {
      const { pieces } = questions.getSentence();

      /** The upper box always has every word: some are needed again. */
      function refill({ sjWord, piece, hitTest }: (typeof words)[number]) {
        createWord(context, {
          clean: sjWord.state.clean,
          fontSize: questions.state.fontSize,
          width: hitTest.state.rectWidth,
          height: hitTest.state.rectHeight,
          home: { x: piece.state.homeX, y: piece.state.homeY },
        });
      }

      const isExpected = ({ sjWord, travel }: (typeof words)[number]) =>
        sjWord.state.index < 0 &&
        sjWord.state.clean === pieces[questions.state.wordIndex]?.clean &&
        travel.state.stage === 'atRest';

      for (const word of words) {
        const { mark, index } = word.sjWord.state;
        const { stage } = word.travel.state;
        if (stage === 'arrived' && (mark === 'right' || mark === 'shown')) {
          const piece = pieces[index];
          entityApi.getComponent(lettersOf(word.id), 'text').updateText(piece?.full ?? '');
          dropSlip(context, word.id);
          fadeTint(lettersOf(word.id), UI_CORRECT_GREEN, PLACED_COLOUR, FADE);
          refill(word);
          vocalSound.clearPlaylist();
          if (piece?.clip) vocalSound.add(piece.clip);
          word.sjWord.state.mark = 'none';
          if (mark === 'right') hotStreakCounter.increment();
          else game.setGlobalState('expectedAnswerShown');
        } else if (stage === 'arrived' && mark === 'wrong') {
          fadeTint(lettersOf(word.id), UI_WRONG_RED, WORD_COLOUR, FADE);
          hotStreakCounter.reset();
        } else if (
          stage === 'atRest' &&
          mark === 'wrong' &&
          entityApi.getComponent(lettersOf(word.id), 'tween').isComplete()
        ) {
          const isDecided = questions.state.numWrongThisWord >= MAX_WRONG_ATTEMPTS;
          const right = isDecided && words.find(isExpected);
          if (isDecided && !right) continue; // it is on its way back
          Object.assign(word.sjWord.state, { mark: 'none', index: -1 });
          flights.sendBack(context, word);
          if (right) {
            right.sjWord.state.mark = 'shown';
            sendToSentence(context, right, questions, camera);
          } else game.setGlobalState('setupNextWord');
        }
      }
    },
  });
};
