import { type MouseEvent, useRef } from 'react';
import { flushSync } from 'react-dom';
import { ignoreSamePress, noteSubmit } from '../../app/presses';

/** "Submit" goes with the mark, and "Next" gets its focus; the Enter that has submitted does not press that, too. */
export function useSubmit(mark: () => void) {
  const next = useRef<HTMLButtonElement>(null);
  return {
    submit(event: MouseEvent) {
      noteSubmit(event);
      flushSync(mark);
      if (document.activeElement === document.body) next.current?.focus({ preventScroll: true });
    },
    /** For the button itself. */
    next: { ref: next, onKeyDown: ignoreSamePress },
  };
}
