export { createEventQueue, type EventQueue, EventRefused } from './eventQueue';
export { LearningEventsContext } from './LearningEventsContext';
export { toRefusal } from './refusals';
export { sendXapi, useSendXapi } from './senders';
export { unsentEventsOf } from './unsentEvents';
export {
  build,
  buildSubSession,
  buildWith,
  getDefinition,
  getVerb,
  makeUuid,
  type Statement,
} from './xapiBuilder';
export { genericExtensionsKey } from './xapiRegistry';
export { makeXapiRequest, type VideoRecord, type XapiRequestKind } from './xapiRequest';
