/** What other players and pages take from the activity page. */
export { ActivityKindSwitch } from './ActivityKindSwitch';
export { ActivityStateContainer } from './ActivityStateContainer';
export { type ActivityKind, kindToString } from './activityKind';
export type { ActivityDispatch, ActivityState } from './activityReducer';
export { calcPercent, makeVocal, makeWordGameType } from './dataToProps';
export { EngineActivity, ParentUuidProvider, type PlayerProps, ResultsView } from './EngineActivity';
export { EngineActivityView } from './EngineActivityView';
export { idsOf, type Playing } from './engineEvents';
export { formatSeconds } from './formatSeconds';
export type { GameResponse } from './GetGameQuery';
export { type GameContent, gameContent, type TupperwareLayout } from './gameContent';
export * from './localeQueryParams';
export { ActivityToolbarLayout, ExerciseToolbarLayout } from './toolbarLayouts';
