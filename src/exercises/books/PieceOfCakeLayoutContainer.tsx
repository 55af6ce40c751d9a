import type { ReactNode } from 'react';
import { EXERCISE_FONT_URL } from '../../settings';
import type { DataOfKind } from '../document';
import { QuestionByQuestion } from '../one_by_one';
import { AudioQueue } from '../sound';
import { exerciseStyle } from '../style';
import { Stimulus } from './BookStimulus';
import { bookStyle } from './style';

type Props = DataOfKind<'PieceOfCakeLayoutContainer'> & { children: ReactNode };

/** For young readers: a question on the left, big answers on the right, and a picture book before both. */
export function PieceOfCakeLayoutContainer({ questionCount, stimulusId, stimulusType, children }: Props) {
  exerciseStyle.useGlobal();
  bookStyle.useGlobal();
  return (
    <div className="Exercise PieceOfCake">
      {EXERCISE_FONT_URL && <link rel="stylesheet" href={EXERCISE_FONT_URL} />}
      <QuestionByQuestion questionCount={questionCount}>
        <AudioQueue>
          <Stimulus {...{ stimulusId, stimulusType }}>
            <div className="PieceOfCakeLayoutContainer-Layout">{children}</div>
          </Stimulus>
        </AudioQueue>
      </QuestionByQuestion>
    </div>
  );
}
