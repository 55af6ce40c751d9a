import type { Art } from '../../making/asset';
import { pngFile } from '../../making/file';
import { book } from '../../making/pdf';
import { NOTHING_HAPPENED } from './nothing_happened/book';

export default {
  'nothing_happened.pdf': book(NOTHING_HAPPENED),
  'nothing_happened.png': pngFile(() => ({ width: 600, height: 800, body: NOTHING_HAPPENED.cover() })),
} satisfies Art;
