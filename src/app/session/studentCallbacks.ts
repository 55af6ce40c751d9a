import { createContextModule } from '../contextModule';

const doNothing = () => {};

type MissionsCallbacks = {
  onClickActivity(studentActivityId: string): void;
  onDiagnosticFound(studentDiagnosticId: string): void;
  onClickMissionFilter(): void;
};
type DiagnosticsCallbacks = { onDiagnosticTerminated(): void; onExit?(): void };

/** What pages call instead of building addresses; the page router provides them. */
export const StudentCallbacks = {
  Missions: createContextModule<MissionsCallbacks>({
    onClickActivity: doNothing,
    onDiagnosticFound: doNothing,
    onClickMissionFilter: doNothing,
  }),
  Diagnostics: createContextModule<DiagnosticsCallbacks>({ onDiagnosticTerminated: doNothing }),
};
