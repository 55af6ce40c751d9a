import { type MouseEvent, useEffect, useState } from 'react';
import { noteSubmit } from '../../app/presses';
import { ExerciseEventsContext } from './exerciseEvents';
import { isAnswered, type Step } from './marking';

/** Marks what is left, after a second press if a question is still open: it would be wrong for good. */
export function useSubmitAll(steps: Step[], onMarkActivity: () => void) {
  const [hasAsked, setAsked] = useState(false);
  const open = steps.filter((step) => !step.mark && !isAnswered(step)).length;
  const isAsking = hasAsked && open > 0;
  const { lookElsewhere } = ExerciseEventsContext.use();
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the way out comes into view, and with the warning
  useEffect(() => {
    if (open > 0) lookElsewhere?.();
  }, [hasAsked]);
  return {
    label: isAsking ? 'Submit anyway' : 'Submit',
    warning: isAsking && `${open} ${open === 1 ? 'question has' : 'questions have'} no answer yet.`,
    submit(event: MouseEvent) {
      noteSubmit(event);
      if (open > 0 && !hasAsked) setAsked(true);
      else onMarkActivity();
    },
  };
}
