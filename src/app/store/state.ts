import type { Location } from '../router';
import type { OidcPromptState, OpenIdState } from './openId';

export type State = { routing: Partial<Location>; openId: OpenIdState; oidcPrompt: OidcPromptState };
