import { type ReactNode, useState } from 'react';
import { DocumentTitle } from '../../app/page_frame';
import { css } from '../../core_styles/style';
import { type ExerciseState, ExerciseStoreProvider, initialState, readState } from '../../exercises/model';
import { VanillaExercise } from '../../exercises/vanilla';
import {
  ParentUuidProvider,
  type PlayerProps,
  ResultsCode,
  ResultsView,
  type TupperwareLayout,
} from '../common';
import { ExerciseEventsProvider } from './ExerciseEventsProvider';

const wholePage = css({ position: 'absolute', width: '100%', height: '100%', overflowX: 'hidden' });

/** A saved exercise goes on in the mode in which it began. */
function openExercise(savedState: string | undefined, isAssessment: boolean): ExerciseState {
  const saved = savedState ? readState(savedState) : undefined;
  return saved ?? { ...initialState, mode: isAssessment ? 'Assessment' : 'Activity' };
}

/** Plays an exercise, the children, and shows its results when it has ended. */
export function ExerciseHost({
  layout,
  children,
  ...player
}: PlayerProps & { layout: TupperwareLayout; children: ReactNode }) {
  const { state, onExit, onGoToMissions } = player;
  const [opensWith] = useState(() => openExercise(state.persistedState, state.assessment));
  return (
    <ParentUuidProvider>
      {(parentUuid) => (
        <DocumentTitle title={state.title}>
          <ResultsCode>
            <ResultsView {...player} parentUuid={parentUuid} onExit={onGoToMissions} />
            {/* Behind the results it keeps its answers and marks. */}
            <div
              className={wholePage}
              style={{ background: state.backgroundColor, display: state.showResults ? 'none' : undefined }}
            >
              <ExerciseStoreProvider opensWith={opensWith}>
                <ExerciseEventsProvider
                  playing={{ ...player, parentUuid }}
                  onExit={onExit}
                  holdsBack={layout === 'Skilful' && state.assessment}
                >
                  {layout === 'Vanilla' ? (
                    <VanillaExercise title={state.title}>{children}</VanillaExercise>
                  ) : (
                    children
                  )}
                </ExerciseEventsProvider>
              </ExerciseStoreProvider>
            </div>
          </ResultsCode>
        </DocumentTitle>
      )}
    </ParentUuidProvider>
  );
}
