import { expect, test } from 'vitest';
import { isSamePhrase, slipsIn } from './rules';

const PHRASE = "The snail didn't wait.";

test.each([
  { answer: "The snail didn't wait.", isRight: true, why: 'to the letter' },
  { answer: "  The   snail  didn't wait. ", isRight: true, why: 'nobody hears how many blanks there are' },
  { answer: "the snail didn't wait.", isRight: false, why: 'a capital is missing' },
  { answer: "The snail didn't wait", isRight: false, why: 'the full stop is missing' },
  { answer: 'The snail didn’t wait.', isRight: true, why: 'tablets write curly quotes by themselves' },
  { answer: "The snaildidn't wait.", isRight: false, why: 'a blank is missing' },
  { answer: "The snail didn't wait .", isRight: false, why: 'a blank is too many' },
])('"$answer": $why', ({ answer, isRight }) => expect(isSamePhrase(answer, PHRASE)).toBe(isRight));

test('a phrase that was stored with too many blanks can be written', () => {
  expect(isSamePhrase('Sit down. Now!', ' Sit  down.   Now! ')).toBe(true);
});

/** Slips in brackets. */
function show(text: string, spans: ReturnType<typeof slipsIn>['answer']) {
  const marked = [...spans].reverse();
  return marked.reduce(
    (shown, [from, to]) => `${shown.slice(0, from)}[${shown.slice(from, to)}]${shown.slice(to)}`,
    text,
  );
}

test.each([
  { answer: 'It rains', phrase: 'It rains.', shown: ['It rains', 'It rains[.]'] },
  { answer: 'it rains.', phrase: 'It rains.', shown: ['[i]t rains.', '[I]t rains.'] },
  { answer: 'IT RAINS.', phrase: 'It rains.', shown: ['I[T] [RAINS.]', 'I[t] [rains.]'] },
  { answer: 'Itrains.', phrase: 'It rains.', shown: ['Itrains.', 'It[ ]rains.'] },
  { answer: 'A cat sat.', phrase: 'A black cat sat.', shown: ['A cat sat.', 'A [black] cat sat.'] },
  {
    answer: 'We sed it twise.',
    phrase: 'We said it twice.',
    shown: ['We s[e]d it twi[s]e.', 'We s[ai]d it twi[c]e.'],
  },
  {
    answer: 'The dog ran far.',
    phrase: 'The pig ran far.',
    shown: ['The [dog] ran far.', 'The [pig] ran far.'],
  },
  { answer: 'No idea', phrase: 'The pig ran far.', shown: ['No idea', 'The pig ran far.'] },
])('"$answer" for "$phrase"', ({ answer, phrase, shown }) => {
  const slips = slipsIn(answer, phrase);
  expect([show(answer, slips.answer), show(phrase, slips.phrase)]).toEqual(shown);
});
