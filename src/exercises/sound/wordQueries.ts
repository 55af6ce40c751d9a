/** Where words and recordings are heard. A sound that cannot be found is silent: the exercise goes on. */
import { ErrorKind, errorReporting, stringify, useErrorModal } from '../../app/errors';
import { type DataOf, fail, g, ok, QueryHook } from '../../app/graphql';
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
const noSource = (): string | undefined => undefined;
/** One word, or nothing: of several with one spelling nobody knows which was meant. */
const sourceOf = (words: Words) => {
  const sources = words.flatMap(({ name, audio }) => (name && audio?.source ? audio.source : []));
  return sources.length === 1 ? sources[0] : undefined;
};

/** The address at which a word is spoken. */
export function useWordSource(name: string, isSecondTry: boolean, onFailed: () => void) {
  const report = useReport(isSecondTry, onFailed);
  const { locale, accent } = LocaleContext.use();
  return QueryHook.use(
    noSource,
    noSource,
    (result) => (result.isOk ? ok(sourceOf(result.value.words)) : fail(ErrorKind.FindWordsError)),
    report,
    { names: [name], locale, accent },
    name === '',
    findWordsQuery,
  );
}

type Sources = Record<string, string | undefined>;
const none = (): Sources => ({});
const asBefore = (before: Sources) => before;

/** The addresses of recordings, by their ids; those of before until new ones are there. */
export function useAudioSources(ids: string[], isSecondTry: boolean, onFailed: () => void) {
  const report = useReport(isSecondTry, onFailed);
  const { locale, accent } = LocaleContext.use();
  return QueryHook.use(
    none,
    asBefore,
    (result) =>
      result.isOk
        ? ok(Object.fromEntries(ids.map((id, i) => [id, result.value.findAudios[i]?.source ?? undefined])))
        : fail(ErrorKind.AudioError),
    report,
    { ids, locale, accent },
    ids.length === 0,
    audiosQuery,
  );
}
