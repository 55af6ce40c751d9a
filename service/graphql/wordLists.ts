import { findContentWord } from '../school/content';
import type { OwnWordList } from '../school/state';
import {
  changeStatus,
  findLists,
  type Place,
  readList,
  removeWords,
  requestWord,
  saveList,
  searchWords,
  type Wanted,
  wordsNamed,
} from '../school/wordLists';
import { findPerson, fullName } from '../seeds/people';
import { type Context, mustBeAdult, mustBeStudent } from './context';

function wordListView(list: OwnWordList, { addresses, school }: Context) {
  const owner = findPerson(list.ownerId);
  return {
    id: list.id,
    userId: list.ownerId,
    name: list.name,
    assigned: list.isAssigned,
    status: list.status,
    created_at: new Date(list.createdAt).toISOString(),
    staffProfile: owner && owner.kind !== 'student' ? { title: owner.title, name: fullName(owner) } : null,
    assignments: () =>
      school.state.wordListMissions
        .entries(list.id)
        .map(([ref, { templateId }]) => ({ customAssignmentRef: ref, missionTemplateId: templateId })),
    words: () =>
      list.words
        .flatMap((name) => findContentWord(name, addresses) ?? [])
        .map((word) => ({
          word,
          gameWord: ({ isSentenceWhole }: { isSentenceWhole?: boolean | null }) =>
            findContentWord(word.name, addresses, isSentenceWhole === true),
        })),
  };
}

/** Words go by the ids that `findContentWord` gives them. */
const wordOfId = (id: string) => id.replace(/^word-/, '').toLowerCase();
const foundWords = (names: string[], { addresses }: Context) =>
  names.flatMap((name) => findContentWord(name, addresses) ?? []).map((word) => ({ word }));

const MOST_ON_PAGE = 100;
type Page = { limit: number; offset: number };
const onPage = (lists: OwnWordList[], { limit, offset }: Page, context: Context) => {
  const start = Math.max(0, offset);
  const length = Math.min(MOST_ON_PAGE, Math.max(0, limit));
  return lists.slice(start, start + length).map((list) => wordListView(list, context));
};
const counted = ({ length: count }: unknown[]) => ({ aggregate: { count } });

type Asked = { status?: Wanted['status'] | null; filter?: Place | null } & Pick<Wanted, 'name' | 'authorId'>;
const teachersLists = ({ status, filter, name, authorId }: Asked, context: Context) =>
  findLists(context.school.state, mustBeAdult(context).userId, {
    status: status ?? 'Private',
    place: filter,
    ...{ name, authorId },
  });

function studentsLists(name: string | null | undefined, context: Context) {
  const { userId } = mustBeStudent(context);
  return findLists(context.school.state, userId, { status: 'Private', name });
}

type Upsert = {
  params: { id: string; name: string; words: { id: string }[]; status?: OwnWordList['status'] | null };
};
type Deletion = { params: { customWordListId: string; wordIds: string[] } };
type Requested = { params: { word: string; sentence?: string | null } };

export const wordListFields = {
  findCustomWordList({ id }: { id: string }, context: Context) {
    const list = readList(context.school.state, id, context.user.userId);
    return list ? wordListView(list, context) : null;
  },
  customWordListsIndex: (
    { PaginationInput, ...asked }: Asked & { PaginationInput: Page },
    context: Context,
  ) => onPage(teachersLists(asked, context), PaginationInput, context),
  customWordListsAggregateForUser: (asked: Asked, context: Context) => counted(teachersLists(asked, context)),
  customWordListsAuthors: (_: object, context: Context) =>
    [...new Map(teachersLists({ status: 'Shared' }, context).map((list) => [list.ownerId, list])).values()]
      .map((list) => wordListView(list, context))
      .sort((a, b) => (a.staffProfile?.name ?? '').localeCompare(b.staffProfile?.name ?? '')),

  myWordsIndex: ({ paginationInput, name }: { paginationInput: Page; name?: string }, context: Context) =>
    onPage(studentsLists(name, context), paginationInput, context),
  myWordsIndexAggregate: ({ name }: { name?: string }, context: Context) =>
    counted(studentsLists(name, context)),

  lookupWords: ({ name, query }: { name: string; query: Place }, context: Context) =>
    foundWords(searchWords(name, query), context),
  lookupBulkWords: ({ names }: { names: string[] }, context: Context) =>
    foundWords(wordsNamed(names), context),

  upsertCustomWordList({ params }: Upsert, { school, user }: Context) {
    const { id, name, words, status } = params;
    saveList(school.state, user.userId, { id, name, words: words.map((word) => wordOfId(word.id)), status });
    return { id, name };
  },
  deleteListWords({ params }: Deletion, { school, user }: Context) {
    const words = params.wordIds.map(wordOfId);
    const affected_rows = removeWords(school.state, user.userId, params.customWordListId, words);
    return { affected_rows };
  },
  updateCustomWordListStatus(
    { ids, status }: { ids: string[]; status: OwnWordList['status'] },
    { school, user }: Context,
  ) {
    const changed = changeStatus(school.state, user.userId, ids, status);
    return { returning: changed.map(({ id, name }) => ({ id, name })) };
  },
  requestWord({ params }: Requested, context: Context) {
    const { userId } = mustBeAdult(context);
    const errors = requestWord(context.school.state, userId, params.word, params.sentence ?? '');
    return { errors, message: null };
  },
};
