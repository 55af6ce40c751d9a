import type { Root } from 'react-dom/client';
import { afterEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import type { Components } from '../document';
import { block, doubleTap, showExercise, text } from '../fixtures';
import { initialState, SINGLE_RESPONSE } from '../model';
import { ActivityContext, ExitButton, MultiChoiceOption, MultiChoiceQuestion, QuestionByQuestion } from '.';

let root: Root | undefined;
afterEach(() => root?.unmount());

function Steps() {
  const activity = ActivityContext.use();
  const { isEndscreenShowing, questionsCorrect, questionCount } = activity;
  const button = (name: string, onClick: () => void) => (
    <button type="button" onClick={onClick}>
      {name}
    </button>
  );
  return (
    <>
      {button('Back', activity.onPreviousQuestion)}
      {button('Mark', activity.onMarkActivityQuestion)}
      {button('Show', activity.onToggleShowCorrectAnswer)}
      {button('Next', activity.onNextQuestion)}
      <ExitButton>Leave</ExitButton>
      {isEndscreenShowing && <p>{`${questionsCorrect} of ${questionCount}`}</p>}
    </>
  );
}

/** The least of a layout. */
const components: Components = {
  SkilfulLayoutContainer: ({ questionCount, children }) => (
    <QuestionByQuestion questionCount={questionCount}>
      <main style={{ paddingTop: 60 }}>{children}</main>
      <Steps />
    </QuestionByQuestion>
  ),
  SkilfulMultiChoiceContainer: MultiChoiceQuestion,
  SkilfulMultiChoiceSingleResponseContainer: (props) => (
    <MultiChoiceOption {...props} group={SINGLE_RESPONSE} />
  ),
};

const question = (questionIndex: number, right: string, ...words: string[]) =>
  block(
    'SkilfulMultiChoiceContainer',
    { questionIndex, correctAnswer: [right], showCorrectAnswerBehaviour: questionIndex === 0 },
    ...words.map((word) =>
      block(
        'SkilfulMultiChoiceSingleResponseContainer',
        { questionIndex, responseOptionId: word },
        text(word),
      ),
    ),
  );
const layout = block(
  'SkilfulLayoutContainer',
  { questionCount: 2, title: 'Words' },
  question(0, 'hen', 'cat', 'hen', 'dog'),
  question(1, 'sea', 'sea', 'sky'),
);
const click = (name: string) => page.getByRole('button', { name, exact: true }).click();
const looksOf = (...words: string[]) =>
  words.map((word) => page.getByText(word, { exact: true }).element().closest('label')?.className);

test('one question after the other is answered, marked and left', async () => {
  const shown = showExercise([layout], { components });
  root = shown.root;
  await page.getByText('cat').click();
  expect(looksOf('cat', 'hen', 'dog')).toEqual(['selected', 'unselected', 'unselected']);
  await click('Mark');
  expect(looksOf('cat', 'hen', 'dog')).toEqual(['selected wrong', 'unselected wrong', 'correct']);
  await click('Show');
  expect(looksOf('cat', 'hen', 'dog')).toEqual(['unselected', 'selected shown', 'unselected']);
  await click('Next');
  await page.getByText('sea').click();
  await click('Mark');
  await click('Show'); // it offers no answer
  expect(looksOf('sea', 'sky')).toEqual(['selected correct', 'correct']);
  await click('Next');
  await expect.element(page.getByText('1 of 2')).toBeVisible();
  await click('Leave');
  expect(shown.told).toEqual([
    'onQuestionFailed 0',
    'onQuestionStarted 1',
    'onQuestionPassed 1',
    'onActivityCompleted',
  ]);
  expect(shown.events.onExit).toHaveBeenCalledTimes(1);
});

test('a saved exercise goes on with its first question that is not marked', async () => {
  root = showExercise([layout], { components, opensWith: { ...initialState, questionsComplete: 1 } }).root;
  await expect.element(page.getByText('sea')).toBeVisible();
  await expect.element(page.getByText('cat')).not.toBeVisible();
});

test('a double tap or a double click on the words of an answer chooses it', async () => {
  root = showExercise([layout], { components }).root;
  await doubleTap(page.getByText('cat').element());
  expect(looksOf('cat', 'hen')).toEqual(['selected', 'unselected']);
  await userEvent.dblClick(page.getByText('hen'));
  expect(looksOf('cat', 'hen')).toEqual(['unselected', 'selected']);
});
