/** Turns the written exercises of the seeds into the documents that the pages play. */
import { pressedWords } from '../../src/pressedWords';
import { books } from '../seeds/books';
import { exerciseTexts, exerciseTitle } from '../seeds/exercises';
import { bookExercise } from './bookExercises';
import { block, type Node, styled, text } from './exerciseNodes';
import {
  inlineNodes,
  listOf,
  paragraph,
  paragraphsOf,
  type Question,
  skilfulKinds,
  vanillaKinds,
} from './exerciseText';

function answerList(lines: string[], { questionIndex, options, correctAnswer, kinds }: Question) {
  const isRight = (line: string) => line.startsWith('[x]');
  const type = lines.filter(isRight).length > 1 ? kinds.multiple : kinds.single;
  const answers = lines.map((line, i) => {
    const responseOptionId = `answer${i + 1}`;
    if (isRight(line)) correctAnswer.push(responseOptionId);
    return block(type, { questionIndex, responseOptionId }, inlineNodes(line.slice('[x] '.length)));
  });
  return options.includes('keep this order') ? answers : [block('ShuffleChildren', {}, answers)];
}

const groupButtons = (written: string, { kinds }: Question) =>
  written.split(', ').map((entry) => {
    const [, group = '', colour = ''] = /^(.*) \((\w+)\)$/.exec(entry) ?? [];
    return block(kinds.group, { group, colour }, [text(group)]);
  });

const wordBank = (written: string, { questionIndex, kinds }: Question) =>
  written.split(', ').map((id) => block(kinds.word, { questionIndex, id, group: 'words' }, [text(id)]));

const labelled = (label: string, paragraphs: string[]) => {
  const start = `**${label}:** `;
  return paragraphs.find((each) => each.startsWith(start))?.slice(start.length);
};

type Kinds = Question['kinds'];

function questionNode(written: string, questionIndex: number, kinds: Kinds): Node {
  const [heading = '', ...rest] = written.split('\n');
  const options = heading.split(' · ').map((option) => option.trim());
  const question: Question = { questionIndex, options, correctAnswer: [], fieldCount: 0, kinds };
  const [instruction = '', ...body] = paragraphsOf(rest.join('\n'));
  const [words, groups] = [labelled('Words', body), labelled('Groups', body)];
  const nodes = body
    .filter((each) => !/^\*\*(Words|Groups):\*\* /.test(each))
    .flatMap((each) => bodyNodes(each, question));
  const whole = kinds === skilfulKinds ? skilfulQuestion : vanillaQuestion;
  const className = kinds === skilfulKinds ? 'SkilfulInstruction' : 'instruction';
  const head = block('heading-one', { className }, inlineNodes(withoutStars(instruction)));

  if (words) {
    const bank = [block('ShuffleChildren', {}, wordBank(words, question))];
    const pieces =
      kinds === skilfulKinds
        ? [...nodes, block('SkilfulDragPanelSticky', {}, bank)]
        : [styled('bank', bank), ...nodes];
    return whole(question, head, [block(kinds.cloze, { questionIndex }, pieces)]);
  }
  const answers = kinds === skilfulKinds ? nodes : [block('ShowAnswerWrapper', { questionIndex }, nodes)];
  if (!groups) return whole(question, head, answers);
  const buttons = styled('groups', groupButtons(groups, question));
  return whole(question, head, [block(kinds.groups, {}, [buttons, ...answers])]);
}

const needsCapitals = ({ options }: Question) => options.includes('capitals count');

function vanillaQuestion(question: Question, head: Node, nodes: Node[]) {
  const { questionIndex, correctAnswer } = question;
  const type = needsCapitals(question) ? 'MC.ExactResponseRequired' : 'MC.ResponseRequired';
  return block(type, { questionIndex, correctAnswer }, [head, ...nodes]);
}
function skilfulQuestion(question: Question, head: Node, nodes: Node[]) {
  const { questionIndex, correctAnswer } = question;
  const marking = { correctAnswer, fuzzyMark: !needsCapitals(question), showCorrectAnswerBehaviour: true };
  return block('SkilfulMultiChoiceContainer', { questionIndex, ...marking }, [
    block('SkilfulStemHeading', {}, [head]),
    block('SkilfulContent', {}, nodes),
  ]);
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

function readingNode(written: string, type: string, nameField: string) {
  const [title = '', ...rest] = written.split('\n');
  return block(type, { [nameField]: title }, [
    block('heading-two', { className: 'title' }, [text(title)]),
    ...paragraphsOf(rest.join('\n')).map((each) => paragraph(each)),
  ]);
}

/** "{pages 1 to 5 of pop}" stands for what is written there. */
const withBookPages = (reading: string) =>
  reading.replace(/^\{pages (\d+) to (\d+) of (\w+)\}$/gm, (_, from, to, id) => {
    const book = books.find((each) => each.id === id);
    if (!book) throw new Error(`An exercise reads from "${id}", which is no book.`);
    return (book.story.written ?? book.story.pages)
      .slice(from - 1, to)
      .join('\n')
      .replaceAll('\n', '\n\n');
  });

type Parts = { title: string; readings: string[]; questions: string[] };
const tabsOf = (readings: string[]) => readings.map((reading) => reading.split('\n', 1)[0]);

function vanillaExercise({ readings, questions }: Parts) {
  const stimuliPresent = readings.length > 0;
  const texts = readings.map((reading) => readingNode(reading, 'ShowContent', 'value'));
  return block('ExerciseLayoutContainer', { questionCount: questions.length, stimuliPresent }, [
    ...(stimuliPresent ? [block('SideDrawer', { tabs: tabsOf(readings) }, texts)] : []),
    ...questions.map((written, i) => questionNode(written, i, vanillaKinds)),
  ]);
}

function skilfulExercise({ title, readings, questions }: Parts) {
  const stimuliPresent = readings.length > 0;
  const texts = readings.map((reading) => readingNode(reading, 'SkilfulStimulusTabContent', 'tab'));
  return block('SkilfulLayoutContainer', { questionCount: questions.length, title, stimuliPresent }, [
    ...(stimuliPresent ? [block('SkilfulStimulusContainer', { tabs: tabsOf(readings) }, texts)] : []),
    block(
      'SkilfulQuestionContent',
      {},
      questions.map((written, i) => questionNode(written, i, skilfulKinds)),
    ),
  ]);
}

/** `asset` gives the address of a picture. */
export function exerciseContent(name: string, asset: (path: string) => string) {
  const [before = '', ...questions] = (exerciseTexts.get(name) ?? '').split(/^### /m);
  const readings = before
    .split(/^## Reading text: /m)
    .slice(1)
    .map(withBookPages);
  const [, layout = 'Vanilla', book] = /^Layout: (\w+)(?:, with (\w+))?$/m.exec(before) ?? [];
  const parts = { title: exerciseTitle(name), readings, questions };
  const answer = (layoutName: string, node: Node) => ({
    __typename: 'TupperwareData',
    id: `exercise-${name}`,
    content: JSON.stringify({ document: { nodes: [node] } }),
    layout: layoutName,
  });
  if (layout === 'Book') return answer('PieceOfCake', bookExercise(questions, book, asset));
  if (layout === 'Skilful') return answer('Skilful', skilfulExercise(parts));
  if (layout === 'Vanilla') return answer('Vanilla', vanillaExercise(parts));
  throw new Error(`"${name}" has the layout "${layout}": there are Vanilla, Skilful and Book.`);
}

/** Every word of the exercises, in small letters: a click on one speaks it. */
export const exerciseWords = new Set(
  [...exerciseTexts.values()].flatMap(pressedWords).map(({ spoken }) => spoken),
);

const audioIds = (content: string) =>
  Array.from(content.matchAll(/"audioId":("(?:[^"\\]|\\.)*")/g), ([, id = '']) => JSON.parse(id) as string);

/** Recordings that exercises for young readers ask for by their ids. */
export const exerciseAudioIds = new Set(
  [...exerciseTexts.keys()].flatMap((name) => audioIds(exerciseContent(name, () => '').content)),
);
