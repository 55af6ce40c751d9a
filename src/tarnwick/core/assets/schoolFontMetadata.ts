/**
 * The handwriting that each school system teaches. `yOffset` says how far a character must move for the word to look
 * centred on its line: in pixels at font size 100, downwards.
 */
export type SchoolFont = { url: string; yOffset: Readonly<Record<string, number>> };

const CAPITALS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';
const DIGITS = '0123456789';
const ALL = `abcdefghijklmnopqrstuvwxyz${CAPITALS}${DIGITS}'-_`;

/** Each offset with the characters that have it; all others have 0. */
function offsets(rows: readonly (readonly [offset: number, characters: string])[]) {
  const offsetOf = (character: string) => rows.find(([, characters]) => characters.includes(character))?.[0];
  return Object.fromEntries([...ALL].map((character) => [character, offsetOf(character) ?? 0]));
}

const abeezee = (apostrophe: number) =>
  offsets([
    [-10, 'gy'],
    [-8, 'pq'],
    [5, `k${DIGITS}`],
    [6, `t${CAPITALS}`],
    [7, 'bd-'],
    [8, 'i'],
    [10, 'fhl'],
    [apostrophe, "'"],
  ]);

const manuscript = [
  [-13, 'gjpqy'],
  [5, 't'],
  [7, '-'],
  [12, CAPITALS],
  [13, 'bdfhkl'],
  [30, "'"],
] as const;
const beginner = offsets(manuscript);
const beginnerWithTallDigits = offsets([...manuscript, [10, DIGITS]]);

export const SCHOOL_FONT_DICTIONARY: Readonly<Record<string, SchoolFont>> = {
  aus_default: { url: 'ABeeZeeRegular.woff2', yOffset: abeezee(20) },
  aus_nsw: { url: 'NSWManuscriptGTMedium.woff', yOffset: beginnerWithTallDigits },
  aus_qld: { url: 'QLDBeginnerYr1-3GTMedium.woff', yOffset: beginner },
  aus_sa: { url: 'SABeginnerGTMedium.woff', yOffset: beginnerWithTallDigits },
  aus_tas: { url: 'TASBeginnerGTMedium.woff', yOffset: beginner },
  aus_vic: {
    url: 'VICInfantCursiveGTMedium.woff',
    yOffset: offsets([
      [-13, 'gjpqyz'],
      [-5, 'f'],
      [5, 't'],
      [7, '-'],
      [12, CAPITALS],
      [13, 'bdhkl'],
      [30, "'"],
    ]),
  },
  nz_default: { url: 'NZBasicScriptGTMedium.woff', yOffset: beginner },
  uk_default: { url: 'ABeeZeeRegular.woff2', yOffset: abeezee(30) },
  usa_default: {
    url: 'kgneatlyprinted.woff',
    yOffset: offsets([
      [-10, 'gy'],
      [-5, 'pq'],
      [5, 'kt-'],
      [7, `f${CAPITALS}${DIGITS}`],
      [10, "l'"],
    ]),
  },
};
