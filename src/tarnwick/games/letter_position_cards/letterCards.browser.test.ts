import { afterEach, expect, test } from 'vitest';
import { activityProps } from '../common/activity/fixtures';
import { PROMPT_WITH_WORD, PROMPTS, REQUIRED_EXTRAS } from './assets';
import { playLetterCards } from './fixtures';

let play: Awaited<ReturnType<typeof playLetterCards>>;
afterEach(() => play?.leave());

const propsOf = (words: readonly string[], questionIndex = 0) =>
  activityProps({ words, questionIndex, extras: REQUIRED_EXTRAS });
const answers = () =>
  play.host.calls
    .filter(({ name }) => /^on(Question(Passed|Failed)|Activity(Completed|ReachedEnd))/.test(name))
    .map(({ name, payload }) => {
      const { question, answers } = (payload ?? {}) as { question?: number; answers?: string };
      return question ? `${question} ${name.slice(10)}: ${answers}` : name;
    });
const isOver = () => play.host.names().includes('onActivityReachedEnd');
const spell = () => {
  const number = play.questions.getCurrentQuestionNumber();
  while (!isOver() && play.questions.getCurrentQuestionNumber() === number) {
    play.choose(true);
    play.waitUntil(() => isOver() || play.game.state.userInputState === 'checkForClick');
  }
};

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'resumed at the second word: every slip is told, and only a word without one is passed (%o)',
  async (options) => {
    play = await playLetterCards({ props: propsOf(["it's", 'Anna', 'a'], 1), ...options });
    const [second, third] = play.questions.state.data.slice(1).map(({ wordObj }) => wordObj.name);
    const isShort = second === 'a';
    if (!isShort) play.choose(false);
    const slip = play.questions.getCurrentEnteredAnswer();
    spell();
    spell();
    play.waitUntil(isOver);
    expect(answers()).toEqual([
      isShort ? `2 Passed: ${second}` : `2 Failed: ${slip}`,
      `3 Passed: ${third}`,
      'onActivityCompleted',
      'onActivityReachedEnd',
    ]);
  },
);

test.each([0, 1])('of a double letter, either place takes the first (place %i)', async (which) => {
  play = await playLetterCards({ props: propsOf(['all']) });
  play.waitToChoose();
  while (play.letter() !== 'l') {
    play.choose(true);
    play.run(1.5);
  }
  const first = play.choose(true, which);
  expect(first.place).toBe(1 + which);
  play.tap(first.id); // once more: it is taken
  play.run(1.5);
  spell();
  play.waitUntil(isOver);
  expect(answers()[0]).toBe('1 Passed: all');
});

test('a word of 20 letters lies between the edges of the stage, and a longer one is left out', async () => {
  const longest = 'uncharacteristically';
  play = await playLetterCards({ props: propsOf([longest, `${longest}s`]) });
  expect(play.questions.getNumberOfQuestions()).toBe(1);
  play.waitToChoose();
  const places = play.hidden().map(({ id }) => play.component(id, 'position').state.x);
  expect(places).toHaveLength(20);
  expect(places[0]).toBeCloseTo(160);
  expect(places[19]).toBeCloseTo(1280 - 160 - 44.02, 1);
});

test('who does nothing hears the word again, and every fourth time some help', async () => {
  play = await playLetterCards({ props: propsOf(['sun']) });
  play.waitToChoose();
  play.run(60);
  const help = [...PROMPTS, PROMPT_WITH_WORD].map(({ key }) => key);
  const prompts = play.spoken.filter((key) => key === '/words/sun.mp3' || help.includes(key));
  expect(prompts.findIndex((key) => help.includes(key))).toBe(3);
});

test('it can be played by keyboard, and no name gives a letter away', async () => {
  play = await playLetterCards({ props: propsOf(['on']) });
  play.waitToChoose();
  play.run(3);
  expect(play.choices()).toEqual(['Letter 1', 'Letter 2', 'Listen', 'Turn the sounds off', 'Pause']);
  const right = play.hidden().find(({ letter }) => letter === play.letter());
  play.enter(`Letter ${(right?.place ?? 0) + 1}`);
  expect(play.hidden()).toHaveLength(1);
});
