import type { HostCallbacks, ViewEntry, ViewHandle } from './core/context';

/** Where each view stands, by its code. */
const folders = {
  avatar: 'characters/avatar_view',
  awm: 'arcade/word_morph',
  bs: 'arcade/block_stack',
  chestOpen: 'chest_open',
  cp: 'games/code_phrase',
  fc: 'games/flash_card',
  fcu: 'games/look_say_cover_write',
  fw: 'games/floating_words',
  fwa: 'games/floating_words_alphabetical',
  fwm: 'games/feed_word_monster',
  jas: 'journey/activity_select',
  jig: 'games/jigsaw',
  jms: 'journey/mission_select',
  mc: 'games/monster_chef',
  mem: 'games/memory_game',
  penpen: 'arcade/penpen',
  results: 'results_paper',
  sb: 'arcade/sheep_bounce',
  sd: 'games/spelling_diagnostic',
  sj: 'games/sentence_jumble',
  smc: 'games/vaveriza_multiple_choice',
  snap: 'games/snap',
  ss: 'games/word_in_sentence',
  st: 'games/sound_train',
  stw: 'games/spelling_rocket',
  sw: 'games/static_words',
  tk: 'arcade/turtle_knock',
  wam: 'games/whack_a_munk',
  wb: 'games/word_builder',
  wbCard: 'games/letter_position_cards',
  wbWaterfall: 'games/word_builder_waterfall',
  wordTemple: 'word_temple',
  ws: 'games/word_sort',
};
export type ViewCode = keyof typeof folders;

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

const moduleOf = (view: string) => {
  const folder = (folders as Record<string, string | undefined>)[view];
  return { folder, load: modules[`./${folder}/index.ts`] };
};

/** Whether a view has been built yet. */
export const hasView = (view: string) => moduleOf(view).load !== undefined;

/** Fetches a view's bundle, if it has one, ahead of time. What goes wrong here shows when the view is loaded. */
export const fetchTarnwickView = (view: string) =>
  void moduleOf(view)
    .load?.()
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
  const { folder, load } = moduleOf(view);
  if (!folder) {
    console.warn('Switch not found', view);
    return;
  }
  if (!load) throw Object.assign(new Error(`The view "${view}" is not built yet`), { name: VIEW_NOT_BUILT });
  const { default: start } = await load();
  if (signal?.aborted) return;
  const { render, cleanup }: Partial<ViewHandle> = start({ ...launch, dispatch: onDispatch }) ?? {};
  return { render: render ?? doNothing('render'), cleanup: cleanup ?? doNothing('cleanup') };
}
