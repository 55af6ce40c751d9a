import { defineSystem } from '../../../core/declare';
import { randomiseWithSeed } from '../../../core/helpers/arrayUtils';
import type { WordRecord } from '../activityProps';
import { addUniqueToVocalQueue, parseExtraVocals, type RequiredExtra } from '../assetQueueHelpers';
import { clamp } from '../mathHelpers';
import { type CreateSystem, gameOf, type Prefix, questionsOf } from './activitySystem';
import { SLEEP } from './gameState';
import { sentenceAudioOf } from './questionList';

type Parser = {
  requiredExtras: readonly RequiredExtra[];
  /** The activity plays the example sentences too. */
  needsSentences?: boolean;
  /** What the game keeps with the question at this place of the play order. */
  more?: (position: number, words: readonly WordRecord[], seed: number | string) => object;
  /**
   * The play order where it is not simply the shuffled one, such as short words first. What cannot be played is left
   * out, or thrown: then the launch fails and the host hears why.
   */
  arrange?: (shuffled: readonly WordRecord[]) => readonly WordRecord[];
};

/**
 * Makes the questions in the very first frame. Their order depends only on the seed and the list, so a resumed
 * activity goes on in the order in which it began; only the clips still to be heard are loaded.
 */
export const createListParser =
  (
    prefix: Prefix,
    { requiredExtras, needsSentences = false, more, arrange = (words) => words }: Parser,
  ): CreateSystem =>
  ({ engine }) => {
    const clipsOf = ({ audio, exampleSentence }: WordRecord) => [
      audio.source,
      ...(needsSentences ? sentenceAudioOf(exampleSentence) : []),
    ];
    return defineSystem({
      id: `${prefix}_list_parser`,
      entities: [],
      singleton: [
        { name: 'assets', component: 'assets' },
        { name: 'exerciseData', component: 'exerciseData' },
      ],
      system({ assets, exerciseData }) {
        const { state } = gameOf(engine, prefix);
        if (state.parserState !== 'preload') return;
        const questions = questionsOf(engine, prefix);
        const { wordGameContent, extraVocals, questionIndex, numCorrectBeforeAborting, seed } =
          exerciseData.state;
        const words = arrange(randomiseWithSeed(wordGameContent?.words ?? [], seed));
        const start = clamp(questionIndex, 0, words.length - 1);
        questions.setSeed(seed);
        words.forEach((word, position) => {
          questions.addQuestion(word, more?.(position, words, seed));
        });
        addUniqueToVocalQueue(assets, words.slice(Math.max(0, start)).flatMap(clipsOf));
        parseExtraVocals(requiredExtras, extraVocals ?? [], assets);
        questions.setCurrentQuestion(start);
        questions.setNumCorrect(numCorrectBeforeAborting);
        state.parserState = SLEEP;
      },
    });
  };
