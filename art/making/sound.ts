import { createMp3Encoder } from 'wasm-media-encoders';
import type { Asset } from './asset';

export const SAMPLE_RATE = 44100;

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

async function mp3(samples: Float32Array<ArrayBuffer>) {
  encoder ??= createMp3Encoder();
  const mp3Encoder = await encoder;
  mp3Encoder.configure({ sampleRate: SAMPLE_RATE, channels: 1, bitrate: 96 });
  // each result lies in the encoder's own memory until the next call
  return Buffer.concat([Buffer.from(mp3Encoder.encode([samples])), Buffer.from(mp3Encoder.finalize())]);
}

/** A sound made by code: one channel of samples between -1 and 1. */
export function sound(play: () => Float32Array<ArrayBuffer>): Asset {
  let played: Float32Array<ArrayBuffer> | undefined;
  const samples = () => {
    played ??= play();
    return played;
  };
  return {
    group: 'sounds',
    recipe: () => Buffer.from(samples().buffer).toString('latin1'),
    make: async (key, save) => save(`${key}.mp3`, await mp3(samples())),
  };
}
