import { findContentWord } from '../school/content';
import type { OwnWordList } from '../school/state';
import { mayRead } from '../school/wordListMissions';
import { findPerson } from '../seeds/people';
import type { Context } from './context';

export function wordListView(list: OwnWordList, { addresses, school }: Context) {
  const owner = findPerson(list.ownerId);
  return {
    id: list.id,
    userId: list.ownerId,
    name: list.name,
    assigned: list.isAssigned,
    status: list.status,
    created_at: new Date(list.createdAt).toISOString(),
    staffProfile: owner && owner.kind !== 'student' ? { title: owner.title, name: owner.familyName } : null,
    assignments: Object.entries(school.state.wordListMissions)
      .filter(([, { listId }]) => listId === list.id)
      .map(([ref, { templateId }]) => ({ customAssignmentRef: ref, missionTemplateId: templateId })),
    words: list.words
      .flatMap((name) => findContentWord(name, addresses) ?? [])
      .map((word) => ({ word, gameWord: word })),
  };
}

export const wordListFields = {
  findCustomWordList({ id }: { id: string }, context: Context) {
    const { wordLists } = context.school.state;
    const list = Object.hasOwn(wordLists, id) ? wordLists[id] : undefined;
    return list && mayRead(list, context.user.userId) ? wordListView(list, context) : null;
  },
};
