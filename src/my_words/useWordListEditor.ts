import { useEffect, useReducer, useRef } from 'react';
import { ErrorKind, useErrorModal } from '../app/errors';
import { useRequest } from '../app/graphql';
import { LocaleContext } from '../app/locale';
import { convertWordList, deleteWords, findCustomWordList, saveCustomWordList, toParams } from './documents';
import { editorReducer, openEditor, type PageState, type SaveFailure } from './editor';
import { contentOf, type ListWord, shownWords, type WordList } from './wordList';

/** How long another tab may take, in milliseconds: it may be asleep. */
const LONGEST_TURN = 30_000;

const isRefusal = (error: Error) => error.message.startsWith('Not allowed');

function pageOf(list: WordList, userId: string): PageState {
  if (list.assigned) return 'Assigned';
  return list.userId === userId ? 'Editable' : 'SharedByOther';
}

/** The words that were in the list and no longer are. */
const removedWords = (stored: WordList | undefined, list: WordList) => {
  const kept = new Set(shownWords(list).map(({ id }) => id));
  const known = new Set([...(stored?.words ?? []), ...list.words].map(({ id }) => id));
  return [...known].filter((id) => !kept.has(id));
};

/**
 * A list that is being written. Nothing that was typed gets lost: what the service does not take, or what would
 * overwrite a change from another window, stays on the page with the reason beside it. `onSaved` is called when
 * everything is saved.
 */
export function useWordListEditor(listId: string, userId: string, onSaved: () => void = () => {}) {
  const [editor, dispatch] = useReducer(editorReducer, listId, openEditor);
  const { onSetError } = useErrorModal();
  const { locale, accent } = LocaleContext.use();
  const find = useRequest(findCustomWordList);
  const upsert = useRequest(saveCustomWordList);
  const remove = useRequest(deleteWords);
  /** Every content that the service may hold without anybody else having touched the list. */
  const known = useRef(new Set<string | undefined>());

  async function load() {
    const { findCustomWordList: found } = await find({ id: listId, locale, accent });
    return found ? convertWordList(found) : undefined;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list is loaded once, or edits would be lost
  useEffect(() => {
    let isHere = true;
    load().then(
      (list) => {
        known.current.add(list && contentOf(list));
        if (isHere) dispatch({ type: 'Loaded', list, page: list ? pageOf(list, userId) : 'NewList' });
      },
      (error: Error) => {
        if (!isHere) return;
        if (isRefusal(error)) dispatch({ type: 'Loaded', page: 'Closed' });
        else onSetError(ErrorKind.TeacherError);
      },
    );
    return () => {
      isHere = false;
    };
  }, [listId]);

  async function store(list: WordList): Promise<SaveFailure | undefined> {
    const stored = await load();
    if (stored?.assigned) return 'Given';
    const content = stored && contentOf(stored);
    const isOvertaken = !known.current.has(content);
    known.current.add(content); // who saves again has seen the warning
    if (isOvertaken) return 'Overtaken';
    known.current.add(contentOf(list)); // it may arrive even when no answer comes back
    // Sharing is decided elsewhere; a list that was thrown away comes back: who saves it wants it.
    const status = stored?.status === 'Shared' ? 'Shared' : 'Private';
    await upsert({ params: toParams({ ...list, status }, shownWords(list)) });
    const wordIds = removedWords(stored, list);
    if (wordIds.length > 0) await remove({ params: { customWordListId: listId, wordIds } });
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
    setName: (name: string) => dispatch({ type: 'SetName', name }),
    addWord: (word: ListWord) => dispatch({ type: 'AddWord', word }),
    addWords: (words: ListWord[]) => dispatch({ type: 'AddWords', words }),
    deleteWord: (word: ListWord) => dispatch({ type: 'DeleteWord', word }),
    save: () => dispatch({ type: 'Save' }),
  };
}

export type WordListEditor = ReturnType<typeof useWordListEditor>;
