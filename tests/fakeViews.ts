import { readFileSync, writeFileSync } from 'node:fs';

declare global {
  interface Window {
    // biome-ignore lint/suspicious/noExplicitAny: every view has props of its own
    views?: Record<string, { props: any; dispatch: Record<string, (payload?: unknown) => void> }>;
  }
}

/** Stands in for an engine view: the test calls the page's callbacks as `window.views.fc.dispatch`. */
const fakeView = (view: string, isReady: string) => `
  export default ({ props, dispatch }) => {
    const shown = { props, dispatch };
    window.views = { ...window.views, ${view}: shown };
    setTimeout(() => dispatch.${isReady}({ backgroundColor: 'white' }));
    return {
      render(newer) { shown.props = newer; },
      cleanup() { delete window.views.${view}; },
    };
  }`;

/** By code: the folder, and the callback that says that the view is there. */
const views = {
  avatar: ['characters/avatar_view', 'onAvatarContainerReady'],
  chestOpen: ['chest_open', 'onRewardReady'],
  fc: ['games/flash_card', 'onActivityReady'],
  jas: ['journey/activity_select', 'onJourneyReady'],
  jms: ['journey/mission_select', 'onJourneyReady'],
  results: ['results_paper', 'onResultReady'],
  tk: ['arcade/turtle_knock', 'onArcadeReady'],
};

/** Puts fake views in the place of the built ones, so that whole activities take no time. */
export function replaceViews(clientFolder: string) {
  const manifest = JSON.parse(readFileSync(`${clientFolder}/.vite/manifest.json`, 'utf8'));
  for (const [view, [folder, isReady = '']] of Object.entries(views)) {
    const { file } = manifest[`src/tarnwick/${folder}/index.ts`];
    writeFileSync(`${clientFolder}/${file}`, fakeView(view, isReady));
  }
}
