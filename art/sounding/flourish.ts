import { bell, kalimba, marimba } from './instruments';
import { type Entry, together } from './samples';
import { step } from './scale';

/** Notes that climb to a reward: more of them, and bells, for the better ones. */
export function flourish(steps: readonly number[], { gap = 0.11, bells = false } = {}) {
  const notes = steps.flatMap((note, i): Entry[] => {
    const isLast = i === steps.length - 1;
    return [
      [i * gap, marimba(step(note), 0.6), 0.7],
      [i * gap, kalimba(step(note), isLast ? 1 : 0.5), 0.6],
      ...(isLast ? ([[i * gap, marimba(step(note - 3), 0.7), 0.5]] satisfies Entry[]) : []),
      ...(bells
        ? ([[i * gap + 0.02, bell(step(note + 5), isLast ? 1.2 : 0.6), 0.22]] satisfies Entry[])
        : []),
    ];
  });
  return together(notes);
}
