/** Where words and recordings are heard. A sound that cannot be found is silent: the exercise goes on. */
import { ErrorKind, errorReporting, stringify, useErrorModal } from '../../app/errors';
import { type DataOf, g, useAnswer } from '../../app/graphql';
import { LocaleContext } from '../../app/locale';

const audio = g.object('ContentAudio', { source: g.maybe(g.string) });

export const findWordsQuery = g.query(
  'findWordsQuery',
  { names: '[String!]!', locale: 'Locale!', accent: 'Accent!' },
  {
    words: g.field(
      'names: $names, locale: $locale, accent: $accent',
      g.list(g.object('ContentWord', { id: g.string, name: g.maybe(g.string), audio: g.maybe(audio) })),
      'findWords',
    ),
  },
);

export const audiosQuery = g.query(
  'AudiosQuery',
  { locale: 'Locale!', accent: 'Accent!', ids: '[ID!]!' },
  { findAudios: g.field('ids: $ids, locale: $locale, accent: $accent', g.list(g.maybe(audio))) },
);

/** A first failure passes in silence, for the next press asks again. If that fails too, the page says so. */
function useReport(isSecondTry: boolean, onFailed: () => void) {
  const { onSetError } = useErrorModal();
  return (kind: ErrorKind) => {
    if (isSecondTry) return onSetError(kind);
    errorReporting.send(stringify(kind));
    onFailed();
  };
}

type Words = DataOf<typeof findWordsQuery>['words'];
/** One word, or nothing: of several with one spelling nobody knows which was meant. */
const sourceOf = (words: Words) => {
  const sources = words.flatMap(({ name, audio }) => (name && audio?.source ? audio.source : []));
  return sources.length === 1 ? sources[0] : undefined;
};

/** The address at which a word is spoken. */
export function useWordSource(name: string, isSecondTry: boolean, onFailed: () => void) {
  const report = useReport(isSecondTry, onFailed);
  const { locale, accent } = LocaleContext.use();
  return useAnswer(findWordsQuery, name ? { names: [name], locale, accent } : undefined, {
    read: ({ words }) => sourceOf(words),
    errorKind: ErrorKind.FindWordsError,
    onFailed: report,
  }).data;
}

type Sources = Record<string, string | undefined>;
const none: Sources = {};

/** The addresses of recordings, by their ids; those of before until new ones are there. */
export function useAudioSources(ids: string[], isSecondTry: boolean, onFailed: () => void) {
  const report = useReport(isSecondTry, onFailed);
  const { locale, accent } = LocaleContext.use();
  const { data: sources = none } = useAnswer(
    audiosQuery,
    ids.length > 0 ? { ids, locale, accent } : undefined,
    {
      read: ({ findAudios }): Sources =>
        Object.fromEntries(ids.map((id, i) => [id, findAudios[i]?.source ?? undefined])),
      errorKind: ErrorKind.AudioError,
      onFailed: report,
      keepsLast: true,
    },
  );
  return sources;
}
