import { createReadStream, type Stats } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, sep } from 'node:path';
import { pipeline } from 'node:stream';
import { BadRequest, codingsOf } from '../request';

const contentTypes: Record<string, string> = {
  '.atlas': 'text/plain; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.fnt': 'text/plain; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.m3u8': 'application/vnd.apple.mpegurl',
  '.mjs': 'text/javascript; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ts': 'video/mp2t',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webmanifest': 'application/manifest+json',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

export const KEEP_FOR_GOOD = 'public, max-age=31536000, immutable';
export const ASK_EACH_TIME = 'no-cache';

/** The file of an address inside a folder; undefined where there is none. */
export async function findFile(folder: string, path: string) {
  if (path.includes('\0')) throw new BadRequest(400, 'The address is malformed.');
  const file = join(folder, path);
  if (!file.startsWith(join(folder, sep))) return undefined;
  const isFile = await stat(file).then(
    (found) => found.isFile(),
    () => false,
  );
  return isFile ? file : undefined;
}

/** The packed copies that the build lays beside a file, best first. */
const packings = [
  { coding: 'br', ending: '.br' },
  { coding: 'gzip', ending: '.gz' },
];

/** The smallest copy of the file that the client can unpack. */
async function packedCopy(request: IncomingMessage, file: string, { mtimeMs }: Stats) {
  const accepted = codingsOf(request);
  for (const { coding, ending } of packings) {
    const found = accepted.includes(coding) && (await stat(file + ending).catch(() => undefined));
    if (found && found.mtimeMs >= mtimeMs) return { file: file + ending, size: found.size, coding };
  }
  return undefined;
}

/** Sends a file whole and packed, in the part asked for, or as "not modified". */
export async function sendFile(
  request: IncomingMessage,
  response: ServerResponse,
  file: string,
  cacheControl: string,
  contentType = contentTypes[extname(file).toLowerCase()] ?? 'application/octet-stream',
) {
  const found = await stat(file);
  const packed = request.headers.range ? undefined : await packedCopy(request, file, found);
  const { size, coding } = packed ?? { size: found.size, coding: undefined };
  const version = `${found.size.toString(36)}-${Math.round(found.mtimeMs).toString(36)}`;
  const etag = `"${[version, coding].filter(Boolean).join('-')}"`;
  const headers = {
    'accept-ranges': 'bytes',
    'access-control-allow-origin': '*',
    'cache-control': cacheControl,
    etag,
    vary: 'accept-encoding',
    'x-content-type-options': 'nosniff',
    ...(coding && { 'content-encoding': coding }),
  };
  if (request.headers['if-none-match'] === etag) return void response.writeHead(304, headers).end();

  const part = partOf(request.headers.range, size);
  if (part === 'outside')
    return void response.writeHead(416, { ...headers, 'content-range': `bytes */${size}` }).end();
  const { start, end } = part ?? { start: 0, end: size - 1 };
  response.writeHead(part ? 206 : 200, {
    ...headers,
    'content-length': end - start + 1,
    'content-type': contentType,
    ...(part && { 'content-range': `bytes ${start}-${end}/${size}` }),
  });
  if (request.method === 'HEAD' || size === 0) return void response.end();
  // Closes the file also when the client goes away in the middle.
  pipeline(createReadStream(packed?.file ?? file, { start, end }), response, () => {});
}

/** One range is served, as players of films ask for it; anything else gets the whole file. */
function partOf(range: string | undefined, size: number) {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from && !to) return undefined;
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return start > end ? 'outside' : { start, end };
}
