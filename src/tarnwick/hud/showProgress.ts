import { UPDATE_PROGRESS_BAR } from '../ui';
import { PROGRESS_BAR } from './gameToolbarStyles';

export type Progress = { getCurrentQuestionNumber(): number; getNumberOfQuestions(): number };

/** The question on show counts already: the bar is full at the last one. */
export function showProgress(uiState: Components['uiState'], questions: Progress) {
  const share = questions.getCurrentQuestionNumber() / questions.getNumberOfQuestions();
  uiState.notify(PROGRESS_BAR, UPDATE_PROGRESS_BAR, share * 100);
}
