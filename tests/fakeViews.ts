import { readFileSync } from 'node:fs';
import type { Page } from 'playwright';
import { buildClient } from './buildClient';

/** Stands in for an engine view: the test calls the page's callbacks as `window.views.fc.dispatch`. */
const fakeView = (view: string, isReady: string) => `
  export default ({ props, dispatch }) => {
    const shown = { props, dispatch };
    window.views = { ...window.views, ${view}: shown };
    setTimeout(dispatch.${isReady});
    return {
      render(newer) { shown.props = newer; },
      cleanup() { delete window.views.${view}; },
    };
  }`;

declare global {
  interface Window {
    // biome-ignore lint/suspicious/noExplicitAny: every view has props of its own
    views?: Record<string, { props: any; dispatch: Record<string, (payload?: unknown) => void> }>;
  }
}

/** Puts a fake view in the place of the built one; `isReady` is the callback that it calls at once. */
export async function replaceView(page: Page, view: string, folder: string, isReady: string) {
  const manifest = JSON.parse(readFileSync(`${await buildClient()}/.vite/manifest.json`, 'utf8'));
  const { file } = manifest[`src/tarnwick/${folder}/index.ts`];
  await page.route(`**/${file}`, (route) =>
    route.fulfill({ contentType: 'text/javascript', body: fakeView(view, isReady) }),
  );
}
