import { buildSubSession, makeUuid } from './events';
import type { StatementFields } from './events/xapiBuilder';
import type { AsyncAction } from './extra';

/**
 * A store action that builds a statement of the signed-in user and sends it: as every event, or for a purchase now or
 * never.
 */
export const sendXapiAction =
  (
    fields: Omit<StatementFields, 'userId'>,
    how: 'send' | 'sendNowOrNever' = 'send',
  ): AsyncAction<Promise<void>> =>
  (_dispatch, getState, { learningEvents }) => {
    const userId = getState().openId.user?.profile.sub ?? '';
    return learningEvents[how](buildSubSession(makeUuid(), { userId, ...fields }));
  };
