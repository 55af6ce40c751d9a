/** What only teachers ask about word lists. */
import { g } from '../../app/graphql';
import { foundWord, wordListStatus } from '../../my_words';
import { missionTemplate } from '../report_model';

export type LookupWordsQuery = 'StartsWith' | 'Contains' | 'EndsWith';

declare global {
  interface GraphqlInputs {
    LookupWordsQuery: LookupWordsQuery;
    RequestedWordInput: { word: string; sentence: string };
  }
}

export const lookupWords = g.query(
  'LookupWords',
  { name: 'String!', query: 'LookupWordsQuery!', locale: 'Locale', accent: 'Accent' },
  { lookupWords: g.field('name: $name, query: $query', g.list(foundWord)) },
);

export const requestWord = g.mutation(
  'requestWord',
  { params: 'RequestedWordInput!' },
  {
    requestWord: g.field(
      'params: $params',
      g.maybe(g.object('RequestWordPayload', { errors: g.list(g.string), message: g.maybe(g.string) })),
    ),
  },
);

export const customWordsMissionTemplates = g.query(
  'CustomWordsMissionTemplates',
  {},
  { customWordsMissionTemplates: g.list(missionTemplate) },
);

const count = g.object('AggregateResponse', { aggregate: g.object('aggregate', { count: g.int }) });
const staffProfile = g.maybe(g.object('StaffProfile', { name: g.maybe(g.string) }));

export const customWordLists = g.query(
  'CustomWordLists',
  {
    limit: 'Int!',
    offset: 'Int!',
    name: 'String',
    filter: 'LookupWordsQuery',
    authorId: 'ID',
    status: 'custom_word_lists_status_enum',
  },
  {
    customWordListsAggregateForUser: g.field(
      'name: $name, filter: $filter, authorId: $authorId, status: $status',
      count,
    ),
    customWordListsIndex: g.field(
      `PaginationInput: { limit: $limit, offset: $offset }, name: $name, filter: $filter, authorId: $authorId,
        status: $status`,
      g.list(
        g.object('custom_word_lists', {
          id: g.string,
          name: g.string,
          status: wordListStatus,
          created_at: g.string,
          staffProfile,
        }),
      ),
    ),
  },
);

export const authors = g.query(
  'Authors',
  {},
  { customWordListsAuthors: g.list(g.object('custom_word_lists', { userId: g.string, staffProfile })) },
);
