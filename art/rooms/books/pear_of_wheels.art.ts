import type { Art } from '../../making/asset';
import { pngFile } from '../../making/file';
import { book } from '../../making/pdf';
import { PEAR_OF_WHEELS } from './pear_of_wheels/book';

export default {
  'pear_of_wheels.pdf': book(PEAR_OF_WHEELS),
  'pear_of_wheels.png': pngFile(() => ({ width: 600, height: 800, body: PEAR_OF_WHEELS.cover() })),
} satisfies Art;
