import { bell, kalimba, marimba, pluck } from '../sounding/instruments';
import { type Entry, together } from '../sounding/samples';
import { BEAT, step } from '../sounding/scale';

/** Steps of the scale, one for each half beat; a dash is a rest. */
const TUNE = '0 - 2 4 5 - 4 2 3 - 4 5 7 - 5 - 4 - 5 7 8 - 7 5 4 2 3 4 2 - 0 -'.split(' ');
const BASS = [-5, -3, -6, -5, -3, -1, -4, -5];

/** The theme of the journey, as long as it is asked for; it ends at home. */
export function theme(seconds: number) {
  const end = seconds - 1.1;
  const notes = Array.from({ length: Math.floor(end / (BEAT / 2)) }, (_, i): Entry[] => {
    const time = (i * BEAT) / 2;
    const note = TUNE[i % TUNE.length];
    return [
      ...(note && note !== '-' ? ([[time, kalimba(step(Number(note)), 0.8), 0.6]] as Entry[]) : []),
      ...(i % 4 === 0
        ? ([[time, marimba(step((BASS[(i / 4) % BASS.length] ?? 0) - 2), 0.7), 0.55]] as Entry[])
        : []),
      ...(i % 2 === 1 ? ([[time, pluck(step(((i * 3) % 5) - 5), 0.4, 0.3), 0.25]] as Entry[]) : []),
    ];
  });
  const last = [0, 2, 5].map((note, i): Entry => [end + i * 0.08, bell(step(note), 1), 0.3]);
  return together([...notes.flat(), ...last, [end, marimba(step(-5), 0.9), 0.6]], seconds);
}
