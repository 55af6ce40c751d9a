/** Turns the written exercises of the seeds into the documents that the pages play. */
import { exerciseTexts } from '../seeds/exercises';
import { block, inline, type Mark, mark, type Node, styled, text } from './exerciseNodes';

/** One question while it is read: its fields add the right answers. */
type Question = {
  questionIndex: number;
  /** What its heading says after the dots, and its kind. */
  options: string[];
  correctAnswer: string[];
  fieldCount: number;
};

const paragraphsOf = (written: string) =>
  written
    .split(/\n\s*\n/)
    .map((paragraph) => paragraph.trim())
    .filter(Boolean);
const listOf = (paragraph: string) => paragraph.split(/\n?^- /m).filter(Boolean);

/** Bold and italic words may hold one another, and fields. */
const PIECES = /\{([^}]+)\}|\*\*(.+?)\*\*|(?<!\w)_([^_]+)_(?!\w)/g;

function inlineNodes(written: string, question?: Question, marks: Mark[] = []): Node[] {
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
const paragraph = (written: string, question?: Question) =>
  block('paragraph', {}, inlineNodes(written, question));

/** What stands in braces: "= answer | hint", "right* / wrong", "word = group" or a gap's word. */
function fieldNode(field: string, question: Question): Node {
  const { questionIndex, correctAnswer } = question;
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
    return text(answer, [mark('TextInputContainer', { ...common, largeField, label })]);
  }
  if (field.includes(' / ')) {
    const opts = field.split(' / ').map((value, i) => ({
      responseOptionId: `${name}-${i + 1}`,
      value: value.trim().replace(/\*$/, ''),
    }));
    const right = field.split(' / ').findIndex((value) => value.trim().endsWith('*'));
    correctAnswer.push(`${name}-${right + 1}`);
    return text(opts[right]?.value ?? '', [
      mark('DropDownOptionContainer', { questionIndex, group: name, opts }),
    ]);
  }
  if (field.includes(' = ')) {
    const [word = '', group = ''] = field.split(' = ');
    if (group !== 'none') correctAnswer.push(`${name}<>${group}`);
    return text(word, [mark('GroupedMcCheckbox.ClickToAddToGroupAndHighlight', common)]);
  }
  correctAnswer.push(`${field}<>${field}`);
  return inline('ClozeDropTextContainer', { questionIndex, id: field, group: name });
}

function answerList(lines: string[], { questionIndex, options, correctAnswer }: Question) {
  const isRight = (line: string) => line.startsWith('[x]');
  const type = lines.filter(isRight).length > 1 ? 'MC.MultipleResponse' : 'MC.SingleResponse';
  const answers = lines.map((line, i) => {
    const responseOptionId = `answer${i + 1}`;
    if (isRight(line)) correctAnswer.push(responseOptionId);
    return block(type, { questionIndex, responseOptionId }, inlineNodes(line.slice('[x] '.length)));
  });
  return options.includes('keep this order') ? answers : [block('ShuffleChildren', {}, answers)];
}

const groupButtons = (written: string) =>
  written.split(', ').map((entry) => {
    const [, group = '', colour = ''] = /^(.*) \((\w+)\)$/.exec(entry) ?? [];
    return block('GroupedMcCheckbox.SetGroupButton', { group, colour }, [text(group)]);
  });

const wordBank = (written: string, { questionIndex }: Question) =>
  written
    .split(', ')
    .map((id) => block('ClozeDragTextContainer', { questionIndex, id, group: 'words' }, [text(id)]));

const labelled = (label: string, paragraphs: string[]) => {
  const start = `**${label}:** `;
  return paragraphs.find((each) => each.startsWith(start))?.slice(start.length);
};

function questionNode(written: string, questionIndex: number): Node {
  const [heading = '', ...rest] = written.split('\n');
  const options = heading.split(' · ').map((option) => option.trim());
  const question: Question = { questionIndex, options, correctAnswer: [], fieldCount: 0 };
  const [instruction = '', ...body] = paragraphsOf(rest.join('\n'));
  const [words, groups] = [labelled('Words', body), labelled('Groups', body)];
  const nodes = body
    .filter((each) => !/^\*\*(Words|Groups):\*\* /.test(each))
    .flatMap((each) => bodyNodes(each, question));

  const common = { questionIndex };
  const head = block('heading-one', { className: 'instruction' }, inlineNodes(withoutStars(instruction)));
  const type = options.includes('capitals count') ? 'MC.ExactResponseRequired' : 'MC.ResponseRequired';
  const whole = (nodes: Node[]) =>
    block(type, { ...common, correctAnswer: question.correctAnswer }, [head, ...nodes]);
  if (words) {
    const bank = styled('bank', [block('ShuffleChildren', {}, wordBank(words, question))]);
    return whole([block('ClozeChoiceProvider', common, [bank, ...nodes])]);
  }
  const answers = block('ShowAnswerWrapper', common, nodes);
  if (!groups) return whole([answers]);
  const buttons = styled('groups', groupButtons(groups));
  return whole([block('GroupedMcCheckbox.GroupProvider', {}, [buttons, answers])]);
}
const withoutStars = (bold: string) => bold.replace(/^\*\*|\*\*$/g, '');

/** A list of answers or of words to sort, a sentence with fields, or the question itself. */
function bodyNodes(written: string, question: Question): Node[] {
  if (written.startsWith('- [')) return answerList(listOf(written), question);
  if (written.startsWith('- '))
    return [
      block(
        'bulleted-list',
        {},
        listOf(written).map((line) => block('list-item', {}, inlineNodes(line, question))),
      ),
    ];
  return written.includes('{') ? [styled('sentence', [paragraph(written, question)])] : [stemNode(written)];
}
const stemNode = (written: string) => block('heading-two', { className: 'stem' }, inlineNodes(written));

function readingNode(written: string) {
  const [title = '', ...rest] = written.split('\n');
  return block('ShowContent', { value: title }, [
    block('heading-two', { className: 'title' }, [text(title)]),
    ...paragraphsOf(rest.join('\n')).map((each) => paragraph(each)),
  ]);
}

function exerciseDocument(written: string) {
  const [before = '', ...questions] = written.split(/^### /m);
  const readings = before.split(/^## Reading text: /m).slice(1);
  const drawer = block(
    'SideDrawer',
    { tabs: readings.map((reading) => reading.split('\n', 1)[0]) },
    readings.map(readingNode),
  );
  const hasReading = readings.length > 0;
  return {
    document: {
      nodes: [
        block('ExerciseLayoutContainer', { questionCount: questions.length, stimuliPresent: hasReading }, [
          ...(hasReading ? [drawer] : []),
          ...questions.map(questionNode),
        ]),
      ],
    },
  };
}

export const exerciseContent = (name: string) => ({
  __typename: 'TupperwareData',
  id: `exercise-${name}`,
  content: JSON.stringify(exerciseDocument(exerciseTexts.get(name) ?? '')),
  layout: 'Vanilla',
});

/** Every word of the exercises, in small letters: a click on one speaks it. */
export const exerciseWords = new Set(
  [...exerciseTexts.values()].flatMap((written) => written.toLowerCase().match(/\w+/g) ?? []),
);
