import { defineComponent, type Instance } from '../core/declare';
import { DEFAULT_BANNED_WORDS_URL } from './dictionaryFiles';

/** Singleton: two sorted lists in lower case, there when the view has been launched. */
export const dictionaryData = defineComponent({
  type: 'dictionaryData',
  state: {
    needsToLoadDictionaryAssets: true,
    // Without an address the list stays empty.
    dictionaryURL: null as string | null,
    bannedWordsURL: null as string | null,
    dictionaryWords: [] as readonly string[],
    bannedWords: [] as readonly string[],
  },
  helpers: {
    /** For views that run without the files. */
    setMockDictionaries(
      state,
      lists: { dictionaryWords: readonly string[]; bannedWords: readonly string[] },
    ) {
      Object.assign(state, lists, { needsToLoadDictionaryAssets: false });
    },
  },
});

type Addresses = { dictionaryURL?: string | null; bannedWordsURL?: string | undefined };
/**
 * Every view with letters needs the banned words, the packaged ones where the host gives no address or an empty one;
 * the dictionary is for those in which words are built freely.
 */
export const createDictionaryData = ({ dictionaryURL = null, bannedWordsURL }: Addresses = {}) =>
  ({
    type: 'dictionaryData',
    params: { dictionaryURL, bannedWordsURL: bannedWordsURL || DEFAULT_BANNED_WORDS_URL },
  }) as const;

declare global {
  interface Components {
    dictionaryData: Instance<typeof dictionaryData>;
  }
}
