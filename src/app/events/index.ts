export { sendXapi, sendXapiAction, useSendXapi } from './senders';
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
