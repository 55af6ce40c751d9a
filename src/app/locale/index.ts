export { LocaleContext, toLocaleRecord } from './LocaleContext';
export { LocaleOverride } from './LocaleOverride';
export {
  type Accent,
  fromAccentString,
  fromClassicLocaleString,
  fromLocaleString,
  type Locale,
  localeToAccent,
} from './locales';
