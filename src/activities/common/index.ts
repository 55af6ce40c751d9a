/** What players and pages share of an activity. */

export { ActivityStateContainer } from './ActivityStateContainer';
export { isEngineKind } from './activityKind';
export type { ActivityDispatch, ActivityState } from './activityReducer';
export { calcPercent, makeActivityMetadata, makeVocal, makeWordGameType } from './dataToProps';
export {
  EngineActivityHost,
  ParentUuidProvider,
  type PlayerProps,
  ResultsView,
} from './EngineActivity';
export { EngineActivityView } from './EngineActivityView';
export type { ResultsExits } from './engineEvents';
export { formatSeconds } from './formatSeconds';
export * as GetGameQuery from './GetGameQuery';
export type { GameResponse } from './gameAnswer';
export { type GameContent, gameContent, type TupperwareLayout } from './gameContent';
export * from './localeQueryParams';
export { withAttempts } from './newerWork';
export { eventsOfAll, type Playing, type Saving } from './playing';
export { ResultsCode } from './ResultsCode';
