import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';
import { NotBuilt } from './NotBuilt';
import type { PageProps } from './pageProps';
import { Waiting } from './Waiting';

type PageModule = { default: ComponentType<never> };

/**
 * The page `Library` is the default export of `LibraryPage.tsx`, in any folder of sx/, my_words/, exercises/ or
 * app/journey/, with the props that `PageProps` gives it. A page without a file is not built yet, and says so.
 */
const files = import.meta.glob<PageModule>('/src/{sx,my_words,exercises,app/journey}/**/*Page.tsx');

const TRIES = 2; // what the page itself tries before it shows its error page

/** A component whose code loads when it is first shown. */
export function lazyComponent<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  fallback: ReactNode,
) {
  let failures = 0;
  const start = () =>
    lazy(() =>
      load().catch((error: unknown) => {
        failures += 1;
        // Still missing when the student tries again: a new release has other files, which a new page knows.
        if (failures > TRIES) window.location.reload();
        Loaded = start();
        throw error;
      }),
    );
  let Loaded = start();
  return (props: Props) => (
    <Suspense fallback={fallback}>
      <Loaded {...props} />
    </Suspense>
  );
}

export function lazyPage<Name extends keyof PageProps>(name: Name): (props: PageProps[Name]) => ReactNode {
  const path = Object.keys(files).find((file) => file.endsWith(`/${name}Page.tsx`));
  const load = path && files[path];
  if (!load) return NotBuilt;
  return lazyComponent(load as () => Promise<{ default: ComponentType<PageProps[Name]> }>, <Waiting />);
}
