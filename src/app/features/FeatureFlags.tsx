import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { type Flag, type FlagSources, hasFlagInState, hasNamedFlagInState } from './flags';

const Context = createContext<FlagSources>({});

type Props = FlagSources & { children: ReactNode };

export function Provider({ features, userRoles, classicFlags, systemFlags, children }: Props) {
  const sources = useMemo(
    () => ({ features, userRoles, classicFlags, systemFlags }),
    [features, userRoles, classicFlags, systemFlags],
  );
  return <Context value={sources}>{children}</Context>;
}

/** `hasFlag('StudentHasArcade')` */
function useFlags(): (flag: Flag) => boolean {
  const sources = useContext(Context);
  return useMemo(() => hasFlagInState(sources), [sources]);
}

/** For names that come from elsewhere: a flag's, or that of a feature of the service. */
export function unsafeUse(): (name: string) => boolean {
  // biome-ignore lint/correctness/useHookAtTopLevel: a hook whose name the pages know
  return hasNamedFlagInState(useContext(Context));
}

export { useFlags as use };
