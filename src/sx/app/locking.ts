import { ErrorKind } from '../../app/errors';
import { type DataOf, g, ok, QueryHook } from '../../app/graphql';
import { UserContext } from '../../app/session';
import type { Page } from './page';
import type { Redirect } from './pageProps';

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
type LockingData = DataOf<typeof lockingQuery>;

type LockAnswer = { isKnown: false } | { isKnown: true; isLocked: boolean };
const unknown = (): LockAnswer => ({ isKnown: false });
const onData = ({ currentStudent }: LockingData) =>
  ok<LockAnswer>({ isKnown: true, isLocked: currentStudent?.locked === true });
const onError = () => ErrorKind.LockingError;

/** Whether the service lets the student use more than the assigned missions. */
export function useLocking(pagePath: string) {
  const { userId } = UserContext.use();
  return QueryHook.useWithError(unknown, unknown, onData, onError, { userId, pagePath }, lockingQuery);
}

const lockable: Page['name'][] = ['WordTemple', 'Arcade', 'StudentLibrary', 'StudentShop', 'ArcadeGame'];
export const blacklist = (page: Page) => lockable.includes(page.name);
export const isPageBlacklisted = (locked: boolean, page: Page) => locked && blacklist(page);

/** A locked student's way to a lockable page ends at the notice that says why. */
export const redirectIfNotLocked =
  (locked: boolean, toggleModal: () => void, redirect: Redirect): Redirect =>
  (page, how) =>
    isPageBlacklisted(locked, page) ? toggleModal() : redirect(page, how);
