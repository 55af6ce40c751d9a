import { expect, test } from 'vitest';
import { kitchen } from '../seeds/kitchen';
import { allSounds } from '../speech/phonemes';
import { activityContent } from './content';
import { findActivity } from './missions';
import { linesOf } from './words';

const MOST_CANS = 18;
const lines = Object.values(kitchen).flatMap(linesOf);

test.each(lines)('"%s" can be cooked', (line) => {
  const [word = '', own = [], others = []] = line
    .split(/: | \/ /)
    .map((part, place) => (place ? part.split(' ') : part)) as [string, string[], string[]];
  const hasSilentE = own.some((sound) => sound.includes('_e'));
  expect(own.map((sound) => sound.replace('_e', '')).join('') + (hasSilentE ? 'e' : '')).toBe(word);
  expect(allSounds()).toEqual(expect.arrayContaining([...own, ...others]));
  expect(new Set([...own, ...others]).size).toBe(new Set(own).size + others.length);
  expect(own.length + others.length).toBeLessThanOrEqual(MOST_CANS);
  expect(hasSilentE || !others.some((sound) => sound.includes('_e'))).toBe(true);
});

test('a kitchen of the curriculum gets its words, each sound with its clip', () => {
  const activity = findActivity('year2-lunch-for-the-dodo-vidured-1-mc');
  if (!activity) throw new Error('The curriculum has no such kitchen');
  const say = (kind: string) => (name: string) => `${kind}/${name}`;
  const content = activityContent(activity, { spoken: say('spoken'), sound: say('sound'), asset: say('') });
  expect(content).toMatchObject({
    __typename: 'MonsterChefData',
    words: expect.arrayContaining([
      expect.objectContaining({
        name: 'cake',
        audio: { source: 'spoken/cake' },
        phonemes: ['c', 'a_e', 'k'].map((name) => ({ name, audio: { source: `sound/${name}` } })),
      }),
    ]),
  });
});
