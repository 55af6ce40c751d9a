import type { Context } from '../context';
import { logWarning } from '../logger';
import { type Art, openArt } from './artCache';
import {
  type AssetDescriptor,
  NON_CRITICAL_FILE_PLACEHOLDER,
  TYPE_SFX,
  TYPE_VOCAL,
} from './assetDescriptors';
import { FileError } from './files';
import { type Loaded, loadAsset } from './loadAsset';

type Singletons = Pick<Components, 'assets' | 'loader'>;

/**
 * Loads batches of assets into the `assets` singleton. Each loader system has one of its own. What is optional, the
 * view does without when it is missing.
 */
export function createLoader({ tarnwick }: Context, { isOptional = false } = {}) {
  let art: Art | undefined;
  let run = new AbortController();
  let pending = 0;
  let isComplete = false;
  let asked = 0;
  /** Which request each entry came from. */
  const sources = new Map<string, number>();

  /** Of two entries with one name that of the later request stays, whichever file comes first. */
  function store(loaded: Loaded, request: number, { assets }: Singletons) {
    for (const [table, entries] of Object.entries(loaded))
      for (const [name, entry] of Object.entries(entries)) {
        const source = `${table} ${name}`;
        if ((sources.get(source) ?? 0) > request) continue;
        sources.set(source, request);
        Object.assign(assets.state[table as keyof Loaded], { [name]: entry });
      }
  }

  /** A view does not start without a critical file; what cannot be heard is silence. */
  function noteFailure({ name, url, metadata }: AssetDescriptor, error: unknown, singletons: Singletons) {
    const { type, isCriticalFile } = metadata;
    const { assets, loader } = singletons;
    if (isCriticalFile && !isOptional)
      loader.state.criticalFilesThatFailedToLoad.push(error instanceof FileError ? error.url : url);
    if (type === TYPE_SFX) assets.state.sfx[name] = NON_CRITICAL_FILE_PLACEHOLDER;
    else if (type === TYPE_VOCAL) assets.state.vocal[name] = NON_CRITICAL_FILE_PLACEHOLDER;
    else if (!isCriticalFile) logWarning('Unexpected nonCriticalFile type', type);
  }

  async function load(item: AssetDescriptor, singletons: Singletons) {
    const { signal } = run;
    const request = ++asked;
    const ends = (end: () => void) => {
      if (signal.aborted) return;
      end();
      pending -= 1;
      if (pending === 0) isComplete = true;
    };
    art ??= openArt(tarnwick.meta.name);
    await loadAsset(item, art, signal).then(
      (loaded) => ends(() => store(loaded, request, singletons)),
      (error) => ends(() => noteFailure(item, error, singletons)),
    );
  }

  /** Drops what is still loading. */
  function reset() {
    run.abort();
    run = new AbortController();
    pending = 0;
    isComplete = false;
  }

  return {
    load(items: readonly AssetDescriptor[], singletons: Singletons) {
      pending += items.length;
      for (const item of items) load(item, singletons);
    },
    /** True once after each batch. Flags so change only within a frame, in the order of the systems. */
    takeCompletion() {
      const wasComplete = isComplete;
      isComplete = false;
      return wasComplete;
    },
    reset,
    destroy() {
      reset();
      art?.close();
      art = undefined;
    },
  };
}
