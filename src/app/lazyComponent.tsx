import { type ComponentType, lazy, type ReactNode, Suspense, useState } from 'react';
import { loadCode } from '../loadCode';
import { Waiting } from './Waiting';

type LazyComponent<Props> = {
  (props: Props): ReactNode;
  /** Brings the code before the component is on show. */
  fetch(): Promise<unknown>;
};

/**
 * A component whose code loads when it is first shown. One that has come before shows at once, while React holds back
 * for 0.3 s whatever it had to wait for.
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  fallback: ReactNode = <Waiting />,
): LazyComponent<Props> {
  let arrived: ComponentType<Props> | undefined;
  async function fetch() {
    const module = await load();
    arrived = module.default;
    return module;
  }
  const start = () =>
    lazy(() =>
      loadCode(fetch).catch((error: unknown) => {
        Loaded = start(); // for whoever tries again
        throw error;
      }),
    );
  let Loaded = start();
  // biome-ignore lint/correctness/noComponentHookFactories: each is made once
  function Lazy(props: Props) {
    const [Ready] = useState(() => arrived);
    const Shown = Ready ?? Loaded;
    return (
      <Suspense fallback={fallback}>
        <Shown {...props} />
      </Suspense>
    );
  }
  return Object.assign(Lazy, { fetch });
}

/**
 * Fetches code ahead of time, one after the other: more urgent questions find a free line.
 * What goes wrong here shows when the component is on show.
 */
export async function fetchAhead(...components: Pick<LazyComponent<never>, 'fetch'>[]) {
  for (const component of components) await component.fetch().catch(() => {});
}
