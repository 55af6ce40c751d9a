import { expect, test } from 'vitest';
import { allSounds } from '../speech/phonemes';
import { whack } from './whack';

test.each(Object.entries(whack))(
  '%s: each sound can be heard, and no right spelling is a trap',
  (_, levels) => {
    for (const { sound, right, wrong } of levels) {
      expect(allSounds()).toContain(sound);
      expect(wrong.filter((card) => right.includes(card))).toEqual([]);
    }
  },
);
