import { chestPackage, GEM_CHEST, isChestType } from '../chests';
import { effectsPackage } from '../common/effects';
import type { Context, LaunchRecord, ViewEntry } from '../core/context';
import { corePackage } from '../core/corePackage';
import { createView } from '../core/createView';
import { definePackage } from '../core/definePackage';
import { gemPackage } from '../gems';
import { preloaderPackage } from '../loading_screen';
import { createStudentData, studentDataPackage } from '../student';
import type { CurrentStudent, ExtraVocal } from '../student/activityProps';
import { createKeyChoices, uiPackage } from '../ui';
import { respGameState, tags } from './components';
import respData, { createRespData, type Results } from './respData';
import { systems } from './systems';

export type ResultsProps = {
  results: Results;
  currentStudent: CurrentStudent;
  extraVocals?: readonly ExtraVocal[];
};

/** A mission may earn no chest; then none is loaded. */
const packagesFor = ({ chest = GEM_CHEST }: Results) => [
  corePackage,
  effectsPackage,
  preloaderPackage,
  uiPackage,
  studentDataPackage,
  ...(isChestType(chest) ? [chestPackage({ type: chest, needsStatic: true })] : []),
  gemPackage,
  definePackage({
    systems: [createKeyChoices({}), ...systems],
    components: [respGameState, respData, ...tags],
  }),
];

function setUp({ engine }: Context, { props }: LaunchRecord<ResultsProps>) {
  const { results, currentStudent, extraVocals } = props;
  engine.addSingletons([
    createRespData({ ...results, extraVocals }),
    createStudentData(currentStudent),
    'respGameState',
  ]);
}

/** The page shows the view after it has loaded out of sight: only then has the canvas its true place. */
function render({ results }: ResultsProps, { tarnwick }: Context) {
  if (results?.needsToRefreshDivOffsets) tarnwick.recalculateActualDimensions();
}

/** What a student has reached, after every activity: a trophy, a count, a feast for the good ones, and the ways on. */
const resultsSceneView: ViewEntry<ResultsProps> = (launch) =>
  createView({ packages: packagesFor(launch.props.results), setUp, render })(launch);
export default resultsSceneView;
