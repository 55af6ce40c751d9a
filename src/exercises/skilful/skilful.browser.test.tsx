import '../../../tests/singleClicks';
import type { Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { bookPieces } from '../books';
import { block, showExercise, text } from '../fixtures';
import { initialState, pairUp } from '../model';
import { skilfulPieces } from '.';

let root: Root | undefined;
beforeEach(() => page.viewport(1280, 768));
afterEach(() => root?.unmount());

const ofFirst = { questionIndex: 0 };
const gap = (id: string) => ({
  object: 'inline',
  type: 'SkilfulClozeDropTextContainer',
  data: { ...ofFirst, id },
  nodes: [],
});
const word = (id: string) => block('SkilfulClozeDragTextContainer', { ...ofFirst, id }, text(id));
const question = (...nodes: unknown[]) =>
  block(
    'SkilfulLayoutContainer',
    { questionCount: 1, title: 'The coast' },
    block(
      'SkilfulQuestionContent',
      {},
      block(
        'SkilfulMultiChoiceContainer',
        { ...ofFirst, correctAnswer: ['sea<>sea', 'sky<>sky'], showCorrectAnswerBehaviour: true },
        ...nodes,
      ),
    ),
  );
const click = (name: string) => page.getByRole('button', { name, exact: true }).click();
const gapOf = (id: string) => page.elementLocator(document.querySelector(`#Drop-${id}`) as HTMLElement);

test('on a phone held sideways every text can be read, and every button be hit', async () => {
  await page.viewport(844, 390);
  const words = block('SkilfulDragPanelSticky', {}, word('sea'), word('sky'));
  const nodes = [block('SkilfulStemHeading', {}, text('Fill the gaps.')), gap('sea'), gap('sky'), words];
  root = showExercise([question(block('V2ClozeChoiceProvider', ofFirst, ...nodes))], {
    components: skilfulPieces,
  }).root;
  const all = [...document.querySelectorAll<HTMLElement>('.Skilful *')].filter((each) => each.textContent);
  const sizes = all.map((each) => Number.parseFloat(getComputedStyle(each).fontSize));
  expect(Math.min(...sizes)).toBeGreaterThanOrEqual(15);
  const buttons = page.getByRole('button').elements() as HTMLElement[];
  const heights = buttons.filter((each) => each.closest('.Skilful')).map((each) => each.offsetHeight);
  expect(Math.min(...heights)).toBeGreaterThanOrEqual(44);
});

test('on a phone held upright a text, which covers its questions, leads to them', async () => {
  await page.viewport(390, 844);
  const data = { questionCount: 1, title: 'The coast', stimuliPresent: true };
  const reading = block('SkilfulStimulusContainer', { tabs: ['Story'] });
  root = showExercise([block('SkilfulLayoutContainer', data, reading)], { components: skilfulPieces }).root;
  await click('Questions');
  await expect
    .element(page.getByRole('button', { name: 'Reading' }))
    .toHaveAttribute('aria-expanded', 'false');
});

test('a word leaves a copy that takes it back; one too many is wrong in every gap', async () => {
  const cloze = block(
    'V2ClozeChoiceProvider',
    ofFirst,
    gap('sea'),
    gap('sky'),
    block('SkilfulDragPanelSticky', {}, word('sea'), word('sky'), word('hat')),
  );
  const shown = showExercise([question(cloze)], { components: skilfulPieces });
  root = shown.root;
  await expect.element(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await click('sky');
  await gapOf('sea').click();
  await expect.element(gapOf('sea')).toHaveTextContent('sky');
  await page.getByRole('button', { name: 'take it back' }).click();
  await expect.element(gapOf('sea')).toHaveTextContent('Empty gap');
  await click('Progress Summary');
  await expect.element(page.getByText('Not Attempted')).toBeVisible();
  await click('Question 1');
  for (const [name, id] of Object.entries({ hat: 'sea', sky: 'sky' })) {
    await click(name);
    await gapOf(id).click();
  }
  await click('Submit');
  expect(shown.told).toEqual(['onQuestionFailed 0', 'onActivityCompleted']);
  await expect.element(gapOf('sea')).toHaveTextContent('hatWrong.');
  expect(document.querySelector('.SkilfulDragPanelSticky')).toBeEmptyDOMElement();
  await expect.element(gapOf('sky')).toHaveTextContent('skyRight.');
  await click('Show Correct Answer');
  await expect.element(gapOf('sea')).toHaveTextContent('sea');
  await click('Show My Answer');
  await expect.element(gapOf('sea')).toHaveTextContent('hat');
});

test('a word let go on its panel reaches no gap beneath it', async () => {
  const gaps = Array.from({ length: 100 }, (_, i) => gap(`${i}`));
  const words = block('SkilfulDragPanelSticky', {}, word('sea'), word('sky'));
  const cloze = block('V2ClozeChoiceProvider', ofFirst, ...gaps, words);
  root = showExercise([question(cloze)], { components: skilfulPieces }).root;
  const chip = (name: string) => page.getByRole('button', { name, exact: true });
  await userEvent.dragAndDrop(chip('sea'), chip('sky'));
  expect(document.querySelector('.ClozeDropContainer.dropped')).toBeNull();
  await userEvent.dragAndDrop(chip('sea'), gapOf('0'));
  await expect.element(gapOf('0')).toHaveTextContent('sea');
});

test.each(['Set', 'Toggle'] as const)(
  'a word that was saved in the form "%s" can be replaced',
  async (type) => {
    const responses = [{ ...pairUp('sea', 'hat'), type }];
    const words = block('SkilfulDragPanelSticky', {}, word('sea'), word('hat'));
    root = showExercise([question(block('V2ClozeChoiceProvider', ofFirst, gap('sea'), words))], {
      components: skilfulPieces,
      opensWith: { ...initialState, questionStates: [{ questionIndex: 0, responses }] },
    }).root;
    await click('sea');
    await gapOf('sea').click();
    await expect.element(gapOf('sea')).toHaveTextContent('Gap with sea');
  },
);

test('a chosen card differs from others, and bears no mark before it has one', async () => {
  const card = (id: string) =>
    block(
      'SkilfulMultiChoiceSingleResponseContainer',
      { ...ofFirst, responseOptionId: id },
      block('AnswerBox', {}, text(id)),
    );
  const components = { ...bookPieces, ...skilfulPieces };
  root = showExercise([question(card('sea'), card('sky'))], { components }).root;
  await page.getByText('sky').click();
  const [sea, sky] = [...document.querySelectorAll('.AnswerBox')].map((each) => getComputedStyle(each));
  await expect.poll(() => sky?.borderColor).not.toBe(sea?.borderColor);
  for (const mark of page.getByText(/Right|Wrong/).all()) await expect.element(mark).not.toBeVisible();
});

test('a word of a list that is chosen again is taken back', async () => {
  const opts = [{ responseOptionId: 'sea', value: 'sea' }];
  const list = text('', 'SkilfulDropDownOptionContainer', { ...ofFirst, group: 'word', opts });
  root = showExercise([question(list)], { components: skilfulPieces }).root;
  for (const isChosen of [true, false]) {
    await page.getByRole('combobox').click();
    await page.getByRole('option', { name: 'sea' }).click();
    await expect.poll(() => page.getByRole('combobox').element().textContent).toBe(isChosen ? 'sea' : '');
  }
});

const ask = (questionIndex: number) =>
  block(
    'SkilfulMultiChoiceContainer',
    { questionIndex, correctAnswer: [], showCorrectAnswerBehaviour: true },
    block('SkilfulStemHeading', {}, text(`The question ${questionIndex + 1}`)),
  );
const twoQuestions = block(
  'SkilfulLayoutContainer',
  { questionCount: 2, title: 'The coast' },
  block('SkilfulQuestionContent', {}, ask(0), ask(1)),
);

test('the keyboard goes on from what has come into view: a question, or the summary', async () => {
  root = showExercise([twoQuestions], { components: skilfulPieces }).root;
  const press = async (name: string) => {
    await click(name);
    return document.activeElement?.ariaLabel;
  };
  expect(await press('Next')).toBe('Question 2');
  expect(await press('Next')).toBe('Progress Summary');
  expect(await press('Question 2')).toBe('Question 2');
});

test('each row of the summary opens its own question, and none lies over the button that hands in', async () => {
  root = showExercise([twoQuestions], { components: skilfulPieces }).root;
  await click('Progress Summary');
  await page.getByText('Not Attempted').first().click();
  await expect.element(page.getByText('The question 1')).toBeVisible();
  await click('Progress Summary');
  await click('Submit');
  await expect.element(page.getByRole('button', { name: 'Submit anyway' })).toBeVisible();
});
