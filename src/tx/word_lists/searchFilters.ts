import type { Option } from '../report_model';
import type { LookupWordsQuery } from './documents';

/** Where the searched text must stand, as teachers choose it and as the service takes it. */
const queries: Record<string, LookupWordsQuery> = {
  'Starting with': 'StartsWith',
  Containing: 'Contains',
  'Ending with': 'EndsWith',
};
export const searchFilters: Option[] = Object.keys(queries).map((name) => [name, name]);
export const toQuery = (filter: string): LookupWordsQuery =>
  Object.hasOwn(queries, filter) ? (queries[filter] as LookupWordsQuery) : 'Contains';
