/** How well students spell, measured against the learning sequence. */
import { curriculum } from '../../seeds/curriculum';
import { wordsOfList } from '../words';

/** A word of the test; `place` is that of the first mission in which it is learned. */
type Rung = { name: string; place: number };

const isPlain = (name: string) => /^\p{L}+$/u.test(name); // an apostrophe would test the keyboard

function buildLadder() {
  const ladder = new Map<string, Rung>();
  for (const [place, { activities }] of curriculum.entries())
    for (const { name } of activities.flatMap(({ list }) => wordsOfList(list)))
      if (isPlain(name) && !ladder.has(name)) ladder.set(name, { name, place });
  return ladder;
}
const ladder = buildLadder();

export type SpeltWord = { name: string; isRight: boolean };

/**
 * The places in the sequence at which the answers surprise least. A surprise is a wrong word from a mission before
 * the place, or a right one from there on. One slip so never decides.
 */
export function likelyPlaces(spelt: readonly SpeltWord[]) {
  const answers = spelt.map(({ name, isRight }) => ({ isRight, place: ladder.get(name)?.place ?? 0 }));
  const surprises = Array.from(
    { length: curriculum.length + 1 },
    (_, place) => answers.filter((answer) => answer.isRight !== answer.place < place).length,
  );
  const least = Math.min(...surprises);
  return { first: surprises.indexOf(least), last: surprises.lastIndexOf(least) };
}

/** Words from round this place that were not asked yet: one of each mission before a second one of any. */
export function wordsRound(place: number, count: number, asked: ReadonlySet<string>) {
  const perMission = new Map<number, number>();
  return [...ladder.values()]
    .filter(({ name }) => !asked.has(name))
    .map((word) => {
      const before = perMission.get(word.place) ?? 0;
      perMission.set(word.place, before + 1);
      return { ...word, distance: before * count + Math.abs(word.place + 0.5 - place) };
    })
    .sort((a, b) => a.distance - b.distance)
    .slice(0, count)
    .sort((a, b) => a.place - b.place) // the easiest first
    .map(({ name }) => name);
}
