/**
 * An exercise is a tree of blocks, inlines and runs of text with marks, stored as JSON. Reading it is strict about
 * the tree and sorts out its content: nodes of an unknown kind turn into plain ones, and only known data stay.
 */
import { FieldError, isRecord } from './fields';
import { blockKinds, findKind, inlineKinds, markKinds, readData } from './kinds';

type NodeData = Record<string, unknown>;
export type MarkNode = { type: string; data: NodeData };
export type TextNode = { text: string; marks?: MarkNode[] };
export type LeafNode = { object: 'text'; data: NodeData; leaves: TextNode[] };
export type InlineNode = { object: 'inline'; type: string; data: NodeData; nodes: (InlineNode | LeafNode)[] };
export type BlockNode = { object: 'block'; type: string; data: NodeData; nodes: ExerciseNode[] };
export type ExerciseNode = BlockNode | InlineNode | LeafNode;
export type ExerciseDocument = { document: { nodes: ExerciseNode[] } };

const invalid = (what: string, cause?: unknown) => new Error(`Invalid Editor Data - ${what}`, { cause });

const recordOf = (value: unknown): NodeData => (isRecord(value) ? value : {});
const valueIn = (value: unknown, name: string) =>
  Object.hasOwn(recordOf(value), name) ? recordOf(value)[name] : undefined;

function typeOf(value: unknown, what: string) {
  const type = valueIn(value, 'type');
  if (typeof type !== 'string') throw invalid(what);
  return type;
}

function listIn<T>(value: unknown, name: string, read: (item: unknown) => T): T[] {
  const list = valueIn(value, name);
  if (!Array.isArray(list)) throw new FieldError(`"${name}" must be a list`);
  return list.map(read);
}

function readMark(value: unknown): MarkNode {
  const type = typeOf(value, 'mark');
  const fields = findKind(markKinds, type);
  const data = valueIn(value, 'data');
  return { type, data: fields ? readData(fields, data) : recordOf(data) };
}

/** One mark with broken data takes all marks of its text away, and leaves the text. */
function readMarks(value: unknown): MarkNode[] {
  try {
    return listIn(value, 'marks', readMark);
  } catch (error) {
    if (error instanceof FieldError) return [];
    throw error;
  }
}

function readText(value: unknown): TextNode {
  const text = valueIn(value, 'text');
  if (typeof text !== 'string') throw invalid('text');
  const marks = readMarks(value);
  return marks.length > 0 ? { text, marks } : { text };
}

const leafOf = (leaves: TextNode[]): LeafNode => ({ object: 'text', data: {}, leaves });
const readLeaf = (value: unknown) => leafOf(listIn(value, 'leaves', readText));

const readInline =
  (what: 'blockInline' | 'inline') =>
  (value: unknown): InlineNode => {
    const type = typeOf(value, what);
    const data = valueIn(value, 'data');
    if (type === 'image') return { object: 'inline', type, data: readData(inlineKinds.Img, data), nodes: [] };
    const nodes = listIn(value, 'nodes', readInlineChild);
    if (type === 'span') return { object: 'inline', type, data: {}, nodes };
    const fields = findKind(inlineKinds, type);
    return fields
      ? { object: 'inline', type, data: readData(fields, data), nodes }
      : { object: 'inline', type: 'UnknownInlineComponent', data: {}, nodes };
  };

function readInlineChild(value: unknown): InlineNode | LeafNode {
  const object = valueIn(value, 'object');
  if (object === 'inline') return readInline('inline')(value);
  if (object === 'leaf' || object === 'text') return readLeaf(value);
  throw invalid('inlineNodes');
}

function readBlock(value: unknown): BlockNode {
  const type = typeOf(value, 'block');
  const isPlain = type === 'div' || type === 'paragraph';
  const fields = isPlain ? {} : findKind(blockKinds, type);
  const data = readData(fields ?? {}, valueIn(value, 'data'));
  const nodes = listIn(value, 'nodes', readBlockChild);
  return { object: 'block', type: fields ? type : 'UnknownBlockComponent', data, nodes };
}

function readBlockChild(value: unknown): ExerciseNode {
  const object = valueIn(value, 'object');
  if (object === 'block') return readBlock(value);
  if (object === 'inline') return readInline('blockInline')(value);
  if (object === 'text') return readLeaf(value);
  throw invalid('blockNodes');
}

const divOf = (nodes: ExerciseNode[]): BlockNode => ({ object: 'block', type: 'div', data: {}, nodes });
const spanOf = (node: LeafNode): InlineNode => ({ object: 'inline', type: 'span', data: {}, nodes: [node] });

/** Whatever stands at the top or in a document's list becomes one node. */
function readAny(value: unknown): ExerciseNode {
  const object = valueIn(value, 'object');
  if (typeof object !== 'string') return readBareDocument(value);
  if (object === 'block') return readBlock(value);
  if (object === 'inline') return readInline('blockInline')(value);
  if (object === 'leaf' || object === 'text') return spanOf(readLeaf(value));
  if (object === 'value') return readDocument(value);
  throw invalid('isNode');
}

const readDocument = (value: unknown) => divOf(listIn(valueIn(value, 'document'), 'nodes', readAny));

function readBareDocument(value: unknown): ExerciseNode {
  try {
    return readDocument(value);
  } catch (error) {
    if (typeof valueIn(value, 'text') === 'string') return leafOf([readText(value)]);
    throw invalid('text', error);
  }
}

/** Reads stored content into one node; fails with the reason. */
export const formatContentAsBlock = (content: string) => readAny(JSON.parse(content));

export const serializeDocument = (nodes: ExerciseNode[]) =>
  JSON.stringify({ document: { nodes } } satisfies ExerciseDocument);

/** Whether some node of the tree, or the top itself, is as asked. */
export const hasNode = (node: ExerciseNode, isAsked: (node: ExerciseNode) => boolean): boolean =>
  isAsked(node) || ('nodes' in node && node.nodes.some((child) => hasNode(child, isAsked)));
