import { txt } from '../core/assets/assetDescriptors';
import { defineSystem } from '../core/declare';
import { BANNED_WORDS_TXT, DICTIONARY_TXT } from './dictionaryFiles';

const linesOf = (text: string) => text.toLowerCase().split(/\r\n|\r|\n/);

/** Loads the word lists with the rest of the view, so that they are there before it is launched. */
export const dictionaryPreload = () =>
  defineSystem({
    id: 'dictionary_preload',
    entities: [],
    singleton: [
      { name: 'loader', component: 'loader' },
      { name: 'assets', component: 'assets' },
      { name: 'dictionaryData', component: 'dictionaryData' },
    ],
    state: { isQueued: false },
    system({ state, loader, assets, dictionaryData: { state: data } }) {
      if (!data.needsToLoadDictionaryAssets) return;
      if (!state.isQueued) {
        if (data.dictionaryURL) assets.add(txt(DICTIONARY_TXT, data.dictionaryURL));
        if (data.bannedWordsURL) assets.add(txt(BANNED_WORDS_TXT, data.bannedWordsURL));
        state.isQueued = true;
      } else if (loader.state.regularAssetsLoaded) {
        const wordsOf = (key: string) => linesOf(assets.state.txt[key] ?? '');
        if (data.dictionaryURL) data.dictionaryWords = wordsOf(DICTIONARY_TXT);
        if (data.bannedWordsURL) data.bannedWords = wordsOf(BANNED_WORDS_TXT);
        data.needsToLoadDictionaryAssets = false;
      }
    },
  });
