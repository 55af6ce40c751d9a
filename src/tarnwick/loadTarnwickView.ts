import type { games } from '../activityKinds';
import { loadCode } from '../loadCode';
import type { HostCallbacks, ViewEntry, ViewHandle } from './core/context';

type Game = keyof typeof games;

/** Where views stand, by their codes. The games that missions hold stand in the catalogue of activities, and only there. */
const folders = {
  avatar: 'characters/avatar_view',
  awm: 'arcade/word_morph',
  bs: 'arcade/block_stack',
  chestOpen: 'chest_open',
  fcu: 'games/look_say_cover_write',
  fwa: 'games/floating_words_alphabetical',
  jas: 'journey/activity_select',
  jig: 'games/jigsaw',
  jms: 'journey/mission_select',
  penpen: 'arcade/penpen',
  results: 'results_paper',
  sb: 'arcade/sheep_bounce',
  sj: 'games/sentence_jumble',
  snap: 'games/snap',
  tk: 'arcade/turtle_knock',
  wbCard: 'games/letter_position_cards',
  wbWaterfall: 'games/word_builder_waterfall',
  wordTemple: 'word_temple',
  ws: 'games/word_sort',
} satisfies Record<string, string> & { [Code in Game]?: never };
export type ViewCode = keyof typeof folders | Game;

/** Each view is a bundle of its own. A folder without a module is a view that is not built yet. */
const modules = import.meta.glob<{ default: ViewEntry }>([
  './games/*/index.ts',
  './journey/*/index.ts',
  './arcade/*/index.ts',
  './characters/avatar_view/index.ts',
  './results_paper/index.ts',
  './chest_open/index.ts',
  './word_temple/index.ts',
  '!./*/common/index.ts',
]);

const moduleIn = (folder: string) => modules[`./${folder}/index.ts`];

/** The catalogue comes with the pages that play: whoever waits for the first page needs none of it. */
async function folderOf(view: string) {
  if (Object.hasOwn(folders, view)) return folders[view as keyof typeof folders];
  const { games } = await import('../activityKinds');
  return Object.hasOwn(games, view) ? `games/${games[view as Game].folder}` : undefined;
}

/** Whether a view has been built yet. */
export const hasView = (view: keyof typeof folders) => moduleIn(folders[view]) !== undefined;

/** Fetches what all views share, and most of their code is, ahead of time. */
export const fetchEngine = () => void import('./core/corePackage').catch(() => {});

/** Fetches a view's bundle, if it has one, ahead of time. What goes wrong here shows when the view is loaded. */
export const fetchTarnwickView = (view: string) =>
  void folderOf(view)
    .then((folder = '') => moduleIn(folder)?.())
    .catch(() => {});

export type LaunchRequest = {
  view: string;
  name: string;
  width: number | string;
  height: number | string;
  props: unknown;
  onDispatch: HostCallbacks;
};

/** The name of the error that tells of a view without a module. */
export const VIEW_NOT_BUILT = 'ViewNotBuilt';

const doNothing = (name: string) => () =>
  console.log(`Please export a ${name} function from the tarnwick view`);

/**
 * Fetches a view's bundle and starts the view. Gives nothing for an unknown code, and when the page has gone by the
 * time the bundle is there.
 */
export async function loadTarnwickView(
  { view, onDispatch, ...launch }: LaunchRequest,
  signal?: AbortSignal,
): Promise<ViewHandle | undefined> {
  const folder = await loadCode(() => folderOf(view));
  if (!folder) {
    console.warn('Switch not found', view);
    return;
  }
  const load = moduleIn(folder);
  if (!load) throw Object.assign(new Error(`The view "${view}" is not built yet`), { name: VIEW_NOT_BUILT });
  const { default: start } = await loadCode(load);
  if (signal?.aborted) return;
  const { render, cleanup }: Partial<ViewHandle> = start({ ...launch, dispatch: onDispatch }) ?? {};
  return { render: render ?? doNothing('render'), cleanup: cleanup ?? doNothing('cleanup') };
}
