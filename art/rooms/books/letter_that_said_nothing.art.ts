import type { Art } from '../../making/asset';
import { pngFile } from '../../making/file';
import { book } from '../../making/pdf';
import { LETTER_THAT_SAID_NOTHING } from './letter_that_said_nothing/book';

export default {
  'letter_that_said_nothing.pdf': book(LETTER_THAT_SAID_NOTHING),
  'letter_that_said_nothing.png': pngFile(() => ({
    width: 600,
    height: 800,
    body: LETTER_THAT_SAID_NOTHING.cover(),
  })),
} satisfies Art;
