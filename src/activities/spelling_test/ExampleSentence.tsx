import { Fragment } from 'react';
import { TextInputContainer } from '../../exercises/responses';
import { AudioPlayButton } from '../../exercises/sound';

export type Word = { id: string; name: string; audio: { source: string } };
/** `words` holds one word for each piece of the text between blanks. */
export type Sentence = { text: string; words: Pick<Word, 'id'>[] };

type Props = { index: number; exampleSentence: Sentence; word: Word };

/** A sentence with a button and a field in place of the word. */
export function ExampleSentenceStem({ index, exampleSentence, word }: Props) {
  const pieces = exampleSentence.text.trim().split(' ');
  if (pieces.length !== exampleSentence.words.length)
    return "Error: Sentence text length doesn't match words count";
  return pieces.map((piece, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
    <Fragment key={place}>
      {exampleSentence.words[place]?.id === word.id ? (
        <span className="ExerciseNoBreak">
          <Question src={word.audio.source} responseOptionId={word.id} questionIndex={index} />
          {punctuationOf(piece)}
        </span>
      ) : (
        piece
      )}{' '}
    </Fragment>
  ));
}

/** What follows the word in its sentence; nothing of the word itself may show. */
export const punctuationOf = (piece: string) =>
  ['?', ',', '.'].filter((sign) => piece.includes(sign)).join('');

type QuestionProps = { src: string; responseOptionId: string; questionIndex: number };

/** Sound and field are one thing: whoever has asked for the word writes it right there. */
function Question({ src, ...field }: QuestionProps) {
  return (
    <span className="SpellTest-answer">
      <AudioPlayButton src={src} onPlay={({ currentTarget }) => writeBeside(currentTarget)} />
      <TextInputContainer {...field} largeField={false} />
    </span>
  );
}

function writeBeside(button: HTMLElement) {
  const field = button.parentElement?.querySelector('textarea');
  if (!field || field.readOnly) return;
  field.focus();
  button.closest('li')?.scrollIntoView({ block: 'nearest' }); // Safari is content with half a line
  field.setSelectionRange(field.value.length, field.value.length);
}
