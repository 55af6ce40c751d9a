import { type AssetDescriptor, TYPE_SFX } from '../../../core/assets/assetDescriptors';
import { defineSystem } from '../../../core/declare';
import { addSchoolFontToPreloader } from '../../../student';
import { type CreateSystem, gameOf, type OwnOrder, type Prefix } from './activitySystem';
import { SLEEP } from './gameState';

type Wait = {
  /** At least so long. */
  seconds: number;
  /** And until the playlist has been heard. */
  untilHeard?: true;
  next: string;
};

type Driver<P extends Prefix> = {
  assets: readonly AssetDescriptor[];
  /** The activity starts without these, such as music. */
  nonEssentialAssets?: readonly AssetDescriptor[];
  /** Words are shown in the handwriting of the student's school. */
  needsSchoolFont?: boolean;
  /** Timed steps, by the order that begins them. */
  waits?: Record<OwnOrder<P, 'driverState'>, Wait>;
  /** Between the last answer and the saving popup. */
  terminateSeconds: number;
};

const isSound = ({ metadata }: AssetDescriptor) => metadata.type === TYPE_SFX;

/** Loads the activity, its sound effects while the play button waits, then keeps its time. */
export const createDriver = <P extends Prefix>(
  prefix: P,
  { assets: ownAssets, nonEssentialAssets = [], needsSchoolFont = false, waits, terminateSeconds }: Driver<P>,
): CreateSystem => {
  const timed: Record<string, Wait> = {
    ...waits,
    waitForTerminate: { seconds: terminateSeconds, next: 'terminate' },
  };
  return ({ engine }) =>
    defineSystem({
      id: `${prefix}_driver`,
      entities: [],
      singleton: [
        { name: 'loader', component: 'loader' },
        { name: 'assets', component: 'assets' },
        { name: 'vocalSound', component: 'vocalSound' },
        { name: 'studentData', component: 'studentData' },
      ],
      state: { timer: 0, wait: null as Wait | null },
      system({ loader, assets, vocalSound, studentData, state: memory }, dt) {
        const game = gameOf(engine, prefix);
        const { state } = game;
        const goOn = (step: string) => {
          state.driverState = SLEEP;
          game.setGlobalState(step);
        };
        const begun = timed[state.driverState];
        if (state.driverState === 'preload') {
          assets.add(ownAssets.filter((asset) => !isSound(asset)));
          assets.addToNonEssentialQueue([...ownAssets.filter(isSound), ...nonEssentialAssets]);
          if (needsSchoolFont) addSchoolFontToPreloader(assets, studentData.state.schoolFont);
          state.driverState = 'waitForPreloadComplete';
        } else if (state.driverState === 'waitForPreloadComplete') {
          if (loader.state.needsToLaunchView) goOn('showFirstScreen');
        } else if (begun) {
          Object.assign(memory, { timer: 0, wait: begun });
          state.driverState = 'waiting';
        } else if (state.driverState === 'waiting' && memory.wait) {
          memory.timer += dt;
          const { seconds, untilHeard, next } = memory.wait;
          if (memory.timer >= seconds && (!untilHeard || vocalSound.state.hasPlaylistFinished)) goOn(next);
        }
      },
    });
};
