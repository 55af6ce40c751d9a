import { createContextModule } from '../contextModule';
import type { Statement } from './xapiBuilder';

export type LearningEvents = {
  /**
   * Sends statements one after the other, again after failures, until the service has them.
   * The promise settles then; it fails when the service refuses the statement for good.
   */
  send(statement: Statement): Promise<void>;
  /** For purchases: fails within seconds when the service refuses or cannot be reached, and is over then. */
  sendNowOrNever(statement: Statement): Promise<void>;
  /** What the service has yet to hear, the oldest first. */
  unsent(): Statement[];
};

export const LearningEventsContext = createContextModule<LearningEvents>({
  send: async () => {},
  sendNowOrNever: async () => {},
  unsent: () => [],
});
