import { useCallback, useRef, useState } from 'react';
import { type ActivityAction, type ActivityState, initialState, reducer } from './activityReducer';

/** Runs each action once and at once: one may navigate, and players send events from what it leaves. */
export function useActivityState() {
  const [state, setState] = useState(initialState);
  const newest = useRef<ActivityState>(initialState);
  const dispatch = useCallback((action: ActivityAction) => {
    newest.current = reducer(newest.current, action);
    setState(newest.current);
  }, []);
  return { state, dispatch };
}
