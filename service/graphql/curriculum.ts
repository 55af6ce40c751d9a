import { Refusal } from '../school/refusal';
import { findTemplate } from '../school/wordListMissions';
import {
  type CurriculumActivity,
  type CurriculumMission,
  contentKindOf,
  curriculum,
} from '../seeds/curriculum';
import { missionTemplates } from '../seeds/missionTemplates';
import { topicOf } from '../seeds/topics';
import { type Context, mustBeAdult } from './context';

const activityView = ({ ref, kind, title, isAssessment }: CurriculumActivity) => ({
  id: ref,
  level: 1,
  name: title,
  kind,
  isAssessment,
  isReady: true,
  contentId: ref,
  contentVersion: '1',
  contentKind: contentKindOf(kind),
});

const missionView = ({ ref, title, strand, year, activities }: CurriculumMission) => ({
  id: ref,
  name: title,
  version: 1,
  subject: strand,
  yearLevel: year,
  categories: [strand, ...topicOf(activities)],
  activities: activities.map(activityView),
});

export const curriculumFields = {
  /** In the order in which students meet them. */
  readySubjectStrandsAndYears(_: object, context: Context) {
    mustBeAdult(context);
    return [...new Set(curriculum.map(({ strand }) => strand))].map((name) => ({
      name,
      years: [...new Set(curriculum.filter(({ strand }) => strand === name).map(({ year }) => year))],
    }));
  },
  Quenmoor_missions({ year, category }: { year: string; category?: string }, context: Context) {
    mustBeAdult(context);
    const missions = curriculum.filter(
      (mission) => mission.year === year && (!category || mission.strand === category),
    );
    // Reports put a heading over missions of one topic: they stand together.
    const topics = [...new Set(missions.map(({ activities }) => topicOf(activities)[0]))];
    return topics
      .flatMap((topic) => missions.filter(({ activities }) => topicOf(activities)[0] === topic))
      .map(missionView);
  },
  /** Of one that has gone, name and results are left. */
  Quenmoor_mission({ id }: { id: string }, context: Context) {
    mustBeAdult(context);
    const found = curriculum.find(({ ref }) => ref === id);
    if (found) return missionView(found);
    const past = context.school.state.curriculum.get(id);
    if (!past) throw new Refusal(`The curriculum has no mission "${id}".`);
    return missionView({ ...past, activities: [] });
  },

  customWordsMissionTemplates(_: object, context: Context) {
    mustBeAdult(context);
    return missionTemplates.map(templateView);
  },
  customMissionTemplate({ id }: { id: string }, context: Context) {
    mustBeAdult(context);
    return templateView(findTemplate(context.school.state, id));
  },
};

const templateView = ({ strand, ...template }: ReturnType<typeof findTemplate>) => ({
  ...template,
  strand: { name: strand },
});
