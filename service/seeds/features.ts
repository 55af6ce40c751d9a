import type { Adult, Student } from './people';

export const JOURNEY_INTRO = 'release_studentJourneyIntro';

const everybody = [
  'access_studentCanViewLibrary',
  'release_studentHasArcade',
  'release_ratioUI',
  'release_teacherCanPreviewActivities',
  'release_teacherCanViewImprovementReport',
  'release_teacherCanUnassignFromAssignmentModal',
  'release_CanAssessWordListsShareAndArchive',
  'release_CanFilterListsOnAuthor',
  'release_CanRequestWords',
  'release_canAccessCustomWordLists',
  'release_currencyComesFromStudentHasTileCurrency',
];

/** The switches of the product that are on for a person. */
export const featuresOf = (person: Student | Adult) =>
  new Set([
    ...everybody,
    ...(person.kind === 'student' && !person.isJourney ? ['release_studentHasTileCurrency'] : []),
    ...(person.kind === 'student' && person.hasJourneyIntro ? [JOURNEY_INTRO] : []),
    ...(person.kind === 'student' && person.hasLocking ? ['release_studentHasLocking'] : []),
    ...(person.kind === 'student' || person.kind === 'admin' ? ['developer_arcadeGames'] : []),
    ...(person.kind === 'admin' ? ['developer_bulkMissionAssignment'] : []),
  ]);
