import { LearningEventsContext } from './LearningEventsContext';
import type { Statement } from './xapiBuilder';

/** For pages that report what a student does and go on: `sendXapi(makeXapiRequest(...))`. */
export function useSendXapi(): (statement: Statement | undefined) => void {
  const events = LearningEventsContext.use();
  return (statement) => {
    if (statement) events.send(statement).catch(() => {}); // what is given up, the queue reports
  };
}
