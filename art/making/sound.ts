import { level, withSoftEnds } from '../sounding/loudness';
import type { Sound } from '../sounding/samples';
import type { Asset } from './asset';
import { DISTANT_KILOBITS, type Kilobits, mp3 } from './mp3';

function made(play: () => Sound, finish: (sound: Sound) => Sound, kilobits?: Kilobits): Asset {
  let played: Sound | undefined;
  const samples = () => {
    played ??= finish(play());
    return played;
  };
  return {
    group: 'sounds',
    recipe: () => Buffer.from(samples().buffer).toString('latin1') + (kilobits ?? ''),
    make: async (key, save) => save(`${key}.mp3`, await mp3(samples(), kilobits)),
  };
}

/** A sound made by code. All are equally loud and begin and end softly. */
export const sound = (play: () => Sound) => made(play, (samples) => withSoftEnds(level(samples)));

/** The same from far away: half the file's size. */
export const distant = (play: () => Sound) =>
  made(play, (samples) => withSoftEnds(level(samples)), DISTANT_KILOBITS);

/** A sound that goes on for ever: its end runs into its beginning (see `looped`). Packed tighter, it would get a gap. */
export const loop = (play: () => Sound) => made(play, level);

/** A breath of air and the like: so many decibels softer than all others, since its view plays it at full volume. */
export const faint = (decibels: number, play: () => Sound) =>
  made(
    play,
    (samples) => withSoftEnds(level(samples)).map((value) => value * 10 ** (-decibels / 20)) as Sound,
  );

/** The same for a sound that goes on for ever. */
export const faintLoop = (decibels: number, play: () => Sound) =>
  made(play, (samples) => level(samples).map((value) => value * 10 ** (-decibels / 20)) as Sound);

type Names = { digits?: number; first?: number };

/** Sounds of one kind, of which a game plays now this, now that: "pop1", "pop2" …, or "pop01" with two digits. */
export const numbered = (
  name: string,
  sounds: readonly (() => Sound)[],
  { digits = 1, first = 1 }: Names = {},
) =>
  Object.fromEntries(
    sounds.map((play, i) => [`${name}${String(i + first).padStart(digits, '0')}`, sound(play)]),
  );

/** The same, where one function plays them all. */
export const variants = (name: string, count: number, play: (index: number) => Sound, names?: Names) =>
  numbered(
    name,
    Array.from({ length: count }, (_, i) => () => play(i)),
    names,
  );
