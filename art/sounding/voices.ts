import { band, noise, SAMPLE_RATE, type Sound, shaped, swell, together, wave } from './samples';

type Voice = {
  /** Pitches in Hertz that the voice glides through. */
  glide: readonly number[];
  seconds: number;
  /** Vowels that it passes: how open the mouth is, 0 ("oo") to 1 ("ah"); 2 is a narrow "ee". */
  mouth?: readonly number[];
  vibrato?: number;
  breath?: number;
  seed?: number;
};

const along = (list: readonly number[], share: number) => {
  const place = Math.min(0.9999, share) * (list.length - 1);
  const from = Math.floor(place);
  const part = 0.5 - 0.5 * Math.cos((place - from) * Math.PI);
  const start = list[from] ?? 0;
  return start + ((list[from + 1] ?? start) - start) * part;
};

/** The two resonances of a mouth that says "oo", "ah" and "ee". */
const VOWELS = [
  [380, 850, 340],
  [850, 1350, 2500],
] as const;

/** A small creature: it hums, squeaks and cheers, never in words. */
export function voice({
  glide,
  seconds,
  mouth = [0.6],
  vibrato = 0.015,
  breath = 0.06,
  seed = 1,
}: Voice): Sound {
  let phase = 0;
  const throat = wave(seconds, (time) => {
    const wobble = 1 + vibrato * Math.sin(2 * Math.PI * 7 * time);
    phase += (along(glide, time / seconds) * wobble) / SAMPLE_RATE;
    const tooth = (phase % 1) * 2 - 1;
    return tooth * (1 - Math.abs(tooth)) * 2.4 + Math.sin(2 * Math.PI * phase) * 0.5;
  });
  const air = together([
    [0, throat],
    [0, noise(seconds, seed), breath],
  ]);
  const formant = (which: 0 | 1) => (time: number) =>
    along(
      mouth.map((vowel) => along(VOWELS[which], vowel / 2)),
      time / seconds,
    );
  const spoken = together([
    [0, air, 0.35],
    [0, band(air, formant(0), 4), 0.8],
    [0, band(air, formant(1), 6), 0.5],
  ]);
  return shaped(spoken, swell(seconds, 0.15, 0.35));
}
