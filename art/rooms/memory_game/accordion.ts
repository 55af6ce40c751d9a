import { type Entry, muffle, type Sound, shaped, swell, together, wave } from '../../sounding/samples';
import { step } from '../../sounding/scale';

const TURN = 2 * Math.PI;
const BEAT = 0.36; // a waltz

/** Two reeds of one key, a little apart, so that the note shivers. */
function reed(pitch: number, seconds: number): Sound {
  const overtones = [1, 0.55, 0.5, 0.28, 0.24, 0.12, 0.08];
  const tone = wave(seconds, (time) =>
    overtones.reduce(
      (sum, gain, i) =>
        sum +
        gain *
          (Math.sin(TURN * pitch * (i + 1) * time) + 0.8 * Math.sin(TURN * pitch * 1.0045 * (i + 1) * time)),
      0,
    ),
  );
  return shaped(muffle(tone, 1900), swell(seconds, Math.min(0.3, 0.05 / seconds), 0.3));
}

/** Sixteen bars, each a text of notes: a step of the scale and how many beats it lasts. */
const MELODY =
  '0:1 2:1 3:1 | 4:2 3:1 | 2:1 3:1 1:1 | 2:3 | 0:1 2:1 3:1 | 5:2 4:1 | 3:1 1:1 2:1 | 1:3 |' +
  '4:1 4:.5 5:.5 4:1 | 3:2 2:1 | 4:1 4:.5 5:.5 7:1 | 6:3 | 5:1 4:1 3:1 | 4:2 2:1 | 3:1 1:1 1:1 | 0:3';

/** The bass of a bar and the two notes above it. */
const CHORDS = { C: [-10, -5, -3], A: [-11, -5, -3], G: [-12, -4, -2] } as const;
const HARMONY = ['C', 'A', 'G', 'C', 'C', 'A', 'G', 'G', 'A', 'C', 'A', 'G', 'C', 'A', 'G', 'C'] as const;

/** Somebody on board plays a little waltz. */
export function tune() {
  let beat = 0;
  const sung = MELODY.split(/[\s|]+/).map((text): Entry => {
    const [note = 0, beats = 1] = text.split(':').map(Number);
    const start = beat * BEAT;
    beat += beats;
    return [start, reed(step(note), beats * BEAT * 0.96), 0.5];
  });
  const played = HARMONY.flatMap((chord, bar): Entry[] => {
    const [bass, ...above] = CHORDS[chord].map(step);
    const start = bar * 3 * BEAT;
    const isLast = bar === HARMONY.length - 1;
    return [
      [start, reed(bass ?? 65, BEAT * (isLast ? 2.6 : 0.8)), 0.4],
      ...(isLast ? [] : [1, 2]).flatMap((i) =>
        above.map((pitch): Entry => [start + i * BEAT, reed(pitch, BEAT * 0.5), 0.16]),
      ),
    ];
  });
  return together([...sung, ...played]);
}
