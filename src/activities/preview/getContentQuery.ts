import { activityKinds, contentKinds } from '../../activityKinds';
import { ErrorKind } from '../../app/errors';
import { g, useAnswer } from '../../app/graphql';
import type { Accent, Locale } from '../../app/locale';
import { accentStringToQueryParam, gameContent, localeStringToQueryParam } from '../common';

type Params = {
  contentId: string;
  contentVersion: string;
  contentKind: string;
  kind: string;
  locale: Locale;
  accent: Accent;
};
declare global {
  interface GraphqlInputs {
    GetContentInput: Params;
  }
}

export const getContentQuery = g.query(
  'getContentQuery',
  { params: 'GetContentInput!' },
  { getContent: g.field('params: $params', gameContent) },
);

/** What the page's address says of the content. */
export type ContentAddress = { [Name in keyof Params]: string };

/** The service refuses a request with a kind that it doesn't know: nobody has to ask it. */
export const isKnown = ({ contentKind, kind }: ContentAddress) =>
  contentKinds.some((each) => each === contentKind && each !== 'not_set') &&
  Object.hasOwn(activityKinds, kind);

/** What the address names; undefined until it is there. */
export function useContent({ contentId, contentVersion, contentKind, kind, locale, accent }: ContentAddress) {
  const params = {
    ...{ contentId, contentVersion, contentKind, kind },
    locale: localeStringToQueryParam(locale),
    accent: accentStringToQueryParam(accent),
  };
  return useAnswer(
    getContentQuery,
    { params },
    {
      read: ({ getContent }) => getContent,
      errorKind: ErrorKind.PlayAnyActivityError,
    },
  ).data;
}
