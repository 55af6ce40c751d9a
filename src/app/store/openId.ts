import type { UnknownAction } from 'redux';
import { LOCATION_CHANGE, type Location } from '../router';
import type { User } from '../user';

export const USER_FOUND = 'oidc/USER_FOUND';
export const USER_NOT_FOUND = 'oidc/USER_NOT_FOUND';
export const USER_EXPIRED = 'oidc/USER_EXPIRED';
export const USER_EXPIRING = 'oidc/USER_EXPIRING';
export const LOADING_USER = 'oidc/LOADING_USER';
export const LOAD_USER_ERROR = 'oidc/LOAD_USER_ERROR';
export const SILENT_RENEW_STARTED = 'oidc/SILENT_RENEW_STARTED';
export const SILENT_RENEW_ERROR = 'oidc/SILENT_RENEW_ERROR';
export const SESSION_TERMINATED = 'oidc/SESSION_TERMINATED';
export const USER_SIGNED_OUT = 'oidc/USER_SIGNED_OUT';

export const userFound = (user: User) => ({ type: USER_FOUND, payload: user });
export const userNotFound = () => ({ type: USER_NOT_FOUND });
export const userExpired = () => ({ type: USER_EXPIRED });
export const userExpiring = () => ({ type: USER_EXPIRING });
export const loadingUser = () => ({ type: LOADING_USER });
export const loadUserError = () => ({ type: LOAD_USER_ERROR });
export const silentRenewStarted = () => ({ type: SILENT_RENEW_STARTED });
export const silentRenewError = (error: Error) => ({ type: SILENT_RENEW_ERROR, payload: error });
export const sessionTerminated = () => ({ type: SESSION_TERMINATED });
export const userSignedOut = () => ({ type: USER_SIGNED_OUT });

const endings = [USER_NOT_FOUND, USER_EXPIRED, SILENT_RENEW_ERROR, SESSION_TERMINATED, USER_SIGNED_OUT];
/** Whether nobody is signed in any more: what the store keeps for a user goes then, too. */
export const endsUser = ({ type }: UnknownAction) => endings.includes(type);

export type OpenIdState = {
  user: User | null;
  isLoadingUser: boolean;
  /** From the address of the sign-in callback; serves a user who comes without a token. */
  access_token?: string;
};

const noUser: OpenIdState = { user: null, isLoadingUser: false };

export function openId(state: OpenIdState = noUser, action: UnknownAction): OpenIdState {
  if (endsUser(action)) return { ...state, ...noUser };
  switch (action.type) {
    case LOCATION_CHANGE: {
      const { pathname, query } = action.payload as Location;
      const token = pathname === '/auth/callback' && query.access_token;
      return token ? { ...state, access_token: token } : state;
    }
    case USER_FOUND: {
      const user = action.payload as User;
      const access_token = user.access_token || state.access_token || state.user?.access_token;
      return { ...state, user: { ...user, access_token: access_token ?? '' }, isLoadingUser: false };
    }
    case LOADING_USER:
      return { ...state, isLoadingUser: true };
    case SILENT_RENEW_STARTED:
      return { ...state, user: null, isLoadingUser: true };
    default:
      return state;
  }
}

/** "silent" asks the login gate to sign in at once, "prompt" to forget the user and open the login page. */
export type OidcPromptState = { trigger?: 'silent' | 'prompt' | null };

const triggers: Record<string, OidcPromptState['trigger']> = {
  [USER_NOT_FOUND]: 'silent',
  [LOAD_USER_ERROR]: 'silent',
  [USER_EXPIRED]: 'silent',
  [SILENT_RENEW_ERROR]: 'prompt',
  [USER_SIGNED_OUT]: 'prompt',
  [SESSION_TERMINATED]: 'prompt',
  [USER_FOUND]: null,
  [LOADING_USER]: null,
  [SILENT_RENEW_STARTED]: null,
};

export const oidcPrompt = (
  state: OidcPromptState = { trigger: null },
  action: UnknownAction,
): OidcPromptState => {
  const trigger = triggers[action.type];
  return trigger === undefined || trigger === state.trigger ? state : { trigger };
};
