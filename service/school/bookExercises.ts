/** Exercises for young readers: every question is read aloud, and its answers are cards with pictures and sounds. */
import { block, inline, type Node, styled } from './exerciseNodes';
import { inlineNodes, listOf, paragraphsOf } from './exerciseText';

type Asset = (path: string) => string;

/** Recordings are found by what they say. */
const audioOf = (text: string) => `word-${text.replaceAll('*', '')}`;

/** "moon" is the picture of a word; a path names any other. */
const pictureOf = (name: string, asset: Asset) =>
  asset(`${name.includes('/') ? name : `word_pictures/${name}`}.webp`);

const LONG = 40;
const SHORT = 14;
/** One size for all answers of a question. */
function frameOf(lines: string[]) {
  const longest = Math.max(...lines.map((line) => line.replace(/^\[.\] | \{.+$/g, '').length));
  if (longest > LONG) return 'AnswerBoxSlim';
  return longest > SHORT || lines.some((line) => line.includes('{picture')) ? 'AnswerBoxMed' : 'AnswerBox';
}

/** The card of an answer such as "[x] a nap {picture bed; no text}". */
function cardNode(line: string, asset: Asset) {
  const [, text = '', notes = ''] = /^\[[x ]\] (.*?)(?: \{(.+)\})?$/.exec(line.trim()) ?? [];
  const looks = notes.split('; ');
  const after = (start: string) => looks.find((look) => look.startsWith(start))?.slice(start.length);
  const picture = after('picture ');
  const content = {
    ...(picture && { imageSrc: pictureOf(picture, asset) }),
    ...(!looks.includes('no sound') && { audioId: audioOf(after('says ') ?? text) }),
  };
  const words = looks.includes('no text') ? [] : [block('paragraph', {}, inlineNodes(text))];
  return block('ImageSoundQuestion', content, words);
}

function questionNodes(written: string, questionIndex: number, asset: Asset) {
  const [heading = '', ...rest] = written.split('\n');
  const body = paragraphsOf(rest.join('\n'));
  const isList = (paragraph: string) => paragraph.startsWith('- [');
  const picture = body.find((each) => each.startsWith('Picture: '))?.slice('Picture: '.length);
  const stem = body.filter((each) => !isList(each) && !each.startsWith('Picture: ')).join(' ');
  const answers = listOf(body.find(isList) ?? '');
  const right = answers.flatMap((line, i) => (line.startsWith('[x]') ? `answer${i + 1}` : []));

  const prompt = block('AudioQuestionContainer', { questionIndex, audioId: audioOf(stem) }, []);
  const question: Node[] = [
    block('StemHeading', {}, [prompt, block('heading-one', { className: 'K2Stem' }, inlineNodes(stem))]),
  ];
  if (picture)
    question.push(
      block('StemHeading', {}, [styled('picture', [inline('image', { src: pictureOf(picture, asset) })])]),
    );
  const frame = frameOf(answers);
  const type = `PieceOfCakeMultiChoice${right.length === 1 ? 'Single' : 'Multi'}ResponseContainer`;
  const cards = answers.map((line, i) =>
    block(type, { questionIndex, responseOptionId: `answer${i + 1}` }, [
      block(frame, {}, [cardNode(line, asset)]),
    ]),
  );
  return {
    question: block('PieceOfCakeQuestionVisible', { questionIndex }, question),
    answers: block(
      'PieceOfCakeMultiChoiceContainer',
      { questionIndex, correctAnswer: right, columns: heading.includes('2 columns') ? 2 : 1 },
      heading.includes('keep this order') ? cards : [block('ShuffleChildren', {}, cards)],
    ),
  };
}

/** `book` is the id of the picture book that comes first. */
export function bookExercise(questions: string[], book: string | undefined, asset: Asset) {
  const nodes = questions.map((written, i) => questionNodes(written, i, asset));
  const stimulus = book ? { stimuliPresent: true, stimulusId: book, stimulusType: 'Book' } : {};
  return block('PieceOfCakeLayoutContainer', { questionCount: questions.length, ...stimulus }, [
    block(
      'K2BookQuestions',
      {},
      nodes.map(({ question }) => question),
    ),
    block(
      'K2Answers',
      {},
      nodes.map(({ answers }) => answers),
    ),
  ]);
}
