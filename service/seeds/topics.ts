import type { CurriculumActivity } from './curriculum';
import type { WordList } from './wordLists';

/** What missions with these words are about: reports list them under it. */
const lists: Record<string, WordList[]> = {
  'Short vowels': ['short a', 'short e', 'short i', 'short o', 'short u'],
  'Long vowels': ['long a', 'ee and ea', 'igh, ie and y', 'ou and ow'],
  'Letter teams': ['sh and ch'],
  'Letter patterns': ['soft g and c', 'silent letters', 'i before e', 'double letters'],
  'Word beginnings': ['prefixes un-, re- and dis-'],
  'Word endings': [
    'more than one',
    'endings with -tion',
    'endings with -ous',
    'endings with -able and -ible',
    'endings with -ance and -ence',
  ],
  'Words that sound alike': ['sound alike'],
  'Letters left out': ['words with an apostrophe'],
  'Words by heart': ['first words', 'sight words one', 'sight words two', 'tricky words', 'big words'],
  'Word families': [
    'days of the week',
    'plants and animals',
    'science words',
    'words of mathematics',
    'words of geography',
    'feelings',
  ],
  'Where words come from': ['greek roots', 'words from other languages'],
  'Words that join and argue': ['linking words', 'words for arguing'],
  'All together': ['the great mix'],
};

const topics = new Map<unknown, string>(
  Object.entries(lists).flatMap(([topic, names]) => names.map((name) => [name, topic] as const)),
);
/** None for words of no list. */
export const topicOf = ([first]: CurriculumActivity[]) => {
  const topic = topics.get(first?.list);
  return topic === undefined ? [] : [topic];
};
