// How a heavy, greedy, tender-hearted bird sounds, here and wherever else it eats.
import { pop, rustle, thud } from '../../sounding/instruments';
import { dice, type Entry, muffle, type Sound, shaped, together } from '../../sounding/samples';
import { voice } from '../../sounding/voices';

const soft = (sound: Sound) => muffle(sound, 5200);

/** Paper between two halves of a beak. */
const crunch = (seed: number, strength: number): Sound =>
  together([
    [0, rustle(0.11, 2, 1900 + (seed % 3) * 420, seed), 1.1 * strength],
    [0, thud(170 + (seed % 4) * 16, 0.09), 0.16],
    [0.03, pop(330 + (seed % 5) * 36, 0.07, 0.7), 0.2],
  ]);

type Meal = {
  bites: number;
  gap: number;
  seed: number;
  /** What it says about the taste, and when. */
  comment?: Entry;
};

/** It has the word at once, then chews. */
export function eating({ bites, gap, seed, comment }: Meal): Sound {
  const throwDice = dice(seed);
  const chewed = Array.from({ length: bites }, (_, i): Entry => {
    const late = i ? 0.06 + i * gap + (throwDice() - 0.5) * 0.03 : 0;
    return [late, crunch(seed * 10 + i, i ? 1 - i * 0.07 : 1.3), i ? 0.85 - i * 0.04 : 1.1];
  });
  return soft(together([...chewed, ...(comment ? [comment] : [])]));
}

export const nom = (from: number, to: number, seconds: number, seed: number) =>
  voice({ glide: [from, to, to * 0.94], seconds, mouth: [0.1, 0.7, 0.1], vibrato: 0.02, breath: 0.08, seed });

/** A flutter, as of loose lips. */
export const fluttering = (sound: Sound, speed: number, depth = 0.8) =>
  shaped(sound, (time) => 1 - depth * (0.5 + 0.5 * Math.sin(2 * Math.PI * speed * time)));
