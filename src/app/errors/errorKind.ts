/** What went wrong, as pages name it. The numbers are fixed: script-written pages name kinds by them. */
const simpleKinds = {
  JourneyDiagnosticError: 0,
  JourneyMissionsError: 1,
  JourneyActivitiesError: 2,
  JourneyMissionsSubscriptionsError: 3,
  JourneyVideoError: 4,
  JourneyIntroPreDiagError: 5,
  JourneySeenBeforeQueryError: 6,
  FindWordsError: 7,
  FeaturesQueryError: 8,
  RhetoricalMutationError: 9,
  RhetoricalQueryError: 10,
  WebGLNotSupported: 11,
  SecondaryMissionError: 12,
  LibraryError: 13,
  BookError: 14,
  AudioError: 15,
  ReportError: 16,
  WordTempleError: 17,
  TeacherError: 18,
  TeacherDashboardError: 19,
  CustomMissionAssignmentTeacherError: 20,
  CustomMissionAssignmentNotFoundTeacherError: 21,
  UnknownError: 22,
  ArcadeError: 23,
  LockingError: 24,
  ActivityError: 25,
  PlayAnyActivityError: 26,
  MyWordsIndexError: 27,
  ArchiveCustomWordListError: 28,
  GameTypeLookupFailed: 29,
  MyWordsContentQueryError: 30,
} as const;

export type GraphqlError = {
  kind: 'GraphqlError';
  message: string;
  graphqlErrors?: string[];
  networkError?: string;
};
type PayloadDecodeError = { kind: 'PayloadDecodeError'; message: string; reason: string };
type FailedToLoadAssets = { kind: 'FailedToLoadAssets'; assets: string[] };

export type ErrorKind =
  (typeof simpleKinds)[keyof typeof simpleKinds] | GraphqlError | PayloadDecodeError | FailedToLoadAssets;

export const ErrorKind = {
  ...simpleKinds,
  GraphqlError: (message: string, graphqlErrors?: string[], networkError?: string): GraphqlError => ({
    kind: 'GraphqlError',
    message,
    graphqlErrors,
    networkError,
  }),
  PayloadDecodeError: (message: string, reason: string): PayloadDecodeError => ({
    kind: 'PayloadDecodeError',
    message,
    reason,
  }),
  FailedToLoadAssets: (assets: string[]): FailedToLoadAssets => ({ kind: 'FailedToLoadAssets', assets }),
};

const simpleNames = Object.keys(simpleKinds);

export const stringifyArray = (texts: string[]) => texts.join(', ');

/** The text under which the error-reporting service files a kind. */
export function stringify(kind: ErrorKind): string {
  if (typeof kind === 'number') return simpleNames[kind] as string;
  if (kind.kind === 'PayloadDecodeError')
    return `error payload decode error , ${kind.message}, ${kind.reason}`;
  if (kind.kind === 'FailedToLoadAssets') return `failed to load assets ${stringifyArray(kind.assets)}`;
  const { message, graphqlErrors, networkError } = kind;
  return (
    `graphql error, ${message}` +
    (graphqlErrors ? `, [${stringifyArray(graphqlErrors)}]` : '') +
    (networkError ? `, ${networkError}` : '')
  );
}
