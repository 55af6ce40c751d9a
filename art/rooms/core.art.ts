import type { Art } from '../making/asset';
import { image } from '../making/image';
import { sound } from '../making/sound';
import { silence } from '../sounding/samples';

export default {
  'whitePixel.png': image(1, 1, () => '<path d="M0 0h1v1H0Z" fill="#fff"/>', { lossless: true }),
  silentAudioJumpstart: sound(() => silence(0.1)),
} satisfies Art;
