import { createRoot } from 'react-dom/client';
import { afterEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { FeatureFlags } from '../features';
import { getSettings } from '../localSettings';
import { fromAccentString, fromClassicLocaleString, LocaleContext, LocaleOverride, toLocaleRecord } from '.';

afterEach(() => localStorage.clear());

test.each([
  ['en-AU', 'en_AU', 'Australian'],
  ['en-US', 'en_US', 'American'],
  ['en-NZ', 'en_NZ', 'British'],
  ['en_AU', 'en_GB', 'British'],
  ['fr-FR', 'en_GB', 'British'],
  [undefined, 'en_GB', 'British'],
])('a profile with the locale %s reads %s and hears %s', (claim, locale, accent) => {
  expect(toLocaleRecord(fromClassicLocaleString(claim))).toMatchObject({ locale, accent });
});

test('only a text chooses the Texan accent', () => {
  expect([fromAccentString('Texan'), fromAccentString('Martian')]).toEqual(['Texan', 'British']);
});

function Reader() {
  const { localeString, accentString } = LocaleContext.use();
  return <p>{`${localeString} ${accentString}`}</p>;
}

test('a developer reads the pages as another country does, also after a reload', async () => {
  const element = document.body.appendChild(document.createElement('div'));
  const open = (isDeveloper: boolean) => {
    const root = createRoot(element);
    root.render(
      <FeatureFlags.Provider systemFlags={{ DeveloperTestingLocales: isDeveloper }}>
        <LocaleContext.Provider value={toLocaleRecord('en_NZ')}>
          <LocaleOverride>
            <Reader />
          </LocaleOverride>
        </LocaleContext.Provider>
      </FeatureFlags.Provider>,
    );
    return root;
  };
  const first = open(true);
  await expect.element(page.getByText('en_NZ British')).toBeVisible();
  await page.getByRole('button', { name: 'en_US' }).click();
  await expect.element(page.getByText('en_US American')).toBeVisible();
  expect(getSettings()).toEqual({ locale: 'en_US' });
  first.unmount();

  const second = open(true);
  await expect.element(page.getByText('en_US American')).toBeVisible();
  second.unmount();
  open(false);
  await expect.element(page.getByText('en_NZ British')).toBeVisible();
});
