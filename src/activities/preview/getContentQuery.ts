import { ErrorKind } from '../../app/errors';
import { g, useAnswer } from '../../app/graphql';
import type { Accent, Locale } from '../../app/locale';
import { accentStringToQueryParam, gameContent, localeStringToQueryParam } from '../common';

const contentKinds = [
  ...['audio', 'custom_word_list', 'example_sentence', 'monster_chef', 'phonics', 'sound_train'],
  ...['tupperware', 'video', 'whack_a_munk', 'word', 'word_list'],
];
const activityKinds = [
  ...['Instructional', 'Lesson', 'cp', 'fc', 'fw', 'fwm', 'gbl', 'mc', 'mem', 'post_test', 'pre_test', 'sd'],
  ...['smc', 'spell_test', 'ss', 'st', 'stw', 'sw', 'tupperware', 'wam', 'wb', 'wmorph'],
];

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
  contentKinds.includes(contentKind) && activityKinds.includes(kind);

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
