import type { Art } from '../../making/asset';
import { pngFile } from '../../making/file';
import { book } from '../../making/pdf';
import { TUG } from './tug/book';

export default {
  'tug.pdf': book(TUG),
  'tug.png': pngFile(() => ({ width: 600, height: 800, body: TUG.cover() })),
} satisfies Art;
