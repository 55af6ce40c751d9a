import { setImmediate } from 'node:timers/promises';
import type { Addresses } from '../school/content';
import { notAllowed } from '../school/refusal';
import type { School } from '../school/school';
import type { Adult, Student } from '../seeds/people';

/** What every resolver knows. The user is the one in the token, never the one that a request names. */
export type Context = {
  school: School;
  addresses: Addresses & { certificate: (id: string) => string };
  user: Student | Adult;
  /** Whether the picture of a piece of clothing has been drawn: an avatar never dresses while one is missing. */
  hasTexture: (name: string) => boolean;
};

/** The signed-in student's own record; undefined for grown-ups. */
export function ownRecord({ school, user }: Context, userId: string) {
  if (userId !== user.userId) throw notAllowed('these are the data of another user.');
  return school.state.students.get(userId);
}

/** For what only a student can do or watch. */
export function mustBeStudent(context: Context, userId = context.user.userId) {
  const student = ownRecord(context, userId);
  if (!student) throw notAllowed('only students do this.');
  return student;
}

export function mustBeAdult({ user }: Context): Adult {
  if (user.kind === 'student') throw notAllowed('this is for teachers and parents.');
  return user;
}

/**
 * What pages read of many students, one after the other: everybody else would have to wait for the last of a whole school.
 */
export function inTurn<View>(students: readonly Student[], view: (student: Student) => View) {
  let turn: Promise<unknown> = Promise.resolve();
  return students.map((student) => {
    const own = turn.then(() => setImmediate()).then(() => view(student));
    turn = own;
    return own;
  });
}
