import type { IncomingMessage, ServerResponse } from 'node:http';
import { KEPT_ASSETS } from '#art/address';
import { recordUnder } from '../ids';
import { answerText } from '../request';
import type { Addresses } from '../school/content';
import { instructionFiles } from '../seeds/vocals';
import { voiceMark } from '../speech/mark';
import { recordings } from '../speech/recordings';
import type { Speech } from '../speech/speech';
import { ASK_EACH_TIME, findFile, KEEP_FOR_GOOD, sendFile } from './files';

/** The films stand in the repository as they were made: that needs tools of its own. */
const FILMS = 'art/films/made';

const KEPT_RECORDINGS = `/kept/${voiceMark}/assets/`;

/** Each file has a fixed address, and one that changes with it. */
const ADDRESS = /^(?:\/kept\/[^/]+)?\/assets\/(.*)$/s;
export const isAsset = (path: string) => ADDRESS.test(path);

type Options = {
  origin: string;
  artFolder: string;
  voice: Speech;
  /** It signs the addresses of recordings. */
  secret: string;
  /** Somebody is drawing: what has been sent may change at any time. */
  isInTheMaking: boolean;
};

/** Pictures, sounds, skeletons and fonts of the workshop, films, and everything that is spoken. */
export function assetHost({ origin, artFolder, voice, secret, isInTheMaking }: Options) {
  const asset = (path: string) => origin + KEPT_ASSETS + path;
  const recording = (path: string) => origin + KEPT_RECORDINGS + path;
  const { pathOf, textOf } = recordings(secret);
  const addresses: Addresses = {
    asset,
    spoken: (text) => recording(pathOf('spoken', text)),
    sound: (spelling) => recording(pathOf('letter-sounds', spelling)),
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
      const file = await fileOf(ADDRESS.exec(path)?.[1] ?? '');
      if (!file) return answerText(response, 404, 'There is no such file.');
      // A page of yesterday asks for what was there yesterday: under that address nobody may keep what is there now.
      const isNewest = [KEPT_ASSETS, KEPT_RECORDINGS].some((start) => path.startsWith(start));
      return sendFile(request, response, file, isNewest && !isInTheMaking ? KEEP_FOR_GOOD : ASK_EACH_TIME);
    },
  };
}
