import { defineComponent, type Instance } from '../../../core/declare';
import type { JourneyMapMission } from '../props';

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
export default jmsMission;

declare global {
  interface Components {
    jmsMission: Instance<typeof jmsMission>;
  }
}
