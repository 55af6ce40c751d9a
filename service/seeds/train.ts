/**
 * The stations of the sound train. Each asks for one sound at one place of a word; a question shows its pictures, the
 * right one first, and beside each word stands its own sound at that place.
 */
export type TrainStation = {
  place: 'Beginning' | 'contains' | 'Ending';
  sound: string;
  questions: string[];
};

export const train = {
  'first sounds': [
    {
      place: 'Beginning',
      sound: 's',
      questions: ['sun s, map m, dog d', 'sock s, bee b, key k', 'snake s, hat h, pig p'],
    },
    {
      place: 'Beginning',
      sound: 'm',
      questions: ['moon m, cat c, bus b', 'mouse m, fox f, bell b', 'map m, hen h, sock s'],
    },
    {
      place: 'Beginning',
      sound: 'b',
      questions: [
        'ball b, sun s, key k',
        'bed b, fox f, leaf l',
        'bus b, net n, cow c',
        'bee b, hat h, jug j',
      ],
    },
  ],

  'last sounds': [
    {
      place: 'Ending',
      sound: 't',
      questions: ['cat t, dog g, bus s', 'net t, hen n, web b', 'boat t, pig g, drum m'],
    },
    {
      place: 'Ending',
      sound: 'ng',
      questions: [
        'ring ng, pen n, pig g',
        'king ng, queen n, drum m, frog g',
        'wing ng, web b, moon n, duck ck',
      ],
    },
  ],

  'k and short a': [
    {
      place: 'Beginning',
      sound: 'k',
      questions: [
        'kite k, tent t, ball b',
        'cat c, hen h, duck d',
        'king k, goat g, tent t, pig p',
        'cup c, dog d, fish f, bag b',
      ],
    },
    {
      place: 'contains',
      sound: 'a',
      questions: [
        'cat a, bed e, sun u',
        'map a, pen e, fish i',
        'bag a, duck u, web e, pig i',
        'hat a, cup u, hen e, sock o',
      ],
    },
  ],

  'sh and ch': [
    {
      place: 'Beginning',
      sound: 'sh',
      questions: [
        'shoe sh, sock s, jug j',
        'shell sh, cheese ch, bell b, sun s',
        'sheep sh, snail s, chair ch, goat g',
      ],
    },
    {
      place: 'Beginning',
      sound: 'ch',
      questions: [
        'cheese ch, shoe sh, jam j, key k',
        'chair ch, table t, sheep sh, jug j',
        'cherry ch, shell sh, carrot c, snail s',
      ],
    },
  ],

  'w, ee and ai': [
    {
      place: 'Beginning',
      sound: 'w',
      questions: [
        'whale w, van v, hat h, robot r',
        'wheel w, rope r, vase v, house h',
        'whistle w, hammer h, ruler r, van v',
      ],
    },
    {
      place: 'Ending',
      sound: 'ee',
      questions: [
        'bee ee, shoe oo, cow ow, star ar',
        'key ee, chair air, igloo oo, door or',
        'tree ee, car ar, window oa, shoe oo',
      ],
    },
    {
      place: 'contains',
      sound: 'ai',
      questions: [
        'train ai, van a, kite igh, queen ee',
        'cake ai, cat a, bike igh, sock o',
        'whale ai, wheel ee, ball aw, shell e',
      ],
    },
  ],

  'oa and ow': [
    {
      place: 'contains',
      sound: 'oa',
      questions: [
        'goat oa, fox o, moon oo, duck u',
        'rope oa, lock o, glove u, spoon oo',
        'snowman oa, crown ow, clock o, glove u',
      ],
    },
    {
      place: 'contains',
      sound: 'ow',
      questions: [
        'mouse ow, soup oo, fox o, horse or',
        'crown ow, snowman oa, corn or, moon oo',
        'owl ow, window oa, ball aw, goat oa',
        'cloud ow, boat oa, soup oo, rope oa',
      ],
    },
  ],

  'er and air': [
    {
      place: 'contains',
      sound: 'er',
      questions: [
        'bird er, bread e, pear air, kite igh',
        'worm er, fork or, corn or, snowman oa',
        'shirt er, ship i, horse or, chair air',
        'turtle er, star ar, table ai, truck u',
      ],
    },
    {
      place: 'Ending',
      sound: 'air',
      questions: [
        'chair air, car ar, cherry ee, tree ee',
        'pear air, leaf f, door or, key ee',
        'bear air, star ar, bee ee, cow ow',
      ],
    },
  ],
} satisfies Record<string, TrainStation[]>;
export type TrainSet = keyof typeof train;
