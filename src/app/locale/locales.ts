const locales = [
  'en_AU',
  'en_BZ',
  'en_CA',
  'en_CB',
  'en_GB',
  'en_IE',
  'en_IN',
  'en_JM',
  'en_NZ',
  'en_PH',
  'en_TT',
  'en_US',
  'en_ZA',
  'en_ZW',
] as const;
const accents = ['British', 'American', 'Australian', 'Texan'] as const;

/** A locale is its own text, the same as the service's. */
export type Locale = (typeof locales)[number];
/** The accent chooses the recorded words. */
export type Accent = (typeof accents)[number];

export const fromLocaleString = (text: string): Locale => locales.find((each) => each === text) ?? 'en_GB';
export const fromAccentString = (text: string): Accent => accents.find((each) => each === text) ?? 'British';

/** The identity host writes "en-AU". */
export const fromClassicLocaleString = (text = ''): Locale =>
  locales.find((each) => each.replace('_', '-') === text) ?? 'en_GB';

export function localeToAccent(locale: Locale): Accent {
  if (locale === 'en_US') return 'American';
  return locale === 'en_AU' ? 'Australian' : 'British';
}
