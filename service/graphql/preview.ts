/** Content outside of missions, for grown-ups who try an activity out. */
import { activityContent } from '../school/content';
import { readList } from '../school/wordLists';
import { type CurriculumActivity, contentKindOf, curriculum } from '../seeds/curriculum';
import { type Context, mustBeAdult } from './context';

type Params = { contentId: string; contentKind: string; kind: CurriculumActivity['kind'] };

/** Any game with the words of a list that the user may read. */
function withOwnWords({ contentId, kind }: Params, { school, user }: Context) {
  const list = readList(school.state, contentId, user.userId);
  if (!list || contentKindOf(kind) !== 'word_list') return undefined;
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
