import { useCallback, useEffect, useState } from 'react';
import { ExerciseEventsContext } from './exerciseEvents';
import { findMark, findResponses } from './exerciseState';
import { useExerciseStore } from './exerciseStore';
import type { Marker } from './marking';
import { writeState } from './stateSerialization';

/** What every runner is built on: it knows how questions are marked, marks them and tells the page. */
export function useMarking(questionCount: number) {
  const { state, getState, dispatch } = useExerciseStore();
  const events = ExerciseEventsContext.use();
  const [markers, setMarkers] = useState<Marker[]>([]); // the earliest of a question counts
  const [offers, setOffers] = useState<number[]>([]);

  const addMarker = useCallback((marker: Marker) => {
    setMarkers((before) => [...before, marker]);
    return () => setMarkers((before) => before.filter((each) => each !== marker));
  }, []);
  const offerAnswer = useCallback(
    (index: number) => setOffers((before) => (before.includes(index) ? before : [...before, index])),
    [],
  );
  const findMarker = (index: number) => markers.find(({ questionIndex }) => questionIndex === index);
  const getStep = (index: number) => ({
    responses: findResponses(state, index),
    mark: findMark(state, index),
    isFuzzy: findMarker(index)?.isFuzzy,
  });

  function mark(marker: Marker) {
    const { questionIndex } = marker;
    if (findMark(getState(), questionIndex)) return;
    const marked = dispatch({ type: 'MarkQuestion', marker });
    const isRight = findMark(marked, questionIndex)?.questionCorrect;
    events[isRight ? 'onQuestionPassed' : 'onQuestionFailed'](questionIndex, writeState(marked));
  }

  const isAllMarked = state.questionsComplete === questionCount;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, when it has become true
  useEffect(() => {
    if (isAllMarked) events.onActivityCompleted();
  }, [isAllMarked]);

  return {
    getStep,
    getCorrectAnswer: (index: number) => findMarker(index)?.correctAnswer,
    addMarker,
    offerAnswer,
    isAnswerOffered: (index: number) => offers.includes(index),
    isAllMarked,
    markQuestion(index: number) {
      const marker = findMarker(index);
      if (marker) mark(marker);
    },
    markActivity() {
      for (const marker of [...markers].sort((a, b) => a.questionIndex - b.questionIndex)) mark(marker);
    },
  };
}
