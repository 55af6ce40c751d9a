import { type FormEvent, type RefObject, useEffect, useRef } from 'react';
import { flushSync } from 'react-dom';
import { DocumentTitle } from '../../app/page_frame';
import { noTypingAids } from '../../app/typingAids';
import {
  FEWEST_WORDS,
  hideEditFeatures,
  isBlocking,
  type ListWord,
  MOST_WORDS,
  messagesOf,
  useLeaveGuard,
  useWordListEditor,
} from '../../my_words';
import { myWordsLook } from './looks';
import { Popup } from './Popup';
import { Sign } from './signs';
import { useWordLookup } from './useWordLookup';
import { OpenLines, Words } from './Words';

type Props = {
  /** "replace" where the student did not choose to leave. */
  onBack: (how?: 'replace') => void;
  onSave: () => void;
  customWordListId: string;
  userId: string;
};

/** A touch screen's keyboard lies over the end of the list: what is added there comes into view above it. */
function useRoomForKeyboard(list: RefObject<HTMLElement | null>) {
  useEffect(() => {
    const view = window.visualViewport;
    function measure() {
      if (!view || !list.current) return;
      const covered = list.current.getBoundingClientRect().bottom - view.offsetTop - view.height;
      list.current.style.setProperty('--covered', `${Math.max(0, covered)}px`);
    }
    view?.addEventListener('resize', measure);
    return () => view?.removeEventListener('resize', measure);
  }, [list]);
}

/** A student writes a word list. */
export default function MyWordsEditPage({ customWordListId, userId, onBack, onSave }: Props) {
  myWordsLook.useGlobal();
  const editor = useWordListEditor(customWordListId, userId, onSave);
  const guard = useLeaveGuard(editor);
  const list = useRef<HTMLDivElement>(null);
  useRoomForKeyboard(list);
  const name = useRef<HTMLInputElement>(null);
  const field = useRef<HTMLInputElement>(null);
  const isBlocked = isBlocking(editor);
  useEffect(() => {
    if (!isBlocked && !name.current?.value) name.current?.focus(); // a new list begins with its name
  }, [isBlocked]);

  function add(words: ListWord[]) {
    flushSync(() => editor.addWords(words));
    const [word] = words;
    // Also a word that was there already shows itself.
    const row = list.current?.querySelector(`[data-word="${CSS.escape(word?.id ?? '')}"]`);
    row?.scrollIntoView({ block: 'nearest' });
    row?.querySelector('.WordListItemWord')?.animate({ backgroundColor: ['#8fd3fb', '#8fd3fb', ''] }, 1500);
  }
  const { message, submit, isRefused } = useWordLookup(editor.typed, editor.setTyped, add);
  function onSubmit(event: FormEvent) {
    event.preventDefault();
    submit();
    field.current?.focus();
  }
  /** A word that still stands in the field belongs into the list, too. One that there is not keeps it waiting once. */
  async function save() {
    if (isRefused || (await submit())) editor.save();
  }

  // Lists from a teacher, and those of others, are not for writing.
  const isForReading = editor.page !== 'Loading' && hideEditFeatures(editor.page);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leaves once
  useEffect(() => {
    if (isForReading) onBack('replace');
  }, [isForReading]);

  return (
    <DocumentTitle title="Quorvel">
      <main className="MyWords LayoutNoMenu">
        <div className="FolderNoTabs">
          <header className="ActivityHeader EditWordListHeader">
            <button type="button" className="NavButton" aria-label="Back" onClick={() => onBack()}>
              <Sign name="left" />
            </button>
            <input
              ref={name}
              className="TextInput"
              aria-label="Write your list name here"
              placeholder="Write your list name here"
              maxLength={200}
              value={editor.list.name}
              disabled={isBlocked}
              onChange={({ target }) => editor.setName(target.value)}
            />
          </header>
          <div className="WordListContent">
            <div className="WordListTopPanel">
              <p className="ErrorText" role="alert">
                {message}
              </p>
              <form className="WordListAddWordPanel" onSubmit={onSubmit}>
                <input
                  ref={field}
                  className="TextInput SmallTextInput"
                  aria-label="Type your word here"
                  placeholder="Type your word here"
                  {...noTypingAids}
                  value={editor.typed}
                  disabled={isBlocked}
                  onChange={({ target }) => editor.setTyped(target.value)}
                />
                <button type="submit" className="PillButton" disabled={isBlocked}>
                  Add Word
                </button>
              </form>
              <p className="InstructionText">
                {`Make sure your list is minimum ${FEWEST_WORDS} words and maximum ${MOST_WORDS}.`}
              </p>
            </div>
            <div className="Scrolling" ref={list}>
              <Words words={editor.list.words} onDelete={editor.deleteWord} />
              <OpenLines words={editor.list.words} />
            </div>
            <div className="WordListBottomPanel">
              <div className="ErrorText" role="alert">
                {messagesOf(editor).map((each) => (
                  <p key={each}>{each}</p>
                ))}
              </div>
              <button type="button" className="PillButton" disabled={isBlocked} onClick={save}>
                Save List
              </button>
            </div>
          </div>
        </div>
        {guard.isAsking && (
          <Popup
            title="Are you sure you want to leave"
            text="Any changes you made will not be saved."
            onCancel={guard.stay}
            onConfirm={guard.leave}
          />
        )}
      </main>
    </DocumentTitle>
  );
}
