import type { Art } from '../making/asset';
import { image } from '../making/image';
import { SAMPLE_RATE, sound } from '../making/sound';

export default {
  'whitePixel.png': image(1, 1, () => '<path d="M0 0h1v1H0Z" fill="#fff"/>', { lossless: true }),
  silentAudioJumpstart: sound(() => new Float32Array(SAMPLE_RATE / 10)),
} satisfies Art;
