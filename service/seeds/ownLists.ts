import { uuidOf } from '../ids';
import { findAccount } from './people';

type Seed = { owner: string; status: 'Private' | 'Shared' | 'Archived'; words: string };

/** Word lists that people have made themselves, by name. Their words stand in `wordLists.ts` too. */
const lists: Record<string, Seed> = {
  'Words from our pond walk': { owner: 'teacher', status: 'Private', words: 'frog pond fish log sun mud' },
  'Monday warm-up': { owner: 'teacher', status: 'Shared', words: 'chat rain play dream green train' },
  'Last term': { owner: 'teacher', status: 'Archived', words: 'cat hat map bag jam' },
  'Words for assembly': { owner: 'admin', status: 'Shared', words: 'night bright light right' },
};

export const ownLists = Object.entries(lists).map(([name, { owner, status, words }]) => ({
  id: uuidOf(`word list ${name}`),
  ownerId: findAccount(owner)?.userId ?? '',
  name,
  status,
  words: words.split(' '),
}));
