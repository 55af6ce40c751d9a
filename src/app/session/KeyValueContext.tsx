import { createContext, type ReactNode, useCallback, useContext, useState } from 'react';

const Getter = createContext<(key: string) => string | undefined>(() => undefined);
const Setter = createContext<(key: string, value: string) => void>(() => {});

/** Texts that pages leave for each other, for as long as the page router lives. */
export function Provider({ children }: { children: ReactNode }) {
  const [values, setValues] = useState<ReadonlyMap<string, string>>(new Map());
  const set = useCallback(
    (key: string, value: string) => setValues((before) => new Map(before).set(key, value)),
    [],
  );
  const get = useCallback((key: string) => values.get(key), [values]);
  return (
    <Setter value={set}>
      <Getter value={get}>{children}</Getter>
    </Setter>
  );
}

export const useSetter = () => useContext(Setter);
export const useGetter = (key: string) => useContext(Getter)(key);
