/** Content of the games that play with sounds instead of whole words. A sound is named as it is spelt. */
export type TrainQuestion = {
  place: 'Beginning' | 'contains' | 'Ending';
  sound: string;
  /** Each word with its own sound in that place; the first is the right one. */
  words: [string, string][];
};

export type Sounds = { train?: TrainQuestion[][] };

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
} satisfies Record<string, Sounds>;

export type SoundSet = keyof typeof sounds;
