import { image, sfx } from './assetDescriptors';

/** One white pixel, which sprites stretch and tint into backgrounds, covers and overlays. */
export const WHITE_PIXEL = 'whitePixel.png';
/** Silence that wakes the browser's audio before the first real sound. */
export const SILENT_AUDIO_JUMPSTART = 'silentAudioJumpstart';

// Both are so small that they travel with the code.
const WHITE_PIXEL_FILE = 'data:image/webp;base64,UklGRh4AAABXRUJQVlA4TBEAAAAvAAAAAAfQ//73v/+BiOh/AAA=';
const SILENCE_FILE = [
  'data:audio/mpeg;base64,',
  '/+MYxAAAAANIAAAAAExBTUUzLjEwMFVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVV',
  '/+MYxDsAAANIAAAAAFVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVV',
  '/+MYxHYAAANIAAAAAFVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVVV',
].join('');

/** At the head of every view's asset list. */
export const CORE_ASSETS = [image(WHITE_PIXEL, WHITE_PIXEL_FILE), sfx(SILENT_AUDIO_JUMPSTART, SILENCE_FILE)];
