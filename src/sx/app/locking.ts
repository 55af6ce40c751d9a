import { ErrorKind } from '../../app/errors';
import { g, useAnswer } from '../../app/graphql';
import { UserContext } from '../../app/session';
import type { Page, Redirect } from './page';

export const lockingQuery = g.query(
  'lockingQuery',
  { userId: 'String!', pagePath: 'String!' },
  {
    currentStudent: g.field(
      'userId: $userId',
      g.maybe(g.object('Student', { locked: g.field('pagePath: $pagePath', g.boolean) })),
    ),
  },
);

/** Whether the service lets the student use no more than the assigned missions; nothing while it has not said. */
export function useLocking(pagePath: string) {
  const { userId } = UserContext.use();
  const { data: isLocked } = useAnswer(
    lockingQuery,
    { userId, pagePath },
    {
      read: ({ currentStudent }) => currentStudent?.locked === true,
      errorKind: ErrorKind.LockingError,
    },
  );
  return isLocked;
}

const lockable: Page['name'][] = ['WordTemple', 'Arcade', 'StudentLibrary', 'StudentShop', 'ArcadeGame'];
export const blacklist = (page: Page) => lockable.includes(page.name);
export const isPageBlacklisted = (locked: boolean, page: Page) => locked && blacklist(page);

/** A locked student's way to a lockable page ends at the notice that says why. */
export const redirectIfNotLocked =
  (locked: boolean, toggleModal: () => void, redirect: Redirect): Redirect =>
  (page, how) =>
    isPageBlacklisted(locked, page) ? toggleModal() : redirect(page, how);
