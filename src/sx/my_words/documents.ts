/** What only students ask about word lists. */

import { playerEquipped } from '../../app/avatar';
import { g } from '../../app/graphql';

export const myWordsIndexQuery = g.query(
  'MyWordsIndexQuery',
  { limit: 'Int!', offset: 'Int!', name: 'String' },
  {
    myWordsIndexAggregate: g.field(
      'name: $name',
      g.object('AggregateResponse', { aggregate: g.object('aggregate', { count: g.int }) }),
    ),
    myWordsIndex: g.field(
      'paginationInput: { limit: $limit, offset: $offset }, name: $name',
      g.list(g.object('custom_word_lists', { assigned: g.boolean, name: g.string, id: g.string })),
    ),
  },
);

const spokenWord = {
  id: g.string,
  name: g.string,
  audio: g.object('GameAudio', { source: g.string }),
};
const exampleSentence = g.object('GameExampleSentence', {
  id: g.string,
  text: g.string,
  words: g.list(g.object('GameExampleSentenceWord', spokenWord)),
});

/** A list with all that games need of its words, and the student's avatar. */
export const myWordsGameQuery = g.query(
  'myWordsGameQuery',
  { userId: 'String!', id: 'uuid!', locale: 'Locale', accent: 'Accent', isSentenceWhole: 'Boolean' },
  {
    findCustomWordList: g.field(
      'id: $id',
      g.maybe(
        g.object('custom_word_lists', {
          name: g.string,
          words: g.list(
            g.object('list_words', {
              gameWord: g.field(
                'locale: $locale, accent: $accent, isSentenceWhole: $isSentenceWhole',
                g.object('GameWord', { ...spokenWord, exampleSentence }),
              ),
            }),
          ),
        }),
      ),
    ),
    currentStudent: g.field(
      'userId: $userId',
      g.maybe(g.object('Student', { avatar: g.field('', playerEquipped, 'avatarB') })),
    ),
  },
);
