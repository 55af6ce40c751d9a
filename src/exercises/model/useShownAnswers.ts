import { useState } from 'react';

/** The questions that show their right answer in place of the student's own. */
export function useShownAnswers() {
  const [shown, setShown] = useState<number[]>([]);
  const isAnswerVisible = (questionIndex: number) => shown.includes(questionIndex);
  return {
    isAnswerVisible,
    toggleAnswer: (questionIndex: number) =>
      setShown(
        isAnswerVisible(questionIndex)
          ? shown.filter((index) => index !== questionIndex)
          : [...shown, questionIndex],
      ),
  };
}
