import { useEffect, useReducer, useRef, useState } from 'react';
import { ErrorKind, useErrorModal } from '../app/errors';
import { useRequest } from '../app/graphql';
import { LocaleContext } from '../app/locale';
import { convertWordList, deleteWords, findCustomWordList, saveCustomWordList, toParams } from './documents';
import { openDraft } from './drafts';
import {
  type Editor,
  type EditorAction,
  editorReducer,
  hideEditFeatures,
  openEditor,
  type PageState,
  type SaveFailure,
} from './editor';
import { contentOf, type ListWord, newWordList, shownWords, type WordList } from './wordList';

/** How long another tab may take, in milliseconds: it may be asleep. */
const LONGEST_TURN = 30_000;

const isRefusal = (error: Error) => error.message.startsWith('Not allowed');

function pageOf(list: WordList, userId: string): PageState {
  if (list.assigned) return 'Assigned';
  return list.userId === userId ? 'Editable' : 'SharedByOther';
}

const isUnchanged = ({ page }: Editor) => page === 'NewList' || page === 'Editable';

/** The words that were in the list and no longer are. */
const removedWords = (stored: WordList | undefined, list: WordList) => {
  const kept = new Set(shownWords(list).map(({ id }) => id));
  const known = new Set([...(stored?.words ?? []), ...list.words].map(({ id }) => id));
  return [...known].filter((id) => !kept.has(id));
};

/**
 * A list that is being written. Nothing that was typed gets lost: what the service does not take, or what would
 * overwrite a change from another window, stays on the page with the reason beside it, and a page that was thrown away
 * comes back as it was. `onSaved` is called when everything is saved.
 */
export function useWordListEditor(listId: string, userId: string, onSaved: () => void = () => {}) {
  const [editor, dispatch] = useReducer(editorReducer, listId, openEditor);
  const newest = useRef(editor);
  newest.current = editor;
  /** What stands in the field for new words. */
  const [typed, setTyped] = useState('');
  const { onSetError } = useErrorModal();
  const { locale, accent } = LocaleContext.use();
  const find = useRequest(findCustomWordList);
  const upsert = useRequest(saveCustomWordList);
  const remove = useRequest(deleteWords);
  /** Every content that the service may hold without anybody else having touched the list. */
  const known = useRef(new Set<string | undefined>());
  /** The newest of them that the service is sure to hold; undefined while it has no such list. */
  const saved = useRef<string>(undefined);
  const draft = useRef<Awaited<ReturnType<typeof openDraft>>>(undefined);

  async function load() {
    const { findCustomWordList: found } = await find({ id: listId, locale, accent });
    return found ? convertWordList(found) : undefined;
  }

  const isAsStored = (list: WordList) =>
    contentOf(list) === (saved.current ?? contentOf(newWordList(listId)));

  /** The list as the service has it, or as it was left here on a page that is gone. */
  async function open(): Promise<EditorAction> {
    const list = await load();
    const page = list ? pageOf(list, userId) : 'NewList';
    saved.current = list && contentOf(list);
    known.current.add(saved.current);
    draft.current = await openDraft(userId, listId);
    const { found } = draft.current;
    const asStored: EditorAction = { type: 'Loaded', page, list };
    if (!found || hideEditFeatures(page)) return asStored; // students have it as it is
    setTyped(found.typed);
    const asLeft = { ...(list ?? newWordList(listId)), name: found.name, words: found.words };
    if (isAsStored(asLeft)) return asStored;
    const failure = found.known.has(saved.current) ? undefined : 'Overtaken';
    for (const content of found.known) known.current.add(content);
    return { type: 'Loaded', page: 'Dirty', list: asLeft, failure };
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list is loaded once, or edits would be lost
  useEffect(() => {
    let isHere = true;
    open().then(
      (action) => (isHere ? dispatch(action) : draft.current?.close()),
      (error: Error) => {
        if (!isHere) return;
        if (isRefusal(error)) dispatch({ type: 'Loaded', page: 'Closed' });
        else onSetError(ErrorKind.TeacherError);
      },
    );
    return () => {
      isHere = false;
      if (isUnchanged(newest.current)) draft.current?.remove(); // a word half typed: leaving asks nothing
      draft.current?.close();
    };
  }, [listId]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each change, at once
  useEffect(() => {
    const { page, list, sent } = editor;
    if (page === 'Loading' || !draft.current) return;
    if (hideEditFeatures(page) || (isAsStored(list) && typed.trim() === '')) draft.current.remove();
    else
      draft.current.keep({
        name: list.name,
        words: list.words,
        typed,
        isNew: saved.current === undefined,
        known: new Set([...known.current, ...(sent ? [contentOf(sent)] : [])]),
      });
  }, [editor, typed]);

  async function store(list: WordList): Promise<SaveFailure | undefined> {
    const stored = await load();
    if (stored?.assigned) return 'Given';
    const content = stored && contentOf(stored);
    const isOvertaken = !known.current.has(content);
    known.current.add(content); // who saves again has seen the warning
    saved.current = content;
    if (isOvertaken) return 'Overtaken';
    known.current.add(contentOf(list)); // it may arrive even when no answer comes back
    // Sharing is decided elsewhere; a list that was thrown away comes back: who saves it wants it.
    const status = stored?.status === 'Shared' ? 'Shared' : 'Private';
    await upsert({ params: toParams({ ...list, status }, shownWords(list)) });
    const wordIds = removedWords(stored, list);
    if (wordIds.length > 0) await remove({ params: { customWordListId: listId, wordIds } });
    saved.current = contentOf(list);
    return undefined;
  }

  const { sent, saves } = editor;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list that is sent is sent once
  useEffect(() => {
    if (!sent) return;
    // One after the other in all tabs: the second finds what the first has saved.
    navigator.locks
      .request(`word list ${listId}`, { signal: AbortSignal.timeout(LONGEST_TURN) }, () => store(sent))
      .catch((error: Error): SaveFailure => {
        console.error(`Saving a word list: ${error.message}`);
        return 'Failed';
      })
      .then((failure) => dispatch(failure ? { type: 'SaveFailed', failure } : { type: 'Saved' }));
  }, [sent]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each save
  useEffect(() => {
    if (saves > 0) onSaved();
  }, [saves]);

  return {
    ...editor,
    typed,
    setTyped,
    /** The user leaves without saving. */
    giveUp() {
      draft.current?.remove();
      draft.current?.close();
      draft.current = undefined;
    },
    setName: (name: string) => dispatch({ type: 'SetName', name }),
    addWord: (word: ListWord) => dispatch({ type: 'AddWord', word }),
    addWords: (words: ListWord[]) => dispatch({ type: 'AddWords', words }),
    deleteWord: (word: ListWord) => dispatch({ type: 'DeleteWord', word }),
    save: () => dispatch({ type: 'Save' }),
  };
}

export type WordListEditor = ReturnType<typeof useWordListEditor>;
