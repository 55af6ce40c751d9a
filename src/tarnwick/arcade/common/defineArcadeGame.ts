import { effectsPackage } from '../../common/effects';
import { keyboardPackage, standStillInPause } from '../../common/frameParts';
import { createLoadingDriver } from '../../common/loadingDriver';
import type { AssetDescriptor } from '../../core/assets/assetDescriptors';
import type { Context, HostCallbacks, ViewEntry } from '../../core/context';
import { corePackage } from '../../core/corePackage';
import { createView } from '../../core/createView';
import type { AnyComponent, AnySystem, ComponentRequest } from '../../core/declare';
import { type CreateSystem, definePackage, type Package } from '../../core/definePackage';
import { logWarning } from '../../core/logger';
import { createPauseMenuData, createToolbarPackage } from '../../hud';
import { preloaderPackage } from '../../loading_screen';
import { popupsPackage } from '../../popups';
import { uiPackage } from '../../ui';
import { COMMON_ARCADE_ASSETS } from './assets';
import { type ArcadeProps, components } from './components';
import { createInstructions, type Slide } from './instructions';
import { createMenuButtons, createMenuManager } from './menuManager';
import type { MenuPictures } from './menuScreens';
import { purchasePopup } from './purchase';
import { secretCodes } from './secretCodes';
import { EXIT_GAME, PAUSE_WARNING } from './texts';

export type ArcadeGame = {
  title: string;
  loadingMsgsAr: readonly string[];
  menu: MenuPictures;
  instructions: readonly Slide[];
  assets: readonly AssetDescriptor[];
  /** They come before the core in every frame, as the physics does. */
  packages: readonly Package[];
  components: readonly AnyComponent[];
  singletons: readonly ComponentRequest[];
  /** The systems of a play in run order; they rest while the menus are on show, and in a pause. */
  systems: readonly CreateSystem[];
  /** Begins a play on an empty stage. */
  begin(context: Context): void;
  /** Ends it; the game then leads back to the main menu. */
  leave(context: Context): void;
};

/** A page may want to know nothing of gems and scores. */
const missing = (name: string) => () => logWarning(`${name} callback is not set yet`);
const warnings: HostCallbacks = Object.fromEntries(
  ['onArcadeReady', 'onArcadeSpendGems', 'onArcadeSaveScore'].map((name) => [name, missing(name)]),
);

const onlyInPlay = (create: CreateSystem): CreateSystem =>
  standStillInPause((context) => {
    const system = create(context);
    const menu = () => context.engine.getSingleton('arcadeMenuState').state;
    const run = (args: unknown, dt: number) => menu().isOnGameScreen && system.system(args, dt);
    return { ...system, system: run } as AnySystem;
  });

/** The frame of every arcade game: from its table to the entry that the page starts. */
export function defineArcadeGame(game: ArcadeGame): ViewEntry<ArcadeProps> {
  const instructions = createInstructions(game.instructions);
  const frame = definePackage({
    components: [...components, ...game.components],
    systems: [
      createMenuManager({ menu: game.menu, instructions, begin: game.begin }),
      createLoadingDriver('arcade_driver', {
        load: (assets) => assets.add([...COMMON_ARCADE_ASSETS, ...game.assets]),
        launch: ({ engine }) => engine.getSingleton('arcadeMenuState').setGlobalState('showMainMenu'),
      }),
      createMenuButtons(game.menu),
      instructions.system,
      secretCodes,
      purchasePopup,
      ...game.systems.map(onlyInPlay),
    ],
  });

  const start = createView<ArcadeProps>({
    packages: [
      ...game.packages,
      corePackage,
      keyboardPackage,
      effectsPackage,
      preloaderPackage,
      uiPackage,
      createToolbarPackage({
        exitStr: EXIT_GAME,
        exit(context) {
          game.leave(context);
          return true;
        },
      }),
      frame,
      popupsPackage,
    ],
    setUp({ engine }, { props }) {
      const loader = engine.getSingleton('loader');
      loader.state.requiresPreloader = true;
      loader.setLabels({ heading: game.title, loadingMsgsAr: game.loadingMsgsAr });
      engine.addSingletons([
        { type: 'arcadeData', init: props },
        'arcadeMenuState',
        createPauseMenuData({ title: game.title, pauseInstrStr: PAUSE_WARNING }),
        ...game.singletons,
      ]);
      engine.getSingleton('arcadeData').update(props);
    },
    render: (props, { engine }) => engine.getSingleton('arcadeData').update(props),
  });
  return (launch) => start({ ...launch, dispatch: { ...warnings, ...launch.dispatch } });
}
