/** Missions that teachers make of a word list and a template. They go by the reference of their assignment. */
import { FEWEST_WORDS } from '../../src/my_words/wordList';
import { isUuid } from '../ids';
import { type MissionTemplate, missionTemplates } from '../seeds/missionTemplates';
import { addMission, findMission } from './missions';
import { notAllowed, Refusal } from './refusal';
import type { SchoolState, WordListMission } from './state';
import { readList } from './wordLists';

const findToday = (id: string) => missionTemplates.find((template) => template.id === id);

/** It had gone before its missions kept it. */
const unknown: MissionTemplate = { id: 'unknown', name: '', strand: 'Spelling', activities: [] };

/** Missions keep theirs: one that has changed or gone since goes by the mission's reference. */
export function findTemplate({ wordListMissions }: SchoolState, id: string) {
  const today = findToday(id);
  if (today) return today;
  const kept = wordListMissions.entries().find(([ref, { templateId }]) => [ref, templateId].includes(id));
  if (!kept) throw new Refusal('There is no such mission template.');
  return kept[1].template ?? unknown;
}

type Parts = Pick<WordListMission, 'templateId' | 'listId'>;

/** Tells the school's other rooms of the mission: students play it like one of the curriculum. */
function learnMission(ref: string, mission: WordListMission, { wordLists }: SchoolState) {
  const { templateId, listId } = mission;
  const today = findToday(templateId);
  mission.template ??= today;
  const { template = unknown, name, words } = { ...wordLists.get(listId), ...mission };
  if (name === undefined || words === undefined) throw new Refusal('There is no such word list.');
  const isSame = JSON.stringify(template) === JSON.stringify(today);
  addMission({
    ref,
    strand: template.strand,
    title: name,
    chest: 'COMMON',
    list: words,
    activities: template.activities.map(({ id, kind, name: title, mode }) => ({
      ref: `${ref}-${id}`,
      kind,
      title,
      isAssessment: mode === 'Test',
      list: words,
    })),
    madeOf: { templateId: isSame ? templateId : ref, listId },
    isPast: template === unknown,
  });
  return findMission(ref);
}

/** All that teachers have made so far. */
export function learnMissions(state: SchoolState) {
  for (const [ref, mission] of state.wordListMissions.entries()) learnMission(ref, mission, state);
}

/** The mission behind a reference. A reference that stands for another pair stays as it is. */
export function makeMission(state: SchoolState, ref: string, parts: Parts, userId: string) {
  const known = state.wordListMissions.get(ref);
  if (known && (![known.templateId, ref].includes(parts.templateId) || known.listId !== parts.listId))
    throw notAllowed('the reference stands for another word list.');
  if (!known && !isUuid(ref)) throw new Refusal('A word-list mission goes by a UUID.');
  const list = readList(state, parts.listId, userId);
  if (!list) throw new Refusal('There is no such word list.');
  if (known) return findMission(ref);
  // Its words can be taken out before the others are saved: no game could be played with what is left.
  if (list.words.length < FEWEST_WORDS) throw new Refusal(`A word list needs ${FEWEST_WORDS} words.`);
  const template = findToday(parts.templateId);
  if (!template) throw new Refusal('There is no such mission template.');
  const mission = { ...parts, name: list.name, words: list.words, template };
  state.wordListMissions.set(ref, mission);
  if (list.ownerId === userId) list.isAssigned = true; // nobody else closes it
  return learnMission(ref, mission, state);
}
