import { expect, test, vi } from 'vitest';
import { type ExerciseAction, findResponses, initialState, reducer } from './exerciseState';
import { isChosen, type Marker, type MarkType, markOfField, markOfOption, markResponses } from './marking';
import { chooseOption, pairUp, type Response, respond, SINGLE_RESPONSE, typeText } from './responses';
import { readState, writeState } from './stateSerialization';

const radio = (id: string) => chooseOption(id, SINGLE_RESPONSE);
const answer = (...responses: Response[]) => {
  const left = responses.reduce(respond, []);
  return left.length > 0 ? left : undefined;
};
const set = (id: string, id2: string): Response => ({ ...pairUp(id, id2), type: 'Set' });

test.each<[why: string, given: Response[], left: Response[] | undefined]>([
  ['an option chosen twice is not chosen', [chooseOption('a'), chooseOption('a')], undefined],
  ['others stay chosen', [chooseOption('a'), chooseOption('b'), chooseOption('a')], [chooseOption('b')]],
  ['one radio button at a time', [radio('a'), radio('b')], [radio('b')]],
  ['and none after its second click', [radio('a'), radio('b'), radio('b')], undefined],
  [
    'each drop-down has its own choice',
    [chooseOption('a', '1'), chooseOption('b', '2')],
    [chooseOption('a', '1'), chooseOption('b', '2')],
  ],
  ['a sorted word comes out of its group first', [pairUp('x', 'g1'), pairUp('x', 'g2')], undefined],
  [
    'a typed text is replaced in its place',
    [typeText('f', 'd'), typeText('g', 'x'), typeText('f', 'do')],
    [typeText('f', 'do'), typeText('g', 'x')],
  ],
  ['a gap holds one word', [set('gap', 'a'), set('gap', 'b')], [set('gap', 'b')]],
])('%s', (_why, given, left) => {
  expect(answer(...given)).toEqual(left);
});

const marker = (correctAnswer: string[], isFuzzy = true): Marker => ({
  questionIndex: 0,
  correctAnswer,
  isFuzzy,
});
const right = 'Correct';
const wrong = 'Incorrect';

test.each<
  [why: string, marker: Marker, given: Response[], isRight: boolean, marks: Record<string, MarkType>]
>([
  [
    'order never matters',
    marker(['a', 'b']),
    [chooseOption('b'), chooseOption('a')],
    true,
    { a: right, b: right },
  ],
  [
    'a missed and a wrong option',
    marker(['a', 'b']),
    [chooseOption('b'), chooseOption('c')],
    false,
    { a: wrong, b: right, c: wrong, d: right },
  ],
  ['no answer at all', marker(['a']), [], false, { a: wrong, b: right }],
  [
    'capitals in an id hide nothing',
    marker(['A']),
    [chooseOption('B')],
    false,
    { A: wrong, B: wrong, C: right },
  ],
  [
    'nor do they part letters that count',
    marker(['A', 'B'], false),
    [chooseOption('A')],
    false,
    { A: right, a: right, B: wrong, b: right },
  ],
])('options, %s', (_why, by, given, isRight, marks) => {
  const responses = answer(...given);
  const step = { responses, mark: markResponses(responses, by), isFuzzy: by.isFuzzy };
  expect(step.mark.questionCorrect).toBe(isRight);
  const ids = Object.keys(marks);
  expect(ids.map((id) => markOfOption(step, id))).toEqual(Object.values(marks));
  expect(ids.filter((id) => isChosen(step, id)).sort()).toEqual(
    given.map(({ identifier }) => 'id' in identifier && identifier.id).sort(),
  );
});

test.each<[why: string, marker: Marker, given: Response[], marks: Record<string, MarkType>]>([
  ['blanks around a text do not count', marker(['f:dog']), [typeText('f', '  Dog ')], { f: right }],
  [
    'capitals count where the question says so',
    marker(['f:Dog'], false),
    [typeText('f', 'dog')],
    { f: wrong },
  ],
  ['a full stop too many', marker(['f:It rained']), [typeText('f', 'It rained.')], { f: right }],
  ['a blank before that', marker(['f:It rained']), [typeText('f', 'It rained .')], { f: right }],
  ['a full stop that is missing', marker(['f:It rained.']), [typeText('f', 'It rained')], { f: wrong }],
  ['a second space between words', marker(['f:It rained']), [typeText('f', 'It  rained')], { f: right }],
  ['a curly apostrophe, as tablets write it', marker(["f:it's"]), [typeText('f', 'It’s')], { f: right }],
  ['a straight one, as keyboards do', marker(['f:it’s']), [typeText('f', "it's")], { f: right }],
  ['a colon in the text', marker(['f:10:30']), [typeText('f', '10:40')], { f: wrong }],
  [
    'capitals in a field id',
    marker(['Field1:dog', 'Field2:cat']),
    [typeText('Field1', 'Cow'), typeText('Field2', 'Cat')],
    { Field1: wrong, Field2: right },
  ],
  ['a field left empty', marker(['Field1:dog']), [], { Field1: wrong }],
  [
    'a word in the gap of another',
    marker(['sea<>sea', 'sky<>sky']),
    [pairUp('sea', 'hat'), pairUp('sky', 'sky')],
    { sea: wrong, sky: right },
  ],
  ['a word without a group', marker(['cat<>noun']), [pairUp('cat', 'noun')], { cat: right, under: right }],
])('fields and pairs, %s', (_why, by, given, marks) => {
  const responses = answer(...given);
  const step = { responses, mark: markResponses(responses, by), isFuzzy: by.isFuzzy };
  expect(Object.keys(marks).map((id) => markOfField(step, id))).toEqual(Object.values(marks));
});

const respondTo = (questionIndex: number, response: Response): ExerciseAction => ({
  type: 'SetQuestionState',
  questionIndex,
  response,
});
const run = (...actions: ExerciseAction[]) => actions.reduce(reducer, initialState);

test('a marked question counts once and takes no more answers', () => {
  const mark: ExerciseAction = { type: 'MarkQuestion', marker: marker(['a']) };
  const marked = run(respondTo(0, radio('b')), mark);
  expect(marked).toMatchObject({ questionsComplete: 1, questionsCorrect: 0, questionsIncorrect: 1 });
  for (const action of [respondTo(0, radio('a')), mark]) expect(reducer(marked, action)).toBe(marked);
});

const SAVED =
  '{"questionStates":[{"questionIndex":0,"questionStateType":"QuestionAttempted","responseArray":[{"responseType":"ToggleResponse","responsePayload":{"responsePayload":"BoolResponsePayload","responseIdentifier":{"responseIdentifier":"Group","groupName":"SingleResponse","link":{"responseIdentifier":"SingleId","responseId":"1"}}}}]}],"markStates":[{"questionIndex":0,"markStateType":"BoolMarkState","answerShape":{"questionCorrect":true,"answer":["1"],"incorrectResponses":[]}}],"mode":"Activity","questionsComplete":1,"questionsCorrect":1,"questionsIncorrect":0}';

const markFirst: ExerciseAction = { type: 'MarkQuestion', marker: marker(['a']) };
const [rightAnswer, wrongAnswer] = [respondTo(0, radio('a')), respondTo(0, radio('b'))];
test.each<[why: string, elsewhere: ExerciseAction[], here: ExerciseAction[], right: number, chosen?: string]>(
  [
    ['an answer from elsewhere fills an open question', [rightAnswer], [], 0, 'a'],
    ['a mark, too, and it counts', [rightAnswer, markFirst], [respondTo(1, radio('c'))], 1, 'a'],
    [
      'also where the question was handed in without an answer',
      [rightAnswer, markFirst],
      [markFirst],
      1,
      'a',
    ],
    ['an answer that was taken back stays away', [rightAnswer], [rightAnswer, rightAnswer], 0],
    ['each keeps its own answer', [rightAnswer, markFirst], [wrongAnswer, markFirst], 0, 'b'],
  ],
)('%s', (_why, elsewhere, here, questionsCorrect, chosen) => {
  const joined = reducer(run(...here), { type: 'AddAnswers', elsewhere: run(...elsewhere) });
  expect(joined.questionsCorrect).toBe(questionsCorrect);
  expect(findResponses(joined, 0)).toEqual(chosen && [radio(chosen)]);
});

test('the saved form is the one that others keep', () => {
  expect(writeState(run(respondTo(0, radio('1')), { type: 'MarkQuestion', marker: marker(['1']) }))).toBe(
    SAVED,
  );
});

test('every kind of answer comes back, and the saved form never grows', () => {
  const state = run(
    respondTo(3, chooseOption('a')),
    respondTo(1, typeText('f', ' a "b" ')),
    respondTo(3, chooseOption('a')),
    respondTo(2, pairUp('x', 'y')),
    { type: 'MarkQuestion', marker: marker(['f:b']) },
  );
  const saved = writeState(state);
  expect(readState(saved)).toEqual(state);
  expect(writeState(readState(saved) ?? initialState)).toBe(saved);
  expect(state.questionStates.map(({ questionIndex }) => questionIndex)).toEqual([2, 1, 3]);
});

test.each(['', '{}', 'null', SAVED.replace('"mode":"Activity",', ''), SAVED.replace('["1"]', '[1]')])(
  'nothing can be read from %j',
  (saved) => {
    const log = vi.spyOn(console, 'error').mockImplementation(() => {});
    expect(readState(saved)).toBeUndefined();
    expect(log).toHaveBeenCalledWith('deserialize error StateSerialization', expect.any(Error));
  },
);
