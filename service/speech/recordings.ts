import { createHmac, timingSafeEqual } from 'node:crypto';

/** Words and sentences; single sounds. */
type Folder = 'spoken' | 'letter-sounds';

const SIGNATURE_LETTERS = 22;

/**
 * Where recordings lie. Each path is signed, so that nobody can have the voice say anything but what the service hands
 * out itself. The same secret makes the same path after a restart: what browsers have kept stays good.
 */
export function recordings(secret: string) {
  const sign = (folder: Folder, text: string) =>
    createHmac('sha256', secret)
      .update(`recording ${folder}/${text}`)
      .digest('base64url')
      .slice(0, SIGNATURE_LETTERS);

  return {
    /** Every address of a recording is made here. */
    pathOf: (folder: Folder, text: string) =>
      `${folder}/${sign(folder, text)}/${encodeURIComponent(text)}.mp3`,
    /** What to say for a name within the folder; undefined for one that was not made here. */
    textOf(folder: Folder, name: string) {
      const [, signature = '', text = ''] = /^([^/]*)\/(.*)\.mp3$/s.exec(name) ?? [];
      const [given, own] = [Buffer.from(signature), Buffer.from(sign(folder, text))];
      return given.length === own.length && timingSafeEqual(given, own) ? text : undefined;
    },
  };
}
