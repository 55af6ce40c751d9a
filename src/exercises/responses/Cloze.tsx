/** Words to put into the gaps of a text: by dragging, or by choosing first the word and then its gap. */
import { type MouseEvent, type PointerEvent, type ReactNode, useEffect, useRef, useState } from 'react';
import { createContextModule } from '../../app/contextModule';
import { isRestOfDoubleClick } from '../../app/presses';
import type { DataOfKind } from '../document';
import {
  extractAnswers,
  markOfField,
  pairsOf,
  pairUp,
  type Response,
  useAnswerOffer,
  useQuestion,
} from '../model';
import { carry } from './dragging';
import { MarkBadge } from './MarkBadge';

type Inside = { children: ReactNode };

const ClozeContext = createContextModule({
  words: {} as Record<string, ReactNode>,
  addWord: (_id: string, _word: ReactNode): void => {},
  /** The word that waits for its gap, and the one that is on its way there. */
  held: undefined as string | undefined,
  carried: undefined as string | undefined,
  overGap: undefined as string | undefined,
  gapOf: (_wordId: string): string | undefined => undefined,
  wordIn: (_gapId: string): string | undefined => undefined,
  onTakeBack: (_wordId: string): void => {},
  onPick: (_wordId: string, _event: MouseEvent): void => {},
  onChooseGap: (_gapId: string, _event: MouseEvent): void => {},
  onPress: (_wordId: string, _event: PointerEvent<HTMLElement>): void => {},
});

type ClozeProps = DataOfKind<'ClozeChoiceProvider'> & Inside;

/** Lets the student look at the right answer. */
export function ClozeChoiceProvider(props: ClozeProps) {
  useAnswerOffer(props.questionIndex);
  return <Cloze {...props} type="Toggle" />;
}
export const V2ClozeChoiceProvider = (props: ClozeProps) => <Cloze {...props} type="Set" />;

/** Holds the words and their gaps. A gap takes one word, and a word is in one gap. */
function Cloze({ questionIndex, type, children }: ClozeProps & Pick<Response, 'type'>) {
  const { step, isMarked, shownAnswer, respond, takeBack } = useQuestion(questionIndex);
  const [words, setWords] = useState<Record<string, ReactNode>>({});
  const [picked, setPicked] = useState<string>();
  const held = isMarked ? undefined : picked; // its gap can no longer come
  const [carried, setCarried] = useState<string>();
  const [overGap, setOverGap] = useState<string>();
  const root = useRef<HTMLDivElement>(null);
  const focusOn = (selector: string) => root.current?.querySelector<HTMLElement>(selector)?.focus();
  useEffect(() => {
    if (held === undefined) return;
    const putDown = ({ key }: KeyboardEvent) => {
      if (key !== 'Escape') return;
      root.current?.querySelector<HTMLElement>('.ClozeWord[aria-pressed="true"]')?.focus();
      setPicked(undefined);
    };
    addEventListener('keydown', putDown);
    return () => removeEventListener('keydown', putDown);
  }, [held]);

  const pairs = pairsOf(shownAnswer ?? extractAnswers(step.responses));
  const gapOf = (wordId: string) => pairs.find(({ id2 }) => id2 === wordId)?.id;
  const wordIn = (gapId: string) => pairs.find(({ id }) => id === gapId)?.id2;
  const empty = (gapId?: string) => {
    const wordId = gapId === undefined ? undefined : wordIn(gapId);
    if (gapId === undefined || wordId === undefined) return;
    if (type === 'Set') takeBack(pairUp(gapId, wordId).identifier);
    else respond(pairUp(gapId, wordId));
  };
  function put(wordId: string, gapId: string) {
    setPicked(undefined);
    if (wordIn(gapId) === wordId) return;
    empty(gapOf(wordId));
    empty(gapId);
    respond({ ...pairUp(gapId, wordId), type });
  }

  const isKeyboard = ({ detail }: MouseEvent) => detail === 0;
  const cloze = {
    ...{ words, held, carried, overGap, gapOf, wordIn },
    addWord: (id: string, word: ReactNode) => setWords((before) => ({ ...before, [id]: word })),
    onTakeBack: (wordId: string) => empty(gapOf(wordId)),
    onPick(wordId: string, event: MouseEvent) {
      if (isRestOfDoubleClick(event)) return;
      setPicked(wordId === held ? undefined : wordId);
      if (isKeyboard(event) && wordId !== held) focusOn('.ClozeDropContainer:not(.dropped)');
    },
    onChooseGap(gapId: string, event: MouseEvent) {
      if (isRestOfDoubleClick(event)) return;
      if (held === undefined) return empty(gapId);
      put(held, gapId);
      if (isKeyboard(event)) focusOn(`.ClozeWord:not([aria-pressed="true"], .isCopy)`);
    },
    onPress(wordId: string, { nativeEvent, currentTarget }: PointerEvent<HTMLElement>) {
      carry(nativeEvent, {
        source: currentTarget.querySelector<HTMLElement>('.ClozeWord-inGap') ?? currentTarget,
        scroller: currentTarget.closest<HTMLElement>('.question, .SkilfulQuestion-scroller'),
        onStart() {
          setPicked(undefined);
          setCarried(wordId);
        },
        onOver: setOverGap,
        onEnd(gapId) {
          setCarried(undefined);
          setOverGap(undefined);
          if (gapId !== undefined) put(wordId, gapId);
        },
      });
    },
  };
  return (
    <ClozeContext.Provider value={cloze}>
      <div ref={root} className={held === undefined ? '' : 'isHolding'}>
        <span role="status" className="ExerciseHiddenText">
          {held !== undefined && 'Now choose a gap for the word.'}
        </span>
        {children}
      </div>
    </ClozeContext.Provider>
  );
}

type WordProps = DataOfKind<'SkilfulClozeDragTextContainer'> & Inside;

/** A word on its place among the others, until it lies in a gap. */
export function ClozeDragTextContainer({
  questionIndex,
  id,
  leavesCopy = false,
  children,
}: WordProps & { leavesCopy?: boolean }) {
  const { addWord, held, carried, gapOf, onTakeBack, onPick, onPress } = ClozeContext.use();
  const { isMarked } = useQuestion(questionIndex);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a word stays as its document has it
  useEffect(() => addWord(id, children), []);
  if (leavesCopy && isMarked) return null;
  if (gapOf(id) !== undefined)
    return (
      leavesCopy && (
        <button type="button" className="ClozeWord isCopy" onClick={() => onTakeBack(id)}>
          {children}
          <span className="ExerciseHiddenText"> lies in its gap: take it back</span>
        </button>
      )
    );
  return (
    <button
      type="button"
      className={`ClozeWord ${carried === id ? 'isCarried' : ''}`}
      aria-pressed={held === id}
      disabled={isMarked}
      onClick={(event) => onPick(id, event)}
      onPointerDown={(event) => onPress(id, event)}
    >
      {children}
    </button>
  );
}

/** The same, with a pale copy that keeps its place and takes it back. No word is left there after the mark. */
export const ClozeWordWithCopy = (props: WordProps) => <ClozeDragTextContainer {...props} leavesCopy />;

/** A gap. The word that belongs into it bears its id. */
export function ClozeDropTextContainer({ questionIndex, id }: DataOfKind<'ClozeDropTextContainer'>) {
  const { words, carried, overGap, wordIn, onChooseGap, onPress } = ClozeContext.use();
  const { step, isMarked, shownAnswer } = useQuestion(questionIndex);
  const wordId = wordIn(id);
  const outcome = shownAnswer ? 'Shown' : markOfField(step, id);
  const classes = [
    'ClozeDropContainer',
    outcome,
    wordId !== undefined && 'dropped',
    overGap === id && carried !== undefined && 'over',
  ];
  return (
    <button
      type="button"
      id={`Drop-${id}`}
      data-place={isMarked ? undefined : id}
      className={classes.filter(Boolean).join(' ')}
      disabled={isMarked}
      onClick={(event) => onChooseGap(id, event)}
      onPointerDown={(event) => wordId !== undefined && onPress(wordId, event)}
    >
      <span className="ExerciseHiddenText">{wordId === undefined ? 'Empty gap' : 'Gap with '}</span>
      {wordId !== undefined && (
        <span className={`ClozeWord-inGap ${carried === wordId ? 'isCarried' : ''}`}>{words[wordId]}</span>
      )}
      <MarkBadge outcome={outcome} />
    </button>
  );
}
