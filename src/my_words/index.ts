/** Lists of words: what teachers' and students' pages share. The rest of the folder is free to change. */
export {
  convertFoundWords,
  convertWordList,
  findCustomWordList,
  foundWord,
  lookupBulkWords,
  saveCustomWordList,
  toParams,
  updateStatus,
  wordListStatus,
} from './documents';
export {
  canAssign,
  hideEditFeatures,
  isBlocking,
  messagesOf,
  type PageState,
} from './editor';
export { rowBin } from './rowBin';
export { useDebounce } from './useDebounce';
export { useLeaveGuard } from './useLeaveGuard';
export { useNewList } from './useNewList';
export { useSlowText } from './useSlowText';
export { useSound } from './useSound';
export { useWordListEditor, type WordListEditor } from './useWordListEditor';
export { visibleText } from './visibleText';
export {
  FEWEST_WORDS,
  type ListWord,
  MOST_WORDS,
  shownWords,
  type WordList,
  type WordListStatus,
} from './wordList';
