/** How well students spell, measured against the learning sequence. */
import { curriculum } from '../../seeds/curriculum';
import { wordsOfList } from '../words';

const isPlain = (name: string) => /^\p{L}+$/u.test(name); // an apostrophe would test the keyboard

/** A rung for each mission that brings words of its own, with the mission's place in the sequence; the easiest first. */
function buildLadder() {
  const seen = new Set<string>();
  return curriculum.flatMap(({ activities }, place) => {
    const names = activities.flatMap(({ list }) => wordsOfList(list)).map(({ name }) => name);
    const ownNames = [...new Set(names)].filter((name) => isPlain(name) && !seen.has(name));
    for (const name of ownNames) seen.add(name);
    return ownNames.length > 0 ? [{ place, names: ownNames }] : [];
  });
}
const ladder = buildLadder();
const rungOf = new Map(ladder.flatMap(({ names }, rung) => names.map((name) => [name, rung])));

/** Where the student begins who stands on this rung; on the last one stands who can spell everything. */
export const placeOfRung = (rung: number) => ladder[rung]?.place ?? curriculum.length;
export const rungOfPlace = (place: number) => ladder.filter((rung) => rung.place < place).length;

export type SpeltWord = { name: string; isRight: boolean };

/**
 * The rungs on which a student may stand: those from which the answers surprise least. A surprise is a wrong word from
 * below the rung, or a right one from there on. So one slip never decides.
 */
export function likelyRungs(spelt: readonly SpeltWord[]) {
  const answers = spelt.map(({ name, isRight }) => ({ isRight, at: rungOf.get(name) ?? 0 }));
  const surprises = Array.from(
    { length: ladder.length + 1 },
    (_, rung) => answers.filter(({ isRight, at }) => isRight !== at < rung).length,
  );
  const least = Math.min(...surprises);
  return { lowest: surprises.indexOf(least), highest: surprises.lastIndexOf(least) };
}

/** Words from round this rung that were not asked yet: one of each rung before a second one of any. */
export function wordsRound(middle: number, count: number, asked: ReadonlySet<string>) {
  const words = ladder.flatMap(({ names }, rung) =>
    names
      .filter((name) => !asked.has(name))
      .map((name, before) => ({ name, rung, distance: before * count + Math.abs(rung + 0.5 - middle) })),
  );
  return words
    .sort((a, b) => a.distance - b.distance)
    .slice(0, count)
    .sort((a, b) => a.rung - b.rung) // the easiest first
    .map(({ name }) => name);
}
