import { createContextModule } from '../contextModule';
import { type Accent, type Locale, localeToAccent } from './locales';

export type LocaleRecord = { locale: Locale; accent: Accent; localeString: string; accentString: string };

export const toLocaleRecord = (locale: Locale): LocaleRecord => {
  const accent = localeToAccent(locale);
  return { locale, accent, localeString: locale, accentString: accent };
};

export const LocaleContext = createContextModule(toLocaleRecord('en_GB'));
