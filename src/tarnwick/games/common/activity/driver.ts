import { COMMON_GAME_ASSETS } from '../../../common/commonGameAssets';
import { createLoadingDriver } from '../../../common/loadingDriver';
import type { AssetDescriptor } from '../../../core/assets/assetDescriptors';
import { CORE_ASSETS } from '../../../core/assets/coreAssets';
import { addSchoolFontToPreloader } from '../../../student';
import { UI_ASSETS } from '../../../ui';
import { type CreateSystem, gameOf, type OwnOrder, type Prefix, type StepOf } from './activitySystem';
import { SLEEP } from './gameState';

type Wait<Step> = {
  /** At least so long. */
  seconds: number;
  /** And until the playlist has been heard. */
  untilHeard?: true;
  next: Step;
};

/** For buttons, popups, chimes and the loading screen. */
const SHARED_ASSETS = [...CORE_ASSETS, ...UI_ASSETS, ...COMMON_GAME_ASSETS];

type Driver<P extends Prefix> = {
  /** Beside those that every activity has. */
  assets: readonly AssetDescriptor[];
  /** Words are shown in the handwriting of the student's school. */
  needsSchoolFont?: boolean;
  /** Timed steps, by the order that begins them. */
  waits?: Record<OwnOrder<P, 'driverState'>, Wait<StepOf<P>>>;
  /** Between the last answer and the saving popup. */
  terminateSeconds: number;
};

/** Loads the activity, its sound effects while the play button waits, then keeps its time. */
export const createDriver = <P extends Prefix>(
  prefix: P,
  { assets: ownAssets, needsSchoolFont = false, waits, terminateSeconds }: Driver<P>,
): CreateSystem => {
  const timed: Partial<Record<string, Wait<string>>> = {
    ...waits,
    waitForTerminate: { seconds: terminateSeconds, next: 'terminate' },
  };
  const files = [...new Set([...SHARED_ASSETS, ...ownAssets])];
  return (context) => {
    const { engine } = context;
    const game = () => gameOf(engine, prefix);
    let wait: Wait<string> | undefined;
    let secondsWaited = 0;
    return createLoadingDriver(`${prefix}_driver`, {
      load(assets) {
        assets.addWithLateEffects(files);
        if (needsSchoolFont)
          addSchoolFontToPreloader(assets, engine.getSingleton('studentData').state.schoolFont);
      },
      launch: () => game().setGlobalState('showFirstScreen'),
      keepTime(dt) {
        const { state, setGlobalState } = game();
        const begun = timed[state.driverState];
        if (begun) {
          wait = begun;
          secondsWaited = 0;
          state.driverState = 'waiting';
        } else if (state.driverState === 'waiting' && wait) {
          secondsWaited += dt;
          if (secondsWaited < wait.seconds) return;
          if (wait.untilHeard && !engine.getSingleton('vocalSound').state.hasPlaylistFinished) return;
          state.driverState = SLEEP;
          setGlobalState(wait.next);
        }
      },
    })(context);
  };
};
