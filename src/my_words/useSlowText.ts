import { useEffect, useRef, useState } from 'react';
import { useDebounce } from './useDebounce';

const TYPING_PAUSE_MS = 500;

/** The text of a search field. It is handed on when the typing pauses, and follows what comes back. */
export function useSlowText(value: string, onChange: (text: string) => void) {
  const [text, setText] = useState(value);
  const settled = useDebounce(text, TYPING_PAUSE_MS);
  const handedOn = useRef(value);
  useEffect(() => {
    // What was handed on comes back a moment later: the next letter may stand there already.
    if (value !== handedOn.current) setText(value);
    handedOn.current = value;
  }, [value]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a pause in the typing counts
  useEffect(() => {
    if (settled !== text || settled === value) return;
    handedOn.current = settled;
    onChange(settled);
  }, [settled]);
  return [text, setText] as const;
}
