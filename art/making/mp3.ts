import { createMp3Encoder } from 'wasm-media-encoders';
import { SAMPLE_RATE, type Sound } from '../sounding/samples';

export type Kilobits = typeof KILOBITS | typeof DISTANT_KILOBITS;
/** For sounds far in the background, which are long and heard softly. */
export const DISTANT_KILOBITS = 48;
const KILOBITS = 64;
/** Samples a second, by their number in a frame's header. The encoder writes tight sounds with fewer than they have. */
const RATES = [44100, 48000, 32000];
const FRAME_SAMPLES = 1152;
const ENCODER_DELAY = 576; // silence that the encoder puts in front

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

/** Encodes one channel. The file says how long the sound was, so that a loop has no gap at its seam. */
export async function mp3(samples: Sound, kilobits: Kilobits = KILOBITS): Promise<Uint8Array> {
  encoder ??= createMp3Encoder();
  const lame = await encoder;
  lame.configure({ sampleRate: SAMPLE_RATE, channels: 1, bitrate: kilobits });
  // each result lies in the encoder's own memory until the next call
  const sound = Buffer.concat([Buffer.from(lame.encode([samples])), Buffer.from(lame.finalize())]);
  return Buffer.concat([lengthFrame(sound, samples.length, kilobits), sound]);
}

/** A silent first frame that tells players what to leave out at both ends (the "Info" tag). */
function lengthFrame(sound: Buffer, length: number, kilobits: number) {
  const rate = RATES[((sound[2] ?? 0) >> 2) & 3] ?? SAMPLE_RATE;
  const size = Math.floor((144000 * kilobits) / rate);
  const frames = countFrames(sound, size);
  const frame = Buffer.alloc(size); // Firefox refuses a file whose second frame is not where the first one ends
  sound.copy(frame, 0, 0, 4);
  frame[2] = (frame[2] ?? 0) & ~2; // not the one byte longer
  const tag = 4 + 17; // behind the header and the side information of one channel
  frame.write('Info', tag);
  frame.writeUInt32BE(3, tag + 4); // the next two fields are there
  frame.writeUInt32BE(frames, tag + 8);
  frame.writeUInt32BE(sound.length + frame.length, tag + 12);
  frame.write('LAME3.100', tag + 16);
  const rest = frames * FRAME_SAMPLES - ENCODER_DELAY - Math.round((length * rate) / SAMPLE_RATE);
  frame.writeUIntBE(ENCODER_DELAY * 4096 + rest, tag + 37, 3);
  return frame;
}

function countFrames(sound: Buffer, size: number) {
  let [at, frames] = [0, 0];
  while (at + 4 <= sound.length) {
    at += size + (((sound[at + 2] ?? 0) & 2) >> 1); // some are one byte longer
    frames += 1;
  }
  return frames;
}
