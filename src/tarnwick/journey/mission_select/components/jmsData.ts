import { defineComponent, type Instance } from '../../../core/declare';
import { areArraysEqual } from '../../../core/helpers/arrayUtils';
import type { ExtraUser, Missions } from '../props';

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
  hasDiag: false,
  isHexlarkEnabled: false,
};
type State = typeof initialState;

/** Only other missions count as news, not a new order or other words under the same ids. */
const update =
  (list: 'completeMissions' | 'incompleteMissions') => (state: State, missions?: Missions | null) => {
    if (areArraysEqual(getMissionIDs(state[list]), getMissionIDs(missions))) return;
    state[list] = missions ?? [];
    state.missionsUpdated = true;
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
export default jmsData;

declare global {
  interface Components {
    jmsData: Instance<typeof jmsData>;
  }
}
