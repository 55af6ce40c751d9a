import { type ReactNode, useMemo, useState } from 'react';
import { css, cx } from '../../core_styles/style';
import { FeatureFlags } from '../features';
import { getSettings, saveSetting } from '../localSettings';
import { LocaleContext, toLocaleRecord } from './LocaleContext';
import { fromLocaleString, type Locale } from './locales';

const panel = css({
  position: 'fixed',
  top: 0,
  right: 0,
  zIndex: 10000,
  padding: 5,
  opacity: 0.8,
  background: 'black',
});
const choice = css({
  padding: 8,
  border: 0,
  background: 'black',
  color: 'white',
  font: 'inherit',
  cursor: 'pointer',
});
const current = css({ background: 'white', color: 'black' });

type SelectorProps = { locale: Locale; changeLocale(locale: Locale): void };
const LocaleSelector = ({ locale, changeLocale }: SelectorProps) => (
  <div className={panel}>
    {(['en_AU', 'en_GB', 'en_US'] as const).map((each) => (
      <button
        type="button"
        key={each}
        className={cx(choice, each === locale && current)}
        onClick={() => changeLocale(each)}
      >
        {each}
      </button>
    ))}
  </div>
);

function OverrideLocale({ children }: { children: ReactNode }) {
  const ofProfile = LocaleContext.use().locale;
  const [locale, setLocale] = useState(() => {
    const { locale: stored } = getSettings();
    return typeof stored === 'string' ? fromLocaleString(stored) : ofProfile;
  });
  const changeLocale = (chosen: Locale) => {
    setLocale(chosen);
    saveSetting('locale', chosen);
  };
  const record = useMemo(() => toLocaleRecord(locale), [locale]);
  return (
    <LocaleContext.Provider value={record}>
      <LocaleSelector locale={locale} changeLocale={changeLocale} />
      {children}
    </LocaleContext.Provider>
  );
}

/** Lets a developer see the pages below as a child of another country does. */
export function LocaleOverride({ children }: { children: ReactNode }) {
  const hasFlag = FeatureFlags.use();
  return hasFlag('DeveloperTestingLocales') ? <OverrideLocale>{children}</OverrideLocale> : children;
}
