import { expect, test } from 'vitest';
import { distractorsFor } from './distractors';

const names = ['ant', 'bee', 'cat', 'dog', 'eel', 'fox'];

test('three other words stand beside each word, always the same ones', () => {
  for (const [position, name] of names.entries()) {
    const others = distractorsFor(position, names, 7);
    expect(others).toHaveLength(3);
    expect(others).not.toContain(name);
    expect(distractorsFor(position, names, 7)).toEqual(others);
  }
});

test.each([
  { list: ['ant', 'bee'], why: 'a short list has fewer' },
  { list: ['ant', 'bee', 'ant', 'bee'], others: ['bee'], why: 'a word is no other word than itself' },
  { list: ['ant'], why: 'one word has none' },
])('$why', ({ list, others = list.slice(1) }) => expect(distractorsFor(0, list, 7)).toEqual(others));
