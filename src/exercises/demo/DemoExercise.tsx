import type { ReactNode } from 'react';
import { FeatureFlags } from '../../app/features';
import { LocaleOverride } from '../../app/locale';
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

/** For developers: an exercise that begins anew on each visit, in a language of their choice, and tells nobody. */
export const DemoExercise = ({ children }: { children: ReactNode }) => (
  <FeatureFlags.Provider systemFlags={flags}>
    <LocaleOverride>
      <ExerciseStoreProvider opensWith={initialState}>
        <ExerciseEventsContext.Provider value={events}>{children}</ExerciseEventsContext.Provider>
      </ExerciseStoreProvider>
    </LocaleOverride>
  </FeatureFlags.Provider>
);
