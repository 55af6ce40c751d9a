import type { ComponentType } from 'react';
import type { AsyncAction } from '../extra';
import { LearningEventsContext } from './LearningEventsContext';
import { buildSubSession, makeUuid, type Statement, type StatementFields } from './xapiBuilder';

/** For pages that report what a student does and go on: `sendXapi(makeXapiRequest(...))`. */
export function useSendXapi(): (statement: Statement | undefined) => void {
  const events = LearningEventsContext.use();
  return (statement) => {
    if (statement) events.send(statement).catch(() => {}); // what is given up, the queue reports
  };
}

type Dispatch = { dispatch(statement: Statement): Promise<void> };

/** Gives a page the prop `dispatch`, which settles when the service has the statement. */
export const sendXapi = <P extends object>(Page: ComponentType<P & Dispatch>) =>
  function SendXapi(props: P) {
    const { send } = LearningEventsContext.use();
    return <Page {...props} dispatch={send} />;
  };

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
