import { uuidOf } from '../ids';
import { findAccount } from './people';

type Status = 'Private' | 'Shared' | 'Archived';

/** Word lists that people have made themselves: name, status, words of the store. The latest stand first. */
const lists: Record<string, [name: string, status: Status, words: string][]> = {
  teacher: [
    ['Words from our pond walk', 'Private', 'frog pond fish log sun mud'],
    ['Monday warm-up', 'Shared', 'chat rain play dream green train'],
    ['Bright knights: words with igh', 'Private', 'light night bright knight high might tight right'],
    ['Salt & pepper: kitchen words', 'Shared', 'kitchen kettle basket biscuit honey lemon pan'],
    ['Spelling bee, round #1', 'Private', 'rhythm necessary separate weird neighbour embarrass'],
    ['Trip to the museum', 'Private', 'fossil castle volcano planet station ticket'],
    ['Words that Finn mixes up', 'Private', 'their there hear here whole hole'],
    ['Ends in -tion', 'Shared', 'station action question nation invention direction'],
    ['Harvest assembly', 'Private', 'field seed root plum jam blanket'],
    ['Sounds like "oo"', 'Private', 'moon balloon room soon food root'],
    ['Otters: first week back', 'Private', 'friend people again water every because'],
    ['Sports day', 'Private', 'jump run ball race team whistle'],
    ['Last term', 'Archived', 'cat hat map bag jam'],
  ],
  admin: [
    ['Words for assembly', 'Shared', 'night bright light right'],
    ['School council', 'Shared', 'opinion argument reason example persuade conclusion'],
  ],
  newteacher: [['Science club', 'Shared', 'magnet energy oxygen gravity molecule experiment']],
  journey: [
    ['My dinosaur words', 'Private', 'dragon fossil giant teeth tail volcano'],
    ['Tricky ones', 'Private', 'because people friend said what they'],
  ],
  secondary: [
    [
      'Space Project',
      'Private',
      'orbit comet crater gravity eclipse planet astronaut telescope satellite meteor launch galaxy',
    ],
    ['Words with “ough”', 'Private', 'enough though through thought bought rough'],
    ['My Tricky Words', 'Private', 'definitely embarrass necessary rhythm separate weird'],
    ['Kitchen Words', 'Private', 'kettle kitchen biscuit lemon honey basket'],
    ['Football', 'Private', 'ball team kick score whistle'],
    ['Week 12', 'Private', 'famous curious nervous enormous serious'],
    ['Week 11', 'Private', 'reliable valuable possible horrible sensible'],
    ['French trip', 'Private', 'ballet station ticket ocean village market'],
  ],
};

const DAY = 24 * 60 * 60 * 1000;

export const ownLists = () =>
  Object.entries(lists).flatMap(([owner, own]) =>
    own.map(([name, status, words], place) => ({
      id: uuidOf(`word list ${name}`),
      ownerId: findAccount(owner)?.userId ?? '',
      name,
      status,
      words: words.split(' '),
      createdAt: Date.now() - (3 * place + 1) * DAY,
      isAssigned: false,
    })),
  );
