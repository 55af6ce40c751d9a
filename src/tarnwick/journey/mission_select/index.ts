import { avatarPackage, createAvatarManager } from '../../characters/avatar';
import { charactersPackage } from '../../characters/common';
import { elderPackage } from '../../characters/elder';
import { ALL_CHEST_TYPES, chestPackage } from '../../chests';
import { effectsPackage } from '../../common/effects';
import { GO_TO_HEXLARK } from '../../core/components/dispatch';
import type { Context, LaunchRecord, ViewEntry } from '../../core/context';
import { corePackage } from '../../core/corePackage';
import { createView } from '../../core/createView';
import { definePackage } from '../../core/definePackage';
import { glovePointerPackage } from '../../glove_pointer';
import { gameHudPackage } from '../../hud';
import { preloaderPackage } from '../../loading_screen';
import { popupsPackage } from '../../popups';
import { createStudentData, studentDataPackage } from '../../student';
import { uiPackage } from '../../ui';
import { components, createUserObj } from './components';
import { EXTRA_USERS } from './demonstrationFriends';
import type { MissionSelectProps } from './props';
import { systems } from './runOrder';
import * as switches from './switches';
import { PRELOADER_HEADING, PRELOADER_MSGS } from './texts';

export type { JourneyMapMission, MissionSelectProps } from './props';

/** A map with missions shows chests, one with the placement test the elder. */
const packagesFor = (hasDiag: boolean) => [
  corePackage,
  effectsPackage,
  preloaderPackage,
  uiPackage,
  gameHudPackage,
  glovePointerPackage,
  studentDataPackage,
  charactersPackage,
  avatarPackage,
  hasDiag ? elderPackage : chestPackage(ALL_CHEST_TYPES.map((type) => ({ type, needsStatic: true }))),
  definePackage({ components, systems }),
  popupsPackage,
];

function setUp({ engine }: Context, { props }: LaunchRecord<MissionSelectProps>) {
  const { currentStudent, hasDiag = false, lastMissionId } = props;
  engine.addSingletons([
    'jmsGameState',
    'jmsNavData',
    { type: 'jmsData', params: { hasDiag, lastMissionId } },
    { type: 'jmsReceivedData', params: { payload: props } },
    'pauseMenuData',
    createStudentData(currentStudent),
  ]);

  const data = engine.getSingleton('jmsData');
  const avatars = createAvatarManager({ engine });
  avatars.updateItems(currentStudent.avatar, switches.loadFirstAvatarAssetsInBackground());
  const friends = switches.showMarketingExtraAvatars() ? EXTRA_USERS : props.extraUsers;
  for (const friend of hasDiag ? [] : (friends ?? [])) {
    const user = createUserObj(friend);
    data.addExtraUser(user);
    avatars.updateItems(user.avatar);
  }
  data.state.isHexlarkEnabled =
    engine.getSingleton('dispatch').hasCallback(GO_TO_HEXLARK) && !switches.forceHideHexlarkButton();

  const loader = engine.getSingleton('loader');
  loader.state.requiresPreloader = true;
  loader.setLabels({ heading: PRELOADER_HEADING, ...PRELOADER_MSGS });
}

function render(props: MissionSelectProps, { engine }: Context) {
  createAvatarManager({ engine }).updateItems(props.currentStudent.avatar);
  engine.getSingleton('jmsReceivedData').state.payload = props;
}

/** The student's journey: missions done, missions to do, and friends on the way. */
const missionSelectView: ViewEntry<MissionSelectProps> = (launch) =>
  createView({ packages: packagesFor(launch.props.hasDiag ?? false), setUp, render })(launch);
export default missionSelectView;
