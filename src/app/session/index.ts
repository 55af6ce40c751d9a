export * as KeyValueContext from './KeyValueContext';
export { landingPath, openIdUserManager } from './openIdUserManager';
export { StudentSession } from './StudentSession';
export { signOut } from './signOut';
export { openClassic, openHexlark } from './storeListings';
export { StudentCallbacks } from './studentCallbacks';
export { UserContext, type UserRecord } from './userContext';
