/** How loud a recording sounds to people, in LUFS, and its highest peak in decibels. */
export type Loudness = { lufs: number; peak: number };

const SAMPLE_RATE = 48000;
const BLOCK = 0.4 * SAMPLE_RATE;
const STEP = BLOCK / 4;
const SILENCE = -70;
const QUIET_PART = 10; // this far under the mean a block does not count

const toLUFS = (power: number) => -0.691 + 10 * Math.log10(power);
const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** The ear hears high notes louder and very low ones hardly at all. */
async function weigh(sound: AudioBuffer) {
  const context = new OfflineAudioContext(1, Math.ceil(sound.duration * SAMPLE_RATE), SAMPLE_RATE);
  const source = new AudioBufferSourceNode(context, { buffer: sound });
  const head = new BiquadFilterNode(context, { type: 'highshelf', frequency: 1682, gain: 4 });
  const low = new BiquadFilterNode(context, { type: 'highpass', frequency: 38, Q: -6 });
  source.connect(head).connect(low).connect(context.destination);
  source.start();
  return (await context.startRendering()).getChannelData(0);
}

function blocksOf(samples: Float32Array) {
  const powers: number[] = [];
  for (let start = 0; start === 0 || start + BLOCK <= samples.length; start += STEP) {
    const block = samples.subarray(start, start + BLOCK);
    powers.push(block.reduce((sum, sample) => sum + sample * sample, 0) / block.length);
  }
  return powers;
}

export async function measureLoudness(sound: AudioBuffer): Promise<Loudness> {
  const heard = blocksOf(await weigh(sound)).filter((power) => toLUFS(power) > SILENCE);
  const gate = toLUFS(mean(heard)) - QUIET_PART;
  const peak = sound.getChannelData(0).reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
  return {
    lufs: heard.length ? toLUFS(mean(heard.filter((power) => toLUFS(power) > gate))) : -Infinity,
    peak: 20 * Math.log10(peak),
  };
}
