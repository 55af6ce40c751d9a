import { chestPackage, GEM_CHEST } from '../chests';
import { effectsPackage } from '../common/effects';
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

/** What a student has reached, after every activity: a trophy, a count, a feast for the good ones, and the ways on. */
const resultsSceneView = createView<ResultsProps>({
  packages: [
    corePackage,
    effectsPackage,
    preloaderPackage,
    uiPackage,
    studentDataPackage,
    chestPackage({ type: GEM_CHEST, needsSounds: false, needsSpine: false, needsStatic: true }),
    gemPackage,
    definePackage({
      systems: [createKeyChoices({}), ...systems],
      components: [respGameState, respData, ...tags],
    }),
  ],
  setUp({ engine }, { props: { results, currentStudent, extraVocals } }) {
    engine.addSingletons([
      createRespData({ ...results, extraVocals }),
      createStudentData(currentStudent),
      'respGameState',
    ]);
  },
  /** The page shows the view after it has loaded out of sight: only then has the canvas its true place. */
  render({ results }, { tarnwick }) {
    if (results?.needsToRefreshDivOffsets) tarnwick.recalculateActualDimensions();
  },
});
export default resultsSceneView;
