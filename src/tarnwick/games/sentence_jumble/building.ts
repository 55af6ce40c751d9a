import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { entityQueries } from '../../ui';
import { handled, hasPoppedUp, setOpen } from '../common/pieces';
import { TRAVELLER, type Traveller } from '../common/travel';
import { flights } from './flights';
import { lettersOnSlip, placesFor, widthOnSlip } from './layout';

type Questions = Components['sjQuestionData'];
type Word = EntityView<'sjWord'> & Traveller;

/** Where the next word of the sentence goes; one that does not belong there is written without its signs. */
export function sendToSentence(
  context: Context,
  word: Word,
  { state }: Questions,
  { translateX, translateY }: Components['camera'],
) {
  const { widths, wordIndex, fontSize } = state;
  const isWrong = word.sjWord.state.mark === 'wrong';
  const own = isWrong ? widthOnSlip(word.hitTest.state.rectWidth, fontSize) : widths[wordIndex];
  const { x = 0, y = 0 } = placesFor([...widths.slice(0, wordIndex), own ?? 0], fontSize).at(-1) ?? {};
  const letters = lettersOnSlip(fontSize);
  word.sjWord.state.index = wordIndex;
  flights.send(context, word, { x: translateX(x) - letters.x, y: translateY(y) - letters.y });
}

/** Words are chosen in the order of the sentence, by a tap or by dragging them into the lower box. */
export const building = (context: Context) =>
  defineSystem({
    id: 'sj_word_interaction',
    singleton: [
      { name: 'game', component: 'sjGameState' },
      { name: 'questions', component: 'sjQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'words', components: ['sjWord', ...TRAVELLER] },
      { name: 'zones', components: ['sjDropZone', 'hitTest'] },
    ],
    system({ game, questions, camera, words, zones }) {
      const { state } = game;
      const isOpen = state.globalState === 'setupNextWord' && !state.globalStateUpdated;
      const bank = words.filter(({ sjWord }) => sjWord.state.index < 0);
      for (const word of words) {
        const isAtHand = word.travel.state.stage === 'atRest' || word.travel.state.stage === 'inHand';
        setOpen([word], isOpen && isAtHand && bank.includes(word) && hasPoppedUp(word));
      }
      const { tapped, lifted, dropped, zone } = handled(bank, zones);
      if (lifted) flights.lift(context, lifted);
      if (bank.some(entityQueries.isDragging)) state.promptState = 'startPromptTimer';

      const chosen = isOpen ? (tapped ?? (zone && dropped)) : undefined;
      if (chosen) {
        setOpen(words, false); // until the next word is asked for
        const { clean } = chosen.sjWord.state;
        const isRight = clean === questions.getSentence().pieces[questions.state.wordIndex]?.clean;
        chosen.sjWord.state.mark = isRight ? 'right' : 'wrong';
        sendToSentence(context, chosen, questions, camera);
        questions.setCurrentEnteredAnswer(clean);
        if (!isRight) {
          questions.addWrongAnswer(clean);
          questions.state.numWrongThisWord += 1;
        }
        game.setGlobalState(isRight ? 'correctAnswer' : 'wrongAnswer');
      } else if (dropped) {
        const { homeX: x, homeY: y } = dropped.piece.state;
        flights.send(context, dropped, { x, y });
      }
    },
  });
