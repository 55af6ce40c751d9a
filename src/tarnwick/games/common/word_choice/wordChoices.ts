import { pressTime } from '../../../common/pressTime';
import { defineSystem } from '../../../core/declare';
import { type CreateSystem, gameOf, orders, type PrefixWith, questionsOf, SLEEP } from '../activity';
import { handled, PIECE, SECOND_TAP, setOpen } from '../pieces';

/** Goes into the game's state: "enable" gives the student the turn. */
export const wordChoiceState = { choiceState: orders('enable') };

/** Marks the word that the student taps; until the next "enable" all of them are deaf. */
export const createWordChoices =
  (prefix: PrefixWith<'correctAnswer' | 'wrongAnswer'>): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_word_choices`,
      entities: [{ name: 'choices', components: [...PIECE, 'wordChoice'] }],
      state: { untilOpen: 0 },
      system({ choices, state: memory }, dt) {
        const game = gameOf(engine, prefix);
        const state = game.state as typeof game.state & typeof wordChoiceState;
        memory.untilOpen -= pressTime(dt);
        if (state.choiceState === SLEEP || memory.untilOpen > 0) return;
        for (const choice of choices) setOpen([choice], choice.tween.isComplete()); // not while it runs to its place
        const { tapped } = handled(choices);
        if (!tapped) return;

        setOpen(choices, false);
        state.choiceState = SLEEP;
        const questions = questionsOf(engine, prefix);
        const { state: chosen } = tapped.wordChoice;
        const isRight = chosen.word === questions.getCurrentWordStr();
        chosen.mark = isRight ? 'right' : 'wrong';
        questions.setCurrentEnteredAnswer(chosen.word);
        memory.untilOpen = SECOND_TAP; // it is no second mistake, nor an answer to the next question
        if (!isRight) questions.addWrongAnswer(chosen.word);
        game.setGlobalState(isRight ? 'correctAnswer' : 'wrongAnswer');
      },
    });
