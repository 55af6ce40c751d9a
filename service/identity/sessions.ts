import { randomUUID } from 'node:crypto';
import type { Records } from '../school/records';

const DAY = 24 * 60 * 60 * 1000;
const SESSION_LIFE = 30 * DAY;

/**
 * `mark` is the public name of a session: pages watch it to notice a sign-out elsewhere. `since` is the day of its last
 * use.
 */
export type Session = { userId: string; mark: string; since: number };

type Options = {
  sessions: Records<Session>;
  change: (work: () => void) => void;
  onSignIn?: (session: Session) => void;
};

/** Who is signed in. A full disk keeps nobody out, and nobody in: what can't be saved now is saved with the next. */
export function sessionBook({ sessions, change, onSignIn }: Options) {
  /** Sessions that have begun, gone on or ended since the last save. */
  const unsaved = new Map<string, { session?: Session; isNew?: boolean }>();
  let tidiedAt = 0;

  function note(id: string, news: { session?: Session; isNew?: boolean }) {
    unsaved.set(id, news);
    const isDayOver = Date.now() - tidiedAt > DAY;
    const old = isDayOver ? sessions.entries().filter(([, session]) => isOver(session)) : [];
    try {
      change(() => {
        for (const [each] of old) sessions.delete(each);
        for (const [each, { session, isNew }] of unsaved) {
          if (session) sessions.set(each, session);
          else sessions.delete(each);
          if (session && isNew) onSignIn?.(session);
        }
      });
    } catch (error) {
      return console.error(`Sign-ins could not be saved: ${(error as Error).message}`);
    }
    unsaved.clear();
    if (isDayOver) tidiedAt = Date.now();
  }
  const isOver = ({ since }: Session) => Date.now() - since > SESSION_LIFE;

  return {
    find(id: string) {
      const session = unsaved.has(id) ? unsaved.get(id)?.session : sessions.get(id);
      return session && !isOver(session) ? session : undefined;
    },
    start(userId: string) {
      const id = randomUUID();
      const session = { userId, mark: randomUUID(), since: Date.now() };
      note(id, { session, isNew: true });
      return { id, mark: session.mark };
    },
    /** Notes once a day that the session is in use. */
    keep(id: string, session: Session) {
      if (Date.now() - session.since > DAY) note(id, { session: { ...session, since: Date.now() } });
    },
    end: (id: string) => note(id, {}),
  };
}

export type SessionBook = ReturnType<typeof sessionBook>;
