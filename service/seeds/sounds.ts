/** Content of the games that play with sounds instead of whole words. A sound is named as it is spelt. */
export type TrainQuestion = {
  place: 'Beginning' | 'contains' | 'Ending';
  sound: string;
  /** Each word with its own sound in that place; the first is the right one. */
  words: [string, string][];
};
export type KitchenWord = { word: string; sounds: string[]; others: string[] };

export type Sounds = { train?: TrainQuestion[][]; kitchen?: KitchenWord[] };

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
  'sounding out': {
    kitchen: [
      { word: 'sun', sounds: ['s', 'u', 'n'], others: ['m', 'a', 't'] },
      { word: 'mud', sounds: ['m', 'u', 'd'], others: ['n', 'o', 'b'] },
      { word: 'drum', sounds: ['d', 'r', 'u', 'm'], others: ['t', 'i', 'n'] },
      { word: 'jump', sounds: ['j', 'u', 'm', 'p'], others: ['b', 'e', 'g'] },
    ],
  },
  'sh and ch': {
    kitchen: [
      { word: 'ship', sounds: ['sh', 'i', 'p'], others: ['ch', 'e', 'b'] },
      { word: 'chat', sounds: ['ch', 'a', 't'], others: ['sh', 'o', 'd'] },
      { word: 'brush', sounds: ['b', 'r', 'u', 'sh'], others: ['ch', 'a', 'p'] },
      { word: 'lunch', sounds: ['l', 'u', 'n', 'ch'], others: ['sh', 'i', 'm'] },
    ],
  },
} satisfies Record<string, Sounds>;

export type SoundSet = keyof typeof sounds;
