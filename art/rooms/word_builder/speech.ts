// How the penguins and crocodiles talk: syllables on the notes of the scale, never words.
import { dice, type Entry, type Sound, together } from '../../sounding/samples';
import { step } from '../../sounding/scale';
import { voice } from '../../sounding/voices';

type Speaker = { octave: number; breath: number; vibrato: number };

export const CAPTAIN: Speaker = { octave: -7, breath: 0.12, vibrato: 0.02 };
export const GUNNER: Speaker = { octave: -3, breath: 0.06, vibrato: 0.015 };
export const LOOKOUT: Speaker = { octave: 0, breath: 0.05, vibrato: 0.02 };
export const CROCODILE: Speaker = { octave: -11, breath: 0.16, vibrato: 0.03 };

/** A syllable: steps of the scale above the speaker's own tone, from and to, and how long it is. */
type Syllable = readonly [from: number, to: number, seconds: number];

/** Every speaker has vowels of his own accord; the seed makes two lines of the same melody differ. */
export function say(who: Speaker, syllables: readonly Syllable[], seed = 1): Sound {
  const throwDice = dice(seed * 13 + 5);
  let time = 0;
  return together(
    syllables.map(([from, to, seconds], i): Entry => {
      const start = time;
      time += seconds * 0.92;
      const [open, close] = [0.55 + throwDice() * 0.45, 0.2 + throwDice() * 0.5];
      const [low, high] = [step(who.octave + from), step(who.octave + to)];
      return [
        start,
        voice({
          glide: [low * 0.96, (low + high) / 2, high],
          seconds,
          mouth: i % 2 ? [close, open, 0.4] : [0.2, open, close],
          vibrato: who.vibrato,
          breath: who.breath,
          seed: seed * 7 + i,
        }),
        0.8 + throwDice() * 0.2,
      ];
    }),
  );
}

/** Syllables written short: each number is a step, "-" after it makes it long, "/" lets it rise, "\" fall. */
export const melody = (text: string, beat = 0.15): Syllable[] =>
  text.split(' ').map((each) => {
    const from = Number.parseInt(each, 10);
    const way = each.includes('/') ? 2 : each.includes('\\') ? -2 : 0;
    return [from, from + way, beat * (1 + (each.match(/-/g)?.length ?? 0))];
  });

/** Several at once, each a little late and on a tone of his own. */
export const crowd = (who: Speaker, lines: readonly string[], beat?: number) =>
  together(
    lines.map(
      (line, i): Entry => [
        i * 0.06,
        say({ ...who, octave: who.octave + i * 2 }, melody(line, beat), i + 3),
        1 / (1 + i * 0.3),
      ],
    ),
  );
