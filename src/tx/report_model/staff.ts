import { g } from '../../app/graphql';

/** What the service holds of a teacher's work: nothing for who does not teach. */
export const teacherWith = <F extends Parameters<typeof g.object>[1]>(staff: F, teacherId = '$userId') =>
  g.field(
    `userId: ${teacherId}`,
    g.maybe(
      g.object('CurrentTeacher', {
        staff: g.maybe(g.object('TeachingStaff', staff)),
      }),
    ),
  );
