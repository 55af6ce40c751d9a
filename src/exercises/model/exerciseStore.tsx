import { createContext, type ReactNode, useCallback, useContext, useMemo, useRef, useState } from 'react';
import { type ExerciseAction, type ExerciseState, initialState, reducer } from './exerciseState';

type ExerciseStore = {
  state: ExerciseState;
  /** The newest state, also while the page has yet to draw it. */
  getState(): ExerciseState;
  /** Runs an action once and at once: what it leaves is told to the service. */
  dispatch(action: ExerciseAction): ExerciseState;
};

const Context = createContext<ExerciseStore>({
  state: initialState,
  getState: () => initialState,
  dispatch: () => initialState,
});
export const useExerciseStore = () => useContext(Context);

/** Holds the answers of one exercise, from the state with which it opens. */
export function ExerciseStoreProvider({
  opensWith,
  children,
}: {
  opensWith: ExerciseState;
  children: ReactNode;
}) {
  const [state, setState] = useState(opensWith);
  const newest = useRef(state);
  const getState = useCallback(() => newest.current, []);
  const dispatch = useCallback((action: ExerciseAction) => {
    newest.current = reducer(newest.current, action);
    setState(newest.current);
    return newest.current;
  }, []);
  const store = useMemo(() => ({ state, getState, dispatch }), [state, getState, dispatch]);
  return <Context value={store}>{children}</Context>;
}
