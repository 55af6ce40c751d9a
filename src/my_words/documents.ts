/** What the service is asked about word lists and the words of the store. */
import { type DataOf, g } from '../app/graphql';
import type { Accent, Locale } from '../app/locale';
import type { ListWord, WordList, WordListStatus, WordState } from './wordList';

declare global {
  interface GraphqlInputs {
    uuid: string;
    Locale: Locale;
    Accent: Accent;
    custom_word_lists_status_enum: WordListStatus;
    UpsertCustomWordListInput: {
      id: string;
      name: string;
      words: { id: string; name: string }[];
      status: WordListStatus;
    };
    DeleteWordsInput: { customWordListId: string; wordIds: string[] };
  }
}

export const wordListStatus = g.oneOf('custom_word_lists_status_enum', ['Archived', 'Private', 'Shared']);

const contentWord = g.field(
  'locale: $locale, accent: $accent',
  g.object('ContentWord', {
    id: g.string,
    name: g.maybe(g.string),
    audio: g.maybe(g.object('ContentAudio', { source: g.maybe(g.string) })),
    exampleSentence: g.maybe(g.object('ContentExampleSentence', { text: g.maybe(g.string) })),
  }),
);
/** A word of the store, as lists and searches answer it. */
export const foundWord = g.object('search_words', { word: contentWord });

export const findCustomWordList = g.query(
  'FindCustomWordList',
  { id: 'uuid!', locale: 'Locale', accent: 'Accent' },
  {
    findCustomWordList: g.field(
      'id: $id',
      g.maybe(
        g.object('custom_word_lists', {
          id: g.string,
          userId: g.string,
          name: g.string,
          assigned: g.boolean,
          status: wordListStatus,
          assignments: g.list(
            g.object('custom_word_list_assignments', {
              customAssignmentRef: g.string,
              missionTemplateId: g.string,
            }),
          ),
          words: g.list(g.object('list_words', { word: contentWord })),
        }),
      ),
    ),
  },
);

export const saveCustomWordList = g.mutation(
  'SaveCustomWordList',
  { params: 'UpsertCustomWordListInput!' },
  { upsertCustomWordList: g.field('params: $params', g.object('CustomWordListId', { id: g.string })) },
);

export const deleteWords = g.mutation(
  'DeleteWords',
  { params: 'DeleteWordsInput!' },
  { deleteListWords: g.field('params: $params', g.object('DeleteResponse', { affected_rows: g.int })) },
);

export const updateStatus = g.mutation(
  'UpdateCustomWordListStatus',
  { status: 'custom_word_lists_status_enum!', ids: '[ID!]!' },
  {
    updateCustomWordListStatus: g.field(
      'status: $status, ids: $ids',
      g.object('CustomWordListReturning', {
        returning: g.list(g.object('CustomWordListId', { id: g.string, name: g.string })),
      }),
    ),
  },
);

export const lookupBulkWords = g.query(
  'LookupBulkWords',
  { names: '[String!]!', locale: 'Locale', accent: 'Accent' },
  { lookupBulkWords: g.field('names: $names', g.list(foundWord)) },
);

type Found = ReturnType<typeof foundWord.read>;
export const convertWord = ({ word }: Found, state: WordState): ListWord => ({
  id: word.id,
  word: word.name ?? '',
  audioSrc: word.audio?.source ?? undefined,
  sentence: word.exampleSentence?.text ?? undefined,
  state,
});
export const convertFoundWords = (found: Found[]) => found.map((each) => convertWord(each, 'New'));

export const convertWordList = (
  list: NonNullable<DataOf<typeof findCustomWordList>['findCustomWordList']>,
): WordList => ({ ...list, words: list.words.map((each) => convertWord(each, 'Persisted')) });

/** What the service takes as the whole list. */
export const toParams = ({ id, name, status }: WordList, words: readonly ListWord[]) => ({
  id,
  name,
  words: words.map(({ id: wordId, word }) => ({ id: wordId, name: word })),
  status,
});
