import type { Art } from '../../making/asset';
import { pngFile } from '../../making/file';
import { book } from '../../making/pdf';
import { TOMORROWS_NEWS } from './tomorrows_news/book';

export default {
  'tomorrows_news.pdf': book(TOMORROWS_NEWS),
  'tomorrows_news.png': pngFile(() => ({ width: 600, height: 800, body: TOMORROWS_NEWS.cover() })),
} satisfies Art;
