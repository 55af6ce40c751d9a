/** Real files, made small: each function answers an address that can be fetched. */
import { createMp3Encoder } from 'wasm-media-encoders';

const addressOf = (content: BlobPart, type: string) => URL.createObjectURL(new Blob([content], { type }));

export const textFile = (text: string) => addressOf(text, 'text/plain');
export const jsonFile = (value: unknown) => addressOf(JSON.stringify(value), 'application/json');

export async function pictureFile(colour: string, width = 8, height = 8) {
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('There is no canvas');
  context.fillStyle = colour;
  context.fillRect(0, 0, width, height);
  return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/webp' }));
}

const SAMPLE_RATE = 16000;

/** A low hum. */
export async function soundFile(seconds: number) {
  const samples = Float32Array.from({ length: seconds * SAMPLE_RATE }, (_, i) => Math.sin(i / 8) / 10);
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: SAMPLE_RATE, channels: 1, bitrate: 32 });
  const parts = [encoder.encode([samples]).slice(), encoder.finalize().slice()]; // it writes both to the same place
  return URL.createObjectURL(new Blob(parts, { type: 'audio/mpeg' }));
}

/** An address without a file: the tests' own server has a page for every other one. */
export const missingFile = () => '/%';
