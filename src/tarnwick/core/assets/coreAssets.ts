import { core } from '#art';
import { artOf } from './art';

/** One white pixel, which sprites stretch and tint into backgrounds, covers and overlays. */
export const WHITE_PIXEL = 'whitePixel.png';
/** Silence that wakes the browser's audio before the first real sound. */
export const SILENT_AUDIO_JUMPSTART = 'silentAudioJumpstart';

/** At the head of every view's asset list. */
export const CORE_ASSETS = artOf(core);
