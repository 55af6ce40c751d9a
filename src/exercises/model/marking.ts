/**
 * The one place that marks an answer. Components ask how one option, field or gap came out, and show just that.
 */
import { withStraightQuotes } from '../../straightQuotes';
import { extractAnswers, isAnswerOf, type Response } from './responses';

/** The outcome of a marked question. It is stored with the exercise: its form is fixed. */
export type Mark = {
  questionCorrect: boolean;
  /** The right answers as the question gives them. */
  answer: string[];
  /** Right answers that are missing, then wrong ones; in small letters where capitals don't count. */
  incorrectResponses: string[];
};

/** How a question is marked: `isFuzzy` where capitals don't count. */
export type Marker = { questionIndex: number; correctAnswer: string[]; isFuzzy: boolean };

/** How far a question is. One that was marked without any answer has only a mark. */
export type Step = { responses?: Response[]; mark?: Mark; isFuzzy?: boolean };

const withoutCapitals = (text: string) => text.replace(/[A-Z]/g, (letter) => letter.toLowerCase());
const speller = (isFuzzy = false) => (isFuzzy ? withoutCapitals : (text: string) => text);
/** A typed text may end with the full stop that its sentence has behind the field. */
const withoutStop = (answer: string) => answer.replace(/^([^:]+:.*\S)\s*\.$/s, '$1');
/** Neither curly quotes nor a second space between words make an answer wrong: nobody sees them. */
const asSeen = (text: string) => withStraightQuotes(text).replace(/ +/g, ' ');
const diff = (these: string[], those: string[]) => these.filter((each) => !those.includes(each));

/** Right is every right answer and nothing else, in any order. A question without an answer is wrong. */
export function markResponses(responses: Response[] | undefined, { correctAnswer, isFuzzy }: Marker): Mark {
  const marked = (questionCorrect: boolean, incorrectResponses: string[]): Mark => ({
    questionCorrect,
    answer: correctAnswer,
    incorrectResponses,
  });
  if (!responses) return marked(false, correctAnswer);
  const right = correctAnswer.map(speller(isFuzzy));
  const given = extractAnswers(responses)
    .map(speller(isFuzzy))
    .map((answer) => {
      const meant = [answer, withoutStop(answer)].map(asSeen);
      return right.find((each) => meant.includes(asSeen(each))) ?? answer;
    });
  const incorrect = [...diff(right, given), ...diff(given, right)];
  return marked(incorrect.length === 0, incorrect);
}

export type MarkType = 'Correct' | 'Incorrect' | 'Unmarked';

function markType({ mark, isFuzzy }: Step, id: string, isAbout: (answer: string, id: string) => boolean) {
  if (!mark) return 'Unmarked';
  const spell = speller(isFuzzy);
  return mark.incorrectResponses.some((answer) => isAbout(spell(answer), spell(id)))
    ? 'Incorrect'
    : 'Correct';
}

/** A chosen right option and a distractor left alone are correct; a missed right one is not. */
export const markOfOption = (step: Step, optionId: string): MarkType =>
  markType(step, optionId, (answer, id) => answer === id);

/** For what is answered by a text or a pair: fields, gaps and sorted words. */
export const markOfField = (step: Step, fieldId: string): MarkType => markType(step, fieldId, isAnswerOf);

/** For a list that takes one choice: how that came out, or that one was missed. */
export function markOfChoice(step: Step, optionIds: string[]): MarkType {
  const chosen = optionIds.filter((id) => isChosen(step, id)).slice(0, 1);
  const marks = (chosen.length > 0 ? chosen : optionIds).map((id) => markOfOption(step, id));
  return marks.find((mark) => mark === 'Incorrect') ?? marks[0] ?? 'Unmarked';
}

/** A field that was emptied again holds no answer. */
export const isAnswered = ({ responses }: Step) =>
  responses?.some(({ text }) => text?.trim() !== '') ?? false;
export const isChosen = ({ responses }: Step, optionId: string) =>
  extractAnswers(responses).includes(optionId);
export const isRight = ({ isFuzzy }: Step, correctAnswer: string[], optionId: string) =>
  correctAnswer.map(speller(isFuzzy)).includes(speller(isFuzzy)(optionId));
