import type { TestView } from '../../../testing';
import type { Step } from '../../../testing/scene';
import type { Prefix } from '../activity';
import { questionsOf } from '../activity/activitySystem';

type Play = Pick<TestView, 'engine' | 'component' | 'tap' | 'run' | 'host'> & {
  word(): string;
  waitUntil(holds: () => boolean): void;
  questions: { isThereAnotherQuestion(): boolean; getCurrentQuestionNumber(): number };
};

/** Plays a game in which one of several words is tapped. */
export function wordChoicesOf(play: Play) {
  const choices = () =>
    play.engine.getIDsOfFilteredEntities('wordChoice').map((id) => ({
      id,
      word: play.component(id, 'wordChoice').state.word,
      isOpen: play.component(id, 'hitTest').state.enabled,
    }));
  function waitToChoose() {
    play.waitUntil(() => choices().some(({ isOpen }) => isOpen));
    play.run(0.1); // the cover of the instruction goes
  }
  /** Taps the word that is asked for, or another one. */
  function choose(isRight: boolean) {
    waitToChoose();
    const choice = choices().find(({ word }) => (word === play.word()) === isRight);
    if (!choice) throw new Error('There is no such word');
    play.tap(choice.id);
    return choice.word;
  }
  return {
    choices,
    waitToChoose,
    choose,
    /** Finds every word; `slips` tells how many wrong taps come first, by the number of the question. */
    chooseAll(slips: Readonly<Record<number, number>> = {}) {
      for (let isOver = false; !isOver; ) {
        waitToChoose();
        const number = play.questions.getCurrentQuestionNumber();
        for (let slip = slips[number] ?? 0; slip > 0; slip -= 1) choose(false);
        isOver = !play.questions.isThereAnotherQuestion();
        choose(true);
        play.run(1);
      }
      play.run(5);
    },
    /** What the host heard of first answers and of wrong ones: "3 failed", "4 passed". */
    answers: () =>
      play.host.calls
        .filter(({ name }) => /^onQuestion(Passed|Failed)$/.test(name))
        .map(({ name, payload }) => {
          const { question } = payload as { question: number };
          return `${question} ${name === 'onQuestionPassed' ? 'passed' : 'failed'}`;
        }),
  };
}

/** For `afterFrame`: once it is told of the game, it pauses it for a moment after every frame. */
export function createPauses(seconds = 0.1) {
  let paused: Pick<TestView, 'engine' | 'run'> | undefined;
  return {
    afterFrame() {
      const play = paused;
      if (!play) return;
      paused = undefined; // no pause within a pause
      play.engine.pauseEngine();
      play.run(seconds);
      play.engine.resumeEngine();
      paused = play;
    },
    begin(play: Pick<TestView, 'engine' | 'run'>) {
      paused = play;
    },
  };
}

/** For the gallery: taps the word that is asked for, or another one. */
export const pick =
  (prefix: Prefix, isRight: boolean): Step =>
  ({ engine, component, tap }) => {
    const asked = questionsOf(engine, prefix).getCurrentWordStr();
    const wordOf = (id: string) => component(id, 'wordChoice').state.word;
    tap(engine.getIDsOfFilteredEntities('wordChoice').find((id) => (wordOf(id) === asked) === isRight) ?? '');
  };
