import { type ReactNode, useMemo } from 'react';
import { createContextModule } from '../../app/contextModule';
import { ErrorKind, useErrorModal } from '../../app/errors';
import { useAnswer } from '../../app/graphql';
import {
  defaultSettings,
  type Option,
  readSettings,
  type Settings,
  settingsQuery,
  strandOptions,
  strandsOfYear,
  yearsOfStrand,
} from './settings';

export type FilterState = Settings & {
  /** The defaults stand in for the school's settings. */
  isLoading: boolean;
  getStrandOptionsByYear: (year?: string) => Option[];
  getYearOptionsByStrand: (strand?: string) => Option[];
  /** The year, if the strand has missions for it. */
  getOptionalStrandYear: (strand?: string, year?: string) => string | undefined;
};

const Context = createContextModule<FilterState>({
  ...defaultSettings,
  isLoading: false,
  getStrandOptionsByYear: () => strandOptions,
  getYearOptionsByStrand: () => [],
  getOptionalStrandYear: () => undefined,
});

const MESSAGE = 'There was a problem retrieving StaffAcountSettings';

function Provider({ userId, children }: { userId: string; children: ReactNode }) {
  const { onSetErrorWithMessage } = useErrorModal();
  const { isLoading, data } = useAnswer(
    settingsQuery,
    { userId },
    {
      errorKind: (error) => error ?? ErrorKind.TeacherError,
      onFailed: (kind) => onSetErrorWithMessage(MESSAGE, undefined, kind),
      isCached: true,
    },
  );

  const state = useMemo((): FilterState => {
    const settings = data ? readSettings(data) : defaultSettings;
    const getYearOptionsByStrand = (strand?: string) => yearsOfStrand(settings, strand);
    return {
      ...settings,
      isLoading: isLoading && !data,
      getStrandOptionsByYear: (year) => strandsOfYear(settings, year),
      getYearOptionsByStrand,
      getOptionalStrandYear: (strand, year) =>
        getYearOptionsByStrand(strand).find(([label]) => label === year)?.[0],
    };
  }, [data, isLoading]);
  return <Context.Provider value={state}>{children}</Context.Provider>;
}

/** The school's settings for pages that filter by year and strand. Without a provider above, pages read the defaults. */
export const FilterContext = { Provider, use: Context.use };
