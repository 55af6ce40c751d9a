import { expect, test } from 'vitest';
import { dice, learningEvent } from '../../testing';
import { Refusal } from '../refusal';
import { parseEvent } from './parse';

const junk = [null, 0, -1, 1e300, '', 'x', '__proto__', [], {}, [[]], true, { id: { account: null } }];

/** Replaces one value somewhere inside, or cuts and mixes up the text. */
function damaged(text: string, roll: (sides: number) => number) {
  if (roll(2)) {
    const place = roll(text.length);
    return text.slice(0, place) + String.fromCharCode(roll(0xffff)) + text.slice(place + roll(20));
  }
  const left = { changes: 1 + roll(3) };
  return JSON.stringify(JSON.parse(text), (_, value) =>
    roll(12) === 0 && left.changes-- > 0 ? structuredClone(junk[roll(junk.length)]) : value,
  );
}

test('whatever comes in, an event is read or refused', () => {
  const seed = Date.now() % 1_000_000;
  const roll = dice(seed);
  const event = JSON.stringify(learningEvent('a student', 'question', 'passed', { questionIndex: 1 }));
  const end = performance.now() + 500;
  while (performance.now() < end) {
    const text = damaged(event, roll);
    try {
      const { id, actor, kind, at } = parseEvent(text);
      expect([typeof id, typeof actor, typeof kind, Number.isFinite(at)]).toEqual([
        'string',
        'string',
        'string',
        true,
      ]);
    } catch (error) {
      if (!(error instanceof Refusal)) throw new Error(`seed ${seed}: ${text}`, { cause: error });
    }
  }
});
