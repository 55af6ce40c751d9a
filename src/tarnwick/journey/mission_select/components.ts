import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import { areArraysEqual } from '../../core/helpers/arrayUtils';
import { keyChoice } from '../../ui';
import {
  type Breadcrumb,
  carouselComponents,
  defineSceneState,
  orders,
  type Pages,
  pageHelpers,
  pageState,
  setPageBounds,
} from '../common';
import type { ExtraUser, JourneyMapMission, MissionSelectProps, Missions } from './props';

const jmsGameState = defineSceneState('jmsGameState', {
  globalState: orders(
    'init',
    'startGame',
    'enableInteractions',
    'disableInteractions',
    'goToMission',
    'goToDiag',
  ),
  mainAvatarState: orders('init'),
  backgroundAvatarState: orders('init'),
  diagState: orders('init', 'checkForClick'),
  missionCreationState: orders('checkForNewMissions'),
  missionClickState: orders('checkForClick'),
  hexlarkBtnState: orders('init', 'checkForClick'),
});

/** The friend's outfit is known under the user's id. The page's own records stay as they are. */
export const createUserObj = ({ userId, avatar, country }: ExtraUser) => ({
  userID: userId,
  avatar: { ...avatar, avatarName: userId },
  country,
});
export type User = ReturnType<typeof createUserObj>;

export const getMissionIDs = (missions?: Missions | null) =>
  (missions ?? []).map(({ missionId }) => missionId);

const initialState = {
  users: [] as User[],
  completeMissions: [] as Missions,
  incompleteMissions: [] as Missions,
  /** The cards have to be built anew. */
  missionsUpdated: true,
  /** There are other missions than before: the map begins at its first page. */
  hasOtherMissions: true,
  hasDiag: false,
  isHexlarkEnabled: false,
  /** Read by the first map only: later ones begin at the first open missions. */
  lastMissionId: '',
};
type State = typeof initialState;

/** A new order alone is no news; a mission that is locked, assigned or due otherwise shows it where it stands. */
const update =
  (list: 'completeMissions' | 'incompleteMissions') => (state: State, given?: Missions | null) => {
    const missions = given ?? [];
    const shown = new Map(state[list].map((mission) => [mission.missionId, JSON.stringify(mission)]));
    const isOther = !areArraysEqual(getMissionIDs(state[list]), getMissionIDs(missions));
    if (!isOther && missions.every((mission) => shown.get(mission.missionId) === JSON.stringify(mission)))
      return;
    state[list] = missions;
    state.missionsUpdated = true;
    state.hasOtherMissions ||= isOther;
  };

/** Singleton: what the map shows. */
const jmsData = defineComponent({
  type: 'jmsData',
  state: initialState,
  helpers: {
    updateCompleteMissions: update('completeMissions'),
    updateIncompleteMissions: update('incompleteMissions'),
    addExtraUser(state, user: User) {
      state.users.push(user);
    },
    getExtraUsers: (state) => state.users,
    hasCompleteMissions: (state) => state.completeMissions.length > 0,
    hasIncompleteMissions: (state) => state.incompleteMissions.length > 0,
    hasDiag: (state) => state.hasDiag,
    isHexlarkEnabled: (state) => state.isHexlarkEnabled,
  },
});

/** Singleton: completed missions lie on the pages left of page 0, open ones on page 0 and to its right. */
const jmsNavData = defineComponent({
  type: 'jmsNavData',
  state: {
    ...pageState(),
    /** The gap between two cards. */
    widthPerGap: 0,
  },
  helpers: {
    ...pageHelpers,
    setNumPagesOfCompleteMissions: (state: Pages, count: number) =>
      setPageBounds(state, { minPageIndex: 0 - Math.ceil(count) }),
    setNumPagesOfIncompleteMissions: (state: Pages, count: number) =>
      setPageBounds(state, { maxPageIndex: Math.ceil(count) - 1 }),
  },
});

/** Singleton: the newest props that the page has sent, until the next frame reads them. */
const jmsReceivedData = defineComponent({
  type: 'jmsReceivedData',
  state: { payload: null as MissionSelectProps | null },
});

export type CardColours = { defaultColour: string; rollOverColour: string; mouseDownColour: string };

type Start = {
  missionObj: JourneyMapMission;
  index: number;
  homeX: number;
  homeY: number;
  isComplete: boolean;
};

/** The card of one mission. */
const jmsMission = defineComponent({
  type: 'jmsMission',
  state: {
    /** It has got its looks. */
    initialised: false,
    missionObj: {} as JourneyMapMission,
    /** Place in its own list, completed or open, from 0. */
    index: 0,
    isComplete: false,
    colourObj: null as CardColours | null,
    /** Where it rests on the strip. */
    homeX: 0,
    homeY: 0,
  },
  init(state, start: Start) {
    Object.assign(state, start);
  },
  helpers: {
    /** Neither locked nor completed: it may be chosen. */
    isOpen: (state) => !state.isComplete && !state.missionObj.locked,
  },
});

/** The shadow of a card lies on the strip, not on the card, and goes with it. */
const jmsMissionShadow = defineComponent({
  type: 'jmsMissionShadow',
  state: { missionEntityID: '' },
  init(state, missionEntityID: string) {
    state.missionEntityID = missionEntityID;
  },
});

/** The button back to page 0, with its heights on the stage and below it. */
const jmsHomeBtn = defineComponent({
  type: 'jmsHomeBtn',
  state: { homeX: 0, onStageY: 0, offStageY: 0 },
});

/** The object that stands for the placement test, with its resting place. */
const jmsDiag = defineComponent({
  type: 'jmsDiag',
  state: { homeX: 0, homeY: 0 },
  init(state, home: { homeX: number; homeY: number }) {
    Object.assign(state, home);
  },
});

/** The notice that no new missions came. */
const jmsNoIncompleteMissionBlock = defineComponent({
  type: 'jmsNoIncompleteMissionBlock',
  state: { initialised: false },
});

/** What a mission is about, for a pointer that rests on its card. */
const jmsMetadataCard = defineComponent({
  type: 'jmsMetadataCard',
  state: { elapsedHoverTime: 0 }, // seconds
});

export const tags = {
  /** On the card that the student should open next. */
  jmsFirstIncompleteMission: defineTag('jmsFirstIncompleteMission'),
  jmsMainAvatar: defineTag('jmsMainAvatar'),
  jmsHexlarkBtn: defineTag('jmsHexlarkBtn'),
};

export const components = [
  jmsGameState,
  jmsData,
  jmsNavData,
  jmsReceivedData,
  jmsMission,
  jmsMissionShadow,
  jmsHomeBtn,
  ...carouselComponents('jms'),
  jmsDiag,
  jmsNoIncompleteMissionBlock,
  jmsMetadataCard,
  ...Object.values(tags),
  keyChoice,
];

declare global {
  interface Components {
    jmsGameState: Instance<typeof jmsGameState>;
    jmsData: Instance<typeof jmsData>;
    jmsNavData: Instance<typeof jmsNavData>;
    jmsBreadcrumb: Breadcrumb;
    jmsNavContainer: Tag;
    jmsNavBtnHotSpot: Tag;
    jmsPrevBtn: Tag;
    jmsNextBtn: Tag;
    jmsReceivedData: Instance<typeof jmsReceivedData>;
    jmsMission: Instance<typeof jmsMission>;
    jmsMissionShadow: Instance<typeof jmsMissionShadow>;
    jmsHomeBtn: Instance<typeof jmsHomeBtn>;
    jmsDiag: Instance<typeof jmsDiag>;
    jmsNoIncompleteMissionBlock: Instance<typeof jmsNoIncompleteMissionBlock>;
    jmsMetadataCard: Instance<typeof jmsMetadataCard>;
    jmsFirstIncompleteMission: Tag;
    jmsMainAvatar: Tag;
    jmsHexlarkBtn: Tag;
  }
}
