import type { FontSizeRules } from '../common/fontSize';

/** Of the poster and of all cards, by the longest word; one that is wider than its card is written smaller. */
export const CARD_FONT_SIZE_RULES: FontSizeRules = [
  [7, 75],
  [9, 65],
  [Number.POSITIVE_INFINITY, 55],
];

const MAX_PAIRS_WITHOUT_A_MATCH = 3;
const LUCK = 3 / 11;

/** Each question begins anew. */
export const cardsAtStart = () => ({
  /** So many cards in a row showed another word. */
  numOfPairsSinceLastMatch: 0,
  currentVaverizaWord: '',
});

/** The word for the next card: after three others at most the one that is looked for. */
export function dealWord(
  cards: ReturnType<typeof cardsAtStart>,
  wanted: string,
  others: readonly string[],
  random = Math.random,
) {
  const count = cards.numOfPairsSinceLastMatch;
  const isMatch = others.length === 0 || count >= MAX_PAIRS_WITHOUT_A_MATCH || random() < LUCK;
  cards.currentVaverizaWord = isMatch ? wanted : (others[count % others.length] ?? wanted);
  cards.numOfPairsSinceLastMatch = isMatch ? 0 : count + 1;
  return cards.currentVaverizaWord;
}
