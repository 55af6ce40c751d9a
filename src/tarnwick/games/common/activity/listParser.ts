import { findKind } from '../../../../activityKinds';
import { clamp } from '../../../common/mathHelpers';
import { defineSystem } from '../../../core/declare';
import { randomiseWithSeed } from '../../../core/helpers/arrayUtils';
import { logWarning } from '../../../core/logger';
import type { WordGameContent, WordRecord } from '../../../student/activityProps';
import {
  addUniqueToImageQueue,
  addUniqueToVocalQueue,
  parseExtraVocals,
  type RequiredExtra,
} from '../../../student/assetQueueHelpers';
import { type CreateSystem, type Prefix, questionsOf } from './activitySystem';
import { fromBoardOf } from './boards';
import { sentenceAudioOf } from './questionList';

type Seed = number | string;
/** A question with what the game keeps with it. */
type Dealt = { wordObj: WordRecord };

type Parser<Question extends Dealt> = {
  requiredExtras: readonly RequiredExtra[] | ((content: WordGameContent) => readonly RequiredExtra[]);
  /** The questions in play order; without it they are the words, shuffled. */
  deal?: (content: WordGameContent, seed: Seed) => readonly Question[];
  /** What a question says and shows, by address; without it the word is spoken. */
  clips?: (question: Question) => readonly string[];
  pictures?: (question: Question) => readonly string[];
  /**
   * A host may have nothing left to ask, or only words that were not dealt: then there are no questions, and nothing is
   * loaded for them.
   */
  mayBeEmpty?: boolean;
};

/** A blank at a word's edge is a slip of the list, and no child could see it. */
export const shuffledWords = ({ words }: WordGameContent, seed: Seed) =>
  randomiseWithSeed(words ?? [], seed).map((word) => ({ wordObj: { ...word, name: word.name.trim() } }));
/** Deals the words that come with a sentence: the others have no place to go to. */
export const wordsWithSentence = (content: WordGameContent, seed: Seed) =>
  shuffledWords(content, seed).filter(({ wordObj: { name, exampleSentence } }) => {
    const isPlayable = Boolean(exampleSentence?.text.trim());
    if (!isPlayable) logWarning('Left out, for it has no sentence', name);
    return isPlayable;
  });

export function wordClip({ wordObj: { name, audio } }: Dealt) {
  if (!audio) throw new Error(`There is no recording of "${name}"`);
  return [audio.source];
}
export const wordAndSentenceClips = (question: Dealt) => [
  ...wordClip(question),
  ...sentenceAudioOf(question.wordObj.exampleSentence),
];

/**
 * Makes the questions in the very first frame. Their order depends only on the seed and the list, so a resumed
 * activity goes on in the order in which it began; only what is still to come, or on the board, is loaded.
 */
export const createListParser =
  <Question extends Dealt = Dealt>(
    prefix: Prefix,
    { requiredExtras, deal, clips = wordClip, pictures = () => [], mayBeEmpty = false }: Parser<Question>,
  ): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_list_parser`,
      entities: [],
      singleton: [
        { name: 'assets', component: 'assets' },
        { name: 'exerciseData', component: 'exerciseData' },
      ],
      state: { isDone: false },
      system({ assets, exerciseData, state }) {
        if (state.isDone) return;
        state.isDone = true;
        const questions = questionsOf(engine, prefix);
        const { wordGameContent, extraVocals, questionIndex, numCorrectBeforeAborting, seed } =
          exerciseData.state;
        const startsAnew = findKind(prefix)?.startsAnew;
        const content = wordGameContent ?? { words: [] };
        const dealt = (deal ?? shuffledWords)(content, seed) as readonly Question[];
        const isNothingLeft = questionIndex >= dealt.length && questionIndex < content.words.length;
        if (mayBeEmpty && (dealt.length === 0 || isNothingLeft)) return;
        const start = startsAnew ? 0 : clamp(questionIndex, 0, dealt.length - 1);
        questions.setSeed(seed);
        for (const { wordObj, ...more } of dealt) questions.addQuestion(wordObj, more);
        const { here, later } = fromBoardOf(dealt, Math.max(0, start));
        const rest = (of: (question: Question) => readonly string[]) => {
          const known = new Set(here.flatMap(of));
          return later.flatMap(of).filter((address) => !known.has(address));
        };
        // The activity starts with the pictures of its first question. Speech comes next, in the order of its need.
        addUniqueToImageQueue(assets, here.flatMap(pictures));
        const behindTheScene = { add: assets.addToNonEssentialQueue };
        const extras = typeof requiredExtras === 'function' ? requiredExtras(content) : requiredExtras;
        parseExtraVocals(extras, extraVocals ?? [], behindTheScene);
        addUniqueToVocalQueue(behindTheScene, here.flatMap(clips));
        addUniqueToVocalQueue(behindTheScene, rest(clips));
        addUniqueToImageQueue(behindTheScene, rest(pictures));
        questions.setCurrentQuestion(start);
        questions.setNumCorrect(numCorrectBeforeAborting);
      },
    });
