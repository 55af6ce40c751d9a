import { g } from '../../app/graphql';
import { kindCodes, type TeacherMission } from './missions';

/** A sequence of activities that any word list can be played with, as queries select it. */
export const missionTemplate = g.object('mission_templates', {
  id: g.string,
  name: g.string,
  strand: g.object('mission_strands', { name: g.string }),
  activities: g.field(
    'order_by: { order: asc }',
    g.list(
      g.object('activity_templates', {
        id: g.string,
        name: g.string,
        kind: g.oneOf('ContentGameKind', kindCodes),
        mode: g.string,
      }),
    ),
  ),
});

/** The template's activities, played with the words of this list. */
export const convertMissionTemplate = (
  { id, name, strand, activities }: ReturnType<typeof missionTemplate.read>,
  wordListId: string,
): TeacherMission => ({
  id,
  name,
  strand: strand.name,
  activities: activities.map((activity) => ({
    ...activity,
    assessment: activity.mode === 'Test',
    contentId: wordListId,
    contentVersion: 'custom',
    contentKind: 'custom_word_list',
  })),
});
