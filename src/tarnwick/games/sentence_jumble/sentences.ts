import { chooseRandomElement, randomise } from '../../core/helpers/arrayUtils';
import { removePunctuationFromStartAndEnd } from '../../core/helpers/stringUtils';
import type { ExampleSentence, WordGameContent } from '../../student/activityProps';
import { wordsWithSentence } from '../common/activity';
import { clipOfPiece } from '../common/sentence';

/** A word as it lies in the upper box, and as it stands in its sentence. */
export type Piece = { clean: string; full: string; clip?: string | undefined };

/** A sign that stands alone, such as a dash, goes with the word before it, or with the first. */
export function piecesOf(sentence: ExampleSentence): Piece[] {
  const pieces: Piece[] = [];
  let opening = '';
  for (const part of sentence.text.split(' ').filter(Boolean)) {
    const clean = removePunctuationFromStartAndEnd(part);
    const last = pieces.at(-1);
    if (clean) {
      pieces.push({ clean, full: opening + part, clip: clipOfPiece(part, sentence) });
      opening = '';
    } else if (last) last.full += ` ${part}`;
    else opening += `${part} `;
  }
  return pieces;
}

const MOST_DRAWS = 11;

/** So many words of the other sentences, none of them like one that is there already. */
function distractorsFor(pieces: readonly Piece[], others: readonly (readonly Piece[])[], count: number) {
  const known = new Set(pieces.map(({ clean }) => clean.toLowerCase()));
  const chosen: Piece[] = [];
  for (let draws = 0; others.length > 0 && chosen.length < count && draws < MOST_DRAWS; draws += 1) {
    for (const piece of chooseRandomElement(others)) {
      const name = piece.clean.toLowerCase();
      if (!known.has(name)) chosen.push(piece);
      known.add(name);
    }
  }
  return chosen.slice(0, count);
}

/** Each sentence with its words in any order, among as many others as there are sentences. */
export function deal(content: WordGameContent, seed: number | string) {
  const sentences = wordsWithSentence(content, seed).flatMap(({ wordObj }) => {
    const pieces = wordObj.exampleSentence ? piecesOf(wordObj.exampleSentence) : [];
    return pieces.length > 0 ? [{ wordObj, pieces }] : [];
  });
  return sentences.map((sentence) => {
    const others = sentences.filter((each) => each !== sentence).map(({ pieces }) => pieces);
    const distractors = distractorsFor(sentence.pieces, others, sentences.length);
    return { ...sentence, bank: randomise([...sentence.pieces, ...distractors]) };
  });
}
export type Dealt = ReturnType<typeof deal>[number];

/** The whole sentence, where it was recorded so, and each of its words. */
export const clips = ({ wordObj: { exampleSentence } }: Dealt) =>
  [exampleSentence?.fullTextAudio, ...(exampleSentence?.words ?? []).map(({ audio }) => audio)].flatMap(
    (clip) => clip?.source ?? [],
  );
