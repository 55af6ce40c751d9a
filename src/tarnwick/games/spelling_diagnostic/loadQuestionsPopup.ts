import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { duplicateThenRandomise } from '../../core/helpers/arrayUtils';
import { createPopupFactory, getPopupEntity, type PopupCharacter } from '../../popups';
import { SLEEP } from '../common/activity';
import { LOAD_QUESTIONS_BODY_MSGS, LOAD_QUESTIONS_HEADER } from './texts';

const LOAD_QUESTIONS_POPUP = {
  id: 'loadQuestionsPopup',
  headerStr: LOAD_QUESTIONS_HEADER,
  minDuration: 1.5,
  fadeDarkCoverIn: false,
};

/** Keeps a student company who is faster than the words, until there is another one or the test is over. */
export const createLoadQuestionsPopup =
  (character: PopupCharacter) =>
  ({ engine }: Context) =>
    defineSystem({
      id: 'sd_load_questions_popup',
      singleton: [
        { name: 'game', component: 'sdGameState' },
        { name: 'questions', component: 'sdQuestionData' },
      ],
      entities: [{ name: 'popups', components: ['popup'] }],
      /** Lines that were not read yet: none comes twice before all have been seen. */
      state: { popupMsgsAr: [] as string[] },
      system({ game, questions, popups, state: memory }) {
        const { state } = game;
        if (state.loadQuestionsPopupState === 'showLoadingPopup') {
          if (memory.popupMsgsAr.length === 0)
            memory.popupMsgsAr = duplicateThenRandomise(LOAD_QUESTIONS_BODY_MSGS);
          const bodyStr = memory.popupMsgsAr.shift() as string;
          createPopupFactory({ engine }).createPopup({ ...LOAD_QUESTIONS_POPUP, bodyStr, character });
          state.loadQuestionsPopupState = 'waitForWords';
        } else if (state.loadQuestionsPopupState === 'waitForWords') {
          const popup = getPopupEntity(popups, LOAD_QUESTIONS_POPUP)?.popup;
          const canGoOn = questions.state.finishedFlagArrived || questions.isThereAnotherQuestion();
          if (!canGoOn || !popup?.hasBeenOnScreenForMinDuration()) return;
          popup.markForDeletion();
          state.loadQuestionsPopupState = SLEEP;
          game.setGlobalState('incrementQuestionIndex');
        }
      },
    });
