/** Exercises as the pages save them. Children play the same one on several devices. */
import { findMark, findResponses, joinStates } from '../../src/exercises/model/exerciseState';
import { isAnswered } from '../../src/exercises/model/marking';
import { parseState, writeState } from '../../src/exercises/model/stateSerialization';

function parse(text: unknown) {
  try {
    return typeof text === 'string' ? parseState(text) : undefined;
  } catch {
    return undefined; // games save nothing, and others whatever they like
  }
}

/** The newer exercise, with the answers that only the older one has. */
export function joinExercises(older: string, newer: string) {
  const [before, now] = [parse(older), parse(newer)];
  const joined = before && now && joinStates(before, now);
  return joined && joined !== now ? writeState(joined) : newer;
}

/** Tells which questions were marked without an answer. */
export function findLeftOpen(text: unknown) {
  const exercise = parse(text);
  return (questionIndex: number) =>
    exercise !== undefined &&
    findMark(exercise, questionIndex) !== undefined &&
    !isAnswered({ responses: findResponses(exercise, questionIndex) });
}
