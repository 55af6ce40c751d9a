import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { handled, PIECE, setOpen } from '../common/pieces';
import { answerWith } from './letters';

/** Marks the card that the student chooses: any place is right that hides the letter asked for. */
export const choosing = () =>
  defineSystem({
    id: 'wbc_user_input',
    singleton: [
      { name: 'game', component: 'wbcGameState' },
      { name: 'questions', component: 'wbcQuestionData' },
    ],
    entities: [{ name: 'row', components: [...PIECE, 'wbcSmallCard'] }],
    system({ game, questions, row }) {
      if (game.state.userInputState !== 'checkForClick') return;
      const { tapped } = handled(row.filter(({ wbcSmallCard }) => !wbcSmallCard.state.isFaceUp));
      if (!tapped) return;
      const { state: card } = tapped.wbcSmallCard;
      const letter = questions.getHeroLetter();
      const answer = answerWith(questions.getCurrentWordStr(), letter, card.place);
      questions.setCurrentEnteredAnswer(answer);
      if (card.letter === letter) {
        card.mark = 'right';
        card.isFaceUp = true;
        setOpen([tapped], false);
        game.state.userInputState = SLEEP;
        game.setGlobalState('correctLetter');
      } else {
        card.mark = 'wrong';
        questions.addWrongAnswer(answer);
        game.setGlobalState('wrongLetter');
      }
    },
  });
