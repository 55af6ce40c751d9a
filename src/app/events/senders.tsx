import type { ComponentType } from 'react';
import { LearningEventsContext } from './LearningEventsContext';
import type { Statement } from './xapiBuilder';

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
