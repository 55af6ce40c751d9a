import { defineComponent, type Instance } from '../../../core/declare';
import type { ActivitySelectProps } from '../props';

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
  },
  init(state, { mission, activities, referrer }: ActivitySelectProps) {
    Object.assign(state, { mission, activities, referrer: referrer || ARRIVE_FROM_MISSION_SELECT });
  },
});
export default jasData;

declare global {
  interface Components {
    jasData: Instance<typeof jasData>;
  }
}
