import { randomiseWithSeed } from '../../core/helpers/arrayUtils';
import type { StationQuestion, WordGameContent } from '../../student/activityProps';
import { onBoards, wordClip } from '../common/activity';
import { textsFor } from './speech';

export type TrainWord = StationQuestion['words'][number];

function questionOf({ phoneme, words }: StationQuestion) {
  textsFor(phoneme);
  const right = words.find(({ isCorrect }) => isCorrect);
  if (!right) throw new Error(`No word has the sound "${phoneme.name}"`);
  const { name, audio, image } = right;
  return { wordObj: { id: '', name, audio, image }, phoneme, words };
}

/** The stations are shuffled; the questions of each stay together, in their order. */
export function deal({ stations = [] }: WordGameContent, seed: number | string) {
  return onBoards(
    randomiseWithSeed(stations, seed).map(({ questions }) => {
      if (questions.length === 0) throw new Error('There is a station without questions');
      return questions.map(questionOf);
    }),
  );
}
type Dealt = ReturnType<typeof deal>[number];

export const clipsOf = (question: Dealt) => [
  ...wordClip(question),
  question.phoneme.audio.source,
  ...question.words.flatMap(({ audio }) => [audio.source, audio.phonemeSource]),
];
export const picturesOf = ({ words }: Dealt) => words.map(({ image }) => image.source);
