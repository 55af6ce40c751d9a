import { type Adult, fullName, SCHOOL, type Student } from '../seeds/people';

/** What the identity host tells about a person. Every API names the user by `uuid`, some events by `sub`. */
export const claimsOf = (person: Student | Adult) => ({
  sub: person.userId,
  uuid: person.userId,
  name: fullName(person),
  given_name: person.givenName,
  family_name: person.familyName,
  org: SCHOOL.name,
  idp: 'quorvel',
  idp_account_id: person.account,
  referer: '/',
  locale: 'en-GB',
  region: 'GB',
  remote_identities: { qv: `classic-${person.account}` },
  ...(person.kind === 'student'
    ? {
        user_type: 'student',
        roles: ['student'],
        features: person.isJourney ? ['primary-ux', 'hx'] : [],
        extensions: { startingPoint: person.year, yearLevel: person.year },
      }
    : {
        // Parents and administrators use the teachers' pages.
        user_type: 'teacher',
        roles: person.roles,
        features: [],
      }),
});
