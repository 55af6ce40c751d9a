import { numberOf, uuidOf } from '../ids';
import { curriculum } from '../seeds/curriculum';
import { adults, type Student } from '../seeds/people';
import { progress, type Start } from '../seeds/progress';
import { chestOf } from './chests';
import { newAttempt, newMission } from './missions';
import type { Attempt, StudentMission, StudentRecord, Tile } from './state';

const DAY = 24 * 60 * 60 * 1000;
const QUESTIONS = 10;

/** A finished attempt of ten questions with this score. */
function attemptWith(score: number, newId: () => number): Attempt {
  const right = Math.round((score / 100) * QUESTIONS);
  const results = Array.from({ length: QUESTIONS }, (_, i) => [i, { passed: i < right, at: 0 }]);
  return { ...newAttempt(newId), questionIndex: QUESTIONS - 1, results: Object.fromEntries(results) };
}

function play(mission: StudentMission, scores: (number | 'started')[], newId: () => number) {
  for (const [place, score] of scores.entries()) {
    const activity = mission.activities[place];
    if (score === 'started' && activity)
      activity.current = { ...activity.current, results: { 0: { passed: true, at: 0 } } };
    else if (typeof score === 'number') activity?.finished.push(attemptWith(score, newId));
  }
}

const missionTitled = (title: string) => {
  const found = curriculum.find((mission) => mission.title === title);
  if (!found) throw new Error(`The curriculum has no mission "${title}".`);
  return found;
};

/** Classmates without a story of their own are somewhere in the missions of their year. */
function usualStart({ year }: Student, place: number): Start {
  const titles = curriculum.filter((mission) => mission.year === year).map(({ title }) => title);
  const doneCount = place % Math.max(1, titles.length);
  return {
    done: titles.slice(0, doneCount).map((title, i) => ({
      title,
      scores: [95 - ((place * 7 + i * 13) % 45), 90, 80],
      daysAgo: 60 - i * 14 - (place % 9),
      isChestOpen: true,
    })),
    open: titles.slice(doneCount, doneCount + 3).map((title) => ({ title })),
  };
}

export function beginStudent(person: Student, newId: () => number): StudentRecord {
  const now = Date.now();
  const start = progress[person.account] ?? usualStart(person, numberOf(person.account));
  const teacherId = adults[0]?.userId ?? '';

  const assignmentOf = (title: string) => ({
    id: uuidOf(`assignment ${person.account} ${title}`),
    teacherId,
  });

  const done = (start.done ?? []).map(({ title, scores, daysAgo, isChestOpen, wasAssigned }) => {
    const completedAt = now - daysAgo * DAY;
    const mission = newMission(missionTitled(title), newId, {
      showsFrom: completedAt - DAY,
      completedAt,
      assignment: wasAssigned ? assignmentOf(title) : null,
    });
    play(
      mission,
      mission.activities.map((_, i) => scores[i] ?? scores.at(-1) ?? 80),
      newId,
    );
    return { mission, isChestOpen };
  });
  const everything = start.hasDoneAll
    ? curriculum.map((each, i) => {
        const mission = newMission(each, newId, {
          showsFrom: 0,
          completedAt: now - (curriculum.length - i) * 2 * DAY,
        });
        play(
          mission,
          mission.activities.map((_, place) => 100 - ((i + place) % 4) * 5),
          newId,
        );
        return mission;
      })
    : [];
  const open = (start.open ?? []).map(({ title, scores = [], dueInDays }) => {
    const assigned = dueInDays !== undefined && {
      assignment: assignmentOf(title),
      showsUntil: now + dueInDays * DAY,
    };
    const mission = newMission(missionTitled(title), newId, { showsFrom: now - DAY, ...assigned });
    play(mission, scores, newId);
    return mission;
  });

  const waitingChests = done
    .filter(({ isChestOpen }) => !isChestOpen)
    .flatMap(({ mission }) => chestOf(mission, newId) ?? []);
  const bonus = { id: String(newId()), kind: 'GEM' as const, tiles: [], gems: 10, missionId: null };
  const [common, rare, mythic] = start.tiles ?? ['abeilmnorst', '', ''];
  const tiles = (letters: string, rarity: Tile['rarity']) =>
    [...letters].map((name): Tile => ({ id: String(newId()), name, rarity }));

  return {
    userId: person.userId,
    missions: [...everything, ...done.map(({ mission }) => mission), ...open],
    chests: [...waitingChests, ...(start.hasBonusChest ? [bonus] : [])],
    gems: start.gems ?? 12,
    tiles: [...tiles(common, 'COMMON'), ...tiles(rare, 'RARE'), ...tiles(mythic, 'MYTHIC')],
    owns: [...person.wears],
    wears: [...person.wears],
    skin: person.skin,
    seenBefore: start.isNew ? [] : ['JOURNEY_INTRO'],
    diagnosticId: start.hasPlacementTest ? uuidOf(`placement test ${person.account}`) : null,
    arcadeScores: {},
    lastOpenedActivityId: null,
    countedEvents: [],
  };
}
