/** What a switch is read from when this browser holds no override of it. */
type Source = { server: string } | { role: string } | { classic: string } | { local: string };
type FlagRule = Source & {
  /** The name of its local override, where that is not the flag's own; null when it takes none. */
  override?: string | null;
};

const rules = {
  StudentCanUseLibrary: { server: 'access_studentCanViewLibrary' },
  StudentHasTileCurrency: { server: 'release_studentHasTileCurrency' },
  CurrencyComesFromStudentHasTileCurrency: { server: 'release_currencyComesFromStudentHasTileCurrency' },
  StudentHasArcade: { server: 'release_studentHasArcade' },
  RatioUI: { server: 'release_ratioUI' },
  DeveloperArcadeGames: { server: 'developer_arcadeGames' },
  StudentHasLocking: { server: 'release_studentHasLocking' },
  TeacherCanPreviewActivities: { server: 'release_teacherCanPreviewActivities' },
  TeacherCanViewImprovementReport: { server: 'release_teacherCanViewImprovementReport' },
  TeacherBulkMissionAssignment: { server: 'developer_bulkMissionAssignment' },
  TeacherCanUnassignFromAssignmentModal: { server: 'release_teacherCanUnassignFromAssignmentModal' },
  TeacherCanAccessSharedWordLists: { server: 'release_CanAssessWordListsShareAndArchive' },
  TeacherCanFilterListsOnAuthor: { server: 'release_CanFilterListsOnAuthor' },
  CanRequestWords: { server: 'release_CanRequestWords' },
  AuthCanAccessMorphAlpha: { server: 'auth_canAccessMorphAlpha' },
  AuthCanAccessMorphBeta: { server: 'auth_canAccessMorphBeta' },
  AuthCanAccessMorphShowcase: { server: 'auth_canAccessMorphShowcase' },
  CanAccessCustomWordLists: {
    server: 'release_canAccessCustomWordLists',
    override: 'CanViewCustomWordLists',
  },
  DeveloperTestingLocales: { server: 'developer_testingLocales' },
  DeveloperTestingLayouts: { server: 'developer_testingLayouts' },
  StudentHasJourneyIntro: { server: 'release_studentJourneyIntro' },
  PlaySoundOnWordClick: { role: 'developer' },
  IsAdmin: { role: 'admin', override: null },
  IsDeveloper: { role: 'developer', override: null },
  IsParent: { role: 'parent' },
  StudentHasPrimaryUx: { classic: 'primary-ux' },
  StudentIsNextOnly: { classic: 'qvnext-only' },
  TeacherIsNextOnly: { classic: 'qvnext-only' },
  StudentCanAccessHX: { classic: 'hx' },
  MixpanelOn: { local: 'mixpanelOn' },
} as const satisfies Record<string, FlagRule>;

export type Flag = keyof typeof rules;

/** Only on by a local override, or if the service answers them unasked. */
const neverAsked: Flag[] = ['DeveloperTestingLocales', 'DeveloperTestingLayouts', 'StudentHasJourneyIntro'];

/** The service's names of the features that it is asked for. */
export const askedFeatures = Object.entries(rules).flatMap(([flag, rule]) =>
  'server' in rule && !neverAsked.includes(flag as Flag) ? [rule.server] : [],
);

export type FlagSources = {
  /** The service's answer, by its own names. */
  features?: Record<string, boolean>;
  userRoles?: string[];
  classicFlags?: string[];
  /** Local overrides. */
  systemFlags?: Record<string, boolean>;
};

const read = (dictionary: Record<string, boolean>, name: string) =>
  Object.hasOwn(dictionary, name) && dictionary[name] === true;

/** Answers whether a flag is on. What no source names is off. */
export const hasFlagInState =
  ({ features = {}, userRoles = [], classicFlags = [], systemFlags = {} }: FlagSources) =>
  (flag: Flag): boolean => {
    const rule: FlagRule = rules[flag];
    const override = rule.override === undefined ? flag : rule.override;
    if (override !== null && Object.hasOwn(systemFlags, override)) return read(systemFlags, override);
    if ('server' in rule) return read(features, rule.server);
    if ('role' in rule) return userRoles.includes(rule.role);
    return 'classic' in rule ? classicFlags.includes(rule.classic) : read(systemFlags, rule.local);
  };

const isFlag = (name: string): name is Flag => Object.hasOwn(rules, name);

/** The same by a text: a flag's name, or else a feature of the service. */
export const hasNamedFlagInState = (sources: FlagSources) => {
  const hasFlag = hasFlagInState(sources);
  return (name: string) => (isFlag(name) ? hasFlag(name) : read(sources.features ?? {}, name));
};
