import { defineComponent, type Instance } from '../../../core/declare';
import type { GroupedActivity } from '../learningModes';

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
export default jasActivity;

declare global {
  interface Components {
    jasActivity: Instance<typeof jasActivity>;
  }
}
