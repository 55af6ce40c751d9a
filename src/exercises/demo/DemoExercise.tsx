import type { ReactNode } from 'react';
import { FeatureFlags } from '../../app/features';
import { LocaleOverride } from '../../app/locale';
import { css } from '../../core_styles/style';
import { type ExerciseEvents, ExerciseEventsContext, ExerciseStoreProvider, initialState } from '../model';

const toConsole =
  (name: string) =>
  (...details: unknown[]) =>
    console.log(name, ...details);

const events: ExerciseEvents = {
  onActivityStarted: toConsole('onActivityStarted'),
  onQuestionStarted: toConsole('onQuestionStarted'),
  onQuestionPassed: toConsole('onQuestionPassed'),
  onQuestionFailed: toConsole('onQuestionFailed'),
  onActivityReachedEnd: toConsole('onActivityReachedEnd'),
  onActivityCompleted: toConsole('onActivityCompleted'),
  onExit: toConsole('onExit'),
};
const flags = { DeveloperTestingLocales: true };
/** The choice of a language lies over the corner where older students leave. */
const page = css({ display: 'contents', '&& .SkilfulLayoutContainer-Exit': { marginRight: 140 } });

/** For developers: an exercise that begins anew on each visit, in a language of their choice, and tells nobody. */
export const DemoExercise = ({ children }: { children: ReactNode }) => (
  <FeatureFlags.Provider systemFlags={flags}>
    <LocaleOverride>
      <ExerciseStoreProvider opensWith={initialState}>
        <ExerciseEventsContext.Provider value={events}>
          <div className={page}>{children}</div>
        </ExerciseEventsContext.Provider>
      </ExerciseStoreProvider>
    </LocaleOverride>
  </FeatureFlags.Provider>
);
