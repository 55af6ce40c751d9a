/** Words to sort: pick a group, then click its words. */
import { type KeyboardEvent, type ReactNode, useEffect, useMemo, useState } from 'react';
import { createContextModule } from '../../app/contextModule';
import { isRestOfKeyPress, onePress } from '../../app/presses';
import type { DataOfKind } from '../document';
import { extractAnswers, markOfField, pairsOf, pairUp, useQuestion } from '../model';
import { MarkBadge } from './MarkBadge';

const GroupContext = createContextModule({
  selectedGroup: undefined as string | undefined,
  selectGroup: (_group: string): void => {},
  colours: {} as Record<string, string | undefined>,
  addColour: (_group: string, _colour: string): void => {},
  /** The groups pulse: one has to be picked first. */
  isPulsing: false,
  setPulsing: (_isPulsing: boolean): void => {},
});

type Inside = { children: ReactNode };

/** Keeps the group that is picked, and the colour of each. */
export function GroupProvider(props: DataOfKind<'GroupedMcCheckbox.GroupProvider'> & Inside) {
  const { defaultGroup, defaultColour, children } = props;
  const [selectedGroup, selectGroup] = useState(defaultGroup);
  const [colours, setColours] = useState<Record<string, string | undefined>>(
    defaultGroup ? { [defaultGroup]: defaultColour } : {},
  );
  const [isPulsing, setPulsing] = useState(false);
  const value = useMemo(() => {
    const addColour = (group: string, colour: string) =>
      setColours((before) => ({ ...before, [group]: colour }));
    return { selectedGroup, selectGroup, colours, addColour, isPulsing, setPulsing };
  }, [selectedGroup, colours, isPulsing]);
  return <GroupContext.Provider value={value}>{children}</GroupContext.Provider>;
}

const KNOWN_COLOURS = ['blue', 'green', 'magenta', 'red', 'yellow'];
const groupClass = (colour = '') => (KNOWN_COLOURS.includes(colour) ? `Grouped ${colour}` : '');

export function SetGroupButton(props: DataOfKind<'GroupedMcCheckbox.SetGroupButton'> & Inside) {
  const { group, colour, children } = props;
  const { selectedGroup, selectGroup, addColour, isPulsing, setPulsing } = GroupContext.use();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a group keeps its colour
  useEffect(() => addColour(group, colour), []);
  return (
    <button
      type="button"
      className={`GroupButton ${groupClass(colour)} ${isPulsing ? 'isPulsing' : ''}`}
      onAnimationEnd={() => setPulsing(false)}
      aria-pressed={group === selectedGroup}
      onClick={() => selectGroup(group)}
    >
      {children}
    </button>
  );
}

type WordProps = DataOfKind<'GroupedMcCheckbox.ClickToAddToGroupAndHighlight'> & Inside;

/** A word in the colour of its group. A click puts it into the picked one, the next takes it out again. */
export function ClickToAddToGroup({ questionIndex, responseOptionId: id, children }: WordProps) {
  const { selectedGroup, colours, setPulsing } = GroupContext.use();
  const { step, isMarked, shownAnswer, respond } = useQuestion(questionIndex);
  const pairs = pairsOf(shownAnswer ?? extractAnswers(step.responses));
  const group = pairs.find((pair) => pair.id === id)?.id2;
  const className = `GroupWord ${group === undefined ? '' : groupClass(colours[group])}`;
  const content = (
    <>
      {children}
      {group !== undefined && <span className="ExerciseHiddenText">, {group}.</span>}
      {shownAnswer && markOfField(step, id) === 'Incorrect' && <MarkBadge outcome="Shown" />}
    </>
  );
  if (isMarked) return <span className={className}>{content}</span>;

  function toggle() {
    if (selectedGroup === undefined) setPulsing(true);
    else respond(pairUp(id, selectedGroup));
  }
  function onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    if (!isRestOfKeyPress(event)) toggle();
  }
  return (
    // biome-ignore lint/a11y/useSemanticElements: a real button cannot run on in the next line
    <span
      role="button"
      tabIndex={0}
      aria-pressed={group !== undefined}
      className={className}
      onClick={onePress(toggle)}
      onKeyDown={onKeyDown}
    >
      {content}
    </span>
  );
}
