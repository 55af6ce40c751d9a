import { useEffect, useState } from 'react';
import { type Loudness, measureLoudness } from './loudness';

const [WIDTH, HEIGHT] = [360, 48];

type Heard = { duration: number; loudness: Loudness; wave: string };

/** One line up and down for each pixel column. */
function drawWave(samples: Float32Array) {
  const step = samples.length / WIDTH;
  return Array.from({ length: WIDTH }, (_, x) => {
    const part = samples.subarray(x * step, Math.max((x + 1) * step, x * step + 1));
    const highest = part.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
    const reach = Math.max(0.5, (highest * HEIGHT) / 2);
    return `M${x} ${HEIGHT / 2 - reach}v${reach * 2}`;
  }).join('');
}

async function hear(url: string): Promise<Heard> {
  const file = await (await fetch(url)).arrayBuffer();
  const sound = await new OfflineAudioContext(1, 1, 48000).decodeAudioData(file);
  return {
    duration: sound.duration,
    loudness: await measureLoudness(sound),
    wave: drawWave(sound.getChannelData(0)),
  };
}

const inTenths = (value: number) => (Number.isFinite(value) ? value.toFixed(1).replace('-', '−') : 'silent');

export function Sound({ name, url }: { name: string; url: string }) {
  const [heard, setHeard] = useState<Heard>();
  useEffect(() => void hear(url).then(setHeard), [url]);
  return (
    <li>
      <button
        className="pill"
        type="button"
        aria-label={`Play ${name}`}
        onClick={() => new Audio(url).play()}
      >
        ▶
      </button>
      <strong>{name}</strong>
      <svg width={WIDTH} height={HEIGHT} aria-hidden="true">
        <path d={heard?.wave} />
      </svg>
      <span>{heard && `${heard.duration.toFixed(2)} s`}</span>
      <span>{heard && `${inTenths(heard.loudness.lufs)} LUFS`}</span>
      <span>{heard && `peak ${inTenths(heard.loudness.peak)} dB`}</span>
    </li>
  );
}
