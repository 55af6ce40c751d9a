import { definePackage } from '../core/definePackage';
import { dictionaryData } from './dictionaryData';
import { dictionaryPreload } from './dictionaryPreload';

export { createDictionaryData } from './dictionaryData';
export { DEFAULT_BANNED_WORDS_URL, DEFAULT_DICTIONARY_URL } from './dictionaryFiles';
export { keepClean, shuffleClean } from './shuffleClean';

/** Goes with the singleton of `createDictionaryData`. */
export const dictionaryPackage = definePackage({
  systems: [dictionaryPreload],
  components: [dictionaryData],
});
