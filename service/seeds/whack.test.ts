import { expect, test } from 'vitest';
import { phonemesOf } from '../speech/phonemes';
import { whack } from './whack';

test.each(Object.entries(whack))(
  '%s: each sound can be heard, and no right spelling is a trap',
  (_, levels) => {
    for (const { sound, right, wrong } of levels) {
      expect(phonemesOf(sound), sound).toBeDefined();
      expect(wrong.filter((card) => right.includes(card))).toEqual([]);
    }
  },
);
