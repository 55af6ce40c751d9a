import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { createContextModule } from '../../app/contextModule';
import { ErrorKind, useErrorModal } from '../../app/errors';
import { toGraphqlError } from '../../app/graphql';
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
import { useCachedQuery } from './useCachedQuery';

/** A student as the report's picker knows them. */
export type ReportStudent = {
  nextUserId: string;
  classicUserId: string;
  outstandingAssignments: number;
  schoolYear: string;
};
type Students = Record<string, ReportStudent>;

export type FilterState = Settings & {
  /** By the id of page addresses; the student picker fills it. */
  students: Students;
  onSetStudents: (students: Students) => void;
  getStrandOptionsByYear: (year?: string) => Option[];
  getYearOptionsByStrand: (strand?: string) => Option[];
  /** The year, if the strand has missions for it. */
  getOptionalStrandYear: (strand?: string, year?: string) => string | undefined;
};

const Context = createContextModule<FilterState>({
  ...defaultSettings,
  students: {},
  onSetStudents: () => {},
  getStrandOptionsByYear: () => strandOptions,
  getYearOptionsByStrand: () => [],
  getOptionalStrandYear: () => undefined,
});

const MESSAGE = 'There was a problem retrieving StaffAcountSettings';

function Provider({ userId, children }: { userId: string; children: ReactNode }) {
  const { isLoading, data, error } = useCachedQuery(settingsQuery, { userId });
  const [students, onSetStudents] = useState<Students>({});
  const { onSetErrorWithMessage } = useErrorModal();
  const hasFailed = !isLoading && !data;
  useEffect(() => {
    if (hasFailed)
      onSetErrorWithMessage(MESSAGE, undefined, error ? toGraphqlError(error) : ErrorKind.TeacherError);
  }, [hasFailed, error, onSetErrorWithMessage]);

  const state = useMemo((): FilterState => {
    const settings = data ? readSettings(data) : defaultSettings;
    const getYearOptionsByStrand = (strand?: string) => yearsOfStrand(settings, strand);
    return {
      ...settings,
      students,
      onSetStudents,
      getStrandOptionsByYear: (year) => strandsOfYear(settings, year),
      getYearOptionsByStrand,
      getOptionalStrandYear: (strand, year) =>
        getYearOptionsByStrand(strand).find(([label]) => label === year)?.[0],
    };
  }, [data, students]);
  return <Context.Provider value={state}>{children}</Context.Provider>;
}

/** The school's settings for pages that filter by year and strand. Without a provider above, pages read the defaults. */
export const FilterContext = { Provider, use: Context.use };
