/** What the identity host says about a user. */
export type Profile = {
  sub: string;
  name?: string;
  given_name?: string;
  family_name?: string;
  org?: string;
  roles?: string[];
  uuid?: string;
  idp?: string;
  idp_account_id?: string | number;
  features?: string[];
  referer?: string;
  extensions?: { startingPoint?: string; yearLevel?: string };
  locale?: string;
  remote_identities?: { qv?: string };
  user_type?: string;
};

/** The signed-in user with the tokens that the service asks for. */
export type User = {
  id_token: string;
  access_token: string;
  token_type: string;
  /** Seconds since 1970. */
  expires_at: number;
  session_state?: string;
  profile: Profile;
};

export const secondsNow = () => Date.now() / 1000;
export const hasExpired = ({ expires_at }: User) => expires_at <= secondsNow();
