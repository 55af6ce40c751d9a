import { type ReactNode, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { FeaturesProvider } from '../features';
import { fromClassicLocaleString, LocaleContext, toLocaleRecord } from '../locale';
import { getFlagOverrides } from '../localSettings';
import type { State } from '../store';
import type { Profile } from '../user';
import { UserContext, type UserRecord } from './userContext';
import { WithOauth } from './WithOauth';

const toUserRecord = (profile: Profile): UserRecord => ({
  name: profile.name ?? '',
  userId: profile.uuid ?? profile.sub,
  accountName: profile.org ?? '',
  givenName: profile.given_name ?? '',
  familyName: profile.family_name ?? '',
  classicLinkPath: profile.referer,
  startingPoint: profile.extensions?.startingPoint,
  yearLevel: profile.extensions?.yearLevel,
  idp: profile.idp,
  referer: profile.referer,
  classicUserId: profile.remote_identities?.qv,
});

function ProfileContexts({ profile, children }: { profile: Profile; children: ReactNode }) {
  const user = useMemo(() => toUserRecord(profile), [profile]);
  const locale = useMemo(() => toLocaleRecord(fromClassicLocaleString(profile.locale)), [profile]);
  const [overrides] = useState(getFlagOverrides);
  return (
    <FeaturesProvider
      userId={user.userId}
      classicFlags={profile.features}
      systemFlags={overrides}
      userRoles={profile.roles}
      idp={profile.idp}
      idpAccountId={profile.idp_account_id === undefined ? undefined : String(profile.idp_account_id)}
      yearLevel={user.yearLevel}
      loadingComponent={null}
    >
      <UserContext.Provider value={user}>
        <LocaleContext.Provider value={locale}>{children}</LocaleContext.Provider>
      </UserContext.Provider>
    </FeaturesProvider>
  );
}

/** Around every page of a student or teacher: shows it once there is a user whose features are known. */
export function StudentSession({ children }: { children: ReactNode }) {
  const profile = useSelector(({ openId }: State) => openId.user?.profile);
  return (
    <WithOauth>
      {profile && (
        <ProfileContexts key={profile.sub} profile={profile}>
          {children}
        </ProfileContexts>
      )}
    </WithOauth>
  );
}
