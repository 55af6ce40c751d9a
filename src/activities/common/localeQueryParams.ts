/** Locales and accents: texts of the page's address, values of the service, and the numbers of accent pickers. */
import { type Accent, fromAccentString, fromLocaleString, type Locale } from '../../app/locale';

export const localeStringToQueryParam = fromLocaleString;
export const localeQueryParamToString = (locale: Locale): string => locale;
export const accentStringToQueryParam = fromAccentString;
export const accentQueryParamToString = (accent: Accent): string => accent;

export const allLocales: Locale[] = ['en_US', 'en_GB', 'en_AU'];

/** The accent that goes with a locale; Australian where the locale is none of ours. */
export function localeToAccent(locale: string): Accent {
  if (locale === 'en_US') return 'American';
  return locale !== 'en_AU' && fromLocaleString(locale) === locale ? 'British' : 'Australian';
}
export const localesToAccents = (locales: string[]) => locales.map(localeToAccent);

/** An accent's number is its place in this list. */
const accents: Accent[] = ['Australian', 'British', 'American', 'Texan'];
export type AccentVariant = 0 | 1 | 2 | 3;
export const allAccents: AccentVariant[] = [0, 1, 2, 3];

export const accentToVariant = (accent: string) =>
  accents.indexOf(accentStringToQueryParam(accent)) as AccentVariant;
export const accentStringToVariant = accentToVariant;
export const accentVariantToQueryParam = (variant: AccentVariant) => accents[variant] as Accent;
export const accentVariantToString = (variant: AccentVariant): string => accentVariantToQueryParam(variant);

const abbreviations: Record<string, Accent> = { au: 'Australian', texan: 'Texan', us: 'American' };
export const accentAbbrevToFullStr = (name: string): string =>
  Object.hasOwn(abbreviations, name) ? (abbreviations[name] as Accent) : 'British';
