import type { IncomingMessage, ServerResponse } from 'node:http';
import { recordUnder } from '../ids';
import { answerText } from '../request';
import type { Addresses } from '../school/content';
import { instructionFiles } from '../seeds/vocals';
import { recordings } from '../speech/recordings';
import type { Speech } from '../speech/speech';
import { ASK_EACH_TIME, findFile, KEEP_FOR_A_WEEK, sendFile } from './files';

/** The films stand in the repository as they were made: that needs tools of its own. */
const FILMS = 'art/films/made';

/** The secret signs the addresses of recordings. */
type Options = { origin: string; artFolder: string; voice: Speech; secret: string };

/** Pictures, sounds, skeletons and fonts of the workshop, films, and everything that is spoken. */
export function assetHost({ origin, artFolder, voice, secret }: Options) {
  const asset = (path: string) => `${origin}/assets/${path}`;
  const { pathOf, textOf } = recordings(secret);
  const addresses: Addresses = {
    asset,
    spoken: (text) => asset(pathOf('spoken', text)),
    sound: (spelling) => asset(pathOf('letter-sounds', spelling)),
  };

  /** Folders whose files come from elsewhere than the workshop; undefined where they lack one. */
  const sources: Record<string, (name: string) => string | Promise<string | undefined> | undefined> = {
    'spoken/': (name) => {
      const text = textOf('spoken', name);
      return text === undefined ? undefined : voice.say(text);
    },
    'letter-sounds/': (name) => voice.sound(textOf('letter-sounds', name) ?? ''),
    'audio/extra-vocals/en-au/': (name) => {
      const text = recordUnder(instructionFiles, name);
      return text ? voice.say(text) : undefined;
    },
    'films/': (name) => findFile(FILMS, name),
  };

  async function fileOf(path: string) {
    const [folder = '', find] = Object.entries(sources).find(([start]) => path.startsWith(start)) ?? [];
    return (await find?.(path.slice(folder.length))) ?? findFile(artFolder, path);
  }

  return {
    addresses,
    async answer(request: IncomingMessage, response: ServerResponse, path: string) {
      const file = await fileOf(path);
      if (!file) return answerText(response, 404, 'There is no such file.');
      // A game has a hundred sounds, and an old one does no harm; a sheet and its list must change together.
      return sendFile(request, response, file, path.endsWith('.mp3') ? KEEP_FOR_A_WEEK : ASK_EACH_TIME);
    },
  };
}
