import type { IncomingMessage, ServerResponse } from 'node:http';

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
