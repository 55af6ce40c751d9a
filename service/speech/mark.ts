import { createHash } from 'node:crypto';
import corrections from './corrections.tsv?raw';
import sounds from './sounds.tsv?raw';
import { VOICE } from './speech';

/** Changes with what recordings sound like: addresses hold it, so that browsers may keep each recording for good. */
export const voiceMark = createHash('sha1')
  .update(JSON.stringify([VOICE, corrections, sounds]))
  .digest('base64url')
  .slice(0, 10);
