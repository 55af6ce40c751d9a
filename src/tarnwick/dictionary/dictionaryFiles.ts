import { ASSETS_URL } from '../../settings';

export const DEFAULT_DICTIONARY_URL = `${ASSETS_URL}common/en_au_dictionary.txt`;
export const DEFAULT_BANNED_WORDS_URL = `${ASSETS_URL}common/en_au_banned_words.txt`;

/** Asset keys of the loaded files. */
export const DICTIONARY_TXT = 'dictionaryTxt';
export const BANNED_WORDS_TXT = 'bannedWordsTxt';
