import { type ComponentType, lazy, type ReactNode, Suspense, useState } from 'react';
import { NotBuilt } from '../sx/app/NotBuilt';
import type { PageProps } from '../sx/app/pageProps';
import { Waiting } from './Waiting';

type PageModule = { default: ComponentType<never> };

/**
 * The page `Library` is the default export of `LibraryPage.tsx`, in any folder of sx/, my_words/, exercises/ or
 * app/journey/, with the props that `PageProps` gives it. A page without a file is not built yet, and says so.
 */
const files = import.meta.glob<PageModule>('/src/{sx,my_words,exercises,app/journey}/**/*Page.tsx');

const TRIES = 2; // what the page itself tries before it shows its error page

type Load<Component> = () => Promise<{ default: Component }>;

/** Components that have come. React shows them at once, but holds back for 0.3 s whatever it had to wait for. */
const arrived = new WeakMap<Load<unknown>, unknown>();

async function bring<Component>(load: Load<Component>) {
  const module = await load();
  arrived.set(load, module.default);
  return module;
}

/**
 * Fetches code ahead of time, one after the other: more urgent questions find a free line.
 * What goes wrong here shows when the component is on show.
 */
export async function fetchAhead(...loads: Load<unknown>[]) {
  for (const load of loads) await bring(load).catch(() => {});
}

/** A component whose code loads when it is first shown. */
export function lazyComponent<Props extends object>(load: Load<ComponentType<Props>>, fallback: ReactNode) {
  let failures = 0;
  const start = () =>
    lazy(() =>
      bring(load).catch((error: unknown) => {
        failures += 1;
        // Still missing when the student tries again: a new release has other files, which a new page knows.
        if (failures > TRIES) window.location.reload();
        Loaded = start();
        throw error;
      }),
    );
  let Loaded = start();
  // biome-ignore lint/correctness/noComponentHookFactories: each is made once
  return function Lazy(props: Props) {
    const [Ready] = useState(() => arrived.get(load) as ComponentType<Props> | undefined);
    const Shown = Ready ?? Loaded;
    return (
      <Suspense fallback={fallback}>
        <Shown {...props} />
      </Suspense>
    );
  };
}

function loaderOf(name: keyof PageProps) {
  const path = Object.keys(files).find((file) => file.endsWith(`/${name}Page.tsx`));
  return path ? files[path] : undefined;
}

/** Fetches the code of pages ahead of time. */
export const fetchPages = (...names: (keyof PageProps)[]) =>
  fetchAhead(...names.map(loaderOf).filter((load) => load !== undefined));

export function lazyPage<Name extends keyof PageProps>(name: Name): (props: PageProps[Name]) => ReactNode {
  const load = loaderOf(name);
  if (!load) return NotBuilt;
  return lazyComponent(load as () => Promise<{ default: ComponentType<PageProps[Name]> }>, <Waiting />);
}
