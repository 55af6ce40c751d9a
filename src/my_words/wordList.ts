/** A list of words that somebody writes, and what can be done with it. Records are replaced, never changed. */

export type WordListStatus = 'Private' | 'Shared' | 'Archived';

/** Since the list was last saved, a word is new, still there or taken out. What was taken out can come back. */
export type WordState = 'New' | 'Persisted' | 'Deleted';

export type ListWord = {
  id: string;
  word: string;
  audioSrc?: string;
  sentence?: string;
  state: WordState;
};

export type WordListAssignment = { customAssignmentRef: string; missionTemplateId: string };

export type WordList = {
  id: string;
  /** The owner; empty in a new list. */
  userId: string;
  name: string;
  status: WordListStatus;
  /** Given to students as a mission: it can no longer be changed. */
  assigned: boolean;
  /** Those that were taken out stay until the list is saved. */
  words: ListWord[];
  assignments: WordListAssignment[];
};

export const newWordList = (id: string): WordList => ({
  id,
  userId: '',
  name: '',
  status: 'Private',
  assigned: false,
  words: [],
  assignments: [],
});

/** The words that the list holds for its readers. */
export const shownWords = ({ words }: Pick<WordList, 'words'>) =>
  words.filter(({ state }) => state !== 'Deleted');

const withWords = (list: WordList, words: ListWord[]): WordList => ({ ...list, words });

/** A word that was taken out comes back to its old place; one that is there already stays as it is. */
export function addWord(list: WordList, word: ListWord): WordList {
  if (!list.words.some(({ id }) => id === word.id))
    return withWords(list, [...list.words, { ...word, state: 'New' }]);
  return withWords(
    list,
    list.words.map((each) =>
      each.id === word.id && each.state === 'Deleted' ? { ...each, state: 'Persisted' } : each,
    ),
  );
}
export const addWords = (list: WordList, words: readonly ListWord[]) => words.reduce(addWord, list);

export const deleteWord = (list: WordList, { id }: Pick<ListWord, 'id'>): WordList =>
  withWords(
    list,
    list.words.flatMap((each) => {
      if (each.id !== id) return [each];
      return each.state === 'New' ? [] : [{ ...each, state: 'Deleted' as const }];
    }),
  );

/** The list as it is now, once the service holds what was sent: edits made meanwhile are still to be saved. */
export function afterSaving(now: WordList, sent: WordList): WordList {
  const isStored = (id: string) => shownWords(sent).some((word) => word.id === id);
  const words = now.words.flatMap((word): ListWord[] => {
    if (isStored(word.id)) return [word.state === 'New' ? { ...word, state: 'Persisted' } : word];
    return word.state === 'Deleted' ? [] : [{ ...word, state: 'New' }];
  });
  const takenOut = shownWords(sent).filter(({ id }) => !words.some((word) => word.id === id));
  return withWords(now, [...words, ...takenOut.map((word) => ({ ...word, state: 'Deleted' as const }))]);
}

export const FEWEST_WORDS = 4;
export const MOST_WORDS = 30;

const validationErrors = {
  NameMissing: 'List cannot be saved without a name',
  TooFewWords: `word list yet to meet minimum word requirement (${FEWEST_WORDS})`,
  TooManyWords: `Exceeded word list length maximum (${MOST_WORDS})`,
};
export type ValidationError = keyof typeof validationErrors;
export const messageOf = (error: ValidationError) => validationErrors[error];

/** What keeps the list from being saved. */
export function validateWordList(list: WordList): ValidationError[] {
  const { length } = shownWords(list);
  return [
    ...(list.name.trim() === '' ? ['NameMissing' as const] : []),
    ...(length < FEWEST_WORDS ? ['TooFewWords' as const] : []),
    ...(length > MOST_WORDS ? ['TooManyWords' as const] : []),
  ];
}

/** Two lists that read the same have the same content. */
export const contentOf = (list: WordList) =>
  JSON.stringify([list.name, shownWords(list).map(({ id }) => id)]);
