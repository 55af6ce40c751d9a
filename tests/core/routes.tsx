/** A small page on the real core: it asks, listens and reports what a child does. */
import { useState } from 'react';
import { App, ErrorKind, Modal } from '../../src/app/errors';
import { makeXapiRequest, useSendXapi } from '../../src/app/events';
import type { Extra } from '../../src/app/extra';
import { g, ok, QueryHook, SubscriptionHook } from '../../src/app/graphql';
import { Link, type Route, useLocation, useRouter } from '../../src/app/router';
import { landingPath, StudentSession, signOut, UserContext } from '../../src/app/session';

const gemsQuery = g.query(
  'gems',
  { userId: 'String!' },
  { currentStudent: g.field('userId: $userId', g.maybe(g.object('Student', { gems: g.int }))) },
);
const gemsSubscription = g.subscription(
  'gemsChanged',
  { userId: 'String!' },
  { changedGemsBalance: g.field('userId: $userId', g.int) },
);

const unknown = (): number | null => null;
const arcadeError = () => ErrorKind.ArcadeError;

function Purse() {
  const { userId, name } = UserContext.use();
  const sendXapi = useSendXapi();
  const [spent, setSpent] = useState(0);
  const gems = QueryHook.useWithError(
    unknown,
    unknown,
    ({ currentStudent }) => ok<number | null>(currentStudent?.gems ?? null),
    arcadeError,
    { userId },
    gemsQuery,
  );
  const pushed = SubscriptionHook.useWithError(
    unknown,
    unknown,
    ({ changedGemsBalance }) => ok<number | null>(changedGemsBalance),
    arcadeError,
    { userId },
    gemsSubscription,
  );
  const spend = () => {
    setSpent(spent + 1);
    sendXapi(makeXapiRequest(userId, undefined, { kind: 'ArcadePurchased', gems: 1 }));
  };
  return (
    <div style={{ position: 'absolute', inset: 0, background: 'white', padding: 20 }}>
      <h1>{name}</h1>
      <p>asked: {gems}</p>
      <p>pushed: {pushed}</p>
      <button type="button" onClick={spend}>
        Spend a gem
      </button>
      <button type="button" onClick={signOut}>
        Exit
      </button>
    </div>
  );
}

function Page() {
  const router = useRouter();
  const { pathname } = useLocation();
  return (
    <App>
      <Modal onClickHome={() => router.push('/sx/home')}>
        {() => (
          <StudentSession>
            <Purse key={pathname} />
            <nav style={{ position: 'absolute', bottom: 20 }}>
              {pathname} <Link to="/sx/other">Other page</Link>
            </nav>
          </StudentSession>
        )}
      </Modal>
    </App>
  );
}

export const createRoutes = ({ store }: Extra): Route[] => [
  { path: '/', onEnter: (_next, replace) => replace(landingPath(store.getState().openId.user)) },
  { path: '/sx/**', component: Page },
  { path: '/tx/**', component: () => <StudentSession>Teachers' home</StudentSession> },
];
