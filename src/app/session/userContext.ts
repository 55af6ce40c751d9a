import { createContextModule } from '../contextModule';

/** The signed-in user, as pages read them. */
export type UserRecord = {
  name: string;
  /** The service's id of the user. */
  userId: string;
  accountName: string;
  givenName: string;
  familyName: string;
  classicLinkPath?: string;
  startingPoint?: string;
  yearLevel?: string;
  idp?: string;
  referer?: string;
  classicUserId?: string;
};

export const UserContext = createContextModule<UserRecord>({
  name: '',
  userId: '',
  accountName: '',
  givenName: '',
  familyName: '',
});
