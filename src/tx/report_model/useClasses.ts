import type { ErrorKind } from '../../app/errors';
import { useAnswer } from '../../app/graphql';
import { classesQuery, readClasses } from './students';

/** The teacher's groups and students, fresh from the service. */
export const useClasses = (teacherId: string, errorKind: ErrorKind) =>
  useAnswer(classesQuery, { userId: teacherId }, { read: readClasses, errorKind });
