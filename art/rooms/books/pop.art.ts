import type { Art } from '../../making/asset';
import { pngFile } from '../../making/file';
import { book } from '../../making/pdf';
import { POP } from './pop/book';

export default {
  'pop.pdf': book(POP),
  'pop.png': pngFile(() => ({ width: 600, height: 800, body: POP.cover() })),
} satisfies Art;
