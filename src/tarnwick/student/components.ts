import { PASSED, PROFICIENT } from '../../scores';
import { defineComponent, type Instance } from '../core/declare';
import type { CurrentStudent } from './activityProps';

/** Percentages of right answers: a result of at least this much counts. */
export const DEFAULT_PERCENT_TO_MASTER = PROFICIENT;
export const DEFAULT_PERCENT_TO_PASS = PASSED;
export const DEFAULT_PERCENT_FOR_GOLD = PROFICIENT;
export const DEFAULT_PERCENT_FOR_SILVER = 75;
export const DEFAULT_PERCENT_FOR_BRONZE = PASSED;
export const DEFAULT_SCHOOL_FONT = 'aus_default';

/** Singleton: what the host sends of the student stands over the defaults. */
export const studentData = defineComponent({
  type: 'studentData',
  state: {
    name: null as string | null,
    percentToMaster: DEFAULT_PERCENT_TO_MASTER,
    percentToPass: DEFAULT_PERCENT_TO_PASS,
    percentToGold: DEFAULT_PERCENT_FOR_GOLD,
    percentToSilver: DEFAULT_PERCENT_FOR_SILVER,
    percentToBronze: DEFAULT_PERCENT_FOR_BRONZE,
    schoolFont: DEFAULT_SCHOOL_FONT,
  },
  init(state, student: Partial<CurrentStudent>) {
    Object.assign(state, structuredClone(student));
  },
});

declare global {
  interface Components {
    studentData: Instance<typeof studentData>;
  }
}
