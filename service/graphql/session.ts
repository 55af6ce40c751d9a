import { extraVocals, findContentWord, findRecording } from '../school/content';
import { takeEvent } from '../school/events';
import { featuresOf, JOURNEY_INTRO } from '../seeds/features';
import { type Context, mustBeStudent } from './context';

export const sessionFields = {
  /** What was asked for, and the films of a first day, which no client asks for. Anything else would switch on too. */
  getFeatures({ featureNames }: { featureNames: string[] }, { user }: Context) {
    const on = featuresOf(user);
    const unasked = [JOURNEY_INTRO].filter((name) => on.has(name) && !featureNames.includes(name));
    return [...featureNames, ...unasked].map((name) => ({ name, enabled: on.has(name) }));
  },
  sendXapi({ event }: { event: string }, context: Context) {
    takeEvent(context.school, mustBeStudent(context), event);
    return true;
  },
};

export const wordFields = {
  /** Recordings go by the ids of their words. */
  findAudios: ({ ids }: { ids: string[] }, { addresses }: Context) =>
    ids.map((id) => findRecording(id, addresses)),
  findWords: ({ names }: { names: string[] }, { addresses }: Context) =>
    [...new Set(names.map((name) => name.toLowerCase()))]
      .map((name) => findContentWord(name, addresses))
      .filter((word) => word !== undefined),
  getExtraVocalsForGameKind: ({ params }: { params: { kind: string } }, { addresses }: Context) =>
    extraVocals(params.kind, addresses),
};
