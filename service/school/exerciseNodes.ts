/** The nodes of an exercise's document, as the pages read it. */
type Data = Record<string, unknown>;
export type Mark = { object: 'mark'; type: string; data: Data };
export type Node = { object: 'block' | 'inline' | 'text' } & Data;

export const mark = (type: string, data: Data = {}): Mark => ({ object: 'mark', type, data });
export const text = (words: string, marks: Mark[] = []): Node => ({
  object: 'text',
  leaves: [{ text: words, marks }],
});
export const block = (type: string, data: Data, nodes: Node[]): Node => ({
  object: 'block',
  type,
  data,
  nodes,
});
export const inline = (type: string, data: Data, nodes: Node[] = []): Node => ({
  object: 'inline',
  type,
  data,
  nodes,
});
export const styled = (className: string, nodes: Node[]) =>
  block('BlockStyleClassName', { className }, nodes);
