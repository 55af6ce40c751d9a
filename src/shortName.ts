/** "Ann S": what the leaderboard calls a student, and their certificate, which is made for this name alone. */
export const shortName = ({ givenName, familyName }: { givenName: string; familyName: string }) =>
  `${givenName.trim()} ${[...familyName.trim()][0]?.toUpperCase() ?? ''}`.trim();
