import { expect, test } from 'vitest';
import { WORDS } from '../../art/rooms/word_pictures/words';
import { soundToSay } from '../speech/phonemes';
import { type TrainStation, train } from './train';

const stations = Object.entries<TrainStation[]>(train).flatMap(([set, list]) =>
  list.map((station) => ({ set, ...station })),
);

test.each(stations)('$set: "$sound" is heard in the right picture alone', ({ sound, questions }) => {
  const asked = soundToSay(sound);
  expect(asked).toBeDefined();
  expect(questions.length).toBeLessThanOrEqual(4); // there is no room for more carts
  for (const question of questions) {
    const words = question.split(', ').map((entry) => entry.split(' '));
    expect(words.length, question).toBeLessThanOrEqual(4);
    for (const [place, [word = '', ownSound = '']] of words.entries()) {
      expect(Object.keys(WORDS)).toContain(word);
      const said = soundToSay(ownSound);
      expect(said).toBeDefined();
      if (place === 0) expect(said, word).toEqual(asked);
      else expect(said, word).not.toEqual(asked);
    }
  }
});
