import type { ReactNode } from 'react';
import { EXERCISE_FONT_URL } from '../../settings';
import type { DataOfKind } from '../document';
import { ExerciseIcon } from '../icons';
import { ExitButton, QuestionByQuestion } from '../one_by_one';
import { DrawerContext, DrawerProvider } from '../reading';
import { AudioQueue } from '../sound';
import { exerciseStyle } from '../style';
import { skilfulStyle } from './style';

type Props = DataOfKind<'SkilfulLayoutContainer'> & { children: ReactNode };

/** For older students: a question in its card, and beside it what there is to read. */
export function SkilfulLayoutContainer({ questionCount, title, stimuliPresent = false, children }: Props) {
  exerciseStyle.useGlobal();
  skilfulStyle.useGlobal();
  return (
    <div className="Exercise Skilful">
      {EXERCISE_FONT_URL && <link rel="stylesheet" href={EXERCISE_FONT_URL} />}
      <QuestionByQuestion questionCount={questionCount}>
        <AudioQueue>
          <header className="SkilfulLayoutContainer-Header">
            <h1>{title}</h1>
            <ExitButton className="SkilfulLayoutContainer-Exit">
              Exit
              <ExerciseIcon icon="exit" />
            </ExitButton>
          </header>
          {stimuliPresent ? (
            <DrawerProvider isOpenAtFirst>
              <HasStimulus>{children}</HasStimulus>
            </DrawerProvider>
          ) : (
            <div className="SkilfulLayoutContainer-NoStimulus">{children}</div>
          )}
        </AudioQueue>
      </QuestionByQuestion>
    </div>
  );
}

function HasStimulus({ children }: { children: ReactNode }) {
  const { isOpen } = DrawerContext.use();
  return <div className={`SkilfulLayoutContainer-HasStimulus ${isOpen ? 'isOpen' : ''}`}>{children}</div>;
}
