import { charactersPackage } from '../../characters/common';
import { elderPackage } from '../../characters/elder';
import { chestPackage, isChestType } from '../../chests';
import { effectsPackage } from '../../common/effects';
import type { Context, LaunchRecord, ViewEntry } from '../../core/context';
import { corePackage } from '../../core/corePackage';
import { createView } from '../../core/createView';
import { definePackage } from '../../core/definePackage';
import { glovePointerPackage } from '../../glove_pointer';
import { gameHudPackage } from '../../hud';
import { preloaderPackage } from '../../loading_screen';
import { popupsPackage } from '../../popups';
import { uiPackage } from '../../ui';
import { components } from './components';
import type { ActivitySelectProps } from './props';
import { systems } from './runOrder';
import { PRELOADER_HEADING, PRELOADER_MSGS } from './texts';

export type { ActivitySelectProps, JourneyActivityTile } from './props';

/** A mission may earn no chest; then none is loaded. */
const packagesFor = (chest: string) => [
  corePackage,
  effectsPackage,
  preloaderPackage,
  uiPackage,
  gameHudPackage,
  glovePointerPackage,
  charactersPackage,
  elderPackage,
  ...(isChestType(chest) ? [chestPackage({ type: chest, needsStatic: true })] : []),
  definePackage({ components, systems }),
  popupsPackage,
];

function setUp({ engine }: Context, { props }: LaunchRecord<ActivitySelectProps>) {
  engine.addSingletons(['jasGameState', 'jasNavData', { type: 'jasData', init: props }, 'pauseMenuData']);
  const loader = engine.getSingleton('loader');
  loader.state.requiresPreloader = true;
  loader.setLabels({ heading: PRELOADER_HEADING, ...PRELOADER_MSGS });
}

/** The activities of one mission around the elder's portal. What it shows is what it was started with. */
const activitySelectView: ViewEntry<ActivitySelectProps> = (launch) =>
  createView({ packages: packagesFor(launch.props.mission.chest), setUp })(launch);
export default activitySelectView;
