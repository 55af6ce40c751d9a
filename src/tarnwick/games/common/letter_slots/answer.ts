import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createBottomButtons } from '../../../hud';
import { CHECK_BTN, CLEAR_BTN, CLICK, CONTINUE_BTN, ENTER_PRESSED, SPEAKER_BTN } from '../../../ui';
import { gameOf, type PrefixWith, questionsOf, SLEEP } from '../activity';
import { setOpen } from '../pieces';
import { isSpeltRight } from '../typed_answer';
import { letterStateOf } from './components';
import { createLetterMoves } from './letterMoves';
import { LETTER, type LetterTable, lettersInRow } from './table';

/** By what the student is waited for. */
const BUTTONS: Readonly<Record<string, readonly (typeof ALL_BUTTONS)[number][]>> = {
  waitForCheckBtnClick: [SPEAKER_BTN, CHECK_BTN, CLEAR_BTN],
  waitForContinueBtnClick: [CONTINUE_BTN],
};
const ALL_BUTTONS = [SPEAKER_BTN, CHECK_BTN, CLEAR_BTN, CONTINUE_BTN] as const;

type Answer = {
  buttonLayer: number;
  /** Right and wrong answers have their sounds. */
  chimes?: true;
};

/**
 * Check marks the word, once: then the game is at "correctAnswer" or "wrongAnswer". Clear sends all letters home, and
 * Continue leads to "exit".
 */
export const createAnswer =
  (
    prefix: PrefixWith<'correctAnswer' | 'wrongAnswer' | 'exit'>,
    table: LetterTable,
    { buttonLayer, chimes }: Answer,
  ) =>
  (context: Context) => {
    const { comeHome } = createLetterMoves(context, table);
    return defineSystem({
      id: `${prefix}_answer`,
      singleton: [
        { name: 'uiState', component: 'uiState' },
        { name: 'hotStreakCounter', component: 'hotStreakCounter' },
      ],
      entities: [
        { name: 'letters', components: LETTER },
        { name: 'buttons', components: ['uiButton', 'uiComponent'] },
      ],
      state: { shownFor: SLEEP as string },
      system({ uiState, hotStreakCounter, letters, buttons, state: memory }) {
        const game = gameOf(context.engine, prefix);
        const state = letterStateOf(game);
        const step = game.state.userInputState;
        if (step !== memory.shownFor) {
          if (!context.engine.entityApi.hasEntity(CHECK_BTN))
            createBottomButtons(context, ALL_BUTTONS, buttonLayer);
          for (const tag of BUTTONS[memory.shownFor] ?? []) uiState.hide(tag);
          for (const tag of BUTTONS[step] ?? []) uiState.show(tag);
          memory.shownFor = step;
        }

        const row = lettersInRow(letters);
        const canClear = step === 'waitForCheckBtnClick' && row.length > 0;
        const canCheck = canClear && row.length === letters.length;
        for (const { uiButton, uiComponent } of buttons) {
          if (uiComponent.state.tag === CHECK_BTN) uiButton.state.enabled = canCheck;
          if (uiComponent.state.tag === CLEAR_BTN) uiButton.state.enabled = canClear;
        }
        if (canClear)
          uiState.onEvent(CLEAR_BTN, CLICK, () => {
            for (const letter of row) comeHome(letter, letters);
          });
        if (canCheck) uiState.onEvent(CHECK_BTN, [CLICK, ENTER_PRESSED], mark);
        if (step === 'waitForContinueBtnClick')
          uiState.onEvent(CONTINUE_BTN, [CLICK, ENTER_PRESSED], () => {
            state.userInputState = SLEEP;
            game.setGlobalState('exit');
          });

        function mark() {
          const questions = questionsOf(context.engine, prefix);
          const answer = row.map(({ slotLetter }) => slotLetter.state.letter).join('');
          const isRight = isSpeltRight(answer, questions.getCurrentWordStr());
          questions.setCurrentEnteredAnswer(answer);
          if (isRight) questions.state.numCorrect += 1;
          else questions.addWrongAnswer(answer);
          if (chimes && isRight) hotStreakCounter.increment();
          if (chimes && !isRight) hotStreakCounter.reset();
          setOpen(letters, false);
          state.userInputState = SLEEP;
          game.setGlobalState(isRight ? 'correctAnswer' : 'wrongAnswer');
        }
      },
    });
  };
