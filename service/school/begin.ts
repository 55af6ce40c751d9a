import { uuidOf } from '../ids';
import { classProgress } from '../seeds/classProgress';
import { curriculum } from '../seeds/curriculum';
import { adults, type Student } from '../seeds/people';
import { progress } from '../seeds/progress';
import { bonusChest, chestOf } from './chests';
import { newMission } from './missions';
import { newPlacementTest } from './placement';
import type { Newcomer } from './results';
import type { EndedAttempt, StudentMission, Tile } from './state';

const DAY = 24 * 60 * 60 * 1000;
const QUESTIONS = 10;

/** A finished attempt of ten questions with this score. */
const attemptWith = (score: number, newId: () => number): EndedAttempt => ({
  id: newId(),
  questionIndex: QUESTIONS - 1,
  correct: Math.round((score / 100) * QUESTIONS),
  complete: QUESTIONS,
});

function play(
  mission: StudentMission,
  scores: (number | number[] | 'started')[],
  at: number,
  newId: () => number,
) {
  for (const [place, score] of scores.entries()) {
    const activity = mission.activities[place];
    if (!activity) continue;
    if (score === 'started') activity.current = { ...activity.current, results: { 0: { passed: true, at } } };
    else activity.finished.push(...[score].flat().map((each) => attemptWith(each, newId)));
  }
}

/** Eight o'clock on that day. */
const morningOf = (time: number) => new Date(time).setHours(8, 0, 0, 0);

const missionWith = (id: string) => {
  const found = curriculum.find(({ ref }) => ref === id);
  if (!found) throw new Error(`The curriculum has no mission "${id}", but seeds/progress.ts gives it.`);
  return found;
};

/** A student with everything that the seeds tell of them. */
export function beginStudent(person: Student, newId: () => number): Newcomer {
  const { userId } = person;
  const now = Date.now();
  const start = progress[person.account] ?? classProgress(person);
  const teacherId = adults[0]?.userId ?? '';

  const assignmentOf = (missionId: string) => ({
    id: uuidOf(`assignment ${person.account} ${missionId}`),
    teacherId,
  });

  const done = (start.done ?? []).map(({ id, scores, daysAgo, isChestOpen, wasAssigned }) => {
    const completedAt = now - daysAgo * DAY;
    const given = missionWith(id);
    const mission = newMission(given, userId, newId, {
      showsFrom: completedAt - DAY,
      completedAt,
      assignment: wasAssigned ? assignmentOf(id) : null,
    });
    play(
      mission,
      mission.activities.map((_, i) => scores[i] ?? scores.at(-1) ?? 80),
      completedAt,
      newId,
    );
    return { mission, isChestOpen };
  });
  const everything = start.hasDoneAll
    ? curriculum.map((each, i) => {
        const completedAt = now - (curriculum.length - i) * 2 * DAY;
        const mission = newMission(each, userId, newId, { showsFrom: 0, completedAt });
        play(
          mission,
          mission.activities.map((_, place) => 100 - ((i + place) % 4) * 5),
          completedAt,
          newId,
        );
        return mission;
      })
    : [];
  const lastLogin = start.loginDaysAgo === undefined ? null : now - start.loginDaysAgo * DAY;
  const open = (start.open ?? []).map(({ id, scores = [], startsInDays, dueInDays }) => {
    const given = missionWith(id);
    const startsAt = startsInDays === undefined ? null : morningOf(now + startsInDays * DAY);
    const assigned = dueInDays !== undefined && {
      assignment: { ...assignmentOf(id), startsAt },
      showsUntil: now + dueInDays * DAY,
    };
    const mission = newMission(given, userId, newId, {
      showsFrom: startsAt ?? now - DAY,
      ...assigned,
    });
    play(mission, scores, lastLogin ?? now, newId);
    return mission;
  });

  const waitingChests = done
    .filter(({ isChestOpen }) => !isChestOpen)
    .flatMap(({ mission }) => chestOf(mission, userId, newId) ?? []);
  const [common, rare, mythic] = start.tiles ?? ['abeilmnorst', '', ''];
  const tiles = (letters: string, rarity: Tile['rarity']) =>
    [...letters].map((name): Tile => ({ id: String(newId()), name, rarity }));

  return {
    record: {
      userId,
      chests: [...waitingChests, ...(start.hasBonusChest ? [bonusChest(userId, newId)] : [])],
      gems: start.gems ?? 12,
      tiles: [...tiles(common, 'COMMON'), ...tiles(rare, 'RARE'), ...tiles(mythic, 'MYTHIC')],
      owns: [...person.wears],
      wears: [...person.wears],
      skin: person.skin,
      seenBefore: start.isNew ? [] : ['JOURNEY_INTRO'],
      placementTest: start.hasPlacementTest
        ? newPlacementTest(uuidOf(`placement test ${person.account}`))
        : null,
      arcadeScores: {},
      lastOpenedActivityId: null,
    },
    missions: [...everything, ...done.map(({ mission }) => mission), ...open],
    lastLogin,
    answeredAt: start.open?.some(({ scores }) => scores?.length) ? [lastLogin ?? now] : [],
  };
}
