/**
 * Word lists as they stand in their editors, until they are saved: tablets throw away a page that is behind another app,
 * without a word. Each user finds only their own.
 */
import { answerOf, createTable } from '../app/database';
import { wait } from '../app/growingPause';
import type { WordList } from './wordList';

export type Draft = Pick<WordList, 'name' | 'words'> & {
  /** What is being typed where words are added. */
  typed: string;
  /** The service has no such list yet. */
  isNew: boolean;
  /** Every content that the service may hold without anybody else having touched the list. */
  known: ReadonlySet<string | undefined>;
};
type KeptDraft = Draft & { id: string; userId: string; listId: string; at: number };

/** Longer than any holidays, in milliseconds: who finds older words back wonders whose they are. */
const KEPT_FOR = 90 * 24 * 60 * 60 * 1000;
/** A page that has just gone may still hold its draft, on a slow computer for longer than its list takes to load. */
const LETTING_GO = 2000;
/** Whoever begins a list is not kept waiting so long: a fresh one is as good. */
const SHORT_WAIT = 500;
/** A browser whose storage hangs gives no error. */
const LONGEST_LOADING = 3000;

const use = createTable('quorvel.drafts', 'drafts', (database) => {
  database.createObjectStore('drafts', { keyPath: 'id' }).createIndex('userId', 'userId');
});

const remove = (id: string) =>
  use('readwrite', async (drafts) => {
    drafts.delete(id);
    drafts.transaction.commit();
  });

/** The newest first. */
async function draftsOf(userId: string) {
  const all = use('readonly', (drafts) => answerOf<KeptDraft[]>(drafts.index('userId').getAll(userId)));
  const found = (await Promise.race([all, wait(LONGEST_LOADING)])) ?? [];
  const isOld = ({ at }: KeptDraft) => Date.now() - at > KEPT_FOR;
  for (const { id } of found.filter(isOld)) remove(id);
  return found.filter((draft) => !isOld(draft)).sort((a, b) => b.at - a.at);
}

/** For as long as this page lives, or until it lets go. Gives undefined where another page has the draft open. */
const hold = (id: string, patience: number) =>
  new Promise<(() => void) | undefined>((resolve) => {
    navigator.locks
      .request(
        `word list draft ${id}`,
        { signal: AbortSignal.timeout(patience) },
        () => new Promise<void>(resolve),
      )
      .catch(() => resolve(undefined));
  });

async function findFree(userId: string, patience: number, isWanted: (draft: KeptDraft) => boolean) {
  for (const { id } of (await draftsOf(userId)).filter(isWanted)) {
    const letGo = await hold(id, patience);
    if (!letGo) continue;
    // Who had it may have saved or dropped it a moment ago.
    const draft = await use('readonly', (drafts) => answerOf<KeptDraft | undefined>(drafts.get(id)));
    if (draft) return { draft, letGo };
    letGo();
  }
  return undefined;
}

/** The draft of one open editor. Two tabs with one list have one each. */
export async function openDraft(userId: string, listId: string) {
  const found = await findFree(userId, LETTING_GO, (draft) => draft.listId === listId);
  const id = found?.draft.id ?? crypto.randomUUID();
  const letGo = found?.letGo ?? (await hold(id, LETTING_GO));
  return {
    found: found?.draft as Draft | undefined,
    keep: (draft: Draft) =>
      use('readwrite', async (drafts) => {
        const kept = answerOf(drafts.put({ ...draft, id, userId, listId, at: Date.now() }));
        drafts.transaction.commit(); // or a page that goes now takes it back
        return kept;
      }),
    remove: () => remove(id),
    close: () => letGo?.(),
  };
}

/** A list that was begun and never saved comes first; else it is a fresh one. */
export async function idOfNewList(userId: string) {
  const begun = await findFree(userId, SHORT_WAIT, ({ isNew }) => isNew);
  begun?.letGo();
  return begun?.draft.listId ?? crypto.randomUUID();
}
