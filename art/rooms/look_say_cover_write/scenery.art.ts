import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { bedtimeSea } from './scenery';

export default {
  bedtime: sheet({ 'bedtimeSea.png': picture(1280, 768, bedtimeSea) }, { density: 1.5 }),
} satisfies Art;
