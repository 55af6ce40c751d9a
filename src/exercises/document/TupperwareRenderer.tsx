import {
  type ComponentType,
  type CSSProperties,
  createElement,
  Fragment,
  memo,
  type ReactNode,
  useMemo,
} from 'react';
import type { ExerciseDocument, ExerciseNode, MarkNode, TextNode } from './exerciseDocument';
import { keepTogether } from './keepTogether';
import { blockKinds, type DataOfKind, findKind, inlineKinds, type KindName, readData } from './kinds';
import { safeAttributes, safePicture } from './safety';

/** Draws the nodes and marks of its name: it gets their data, and what stands inside them. */
type KindComponent<Name extends KindName> = ComponentType<DataOfKind<Name> & { children: ReactNode }>;
export type Components = { [Name in KindName]?: KindComponent<Name> };

type Drawn = { data: Record<string, unknown>; children: ReactNode };

const element = (name: string) => (drawn: Drawn) => createElement(name, null, drawn.children);
const heading = (name: string) => (drawn: Drawn) =>
  createElement(name, { className: drawn.data.className }, drawn.children);

const SIDES = ['left', 'right', 'center', 'justify'];

/** What needs no component of its own. */
const plainNodes: Record<string, (drawn: Drawn) => ReactNode> = {
  div: element('div'),
  span: element('span'),
  paragraph: element('p'),
  'heading-one': heading('h1'),
  'heading-two': heading('h2'),
  'bulleted-list': element('ul'),
  'numbered-list': element('ol'),
  'list-item': element('li'),
  table: ({ children }) => (
    <table className="ExerciseTable">
      <tbody>{children}</tbody>
    </table>
  ),
  table_row: element('tr'),
  table_cell: element('td'),
  alignment: ({ data, children }) => {
    const align = String(data.align);
    const style = { textAlign: SIDES.includes(align) ? align : 'left' } as CSSProperties;
    return <div style={style}>{children}</div>;
  },
  image: ({ data }) => <img src={safePicture(String(data.src))} alt="" />,
};
/** Marks may bear the names of these, too. */
const styled: Components = {
  BlockStyleClassName: ({ className, children }) => <div className={className}>{children}</div>,
  InlineStyleClassName: ({ className, children }) => <span className={className}>{children}</span>,
};
const plainMarks: Record<string, string> = { bold: 'strong', italic: 'em', underlined: 'u', code: 'code' };

const own = <T,>(record: Record<string, T>, name: string) =>
  Object.hasOwn(record, name) ? record[name] : undefined;

/** Marks may also bear the name of a block or an inline: then their data must be as that one asks. */
function dataOfMark({ type, data }: MarkNode) {
  const fields = findKind(blockKinds, type) ?? findKind(inlineKinds, type);
  try {
    return fields ? readData(fields, data) : data;
  } catch {
    return undefined;
  }
}

function createDrawing(components: Components) {
  const all = { ...styled, ...components } as Record<string, ComponentType<Drawn['data']>>;
  const find = (type: string) => own(all, type);

  function drawMark(inside: ReactNode, mark: MarkNode): ReactNode {
    const { type, data } = mark;
    if (type === 'span' || type === 'div') return createElement(type, safeAttributes(data), inside);
    const name = own(plainMarks, type);
    if (name) return createElement(name, null, inside);
    const [Component, props] = [find(type), dataOfMark(mark)];
    return Component && props ? <Component {...props}>{inside}</Component> : inside;
  }
  const drawText = ({ text, marks = [] }: TextNode) => marks.reduce<ReactNode>(drawMark, text);
  function drawTogether(nodes: ExerciseNode[]) {
    const pieces = keyed(nodes.map(drawNode));
    return nodes.length > 1 ? <span className="ExerciseNoBreak">{pieces}</span> : pieces;
  }

  function drawNode(node: ExerciseNode): ReactNode {
    if (node.object === 'text') return keyed(node.leaves.map(drawText));
    const { type, data, nodes } = node;
    const children = keyed(keepTogether(nodes).map(drawTogether));
    const Component = find(type);
    if (Component) return <Component {...data}>{children}</Component>;
    const draw = own(plainNodes, type) ?? element(node.object === 'block' ? 'div' : 'span');
    return draw({ data, children });
  }
  return drawNode;
}

/** The tree never changes, so a piece's place is its key. */
const keyed = (pieces: ReactNode[]) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: see above
  pieces.map((piece, place) => <Fragment key={place}>{piece}</Fragment>);

type Props = { data: string; components: Components };

/** Draws an exercise from its document. */
export const TupperwareRenderer = memo(function TupperwareRenderer({ data, components }: Props) {
  const nodes = useMemo(() => (JSON.parse(data) as ExerciseDocument).document.nodes, [data]);
  return <div className="editor">{keyed(nodes.map(createDrawing(components)))}</div>;
});
