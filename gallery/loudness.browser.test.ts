import { expect, test } from 'vitest';
import { measureLoudness } from './loudness';

const SAMPLE_RATE = 48000;

test.each([
  { hertz: 997, level: 1, lufs: -3, why: 'the tone by which meters are set' },
  { hertz: 997, level: 0.1, lufs: -23, why: 'a tenth is 20 dB less' },
  { hertz: 20, level: 0.1, lufs: -37, why: 'hardly heard' },
  { hertz: 997, level: 0, lufs: -Infinity, why: 'silence' },
])('$hertz Hz at $level: $lufs LUFS, $why', async ({ hertz, level, lufs }) => {
  const sound = new AudioBuffer({ length: 2 * SAMPLE_RATE, sampleRate: SAMPLE_RATE });
  const samples = sound.getChannelData(0);
  for (let i = 0; i < samples.length; i++)
    samples[i] = level * Math.sin((i / SAMPLE_RATE) * hertz * 2 * Math.PI);
  const measured = await measureLoudness(sound);
  if (level === 0) expect(measured.lufs).toBe(lufs);
  else expect(Math.abs(measured.lufs - lufs)).toBeLessThan(1);
});
