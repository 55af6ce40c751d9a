import type { ExerciseNode, LeafNode } from './exerciseDocument';

/** The signs that never begin a line. */
const ENDING = /^[.,;:!?…)”’]+/;

const textOf = (text: string): LeafNode => ({ object: 'text', data: {}, leaves: [{ text }] });
/** A box in the line: a gap, a drop-down or a field to type in. */
const isBox = (node: ExerciseNode) =>
  node.object === 'text'
    ? node.leaves.some(({ marks = [] }) =>
        marks.some(({ data }) => 'opts' in data || data.largeField === false),
      )
    : node.object === 'inline' && 'questionIndex' in node.data;

/**
 * The full stop after a box stays in its line: browsers would break there. What belongs together comes out as a list
 * of its own.
 */
export function keepTogether(nodes: ExerciseNode[]): ExerciseNode[][] {
  const pieces = nodes.flatMap((node): ExerciseNode[] =>
    node.object === 'text' ? node.leaves.map((leaf) => ({ ...node, leaves: [leaf] })) : [node],
  );
  const groups: ExerciseNode[][] = [];
  for (const piece of pieces) {
    const before = groups.at(-1);
    const [leaf] = piece.object === 'text' ? piece.leaves : [];
    const ending = leaf && !leaf.marks ? ENDING.exec(leaf.text)?.[0] : undefined;
    if (leaf && ending && before?.some(isBox)) {
      before.push(textOf(ending));
      groups.push([textOf(leaf.text.slice(ending.length))]);
    } else groups.push([piece]);
  }
  return groups;
}
