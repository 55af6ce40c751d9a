/** Content of the games that play with sounds instead of whole words. A sound is named as it is spelt. */
export type TrainQuestion = {
  place: 'Beginning' | 'contains' | 'Ending';
  sound: string;
  /** Each word with its own sound in that place; the first is the right one. */
  words: [string, string][];
};
/** Cards show the sound, the wrong spellings and, to fool the eye, the sound mirrored. */
type WhackQuestion = { sound: string; wrong: string[] };

export type Sounds = { train?: TrainQuestion[][]; whack?: WhackQuestion[] };

export const sounds = {
  'first sounds': {
    train: [
      [
        {
          place: 'Beginning',
          sound: 's',
          words: [
            ['sun', 's'],
            ['map', 'm'],
            ['dog', 'd'],
          ],
        },
        {
          place: 'Beginning',
          sound: 'm',
          words: [
            ['milk', 'm'],
            ['hat', 'h'],
            ['fish', 'f'],
          ],
        },
        {
          place: 'Beginning',
          sound: 'b',
          words: [
            ['bed', 'b'],
            ['pen', 'p'],
            ['nest', 'n'],
          ],
        },
      ],
      [
        {
          place: 'Ending',
          sound: 't',
          words: [
            ['cat', 't'],
            ['bus', 's'],
            ['pin', 'n'],
            ['log', 'g'],
          ],
        },
        {
          place: 'contains',
          sound: 'e',
          words: [
            ['tent', 'e'],
            ['sock', 'o'],
            ['cup', 'u'],
          ],
        },
      ],
    ],
  },
  'sh and ch': {
    whack: [
      { sound: 'sh', wrong: ['ch', 's', 'th'] },
      { sound: 'ch', wrong: ['sh', 'c', 'h'] },
      { sound: 'i', wrong: ['e', 'a', 'u', 'o'] },
    ],
  },
} satisfies Record<string, Sounds>;

export type SoundSet = keyof typeof sounds;
