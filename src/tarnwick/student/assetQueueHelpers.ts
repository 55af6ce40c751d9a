import { image, vocal } from '../core/assets/assetDescriptors';
import type { ExtraVocal } from './activityProps';

type Assets = Components['assets'];
/** What is heard later may load behind the scene. */
type Queue = Pick<Assets, 'add'>;

/** Sorts the list in place and gives each value once. */
export const removeDuplicates = (texts: string[]) => [...new Set(texts.sort())];

/** Word clips are kept under their own addresses. */
export const addUniqueToVocalQueue = (assets: Queue, addresses: string[]) =>
  assets.add(removeDuplicates(addresses).map((address) => vocal(address, address)));

/** A game that is under way deals itself with clips that fail. */
export const addUniqueToBackgroundVocalQueue = (assets: Assets, addresses: string[]) =>
  assets.addToBackgroundQueue(
    removeDuplicates(addresses).map((address) => {
      const { metadata, ...clip } = vocal(address, address);
      return { ...clip, metadata: { ...metadata, isCriticalFile: false } };
    }),
  );

export const addUniqueToImageQueue = (assets: Queue, addresses: string[]) =>
  assets.add(removeDuplicates(addresses).map((address) => image(address, address)));

export type RequiredExtra = { name: string; key: string };
/** A clip that the game asks for by a name of one word. */
export const extraVocal = (name: string): RequiredExtra => ({ name, key: `extraVocal_${name}` });

/** Queues the clips that an activity needs beside its words; the host names them. */
export function parseExtraVocals(
  required: readonly RequiredExtra[],
  extraVocals: readonly ExtraVocal[],
  assets: Queue,
) {
  for (const { name, key } of required) {
    const extra = extraVocals.find((one) => one.name === name);
    if (!extra) throw new Error(`Missing asset for: ${name}`);
    assets.add(vocal(key, extra.audio.source));
  }
}
