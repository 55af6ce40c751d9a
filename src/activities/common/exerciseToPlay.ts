import { formatContentAsBlock, hasNode, serializeDocument } from '../../exercises/document/exerciseDocument';
import type { ExerciseState } from '../../exercises/model/exerciseState';
import { readState } from '../../exercises/model/stateSerialization';
import type { ActivityKind } from './activityKind';

/** The node that holds all questions of an exercise. */
const layoutNodes = {
  Vanilla: 'ExerciseLayoutContainer',
  PieceOfCake: 'PieceOfCakeLayoutContainer',
  Skilful: 'SkilfulLayoutContainer',
} as const;

/** The question, counted from 1, that was answered or marked last in the exercise's own order. */
const highestAnsweredQuestion = ({ questionStates, markStates }: ExerciseState) =>
  1 + Math.max(0, ...[...questionStates, ...markStates].map(({ questionIndex }) => questionIndex));

type Exercise = Extract<ActivityKind, { name: 'TUPPERWARE' }>;

/** An exercise as its player takes it, with what it held when it was left. Fails where nobody could play it. */
export function exerciseToPlay({ content, layout }: Exercise, savedState?: string) {
  const exercise = formatContentAsBlock(content);
  const layoutNode = layoutNodes[layout];
  if (!hasNode(exercise, (node) => node.object === 'block' && node.type === layoutNode))
    throw new Error(`The exercise has no ${layoutNode}`);
  const saved = savedState ? readState(savedState) : undefined;
  return {
    tupperwareDoc: serializeDocument([exercise]),
    persistedState: saved && savedState,
    // Marked questions are not told again: what the exercise itself has counted, counts.
    numCorrect: saved?.questionsCorrect ?? 0,
    numComplete: saved ? highestAnsweredQuestion(saved) : 1,
  };
}
