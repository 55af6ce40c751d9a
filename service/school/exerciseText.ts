/** Reads the notation inside a question: words with marks, and the fields that are answered. */
import { block, inline, type Mark, mark, type Node, text } from './exerciseNodes';

/** What the pieces of a question are called in its layout. */
export const vanillaKinds = {
  single: 'MC.SingleResponse',
  multiple: 'MC.MultipleResponse',
  typed: 'TextInputContainer',
  dropDown: 'DropDownOptionContainer',
  sorted: 'GroupedMcCheckbox.ClickToAddToGroupAndHighlight',
  groups: 'GroupedMcCheckbox.GroupProvider',
  group: 'GroupedMcCheckbox.SetGroupButton',
  cloze: 'ClozeChoiceProvider',
  gap: 'ClozeDropTextContainer',
  word: 'ClozeDragTextContainer',
};
type Kinds = typeof vanillaKinds;
export const skilfulKinds: Kinds = {
  single: 'SkilfulRadioButtonMultiChoice',
  multiple: 'SkilfulCheckboxButtonMultiChoice',
  typed: 'SkilfulTextInputContainer',
  dropDown: 'SkilfulDropDownOptionContainer',
  sorted: 'SkilfulHighlightClickToAddToBucket',
  groups: 'SkilfulHighlightProvider',
  group: 'SkilfulHighlightBucket',
  cloze: 'V2ClozeChoiceProvider',
  gap: 'SkilfulClozeDropTextContainer',
  word: 'SkilfulClozeDragTextContainer',
};

/** One question while it is read: its fields add the right answers. */
export type Question = {
  questionIndex: number;
  /** What its heading says after the dots, and its kind. */
  options: string[];
  correctAnswer: string[];
  fieldCount: number;
  kinds: Kinds;
};

export const paragraphsOf = (written: string) =>
  written
    .split(/\n\s*\n/)
    .map((paragraph) => paragraph.trim())
    .filter(Boolean);
export const listOf = (paragraph: string) => paragraph.split(/\n?^- /m).filter(Boolean);

/** Bold and italic words may hold one another, and fields. */
const PIECES = /\{([^}]+)\}|\*\*(.+?)\*\*|(?<!\w)_([^_]+)_(?!\w)/g;

export function inlineNodes(written: string, question?: Question, marks: Mark[] = []): Node[] {
  const nodes: Node[] = [];
  let end = 0;
  for (const { 0: all, 1: field, 2: bold, 3: italic, index } of written.matchAll(PIECES)) {
    if (index > end) nodes.push(text(written.slice(end, index), marks));
    end = index + all.length;
    if (field && question) nodes.push(fieldNode(field, question));
    else if (bold) nodes.push(...inlineNodes(bold, question, [...marks, mark('bold')]));
    else if (italic) nodes.push(...inlineNodes(italic, question, [...marks, mark('italic')]));
  }
  if (end < written.length) nodes.push(text(written.slice(end), marks));
  return nodes;
}
export const paragraph = (written: string, question?: Question) =>
  block('paragraph', {}, inlineNodes(written, question));

/** What stands in braces: "= answer | hint", "right* / wrong", "word = group" or a gap's word. */
function fieldNode(field: string, question: Question): Node {
  const { questionIndex, correctAnswer, kinds } = question;
  question.fieldCount += 1;
  const name = `field${question.fieldCount}`;
  const common = { questionIndex, responseOptionId: name };
  if (field.startsWith('=')) {
    const [answer = '', label = ''] = field
      .slice(1)
      .split('|')
      .map((part) => part.trim());
    correctAnswer.push(`${name}:${answer}`);
    const largeField = question.options.includes('Large answer');
    return text(answer, [mark(kinds.typed, { ...common, largeField, label })]);
  }
  if (field.includes(' / ')) {
    const opts = field.split(' / ').map((value, i) => ({
      responseOptionId: `${name}-${i + 1}`,
      value: value.trim().replace(/\*$/, ''),
    }));
    const right = field.split(' / ').findIndex((value) => value.trim().endsWith('*'));
    correctAnswer.push(`${name}-${right + 1}`);
    return text(opts[right]?.value ?? '', [mark(kinds.dropDown, { questionIndex, group: name, opts })]);
  }
  if (field.includes(' = ')) {
    const [word = '', group = ''] = field.split(' = ');
    if (group !== 'none') correctAnswer.push(`${name}<>${group}`);
    return text(word, [mark(kinds.sorted, common)]);
  }
  correctAnswer.push(`${field}<>${field}`);
  return inline(kinds.gap, { questionIndex, id: field, group: name });
}
