import type { ErrorKind } from '../../app/errors';
import { ok, QueryHook } from '../../app/graphql';
import { type Classes, classesQuery, readClasses } from './students';

const nothingYet = (): Classes | undefined => undefined;
const onData = (data: Parameters<typeof readClasses>[0]) => ok<Classes | undefined>(readClasses(data));

/** The teacher's groups and students, fresh from the service; undefined until they are there. */
export const useClasses = (teacherId: string, kind: ErrorKind) =>
  QueryHook.useWithError(nothingYet, nothingYet, onData, () => kind, { userId: teacherId }, classesQuery);
