import type { WhackQuestion } from '../../student/activityProps';

/** So many right cards have to be found in a level. */
export const REQUIRED_CORRECT = 3;

type Card = WhackQuestion['phonemes'][number];
export const isDealable = ({ phonemes }: { phonemes: readonly Card[] }) =>
  phonemes.some(({ isCorrect }) => isCorrect);

const FIRST_CHANCE = 0.7;
const CHANCE_AFTER_RIGHT = 0.175;
const CHANCE_GROWTH = 0.15; // with every other card

export const luckAtStart = () => ({
  /** Of a right card at the next draw. */
  currentProbability: FIRST_CHANCE,
  /** One is out already, and was neither clicked nor missed. */
  correctAnswerIsActive: false,
});

/** One right card at a time; the longer there is none, the likelier it comes. */
export function drawCard(
  luck: ReturnType<typeof luckAtStart>,
  cards: readonly Card[],
  random = Math.random,
): Card | undefined {
  if (!luck.correctAnswerIsActive && random() <= luck.currentProbability) {
    luck.correctAnswerIsActive = true;
    luck.currentProbability = CHANCE_AFTER_RIGHT;
    return cards.find(({ isCorrect }) => isCorrect);
  }
  luck.currentProbability += CHANCE_GROWTH;
  const others = cards.filter(({ isCorrect }) => !isCorrect);
  return others[Math.floor(random() * others.length)];
}
