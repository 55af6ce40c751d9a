import { expect, test } from 'vitest';

test('a loop keeps its length and has no gap at its seam after the browser has decoded it', async () => {
  const file = await (await fetch('/build/art/landscapes/underwaterLoop.mp3')).arrayBuffer();
  const decoded = await new OfflineAudioContext(1, 1, 44100).decodeAudioData(file);
  expect(decoded.length).toBe(15 * 44100);
  const samples = decoded.getChannelData(0);
  const steps = samples.subarray(0, 44100).map((value, i) => Math.abs(value - (samples[i + 1] ?? 0)));
  const seam = Math.abs((samples[0] ?? 0) - (samples.at(-1) ?? 0));
  expect(seam).toBeLessThan(Math.max(...steps));
  const loudness = (part: Float32Array) =>
    Math.sqrt(part.reduce((sum, value) => sum + value ** 2, 0) / part.length);
  expect(loudness(samples.subarray(-500))).toBeGreaterThan(loudness(samples) / 5); // no silence before the seam
});
