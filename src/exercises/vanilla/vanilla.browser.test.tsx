import '../../../tests/singleClicks';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import type { Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { type Locator, page, userEvent } from 'vitest/browser';
import type { Components, DataOfKind } from '../document';
import { block, doubleTap, showExercise, text } from '../fixtures';
import { useMarker } from '../model';
import { SinglePageExercise } from '.';

type QuestionProps = DataOfKind<'MC.ExactResponseRequired'> & { children: ReactNode };
function Question({ children, ...marker }: QuestionProps) {
  useMarker({ ...marker, isFuzzy: false });
  return <p>{children}</p>;
}

let root: Root | undefined;
beforeEach(() => page.viewport(1024, 768));
afterEach(() => root?.unmount());

const ofFirst = { questionIndex: 0 };
const answer = (type: string, id: string) =>
  block(`MC.${type}`, { ...ofFirst, responseOptionId: id }, text(id));
const field = { ...ofFirst, responseOptionId: 'Field', largeField: false, label: 'one word' };
const opts = ['ring', 'sang'].map((value) => ({ responseOptionId: value, value }));
const gap = (id: string) => ({
  object: 'inline',
  type: 'ClozeDropTextContainer',
  data: { ...ofFirst, id },
  nodes: [],
});
const word = (id: string) => block('ClozeDragTextContainer', { ...ofFirst, id, group: 'words' }, text(id));
const sorted = (id: string) =>
  text(id, 'GroupedMcCheckbox.ClickToAddToGroupAndHighlight', { ...ofFirst, responseOptionId: id });
const group = (name: string, colour: string) =>
  block('GroupedMcCheckbox.SetGroupButton', { group: name, colour }, text(name));

/** Every kind of question, its right answers, and the keys that answer it from its beginning on. */
const questions: [kind: string, right: string[], nodes: unknown[], keys: string, wrongKeys: string][] = [
  [
    'one answer',
    ['hen'],
    [answer('SingleResponse', 'cat'), answer('SingleResponse', 'hen')],
    '{Tab}{ArrowDown}',
    '{Tab} ',
  ],
  [
    'several answers',
    ['cat', 'hen'],
    ['cat', 'dog', 'hen'].map((id) => answer('MultipleResponse', id)),
    '{Tab} {Tab}{Tab} ',
    '{Tab} {Tab} ',
  ],
  [
    'a drop-down',
    ['sang'],
    [text('', 'DropDownOptionContainer', { ...ofFirst, group: 'verb', opts })],
    '{Tab}{Enter}s{Enter}',
    '{Tab}{Enter}r{Enter}',
  ],
  ['a typed word', ['Field:sea'], [text('', 'TextInputContainer', field)], '{Tab}Sea{Enter}', '{Tab}Sky'],
  [
    'gaps',
    ['sea<>sea', 'sky<>sky'],
    [block('ClozeChoiceProvider', ofFirst, word('sky'), word('hat'), word('sea'), gap('sea'), gap('sky'))],
    // a word, then its gap: the keyboard goes on from the first empty one, and then from the first word left
    '{Tab}{Enter}{Tab}{Enter}{Tab}{Enter}{Enter}',
    '{Tab}{Enter}{Enter}{Enter}{Enter}',
  ],
  [
    'groups',
    ['fish<>noun', 'swim<>verb'],
    [
      block(
        'GroupedMcCheckbox.GroupProvider',
        {},
        group('noun', 'blue'),
        group('verb', 'red'),
        sorted('fish'),
        sorted('swim'),
      ),
    ],
    '{Tab}{Enter}{Tab}{Tab}{Enter}{Shift>}{Tab}{/Shift}{Enter}{Tab}{Tab}{Enter}',
    '{Tab}{Enter}{Tab}{Tab}{Tab}{Enter}',
  ],
];

const exercise = (correctAnswer: string[], nodes: unknown[], questionCount = 1) =>
  block(
    'ExerciseLayoutContainer',
    { questionCount },
    block(
      'MC.ResponseRequired',
      { ...ofFirst, correctAnswer },
      block('ShowAnswerWrapper', ofFirst, ...nodes),
    ),
  );

test.each(questions)(
  '%s can be answered, marked and looked at with the keyboard',
  async (_kind, right, nodes, keys, wrongKeys) => {
    for (const [pressed, event, mark] of [
      [keys, 'onQuestionPassed 0', 'Correct'],
      [wrongKeys, 'onQuestionFailed 0', 'Incorrect'],
    ] as const) {
      const shown = showExercise([exercise(right, nodes)]);
      root = shown.root;
      document.querySelector<HTMLElement>('.question')?.focus();
      await userEvent.keyboard(pressed);
      (page.getByRole('button', { name: 'Submit' }).element() as HTMLElement).focus();
      await userEvent.keyboard('{Enter}');
      expect(shown.told).toEqual([event, 'onActivityCompleted']);
      await expect.element(page.getByRole('status').last()).toHaveTextContent(mark);
      if (mark === 'Incorrect') {
        await userEvent.keyboard('{Shift>}{Tab}{/Shift}{Enter}'); // from "Next" to "Show Correct Answer"
        await expect.element(page.getByRole('button', { name: 'Show My Answer' })).toBeVisible();
      }
      root.unmount();
    }
  },
);

// Neighbours lie apart: a double click where the last one has just been would be a third and a fourth click.
test.each<[kind: string, question: number, pressed: string[]]>([
  ['one answer', 0, ['[type=radio]']],
  ['gaps', 4, ['.ClozeWord', '#Drop-sky']],
  ['a drop-down', 2, ['.DropDown']],
  ['several answers', 1, ['[type=checkbox]']],
  ['groups', 5, ['.GroupButton', '.GroupWord']],
])('a double click or a double tap is one press: %s', async (_kind, question, pressed) => {
  const [, right, nodes] = questions[question] as (typeof questions)[number];
  for (const press of [userEvent.dblClick, doubleTap]) {
    const shown = showExercise([exercise(right, nodes)]);
    root = shown.root;
    for (const selector of pressed) await press(document.querySelector(selector) as HTMLElement);
    const answered = ':checked, .dropped, .GroupWord.Grouped, .PopupSelect-list';
    await expect.poll(() => document.querySelector(answered)).not.toBeNull();
    root.unmount();
  }
});

test('Enter pressed twice puts a word into its group, and not out again', async () => {
  const [, right, nodes] = questions[5] as (typeof questions)[number];
  root = showExercise([exercise(right, nodes)]).root;
  for (const [selector, keys] of [
    ['.GroupButton', '{Enter}'],
    ['.GroupWord', '{Enter}{Enter}'],
  ] as const) {
    document.querySelector<HTMLElement>(selector)?.focus();
    await userEvent.keyboard(keys);
  }
  await expect.poll(() => document.querySelector('.GroupWord.Grouped'), { timeout: 5000 }).not.toBeNull();
});

test('a press on the words of an answer chooses nothing: its ring pulses', async () => {
  const [, right, nodes] = questions[0] as (typeof questions)[number];
  root = showExercise([exercise(right, nodes)]).root;
  const ring = page.getByRole('radio', { name: 'hen' });
  await page.getByText('hen', { exact: true }).click();
  await expect.element(ring).toHaveClass('isPulsing');
  await expect.element(ring).not.toBeChecked();
  await expect.element(ring).not.toHaveClass('isPulsing'); // and can pulse again
});

test('Enter chooses an answer, and does not take back what an arrow key has chosen', async () => {
  const [, right, nodes] = questions[0] as (typeof questions)[number];
  root = showExercise([exercise(right, nodes)]).root;
  const [first, second] = page.getByRole('radio').all() as [Locator, Locator];
  (first.element() as HTMLElement).focus();
  await userEvent.keyboard('{Enter}');
  await expect.element(first).toBeChecked();
  await userEvent.keyboard('{ArrowDown}{Enter}');
  await expect.element(second).toBeChecked();
});

test('whoever chooses a word by the pointer goes on from it by the keyboard', async () => {
  const [, right, nodes] = questions[2] as (typeof questions)[number];
  root = showExercise([exercise(right, nodes)]).root;
  const field = page.getByRole('combobox');
  await field.click();
  await page.getByRole('option', { name: 'sang' }).click();
  await expect.element(field).toHaveTextContent('sang');
  await expect.element(field).toHaveFocus();
});

test('a word that is pressed before its group makes the groups pulse', async () => {
  const [, right, nodes] = questions[5] as (typeof questions)[number];
  root = showExercise([exercise(right, nodes)]).root;
  const group = page.getByRole('button', { name: 'noun' });
  await page.getByRole('button', { name: 'fish' }).click();
  await expect.element(group).toHaveClass('isPulsing');
  await expect.element(group).not.toHaveClass('isPulsing');
});

test('a held Enter submits, and leaves the mark on show', async () => {
  const [, right, nodes] = questions[0] as (typeof questions)[number];
  root = showExercise([exercise(right, nodes)]).root;
  await page.getByRole('radio', { name: 'cat' }).click();
  (page.getByRole('button', { name: 'Submit' }).element() as HTMLElement).focus();
  await userEvent.keyboard('{Enter>5/}');
  await expect.element(page.getByRole('status').last()).toHaveTextContent('Incorrect');
  expect(document.querySelector('.QuestionSummary')).toBeNull();
});

test.each([
  ['double click', (submit: Locator) => submit.dblClick()],
  [
    'second press of Enter',
    async (submit: Locator) => {
      await new Promise((resolve) => setTimeout(resolve, 500)); // the test before has just submitted, too
      (submit.element() as HTMLElement).focus();
      return userEvent.keyboard('{Enter}{Enter}');
    },
  ],
])('no %s marks a question without an answer', async (_slip, press) => {
  const [, right, nodes] = questions[0] as (typeof questions)[number];
  const shown = showExercise([exercise(right, nodes, 2)]);
  root = shown.root;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await expect.element(button('Submit')).toBeDisabled();
  await button('Next').dblClick(); // is one press
  await expect.element(page.getByText('2 of 2')).toBeVisible();
  await button('Next').click();
  await press(button('Submit'));
  await expect.element(page.getByText('2 questions have no answer yet.')).toBeVisible();
  expect(shown.told).toEqual(['onQuestionStarted 1', 'onQuestionStarted 2']);
  await button('Submit anyway').click();
  expect(shown.told.at(-1)).toBe('onQuestionFailed 0');
});

test('Escape puts down the word that waits for its gap', async () => {
  const [, right, nodes] = questions[4] as (typeof questions)[number];
  root = showExercise([exercise(right, nodes)]).root;
  const word = page.getByRole('button', { name: 'hat' });
  (word.element() as HTMLElement).focus();
  await userEvent.keyboard('{Enter}');
  await expect.element(word).toHaveAttribute('aria-pressed', 'true');
  await expect.element(word).not.toHaveFocus();
  await userEvent.keyboard('{Escape}');
  await expect.element(word).toHaveAttribute('aria-pressed', 'false');
  await expect.element(word).toHaveFocus();
});

test('no word waits for its gap once its question is marked', async () => {
  const [, right, nodes] = questions[4] as (typeof questions)[number];
  root = showExercise([exercise(right, nodes)]).root;
  await page.getByRole('button', { name: 'hat' }).click();
  await page.elementLocator(document.querySelector('#Drop-sea') as HTMLElement).click();
  await page.getByRole('button', { name: 'sky' }).click();
  await expect.element(page.getByText('Now choose a gap')).toBeInTheDocument();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect.element(page.getByText('Now choose a gap')).not.toBeInTheDocument();
});

test('a word goes by the pointer from gap to gap, and back by a click', async () => {
  const [, right, nodes] = questions[4] as (typeof questions)[number];
  root = showExercise([exercise(right, nodes)]).root;
  const find = (selector: string) => page.elementLocator(document.querySelector(selector) as HTMLElement);
  await userEvent.dragAndDrop(page.getByRole('button', { name: 'hat' }), find('#Drop-sea'));
  await expect.element(find('#Drop-sea')).toHaveTextContent('hat');
  await userEvent.dragAndDrop(find('#Drop-sea'), find('#Drop-sky'));
  await expect.element(find('#Drop-sky')).toHaveTextContent('hat');
  await expect.element(find('#Drop-sea')).toHaveTextContent('Empty gap');
  await find('#Drop-sky').click();
  await expect.element(page.getByRole('button', { name: 'hat', exact: true })).toBeVisible();
});

test('a hand that rests on the tablet neither keeps a finger from carrying a word nor takes the word from it', () => {
  const [, right, nodes] = questions[4] as (typeof questions)[number];
  root = showExercise([exercise(right, nodes)]).root;
  const [hat, gap] = [
    page.getByRole('button', { name: 'hat' }).element(),
    document.querySelector('#Drop-sea') as Element,
  ];
  const touch = (type: string, on: Element, pointerId: number) => {
    const { x, y, width, height } = on.getBoundingClientRect();
    const at = { clientX: x + width / 2, clientY: y + height / 2 };
    const event = { ...at, pointerId, isPrimary: pointerId === 1, pointerType: 'touch', bubbles: true };
    flushSync(() => on.dispatchEvent(new PointerEvent(type, event)));
  };
  touch('pointerdown', document.body, 1);
  touch('pointerdown', hat, 2);
  touch('pointermove', gap, 2);
  touch('pointercancel', document.body, 1);
  touch('pointerup', gap, 2);
  expect(gap.textContent).toContain('hat');
});

test('on a phone held upright "Next" leads from the reading to its question, not past it', async () => {
  await page.viewport(390, 844);
  const reading = block(
    'SideDrawer',
    { tabs: ['Story'] },
    block('ShowContent', { value: 'Story' }, text('A hen')),
  );
  const data = { questionCount: 2, stimuliPresent: true };
  const shown = showExercise([block('ExerciseLayoutContainer', data, reading)]);
  root = shown.root;
  const next = page.getByRole('button', { name: 'Next' });
  await next.click();
  await expect
    .element(page.getByRole('button', { name: 'Reading' }))
    .toHaveAttribute('aria-expanded', 'false');
  expect(shown.told).toEqual([]);
  await new Promise((resolve) => setTimeout(resolve, 600)); // two fast presses are one
  await next.click();
  expect(shown.told).toEqual(['onQuestionStarted 1']);
});

const onePage: Components = {
  ExerciseLayoutContainer: ({ questionCount, children }) => (
    <SinglePageExercise questionCount={questionCount}>
      {({ onMarkActivity, onToggleShowAnswer, isMarked }) => (
        <main style={{ paddingTop: 60 }}>
          {children}
          <button type="button" onClick={isMarked ? () => onToggleShowAnswer(0) : onMarkActivity}>
            {isMarked ? 'Answers' : 'Mark'}
          </button>
        </main>
      )}
    </SinglePageExercise>
  ),
  'MC.ExactResponseRequired': Question,
};

test('questions on one page are marked together, in their order, and show their answers together', async () => {
  const question = (questionIndex: number, right: string) => {
    const data = {
      questionIndex,
      responseOptionId: 'field',
      largeField: false,
      label: `Word ${questionIndex}`,
    };
    return block(
      'MC.ExactResponseRequired',
      { questionIndex, correctAnswer: [`field:${right}`] },
      text('', 'TextInputContainer', data),
    );
  };
  const shown = showExercise(
    [block('ExerciseLayoutContainer', { questionCount: 2 }, question(1, 'sky'), question(0, 'sea'))],
    { components: onePage },
  );
  root = shown.root;
  await page.getByRole('textbox', { name: 'Word 1' }).fill('sky');
  await page.getByRole('button', { name: 'Mark' }).click();
  expect(shown.told).toEqual(['onQuestionFailed 0', 'onQuestionPassed 1', 'onActivityCompleted']);
  await page.getByRole('button', { name: 'Answers' }).click();
  await expect.element(page.getByRole('textbox', { name: 'Word 0' })).toHaveValue('sea');
});

test('marked words bear the class that their mark names', () => {
  root = showExercise([exercise(['x'], [text('sea', 'InlineStyleClassName', { className: 'quiet' })])]).root;
  expect(document.querySelector('.question span.quiet')).toHaveTextContent('sea');
});

test('content brings nothing into the page that runs', async () => {
  const data = {
    onclick: 'ran()',
    onClick: 'ran()',
    style: 'color: red',
    dangerouslySetInnerHTML: { __html: '<img src=x onerror="ran()">' },
    href: 'javascript:ran()',
    ref: 'x',
    title: 'A note',
    'data-word': 'sea',
  };
  const picture = (src: string) => ({ object: 'inline', type: 'image', data: { src }, nodes: [] });
  const told = showExercise([
    exercise(
      ['x'],
      [
        text('<b onclick="ran()">sea</b>', 'span', data),
        text('sky', 'ShowAnswerWrapper', {
          questionIndex: '0',
          dangerouslySetInnerHTML: data.dangerouslySetInnerHTML,
        }),
        block('script', { src: 'data:,ran()' }, text('ran()')),
        picture('javascript:ran()'),
        picture('data:text/html,<script>ran()</script>'),
      ],
    ),
  ]);
  root = told.root;
  const question = document.querySelector('.question') as HTMLElement;
  const marked = question.querySelector('[data-word]') as HTMLElement;
  expect(marked.getAttributeNames().sort()).toEqual(['data-word', 'title']);
  expect(marked.textContent).toBe('<b onclick="ran()">sea</b>');
  expect(question.querySelectorAll('script, b, [onerror], img[src]')).toHaveLength(0);
});
