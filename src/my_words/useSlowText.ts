import { useEffect, useState } from 'react';
import { useDebounce } from './useDebounce';

const TYPING_PAUSE_MS = 500;

/** The text of a search field. It is handed on when the typing pauses, and follows what comes back. */
export function useSlowText(value: string, onChange: (text: string) => void) {
  const [text, setText] = useState(value);
  const settled = useDebounce(text, TYPING_PAUSE_MS);
  useEffect(() => setText(value), [value]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a pause in the typing counts
  useEffect(() => {
    if (settled === text && settled !== value) onChange(settled);
  }, [settled]);
  return [text, setText] as const;
}
