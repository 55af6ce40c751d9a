// How the people of the base talk: in hums and squeaks whose tune says what is meant, never in words.
import {
  band,
  type Entry,
  muffle,
  noise,
  SAMPLE_RATE,
  type Sound,
  shaped,
  together,
  wave,
} from '../../sounding/samples';
import { voice } from '../../sounding/voices';

/** One syllable: half tones above the speaker's own pitch, seconds, and how open the mouth is (0 to 1; 2 is "ee"). */
export type Syllable = readonly [height: number, seconds: number, mouth?: number];
type Speech = {
  /** Half tones by which the last syllable rises (a question) or falls. */
  end?: number;
  gap?: number;
  seed?: number;
  breath?: number;
};

const pitched = (pitch: number, halfTones: number) => pitch * 2 ** (halfTones / 12);

function speak(pitch: number, syllables: readonly Syllable[], speech: Speech = {}): Sound {
  const { end = -1, gap = 0.02, seed = 1, breath = 0.05 } = speech;
  let start = 0;
  const entries = syllables.map(([height, seconds, mouth = 0.6], i): Entry => {
    const isLast = i === syllables.length - 1;
    const glide = [height - 1.5, height, height + (isLast ? end : 0.4)].map((each) => pitched(pitch, each));
    const sound = voice({
      glide,
      seconds,
      mouth: [mouth * 0.35, mouth, mouth, mouth * 0.6],
      vibrato: seconds > 0.3 ? 0.016 : 0.008,
      breath,
      seed: seed + i,
    });
    const entry: Entry = [start, sound, isLast || i === 0 ? 1 : 0.86];
    start += seconds + gap;
    return entry;
  });
  return together(entries);
}

/** Air through a big throat: it opens slowly, shuts quickly and stays shut for a while. */
const throat = (share: number) => {
  if (share < 0.42) return Math.sin((Math.PI * share) / 0.42) * 0.5;
  if (share < 0.6) return -Math.sin((Math.PI * (share - 0.42)) / 0.18) * 1.16;
  return 0;
};
const between = (from: number, to: number, share: number) =>
  from + (to - from) * (0.5 - 0.5 * Math.cos(Math.PI * Math.max(0, Math.min(1, share))));

/**
 * Big, round and good-natured, whichever guard it is. The breath runs through the whole line; the lips close between
 * the syllables.
 */
export function guardSays(line: readonly Syllable[], { end = -1, seed = 1 }: Speech = {}): Sound {
  const pitch = 184;
  const syllables = line.map(([height, length, mouth]): Syllable => [height, length * 1.2, mouth]); // in no hurry
  const starts = syllables.map((_, i) => syllables.slice(0, i).reduce((sum, [, length]) => sum + length, 0));
  const seconds = syllables.reduce((sum, [, length]) => sum + length, 0);
  const at = (time: number) => {
    const i = Math.max(
      0,
      starts.findLastIndex((start) => start <= time),
    );
    const [height, length, mouth = 0.6] = syllables[i] as Syllable;
    const share = Math.min(1, (time - (starts[i] ?? 0)) / length);
    const isLast = i === syllables.length - 1;
    const before = syllables[i - 1]?.[0] ?? height - 2;
    const arch = Math.sin(Math.PI * share);
    return {
      height: between(before, height, share * 4) + (isLast ? end * share ** 2 : 0),
      open: mouth * Math.min(1, arch * 1.8),
      loud: (0.28 + 0.72 * arch ** 0.6) * (isLast ? Math.min(1, (1 - share) * 5) : 1),
    };
  };
  let phase = 0;
  const hum = wave(seconds, (time) => {
    const { height, loud } = at(time);
    const wobble = 1 + 0.008 * Math.sin(2 * Math.PI * 5.6 * time);
    phase += (pitched(pitch, height) * wobble) / SAMPLE_RATE;
    return throat(phase % 1) * loud * Math.min(1, time / 0.03);
  });
  const breath = shaped(noise(seconds, seed), (time) => 0.035 * at(time).loud);
  const air = muffle(
    together([
      [0, hum],
      [0, breath],
    ]),
    3200,
  );
  const formant = (shut: number, open: number) => (time: number) => shut + (open - shut) * at(time).open;
  return together([
    [0, muffle(air, 420), 0.34],
    [0, band(air, formant(390, 720), 4), 0.9],
    [0, band(air, formant(820, 1180), 6), 0.6],
    [0, band(air, 2250, 8), 0.16],
  ]);
}

/** The same creature as everywhere, through an ice-cream cone and a little radio. */
export function vanSays(syllables: readonly Syllable[], speech?: Speech): Sound {
  const spoken = speak(430, syllables, { ...speech, breath: 0.12 });
  const thin = band(spoken, 1250, 0.9);
  return thin.map((value) => Math.tanh(value * 2.6) * 0.5) as Sound;
}

/** Two moles in one coat answer together, the lower one a moment late. */
export const spySays = (syllables: readonly Syllable[], speech: Speech = {}): Sound =>
  together([
    [0, speak(620, syllables, speech), 0.8],
    [0.07, speak(465, syllables, { ...speech, seed: (speech.seed ?? 1) + 20 }), 0.62],
  ]);
