import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { reef } from './reef';

export default {
  reef: sheet({ 'readingReef.png': picture(1280, 768, reef) }, { density: 1.5 }),
} satisfies Art;
