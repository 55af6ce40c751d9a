/** The answers of young readers: cards with a picture, a text and a sound. */
import type { ReactNode } from 'react';
import { type DataOfKind, safePicture } from '../document';
import { ExerciseIcon } from '../icons';
import { SINGLE_RESPONSE } from '../model';
import { MultiChoiceOption, MultiChoiceQuestion } from '../one_by_one';
import { AudioQueryComponent } from '../sound';

type Inside = { children: ReactNode };

export const PieceOfCakeMultiChoiceContainer = ({
  columns = 1,
  showCorrectAnswerBehaviour: _isNeverShown,
  children,
  ...question
}: DataOfKind<'PieceOfCakeMultiChoiceContainer'> & Inside) => (
  <MultiChoiceQuestion {...question}>
    <div className="PieceOfCakeOptions" style={{ gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))` }}>
      {children}
    </div>
  </MultiChoiceQuestion>
);

type OptionProps = DataOfKind<'PieceOfCakeMultiChoiceSingleResponseContainer'> & Inside;
export const SingleResponseOption = (props: OptionProps) => (
  <MultiChoiceOption {...props} group={SINGLE_RESPONSE} />
);
export const MultiResponseOption = (props: OptionProps) => <MultiChoiceOption {...props} />;

const answerBox =
  (size: string) =>
  ({ children }: Inside) => (
    <div className={`K2AnswerWrap-Answer ${size}`}>
      <div className="K2AnswerWrap-Box">{children}</div>
      <span className="CorrectAnswer">
        <ExerciseIcon icon="tick" />
        <span className="ExerciseHiddenText">Right.</span>
      </span>
      <span className="WrongAnswer">
        <ExerciseIcon icon="cross" />
        <span className="ExerciseHiddenText">Wrong.</span>
      </span>
    </div>
  );
export const AnswerBox = answerBox('AnswerBox');
export const AnswerBoxMed = answerBox('AnswerBoxMed');
export const AnswerBoxSlim = answerBox('AnswerBoxSlim');

/** Its button stands in the answer's label, and chooses nothing. */
export const ImageSoundQuestion = ({
  audioId,
  imageSrc,
  children,
}: DataOfKind<'ImageSoundQuestion'> & Inside) => (
  <div className={`ImageSoundQuestion ${audioId ? 'hasSound' : ''}`}>
    {audioId && <AudioQueryComponent audioId={audioId} />}
    {imageSrc && <img className="AnswerImage" src={safePicture(imageSrc)} alt="" draggable={false} />}
    <div className="AnswerText">{children}</div>
  </div>
);
