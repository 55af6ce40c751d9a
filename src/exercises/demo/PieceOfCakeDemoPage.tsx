import type { ReactNode } from 'react';
import { ASSETS_URL } from '../../settings';
import { bookPieces as book } from '../books';
import { ActivityContext, AudioQuestionContainer, QuestionVisible } from '../one_by_one';
import { DemoExercise } from './DemoExercise';

const picture = (word: string) => `${ASSETS_URL}word_pictures/${word}.webp`;

type StemProps = { questionIndex: number; picture?: string; children: string };
const Stem = ({ questionIndex, picture: word, children }: StemProps) => (
  <QuestionVisible questionIndex={questionIndex}>
    <book.StemHeading>
      <AudioQuestionContainer questionIndex={questionIndex} audioId={`word-${children}`} />
      <h1 className="K2Stem">{children}</h1>
    </book.StemHeading>
    {word && (
      <book.StemHeading>
        <img src={picture(word)} alt="" />
      </book.StemHeading>
    )}
  </QuestionVisible>
);

type CardProps = { frame?: keyof typeof frames; picture?: string; isSilent?: boolean; children: string };
const frames = { large: book.AnswerBox, medium: book.AnswerBoxMed, small: book.AnswerBoxSlim };
function Card({ frame = 'large', picture: word, isSilent, children }: CardProps) {
  const Frame = frames[frame];
  return (
    <Frame>
      <book.ImageSoundQuestion
        imageSrc={word && picture(word)}
        audioId={isSilent ? undefined : `word-${children}`}
      >
        {children}
      </book.ImageSoundQuestion>
    </Frame>
  );
}

function Back(): ReactNode {
  const { currentQuestionIndex, onPreviousQuestion } = ActivityContext.use();
  return (
    currentQuestionIndex > 0 && (
      <button type="button" className="Button NextButton" onClick={onPreviousQuestion}>
        Back
      </button>
    )
  );
}

const One = book.PieceOfCakeMultiChoiceSingleResponseContainer;
const Many = book.PieceOfCakeMultiChoiceMultiResponseContainer;
const Question = book.PieceOfCakeMultiChoiceContainer;

/** Every piece of the layout for young readers. */
export default function PieceOfCakeDemoPage() {
  return (
    <DemoExercise>
      <book.PieceOfCakeLayoutContainer questionCount={4} stimuliPresent stimulusId="pop" stimulusType="Book">
        <book.K2BookQuestions>
          <Stem questionIndex={0} picture="mouse">
            Who is this?
          </Stem>
          <Stem questionIndex={1} picture="frog">
            Which two can fly?
          </Stem>
          <Stem questionIndex={2}>Can a hen bark?</Stem>
        </book.K2BookQuestions>
        <book.K2Answers>
          <Question questionIndex={0} correctAnswer={['1']}>
            <One questionIndex={0} responseOptionId="1">
              <Card picture="mouse">mouse</Card>
            </One>
            <One questionIndex={0} responseOptionId="3">
              <Card frame="medium" picture="frog">
                frog
              </Card>
            </One>
            <One questionIndex={0} responseOptionId="4">
              <Card frame="small" picture="horse">
                horse
              </Card>
            </One>
            <One questionIndex={0} responseOptionId="5">
              <Card frame="small" picture="cow" isSilent>
                cow
              </Card>
            </One>
            <One questionIndex={0} responseOptionId="6">
              <Card frame="small">goat</Card>
            </One>
          </Question>
          <Question questionIndex={1} correctAnswer={['100', '400']} fuzzyMark>
            {Object.entries({ 100: 'bee', 300: 'fish', 400: 'owl', 500: 'snail' }).map(([id, word]) => (
              <Many key={id} questionIndex={1} responseOptionId={id}>
                <Card picture={word}>{word}</Card>
              </Many>
            ))}
            <Back />
          </Question>
          <Question questionIndex={2} correctAnswer={['7']} columns={2} fuzzyMark>
            {Object.entries({ 6: 'yes', 7: 'no' }).map(([id, word]) => (
              <One key={id} questionIndex={2} responseOptionId={id}>
                <Card>{word}</Card>
              </One>
            ))}
            <Back />
          </Question>
          <Question questionIndex={3} correctAnswer={['9']} columns={1} fuzzyMark>
            <One questionIndex={3} responseOptionId="9">
              <Card frame="small">This answer is a whole sentence, and it is the right one.</Card>
            </One>
            <Back />
          </Question>
        </book.K2Answers>
      </book.PieceOfCakeLayoutContainer>
    </DemoExercise>
  );
}
