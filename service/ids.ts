import { createHash } from 'node:crypto';

const hash = (text: string) => createHash('sha256').update(text).digest();

/** The same UUID for the same name in every school: seeds need no column of ids. */
export function uuidOf(name: string) {
  const bytes = hash(name).subarray(0, 16);
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40;
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  return bytes.toString('hex').replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}

export const isUuid = (text: string) => /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i.test(text);

/** What stands under a name that came from outside: "toString" and its kin are in every object, and no record. */
export const recordUnder = <Found>(
  records: Readonly<Record<string, Found>>,
  name: string,
): Found | undefined => (Object.hasOwn(records, name) ? records[name] : undefined);

/** The same whole number for the same reference, within GraphQL's 32 bits. */
export const numberOf = (reference: string) => hash(reference).readUInt32BE() >>> 1;
