/** Content outside of missions, for grown-ups who try an activity out. */
import { activityContent } from '../school/content';
import { notAllowed } from '../school/refusal';
import { mayRead } from '../school/wordLists';
import { type CurriculumActivity, curriculum } from '../seeds/curriculum';
import type { Context } from './context';
import { contentKindOf } from './curriculum';
import { mustBeAdult } from './roster';

type Params = { contentId: string; contentKind: string; kind: CurriculumActivity['kind'] };

/** Any game with the words of a list that the user may read. */
function withOwnWords({ contentId, kind }: Params, { school, user }: Context) {
  const { wordLists } = school.state;
  const list = Object.hasOwn(wordLists, contentId) ? wordLists[contentId] : undefined;
  if (!list || contentKindOf(kind) !== 'word_list') return undefined;
  if (!mayRead(list, user.userId)) throw notAllowed('the word list belongs to another user.');
  return { ref: contentId, kind, title: list.name, isAssessment: false, list: list.words };
}

const ofCurriculum = ({ contentId, contentKind, kind }: Params) =>
  curriculum
    .flatMap(({ activities }) => activities)
    .find((each) => each.ref === contentId && each.kind === kind && contentKindOf(kind) === contentKind);

export const previewFields = {
  getContent({ params }: { params: Params }, context: Context) {
    mustBeAdult(context);
    const isOwn = params.contentKind === 'custom_word_list';
    const activity = isOwn ? withOwnWords(params, context) : ofCurriculum(params);
    if (activity) return activityContent(activity, context.addresses);
    return { __typename: 'UnkownGameType', error: `Nothing of this name is played as "${params.kind}".` };
  },
};
