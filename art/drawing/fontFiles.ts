import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { inflateSync } from 'node:zlib';
import { writeWhole } from '../../scripts/writeWhole.mjs';

/** Family names for the `text` tool, with the files behind them. */
const FONTS = {
  'Quicksand Bold': 'quicksand/files/quicksand-latin-700',
  ABeeZee: 'abeezee/files/abeezee-latin-400',
  'Fredoka SemiBold': 'fredoka/files/fredoka-latin-600',
  'Baloo 2 ExtraBold': 'baloo-2/files/baloo-2-latin-800',
  Lato: 'lato/files/lato-latin-400',
  'Lato Bold': 'lato/files/lato-latin-700',
  'Lato Black': 'lato/files/lato-latin-900',
  Roboto: 'roboto/files/roboto-latin-400',
  'Roboto Black': 'roboto/files/roboto-latin-900',
  'Patrick Hand': 'patrick-hand/files/patrick-hand-latin-400',
} as const;

const FOLDER = 'build/fonts';

/** The files of an open font package; they hold the letters of western languages. */
export const fontPackageFile = (name: string, ending: 'woff' | 'woff2') =>
  join('node_modules/@fontsource', `${name}${name.endsWith('-italic') ? '' : '-normal'}.${ending}`);

export const fontLicence = (name: string) =>
  join('node_modules/@fontsource', name.split('/')[0] ?? '', 'LICENSE');

/** The rasteriser reads plain font files only, and packages hold compressed ones. */
export function plainFont(name: string) {
  const file = join(FOLDER, `${name.split('/').at(-1)}.ttf`);
  if (!existsSync(file)) {
    mkdirSync(FOLDER, { recursive: true });
    writeWhole(file, unpack(readFileSync(fontPackageFile(name, 'woff'))));
  }
  return file;
}

export const fontFiles = () => Object.values(FONTS).map(plainFont);

/** Undoes WOFF: the same tables, each deflated, behind another directory. */
function unpack(woff: Buffer) {
  const count = woff.readUInt16BE(12);
  const head = Buffer.alloc(12 + 16 * count);
  woff.copy(head, 0, 4, 8);
  head.writeUInt16BE(count, 4);
  const tables = [head];
  let at = head.length;
  for (let i = 0; i < count; i++) {
    const entry = 44 + i * 20;
    const [from, packed, size] = [4, 8, 12].map((offset) => woff.readUInt32BE(entry + offset)) as [
      number,
      number,
      number,
    ];
    const raw = woff.subarray(from, from + packed);
    const table = Buffer.alloc(Math.ceil(size / 4) * 4);
    (packed < size ? inflateSync(raw) : raw).copy(table);
    woff.copy(head, 12 + i * 16, entry, entry + 4); // tag
    woff.copy(head, 16 + i * 16, entry + 16, entry + 20); // checksum
    head.writeUInt32BE(at, 20 + i * 16);
    head.writeUInt32BE(size, 24 + i * 16);
    tables.push(table);
    at += table.length;
  }
  return Buffer.concat(tables);
}
