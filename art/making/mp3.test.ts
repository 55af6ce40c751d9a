import { expect, test } from 'vitest';
import { DISTANT_KILOBITS, type Kilobits, mp3 } from './mp3';

test.each<{ kilobits?: Kilobits; size: number }>([{ size: 208 }, { kilobits: DISTANT_KILOBITS, size: 216 }])(
  'the second frame lies where the first one ends: Firefox plays no other file ($kilobits)',
  async (each) => {
    const file = await mp3(new Float32Array(44100), each.kilobits);
    const starts = [0, each.size].map((at) => Buffer.from(file).readUInt16BE(at).toString(16));
    expect(starts).toEqual(['fffb', 'fffb']);
  },
);
