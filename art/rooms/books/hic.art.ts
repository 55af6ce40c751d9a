import type { Art } from '../../making/asset';
import { pngFile } from '../../making/file';
import { book } from '../../making/pdf';
import { HIC } from './hic/book';

export default {
  'hic.pdf': book(HIC),
  'hic.png': pngFile(() => ({ width: 600, height: 800, body: HIC.cover() })),
} satisfies Art;
