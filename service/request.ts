import type { IncomingMessage, OutgoingHttpHeaders, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

/** What a client did wrong: answered with this status and message, and nothing else happens. */
export class BadRequest extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** The request's address; a malformed one is the client's fault. */
export function addressOf(request: IncomingMessage, origin: string) {
  try {
    const address = new URL(request.url ?? '/', origin);
    return { address, path: decodeURIComponent(address.pathname) };
  } catch {
    throw new BadRequest(400, 'The address is malformed.');
  }
}

export async function readBody(request: IncomingMessage, maxBytes: number) {
  const chunks: Buffer[] = [];
  let bytes = 0;
  for await (const chunk of request) {
    bytes += chunk.length;
    if (bytes > maxBytes) throw new BadRequest(413, `The request is larger than ${maxBytes} bytes.`);
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString();
}

export const answerText = (response: ServerResponse, status: number, text: string) =>
  response.writeHead(status, { 'content-type': 'text/plain; charset=utf-8' }).end(`${text}\n`);

/** The ways of packing that the client can undo. */
export const codingsOf = (request: IncomingMessage) =>
  String(request.headers['accept-encoding'] ?? '').split(/\s*,\s*/);

const pack = promisify(gzip);
const SMALLEST_PACKED = 1024; // characters: below, it saves less than the headers weigh

/** Sends a text that was made for this request, packed if that is worth it. */
export async function answerMade(
  request: IncomingMessage,
  response: ServerResponse,
  { status, headers, text }: { status: number; headers?: OutgoingHttpHeaders; text: string },
) {
  const isPacked = text.length >= SMALLEST_PACKED && codingsOf(request).includes('gzip');
  const body = isPacked ? await pack(text) : text;
  response
    .writeHead(status, {
      ...headers,
      vary: 'accept-encoding',
      ...(isPacked && { 'content-encoding': 'gzip' }),
    })
    .end(body);
}
