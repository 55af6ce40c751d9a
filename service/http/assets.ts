import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Addresses } from '../school/content';
import type { Speech } from '../speech/speech';
import { ASK_EACH_TIME, findFile, sendFile } from './files';
import { findFont, pageFontSheet } from './fonts';
import { answerText } from './request';

type Options = { origin: string; artFolder: string; voice: Speech };

/** Pictures, sounds and skeletons of the workshop, fonts, and everything that is spoken. */
export function assetHost({ origin, artFolder, voice }: Options) {
  const asset = (path: string) => `${origin}/assets/${path}`;
  const addresses: Addresses = {
    asset,
    spoken: (text) => asset(`spoken/${encodeURIComponent(text)}.mp3`),
    sound: (spelling) => asset(`letter-sounds/${encodeURIComponent(spelling)}.mp3`),
  };

  async function fileOf(path: string) {
    const [, folder, name = ''] = /^(spoken|letter-sounds|fonts)\/(.+)$/.exec(path) ?? [];
    if (folder === 'spoken' && name.endsWith('.mp3')) return voice.say(name.slice(0, -'.mp3'.length));
    if (folder === 'letter-sounds' && name.endsWith('.mp3'))
      return voice.sound(name.slice(0, -'.mp3'.length));
    return (folder === 'fonts' && findFont(name)) || findFile(artFolder, path);
  }

  return {
    addresses,
    async answer(request: IncomingMessage, response: ServerResponse, path: string) {
      if (path === 'fonts/page.css')
        return response.writeHead(200, { 'content-type': 'text/css; charset=utf-8' }).end(pageFontSheet);
      const file = await fileOf(path);
      return file
        ? sendFile(request, response, file, ASK_EACH_TIME)
        : answerText(response, 404, 'There is no such file.');
    },
  };
}
