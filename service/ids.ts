import { createHash } from 'node:crypto';

const hash = (text: string) => createHash('sha256').update(text).digest();

/** The same UUID for the same name in every school: seeds need no column of ids. */
export function uuidOf(name: string) {
  const bytes = hash(name).subarray(0, 16);
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40;
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  return bytes.toString('hex').replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}

/** The same whole number for the same reference, within GraphQL's 32 bits. */
export const numberOf = (reference: string) => hash(reference).readUInt32BE() >>> 1;
