import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { addressOf, answerText } from '../request';
import { ASK_EACH_TIME, findFile, KEEP_FOR_GOOD, sendFile } from './files';

/** The built client: one page for every address, and the files that belong to it. */
export const builtPages = (folder: string) => async (request: IncomingMessage, response: ServerResponse) => {
  const { path } = addressOf(request, 'http://localhost');
  const file = await findFile(folder, path);
  if (!file && extname(path)) return answerText(response, 404, 'There is no such file.');
  // The hidden frame that renews a sign-in loads the page itself.
  response.setHeader('x-frame-options', 'SAMEORIGIN');
  const page = file ?? (await findFile(folder, 'index.html'));
  if (!page) return answerText(response, 404, 'The client has not been built yet.');
  return sendFile(request, response, page, path.startsWith('/static/') ? KEEP_FOR_GOOD : ASK_EACH_TIME);
};
