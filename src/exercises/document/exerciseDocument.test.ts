import { expect, test } from 'vitest';
import { formatContentAsBlock, serializeDocument } from './exerciseDocument';

/** Stored content as the pages keep it, without the frame that every document has. */
const written = (content: unknown) => {
  const text = serializeDocument([formatContentAsBlock(JSON.stringify(content))]);
  expect(text).toMatch(/^\{"document":\{"nodes":\[.*\]\}\}$/);
  return text.slice('{"document":{"nodes":['.length, -']}}'.length);
};

const block = (type: string, data: unknown, nodes: unknown[] = []) => ({
  object: 'block',
  type,
  data,
  nodes,
});
const leaf = (text: string, marks: unknown[] = []) => ({ object: 'text', leaves: [{ text, marks }] });
const bare = (...nodes: unknown[]) => ({ document: { nodes } });
const value = (...nodes: unknown[]) => ({ object: 'value', ...bare(...nodes) });

const EMPTY_DIV = '{"object":"block","type":"div","data":{},"nodes":[]}';
const field = {
  type: 'TextInputContainer',
  data: { questionIndex: 0, responseOptionId: 'f', largeField: false },
};

test.each<[why: string, content: unknown, text: string]>([
  ['a value is one block', value(), EMPTY_DIV],
  ['so is a bare document', bare(), EMPTY_DIV],
  ['a block stands alone', block('paragraph', null), EMPTY_DIV.replace('div', 'paragraph')],
  ['a lone text', { text: 'hi' }, '{"object":"text","data":{},"leaves":[{"text":"hi"}]}'],
  [
    'an unknown kind keeps its children',
    block('block-quote', { onclick: 'x' }, [leaf('hi')]),
    '{"object":"block","type":"UnknownBlockComponent","data":{},"nodes":[{"object":"text","data":{},"leaves":[{"text":"hi"}]}]}',
  ],
  [
    'data come in the order of their kind, without strangers',
    block('ImageSoundQuestion', { onclick: 'x', imageSrc: 'b', audioId: 'a' }),
    '{"object":"block","type":"ImageSoundQuestion","data":{"audioId":"a","imageSrc":"b"},"nodes":[]}',
  ],
  [
    'an alignment has a side',
    block('alignment', undefined),
    EMPTY_DIV.replace('div","data":{}', 'alignment","data":{"align":"left"}'),
  ],
  [
    'half a first group is none',
    block('GroupedMcCheckbox.GroupProvider', { defaultGroup: 'verb' }),
    EMPTY_DIV.replace('div', 'GroupedMcCheckbox.GroupProvider'),
  ],
  [
    'nor is half a stimulus one',
    block('PieceOfCakeLayoutContainer', { questionCount: 4, stimuliPresent: false }),
    EMPTY_DIV.replace('div","data":{}', 'PieceOfCakeLayoutContainer","data":{"questionCount":4}'),
  ],
  [
    'a mark with broken data takes all marks of its text along',
    {
      object: 'text',
      leaves: [{ text: 'hi', marks: [{ type: 'bold' }, { type: 'TextInputContainer', data: {} }] }],
    },
    '{"object":"inline","type":"span","data":{},"nodes":[{"object":"text","data":{},"leaves":[{"text":"hi"}]}]}',
  ],
])('%s', (_why, content, text) => {
  expect(written(content)).toBe(text);
});

test('what was written reads the same', () => {
  const opts = ['a', 'b'].map((id) => ({ responseOptionId: id, value: id }));
  const dropDown = { type: 'DropDownOptionContainer', data: { questionIndex: 0, group: 'g', opts } };
  const stranger = { type: 'Bold', data: { own: 1 } };
  const node = block('MC.ResponseRequired', { questionIndex: 0, correctAnswer: ['f:x'] }, [
    leaf('one', [field, dropDown]),
    leaf('two', [stranger]),
    { object: 'inline', type: 'image', data: { src: 'http://a/b.png' }, nodes: [] },
  ]);
  const once = written(node);
  expect(written(JSON.parse(once))).toBe(once);
  expect(once).toContain(JSON.stringify(stranger));
});

test.each<[reason: string, content: unknown]>([
  ['isNode', { object: 'mark' }],
  ['block', { object: 'block', nodes: [] }],
  ['blockNodes', value(block('div', {}, [{ object: 'leaf', leaves: [] }]))],
  ['mark', value(leaf('hi', [{}]))],
  ['text', bare(leaf('hi', [{}]))],
  ['text', []],
  ['"data.className" must be a text', block('heading-one', {})],
  ['"data.questionIndex" must be a whole number', block('ShowAnswerWrapper', { questionIndex: 1.5 })],
  ['must be a list, each a text', block('MC.ResponseRequired', { questionIndex: 1, correctAnswer: [1] })],
  ['"nodes" must be a list', { object: 'block', type: 'div' }],
])('content is refused: %s', (reason, content) => {
  expect(() => written(content)).toThrow(reason);
});
