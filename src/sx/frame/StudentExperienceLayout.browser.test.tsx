import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { FeatureFlags } from '../../app/features';
import { Background, Layout } from '../app/page';
import StudentExperienceLayout from './StudentExperienceLayout';

let root: Root;
beforeEach(() => {
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
afterEach(() => root.unmount());

const show = (layout: Layout) =>
  flushSync(() =>
    root.render(
      <FeatureFlags.Provider systemFlags={{ DeveloperTestingLayouts: true }}>
        <StudentExperienceLayout
          {...{ layout, background: Background.NoBackground, page: { name: 'NoMatch' } }}
          redirect={() => {}}
          isPageBlacklisted={() => false}
        >
          A page
        </StudentExperienceLayout>
      </FeatureFlags.Provider>,
    ),
  );
const colourOf = (name: string) =>
  getComputedStyle(page.getByRole('button', { name, exact: true }).element()).color;
const isChosen = (name: string) => colourOf(name) === 'rgb(0, 0, 0)';

test('a layout that a developer chose ends with the next page of another layout', async () => {
  show(Layout.AuthWithMenu);
  await page.getByRole('button', { name: 'DarkBackground' }).click();
  show(Layout.AuthWithMenu);
  expect(isChosen('DarkBackground')).toBe(true);
  show(Layout.AuthWithTitleBar);
  expect(isChosen('AuthWithTitleBar')).toBe(true);
  show(Layout.AuthWithMenu);
  expect(isChosen('AuthWithMenu')).toBe(true);
});
