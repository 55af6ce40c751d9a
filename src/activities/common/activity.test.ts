import { expect, test, vi } from 'vitest';
import { makeXapiRequest, type Statement } from '../../app/events';
import { type ActivityAction, initialState, reducer } from './activityReducer';
import { calcPercent } from './dataToProps';
import { formatSeconds } from './formatSeconds';
import { type GameResponse, gameContentQuery } from './gameAnswer';
import { localeToAccent } from './localeQueryParams';
import { withUnsentWork } from './newerWork';

const audio = { source: '/a.mp3' };
const word = (name: string) => ({ id: name, name, audio, exampleSentence: null });

type Attempt = { questionIndex?: number; numComplete?: number; numCorrect?: number };

/** The service's answer for one activity of flash cards with three words. */
function answerWith({
  attempt = {},
  content = {},
}: {
  attempt?: Attempt;
  content?: object;
} = {}): GameResponse {
  const activity = (id: number) => ({
    id,
    activity: { id: 9, refId: 'the activity', kind: 'fc', title: null, description: null },
    assessment: true,
    complete: false,
    attemptAggregates: null,
    currentAttempt: {
      ...{ id: 77, state: '', questionIndex: 0, numComplete: 0, numCorrect: 0, accuracy: 0 },
      ...attempt,
    },
  });
  const mission = { id: 5, refId: 'the mission', subject: 'Spelling', title: null, description: null };
  const more = { chest: 'GEM', averageAccuracy: null, complete: false, teacherAssignmentId: null };
  return gameContentQuery.parse({
    currentStudent: {
      userId: 'ari',
      name: 'Ari',
      avatar: null,
      incompleteVisibleMissionsNonOptional: [
        { id: 1, mission, ...more, activities: [activity(10)] },
        { id: 2, mission, ...more, activities: [activity(11), activity(12)] },
      ],
      activityContent: {
        __typename: 'WordGameData',
        kind: 'fc',
        extraVocals: [{ id: 'intro', name: 'intro', audio }, null],
        wordGameContent: { words: ['cat', 'dog', 'hen'].map(word) },
        ...content,
      },
    },
  });
}

const onActivityNotFound = vi.fn();
const open = (response: GameResponse, studentActivityId = 12) =>
  reducer(initialState, { type: 'PopulateFromQuery', response, studentActivityId, onActivityNotFound });
const play = (response: GameResponse, ...actions: ActivityAction[]) =>
  [...actions, { type: 'ActivityReachedEnd' } as const].reduce(reducer, open(response));

test('an activity is filled from its mission, and can be played without a title', () => {
  expect(open(answerWith())).toMatchObject({
    ...{ studentMissionId: 2, currentAttemptId: 77, chest: 'GEM', assessment: true },
    ...{ quenmoorMissionId: 'the mission', quenmoorActivityId: 'the activity' },
    tarnwickActivityProps: {
      activityMetadata: { title: 'Activity' },
      extraVocals: [{ name: 'intro' }],
      wordGameContent: { words: [{ name: 'cat' }, { name: 'dog' }, { name: 'hen' }] },
    },
  });
});

test('an activity that is nowhere is told once, and changes nothing', () => {
  expect(open(answerWith(), 13)).toBe(initialState);
  expect(onActivityNotFound).toHaveBeenCalledTimes(1);
});

const right = (question: number): ActivityAction => ({ type: 'QuestionPassedAt', question });
const wrong = (question: number): ActivityAction => ({ type: 'QuestionFailedAt', question });
test.each<[Attempt, ActivityAction[], percent: number, why: string]>([
  [{}, [], 0, 'nothing answered'],
  [{}, [wrong(1), right(2), wrong(3)], 34, 'one of three, rounded up'],
  [{ questionIndex: 9, numComplete: 2, numCorrect: 1 }, [right(3)], 67, 'a resumed game counts on'],
  [{ numComplete: 3, numCorrect: 3 }, [wrong(3)], 67, 'the last word, asked again, counts anew'],
  [{}, [right(1), right(1)], 100, 'never more than all'],
])('%j and then %j: %i per cent, %s', (attempt, actions, percentCorrect) => {
  const { tarnwickResultProps } = play(answerWith({ attempt }), ...actions);
  expect(tarnwickResultProps?.results).toMatchObject({ percentCorrect, needsToShowMissionComplete: true });
});

test.each([
  { id: 10, chest: 'GEM', why: 'with what was left of its mission comes the chest' },
  { id: 12, chest: 'BLANK', why: 'there is more to do before' },
])('$why', ({ id, chest }) => {
  const results = reducer(open(answerWith(), id), { type: 'ActivityReachedEnd' }).tarnwickResultProps
    ?.results;
  expect(results?.chest).toBe(chest);
});

test('on a slow line a game goes on after its last answer, and counts each once', () => {
  const heard = answerWith({ attempt: { numComplete: 1, numCorrect: 1 } });
  const passed = (studentActivityAttemptId: number, questionIndex: number) => {
    const more = {
      studentMissionId: 2,
      studentActivityId: '12',
      quenmoorMissionId: '',
      quenmoorActivityId: '',
    };
    const question = { ...more, studentActivityAttemptId, questionIndex, state: '', answers: '' };
    return makeXapiRequest('ari', undefined, { kind: 'QuestionPassed', ...question }) as Statement;
  };
  const unsent = [passed(77, 0), passed(77, 1), passed(78, 2)];
  expect(open(withUnsentWork(heard, unsent)).tarnwickActivityProps).toMatchObject({
    questionIndex: 2,
    numCorrect: 2,
  });
});

test('memory pairs begin anew, and so do their counts', () => {
  const response = answerWith({ content: { kind: 'mem' }, attempt: { numComplete: 2, numCorrect: 2 } });
  expect(open(response).tarnwickActivityProps).toMatchObject({ questionIndex: 0, numCorrect: 0 });
  expect(play(response, right(1), right(2), right(3))).toMatchObject({ numComplete: 3, numCorrect: 3 });
});

test('the kitchen asks for each sound of a word, and forgets none on the way back', () => {
  const phonemes = ['c', 'a', 't'].map((name) => ({ name, audio }));
  const words = [{ ...word('cat'), phonemes, distractorPhonemes: [] }];
  const response = answerWith({
    content: { __typename: 'MonsterChefData', words },
    attempt: { numComplete: 2, numCorrect: 2 },
  });
  expect(play(response, right(3)).tarnwickResultProps?.results.percentCorrect).toBe(100);
});

test('the train, too, asks its last question again', () => {
  const phoneme = { location: 'Beginning', name: 's', audio };
  const sun = { name: 'sun', isCorrect: true, image: audio, audio: { ...audio, phonemeSource: '/s.mp3' } };
  const station = { questions: [{ phoneme, words: [sun] }] };
  const response = answerWith({
    content: { __typename: 'SoundTrainData', id: 'train', stations: [station, station] },
    attempt: { numComplete: 2, numCorrect: 2 },
  });
  expect(play(response, wrong(2)).tarnwickResultProps?.results.percentCorrect).toBe(50);
});

test('whole per cents stay whole', () => {
  expect(calcPercent(7, 25)).toBe(28);
});

test.each([
  [{ kind: 'gbl' }, 'No player for the kind GOBBLE'],
  [{ kind: 'fwa' }, 'No player for the kind NONE'],
  [{ wordGameContent: null }, 'The activity has no questions'],
  [{ wordGameContent: { words: [{ ...word('cat'), audio: null }] } }, 'has no recording of "cat"'],
])('%j cannot be played: %s', (content, reason) => {
  expect(() => open(answerWith({ content }))).toThrow(reason);
});

test.each([
  [0, '00:00'],
  [65, '01:05'],
  [599.6, '10:00'],
  ['3599', '59:59'],
  [3725, '01:02:05'],
])('%s seconds read %s', (seconds, text) => {
  expect(formatSeconds(seconds)).toBe(text);
});

test.each([
  ['en_NZ', 'British'],
  ['en_US', 'American'],
  ['fr_FR', 'Australian'],
])('%s is spoken %s', (locale, accent) => {
  expect(localeToAccent(locale)).toBe(accent);
});
