import { readFileSync } from 'node:fs';
import fontkit from '@pdf-lib/fontkit';
import { PDFDocument, type PDFFont, rgb } from 'pdf-lib';
import sharp from 'sharp';
import { plainFont } from '../drawing/fontFiles';
import { rasterise } from '../drawing/raster';
import { file } from './file';

export type Book = {
  title: string;
  /**
   * A picture is 1200 by 800; a new line in the text begins a paragraph. A word that is talked about is slanted: it
   * stands between "_".
   */
  pages: readonly { picture: () => string; text: string }[];
};

/** Pages are square: the exercises draw them as high as their place is wide. */
const PAGE = 1200;
const PICTURE = 800;
const MARGIN = 84;
const PAPER = rgb(1, 0.992, 0.965);
const INK = rgb(0.024, 0.173, 0.271);
const LARGEST = 58;
const SMALLEST = 24;
const LEADING = 1.42;
const ROOM = PAGE - PICTURE - 56; // for the lines of a page
const PROSE = 30; // texts in smaller letters are for older readers
const INDENT = 1.3; // of a letter's size

const WIDTH = PAGE - 2 * MARGIN;

type Line = { words: string; x: number };

/** Upright and slanted letters, as they take turns in a line. */
function lettersOf(upright: PDFFont, slanted: PDFFont) {
  const piecesOf = (line: string) =>
    line.split('_').map((piece, i) => ({ piece, font: i % 2 === 0 ? upright : slanted }));
  return {
    piecesOf,
    widthOfTextAtSize: (line: string, size: number) =>
      piecesOf(line).reduce((sum, { piece, font }) => sum + font.widthOfTextAtSize(piece, size), 0),
  };
}
type Letters = ReturnType<typeof lettersOf>;

const paragraphsOf = (text: string) => text.split(/\n+/).map((paragraph) => paragraph.trim());

function wrap(paragraph: string, font: Letters, size: number, width: number, indent = 0) {
  const lines: Line[] = [];
  let line: Line = { words: '', x: MARGIN + indent };
  for (const word of paragraph.split(/\s+/)) {
    const longer = line.words ? `${line.words} ${word}` : word;
    if (line.words && line.x + font.widthOfTextAtSize(longer, size) > MARGIN + width) {
      lines.push(line);
      line = { words: word, x: MARGIN };
    } else line = { ...line, words: longer };
  }
  return [...lines, line];
}
const linesOf = (text: string, font: Letters, size: number, width = WIDTH) =>
  paragraphsOf(text).flatMap((paragraph) => wrap(paragraph, font, size, width));

/** As few lines as possible, and none with a word alone. */
function evenLinesOf(text: string, font: Letters, size: number) {
  let lines = linesOf(text, font, size);
  for (let width = WIDTH - 20; width > PAGE / 2; width -= 20) {
    const narrower = linesOf(text, font, size, width);
    if (narrower.length > lines.length) break;
    lines = narrower;
  }
  return lines;
}

/** As in a novel: paragraphs are indented, and end with more than one word where they can. */
const proseOf = (text: string, font: Letters, size: number) =>
  paragraphsOf(text).flatMap((paragraph, i) => {
    const fill = (width: number) => wrap(paragraph, font, size, width, i ? INDENT * size : 0);
    const lines = fill(WIDTH);
    for (let width = WIDTH; width > 0.85 * WIDTH; width -= 10) {
      const narrower = fill(width);
      if (narrower.length > lines.length) break;
      if (narrower.at(-1)?.words.includes(' ')) return narrower;
    }
    return lines;
  });

/**
 * A sentence a line, as beginners read it; short neighbours share one where there are too many. Undefined for texts
 * that are too long for it.
 */
function sentencesOf(text: string, font: Letters, size: number) {
  const widthOf = (line: string) => font.widthOfTextAtSize(line, size);
  const lines = text.split(/(?<=[.!?]”?)\s+(?=[“A-Z])/);
  const mostLines = Math.floor(ROOM / (size * LEADING));
  while (lines.length > mostLines) {
    // "Pop!" is the beginning of something.
    const joined = lines
      .slice(1)
      .map((line, i) => (line.includes(' ') ? widthOf(`${lines[i]} ${line}`) : Number.MAX_VALUE));
    const shortest = joined.indexOf(Math.min(...joined));
    lines.splice(shortest, 2, `${lines[shortest]} ${lines[shortest + 1]}`);
  }
  if (lines.some((line) => widthOf(line) > PAGE - MARGIN)) return undefined;
  return lines.map((words): Line => ({ words, x: (PAGE - widthOf(words)) / 2 }));
}

/** The largest letters with which the text of every page fits under its picture. */
function sizeFor({ title, pages }: Book, font: Letters) {
  for (let size = LARGEST; size >= SMALLEST; size -= 2) {
    const set = size < PROSE ? proseOf : linesOf;
    if (pages.every(({ text }) => set(text, font, size).length * size * LEADING <= ROOM)) return size;
  }
  throw new Error(`A page of "${title}" has too much text.`);
}

async function jpegOf(picture: () => string) {
  const { width, height, data } = rasterise({ width: PAGE, height: PICTURE, body: picture() }, 1.5);
  return sharp(data, { raw: { width, height, channels: 4, premultiplied: true } })
    .removeAlpha()
    .jpeg({ quality: 86, chromaSubsampling: '4:4:4', mozjpeg: true })
    .toBuffer();
}

async function pdfOf(book: Book) {
  const pdf = await PDFDocument.create({ updateMetadata: false });
  pdf.setTitle(book.title, { showInWindowTitleBar: true });
  pdf.setLanguage('en-GB');
  pdf.registerFontkit(fontkit);
  const embed = (name: string) => pdf.embedFont(readFileSync(plainFont(`abeezee/files/${name}`)));
  const upright = await embed('abeezee-latin-400');
  const isMixed = book.pages.some(({ text }) => text.includes('_'));
  const font = lettersOf(upright, isMixed ? await embed('abeezee-latin-400-italic') : upright);
  const size = sizeFor(book, font);
  for (const { picture, text } of book.pages) {
    const page = pdf.addPage([PAGE, PAGE]);
    page.drawRectangle({ width: PAGE, height: PAGE, color: PAPER });
    const image = await pdf.embedJpg(await jpegOf(picture));
    page.drawImage(image, { y: PAGE - PICTURE, width: PAGE, height: PICTURE });
    const isProse = size < PROSE;
    const lines = isProse
      ? proseOf(text, font, size)
      : (sentencesOf(text, font, size) ?? evenLinesOf(text, font, size));
    const high = isProse ? ROOM : lines.length * size * LEADING; // prose begins at the same place on every page
    const top = (PAGE - PICTURE + high) / 2;
    for (const [i, line] of lines.entries()) {
      let { x } = line;
      for (const { piece, font: own } of font.piecesOf(line.words)) {
        page.drawText(piece, { x, y: top - (i + 0.76) * size * LEADING, size, font: own, color: INK });
        x += own.widthOfTextAtSize(piece, size);
      }
    }
  }
  return pdf.save();
}

/** A picture book as a PDF file, fetched by its own name. Its text stays text, so that a word can be clicked. */
export const book = (it: Book) =>
  file(
    () => JSON.stringify([it.title, it.pages.map(({ picture, text }) => [text, picture()])]),
    () => pdfOf(it),
  );
