import { type KeyboardEvent, type ReactNode, useRef } from 'react';
import {
  ExerciseEventsContext,
  type Step,
  useExerciseStore,
  useMarker,
  writeState,
} from '../../exercises/model';
import {
  ExerciseProgress,
  SceneFigures,
  SinglePageExercise,
  SubmitContinueButton,
  sceneOf,
} from '../../exercises/vanilla';
import { ExampleSentenceStem, type Sentence, type Word } from './ExampleSentence';
import { spellTestStyle } from './style';

type TestWord = Word & { exampleSentence: Sentence | null };

/** A word without a sentence is heard alone. */
const sentenceOf = (word: TestWord) => word.exampleSentence ?? { text: word.name, words: [word] };

/** All words of a list on one page, each in its sentence: to be heard, written, and marked together. */
export function SpellTestPage({ wordList: { words } }: { wordList: { words: TestWord[] } }) {
  spellTestStyle.useGlobal();
  const goTo = useWordsOnTheWay();
  return (
    <SinglePageExercise questionCount={words.length}>
      {(test) => (
        <>
          <Progress steps={test.steps} isMarked={test.isMarked} />
          <main className="ExerciseLayoutContainer SpellTest">
            {/* The bar below stands beside what scrolls: within it, Safari does not show it. */}
            <div className="SpellTest-words ExerciseScene" style={sceneOf(0)}>
              <div className="SpellTest-paper">
                <h1 className="MultiChoiceInstruction">
                  Use the play button to listen to the word and type the spelling.
                </h1>
                <ol onKeyDown={goToNextWord}>
                  {words.map((word, index) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: a question is its number
                    <li key={index} onFocus={() => !test.isMarked && goTo(index)}>
                      <WordQuestion index={index} word={word}>
                        <ExampleSentenceStem index={index} exampleSentence={sentenceOf(word)} word={word} />
                      </WordQuestion>
                    </li>
                  ))}
                </ol>
              </div>
              <SceneFigures questionIndex={0} />
            </div>
            <nav className="ExerciseLayoutContainer-navigation NotMarked" aria-label="Test">
              <SubmitContinueButton marked={test.isMarked} {...test} />
              {test.isMarked && (
                <div
                  id="ExerciseLayoutContainerShowAnswerButton"
                  className="ExerciseLayoutContainer-showAnswer"
                >
                  <button type="button" className="ExerciseButton" onClick={() => test.onToggleShowAnswer(0)}>
                    {test.showAnswer ? 'Show My Answer' : 'Show Correct Answer'}
                  </button>
                </div>
              )}
            </nav>
          </main>
        </>
      )}
    </SinglePageExercise>
  );
}

/** Whoever goes on to another word has told the service all that is written by then. */
function useWordsOnTheWay() {
  const { onQuestionStarted } = ExerciseEventsContext.use();
  const { getState } = useExerciseStore();
  const current = useRef(0);
  return (index: number) => {
    if (index === current.current) return;
    current.current = index;
    onQuestionStarted(index, writeState(getState()));
  };
}

/** Enter ends a word, as it ends a line: the next one is heard, and written. */
function goToNextWord({ key, repeat, target, currentTarget }: KeyboardEvent) {
  if (key !== 'Enter' || repeat || !(target instanceof HTMLTextAreaElement) || target.readOnly) return;
  const answers = [...currentTarget.querySelectorAll('.SpellTest-answer')];
  const next = answers[answers.findIndex((answer) => answer.contains(target)) + 1];
  next?.querySelector('button')?.click();
}

type QuestionProps = { index: number; word: Word; children: ReactNode };

function WordQuestion({ index, word: { id, name }, children }: QuestionProps) {
  useMarker({ questionIndex: index, correctAnswer: [`${id}:${name}`], isFuzzy: true });
  return <h2 className="MultiChoiceStem">{children}</h2>;
}

/** How many words are written, and in the end how many are right. */
function Progress({ steps, isMarked }: { steps: Step[]; isMarked: boolean }) {
  const written = steps.filter(({ responses }) => responses?.some(({ text }) => text));
  const rights = steps.filter(({ mark }) => mark?.questionCorrect);
  return (
    <>
      <ExerciseProgress steps={steps} reached={(isMarked ? rights : written).length} />
      <span role="status" className="ExerciseHiddenText">
        {isMarked && `${rights.length} of ${steps.length} words are right.`}
      </span>
    </>
  );
}
