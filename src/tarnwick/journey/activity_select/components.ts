import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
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
import type { GroupedActivity } from './learningModes';
import type { ActivitySelectProps } from './props';

const jasGameState = defineSceneState('jasGameState', {
  globalState: orders(
    'init',
    'startGame',
    'enableInteractions',
    'disableInteractions',
    'goToMissionSelect',
    'goToActivity',
  ),
  characterState: orders('init'),
  activityState: orders('init', 'checkForClick'),
  chestState: orders('init'),
  missionTitleState: orders('init', 'checkForClick', 'waitForTweenComplete'),
  speechBubbleState: orders('init', 'checkForUpdate'),
});

/** Where the student comes from, as the page names it. */
export const ARRIVE_FROM_MISSION_SELECT = 'mission';
export const ARRIVE_FROM_ABORTED_ACTIVITY = 'activityAbort';
export const ARRIVE_FROM_COMPLETED_ACTIVITY = 'activityComplete';
export const ARRIVE_FROM_PAGE_REFRESH = 'pageRefresh';

/** Singleton: what the scene shows. */
const jasData = defineComponent({
  type: 'jasData',
  state: {
    mission: { title: '', chest: '' } as ActivitySelectProps['mission'],
    activities: [] as ActivitySelectProps['activities'],
    referrer: ARRIVE_FROM_MISSION_SELECT as string,
    lastActivityId: undefined as ActivitySelectProps['lastActivityId'],
  },
  init(state, { mission, activities, referrer, lastActivityId }: ActivitySelectProps) {
    Object.assign(state, { mission, activities, lastActivityId });
    state.referrer = referrer || ARRIVE_FROM_MISSION_SELECT;
  },
});

type Start = { activityObj: GroupedActivity; homeX: number; homeY: number };

/** The tile of one activity. */
const jasActivity = defineComponent({
  type: 'jasActivity',
  state: {
    /** It has got its looks. */
    initialised: false,
    activityObj: {} as GroupedActivity,
    /** Where it rests in its group. */
    homeX: 0,
    homeY: 0,
  },
  init(state, start: Start) {
    Object.assign(state, start);
  },
});

type Widths = { cameraWidth: number; contentWidth: number };

/** The first page that shows this place of the row. */
const pageThatShows = ({ xPosOfFirst, scrollDeltaX }: Pages, x: number, cameraWidth: number) =>
  Math.max(0, Math.ceil((xPosOfFirst + x - cameraWidth) / scrollDeltaX));

/** Singleton: the strip is one long row; its last page is the first that shows the row's end. */
const jasNavData = defineComponent({
  type: 'jasNavData',
  state: {
    ...pageState(),
    contentWidth: 0,
    /** The row is wider than the stage. */
    isScrollNeeded: false,
  },
  helpers: {
    ...pageHelpers,
    setContentWidth(state: Pages, { cameraWidth, contentWidth }: Widths) {
      setPageBounds(state, { maxPageIndex: pageThatShows(state, contentWidth, cameraWidth) });
    },
    pageThatShows,
  },
});

export const tags = {
  /** On a tile's picture, which glows under the pointer. */
  jasActivityBacking: defineTag('jasActivityBacking'),
  jasBackBtn: defineTag('jasBackBtn'),
  jasSpeechBubble: defineTag('jasSpeechBubble'),
  jasSpeechBubbleText: defineTag('jasSpeechBubbleText'),
  jasMissionTitle: defineTag('jasMissionTitle'),
  jasMissionTitleClickContainer: defineTag('jasMissionTitleClickContainer'),
  jasMissionTitleEllipsis: defineTag('jasMissionTitleEllipsis'),
};

export const components = [
  jasGameState,
  jasData,
  jasActivity,
  jasNavData,
  ...carouselComponents('jas'),
  keyChoice,
  ...Object.values(tags),
];

declare global {
  interface Components {
    jasGameState: Instance<typeof jasGameState>;
    jasData: Instance<typeof jasData>;
    jasActivity: Instance<typeof jasActivity>;
    jasNavData: Instance<typeof jasNavData>;
    jasBreadcrumb: Breadcrumb;
    jasNavContainer: Tag;
    jasNavBtnHotSpot: Tag;
    jasPrevBtn: Tag;
    jasNextBtn: Tag;
    jasActivityBacking: Tag;
    jasBackBtn: Tag;
    jasSpeechBubble: Tag;
    jasSpeechBubbleText: Tag;
    jasMissionTitle: Tag;
    jasMissionTitleClickContainer: Tag;
    jasMissionTitleEllipsis: Tag;
  }
}
