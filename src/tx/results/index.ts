/** How results look and are told apart. */
export { AttemptResultCells, AttemptResultHeader, AttemptsHead } from './AttemptResultCells';
export { type AttemptResult, missionStatus, type StudentMissionStatus } from './attempts';
export { BandSign } from './BandSign';
export {
  attemptOptions,
  ImprovementHead,
  type ImprovementMode,
  ImprovementSelect,
  useImprovement,
} from './improvement';
export { BandsLegend, PassrateLegend } from './PassrateLegend';
export { type Band, bands, passrateToCssColor, scoreToPassrate } from './passrate';
