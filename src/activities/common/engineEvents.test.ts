import { expect, test } from 'vitest';
import type { Statement } from '../../app/events';
import { type ActivityState, initialState, reducer } from './activityReducer';
import { EngineActivityEvents } from './engineEvents';

/** A spelling test as an activity: the view names its words, and goes on until the page ends it. */
function openSpellingTest(names: string[], numComplete = 0) {
  const words = names.map((name) => ({ id: `id-${name}`, name }));
  let state = {
    ...initialState,
    kind: { name: 'SPELLING_DIAGNOSTICS' },
    tarnwickActivityProps: { wordGameContent: { words } },
    tarnwickCurrentStudentProps: { id: 'ari', name: 'Ari', avatar: null },
    numComplete,
  } as unknown as ActivityState;
  const told: string[] = [];
  const exits: string[] = [];
  const note = (statement?: Statement) => {
    const { verb, context } = JSON.parse(JSON.stringify(statement));
    const [details] = Object.values(context.extensions) as { questionIndex?: number }[];
    told.push(
      [verb.id.split('/').at(-1), details?.questionIndex].filter((each) => each !== undefined).join(' '),
    );
  };
  const callbacks = () =>
    EngineActivityEvents.onDispatch(
      {
        ...{ userId: 'ari', parentUuid: 'a visit', studentActivityId: 1, state },
        dispatch: (action) => {
          state = reducer(state, action);
        },
        onSendXapi: note,
        onSetError: () => {},
      },
      { onExit: () => exits.push('left'), onGoToMissions: () => exits.push('finished') },
    );
  return {
    told,
    leave() {
      callbacks().onExit();
      return exits;
    },
    answer(name: string, isRight: boolean) {
      const word = { id: `id-${name}`, name };
      callbacks().onQuestionStarted(word);
      const { status } = state.tarnwickActivityProps ?? {};
      if (isRight) callbacks().onQuestionPassed({ ...word, answers: name });
      else callbacks().onQuestionFailed({ ...word, answers: 'x' });
      return status;
    },
    now: () => state,
  };
}

test('a spelling test counts its words by their place, and ends after the last', () => {
  const { answer, told, now } = openSpellingTest(['cat', 'dog', 'cat']);
  expect([answer('cat', true), answer('dog', false), answer('cat', true)]).toEqual([
    undefined,
    undefined,
    'finished',
  ]);
  expect(told).toEqual(['start 0', 'passed 0', 'start 1', 'failed 1', 'start 2', 'passed 2', 'complete']);
  expect(now()).toMatchObject({ numCorrect: 2, numComplete: 3 });
});

test('left between its last answer and its end, it asks the last word again', () => {
  const { answer, told } = openSpellingTest(['cat', 'dog'], 2);
  expect(answer('dog', true)).toBe('finished');
  expect(told).toEqual(['start 1', 'passed 1', 'complete']);
});

test.each([
  { answers: 1, exit: 'left' },
  { answers: 2, exit: 'finished' },
])('who goes after $answers of 2 words has $exit', ({ answers, exit }) => {
  const { answer, leave } = openSpellingTest(['cat', 'dog']);
  for (const word of ['cat', 'dog'].slice(0, answers)) answer(word, false);
  expect(leave()).toEqual([exit]);
});
