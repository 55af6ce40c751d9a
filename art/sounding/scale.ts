const STEPS = [0, 2, 4, 7, 9]; // C, D, E, G, A: any two of them agree

/** The pitch of a step of C major pentatonic, counted from C5; five steps are an octave. */
export const step = (number: number) => {
  const octave = Math.floor(number / 5);
  return 523.25 * 2 ** (octave + (STEPS[number - octave * 5] ?? 0) / 12);
};

/** Seconds of one beat: about 100 a minute. */
export const BEAT = 0.6;
