/** The state of a page on which a word list is edited: the same for teachers and students. */
import { visibleText } from './visibleText';
import {
  addWord,
  addWords,
  afterSaving,
  deleteWord,
  type ListWord,
  messageOf,
  newWordList,
  type ValidationError,
  validateWordList,
  type WordList,
} from './wordList';

export type PageState =
  | 'Loading'
  | 'NewList'
  | 'Editable'
  /** There are edits that the service does not hold yet. */
  | 'Dirty'
  | 'Saving'
  /** Read-only: students have been given the list. */
  | 'Assigned'
  /** Read-only: somebody else shares it. */
  | 'SharedByOther'
  /** Somebody else's, and not shared: nothing of it is known. */
  | 'Closed';

/** Why a save did not go through. */
export type SaveFailure = 'Failed' | 'Overtaken' | 'Given';

export type Editor = {
  page: PageState;
  list: WordList;
  errors: ValidationError[];
  failure?: SaveFailure;
  /** The list as it was sent, until the service answers. */
  sent?: WordList;
  /** Counts the saves after which nothing was left to be saved. */
  saves: number;
};

export const openEditor = (listId: string): Editor => ({
  page: 'Loading',
  list: newWordList(listId),
  errors: [],
  saves: 0,
});

export type EditorAction =
  | { type: 'Loaded'; page: PageState; list?: WordList; failure?: SaveFailure }
  | { type: 'SetName'; name: string }
  | { type: 'AddWord' | 'DeleteWord'; word: ListWord }
  | { type: 'AddWords'; words: ListWord[] }
  | { type: 'Save' | 'Saved' }
  | { type: 'SaveFailed'; failure: SaveFailure };

/** What kept the list from being saved is no longer said once it is put right. */
function edit(editor: Editor, list: WordList): Editor {
  const errors = validateWordList(list).filter((error) => editor.errors.includes(error));
  return { ...editor, page: 'Dirty', list, errors };
}

function save(editor: Editor): Editor {
  if (isBlocking(editor)) return editor;
  const errors = validateWordList(editor.list);
  if (errors.length > 0) return { ...editor, errors, failure: undefined };
  return { ...editor, page: 'Saving', errors, failure: undefined, sent: editor.list };
}

function saved({ sent, ...editor }: Editor): Editor {
  const list = sent ? afterSaving(editor.list, sent) : editor.list;
  if (editor.page !== 'Saving') return { ...editor, list }; // edited meanwhile
  return { ...editor, list, page: 'Editable', saves: editor.saves + 1 };
}

export function editorReducer(editor: Editor, action: EditorAction): Editor {
  const { list } = editor;
  switch (action.type) {
    case 'Loaded':
      return { ...editor, page: action.page, list: action.list ?? list, failure: action.failure };
    case 'SetName':
      return edit(editor, { ...list, name: visibleText(action.name) });
    case 'AddWord':
      return edit(editor, addWord(list, action.word));
    case 'AddWords':
      return edit(editor, addWords(list, action.words));
    case 'DeleteWord':
      return edit(editor, deleteWord(list, action.word));
    case 'Save':
      return save(editor);
    case 'Saved':
      return saved(editor);
    case 'SaveFailed':
      return { ...editor, page: 'Dirty', sent: undefined, failure: action.failure };
  }
}

const failures: Record<SaveFailure, string> = {
  Failed: 'The list could not be saved. Everything is still here: please try again in a moment.',
  Overtaken: 'Somebody changed this list after you opened it. Save again to keep it as it is here.',
  Given: 'This list has been given to students, so it can no longer be changed.',
};
/** Why the list is not saved, in words. */
export const messagesOf = ({ errors, failure }: Pick<Editor, 'errors' | 'failure'>) => [
  ...errors.map(messageOf),
  ...(failure ? [failures[failure]] : []),
];

/** The list is only shown. */
export const hideEditFeatures = (page: PageState) =>
  ['Loading', 'Assigned', 'SharedByOther', 'Closed'].includes(page);
/** What students would get is what the service holds. */
export const canAssign = (page: PageState) => page === 'Editable' || page === 'Assigned';
export const hasUnsavedEdits = (page: PageState) => page === 'Dirty' || page === 'Saving';
/** A load or a save is on its way. */
export const isBlocking = ({ page, sent }: Pick<Editor, 'page' | 'sent'>) =>
  page === 'Loading' || sent !== undefined;
