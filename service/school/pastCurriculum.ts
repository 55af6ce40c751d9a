/** What the curriculum has held before: it changes while children learn in it. */
import { curriculum } from '../seeds/curriculum';
import { students } from '../seeds/people';
import { endMission } from './chests';
import { isActivityDone } from './marks';
import { addPastMission, findActivity, findMission, isLost, newMission } from './missions';
import type { SchoolState, StudentRecord } from './state';

/** Tells the school's other rooms what has gone. */
export function learnPastCurriculum({ curriculum: kept }: SchoolState) {
  for (const [, mission] of kept.entries()) addPastMission(mission);
}

type Target = { state: SchoolState; newId: () => number; change: (work: () => void) => void };

/**
 * Missions go on without what is lost. One of which all else was done has ended, and gives its chest; where nothing else
 * was, the games of today take its place.
 */
function goOn(school: Target, student: StudentRecord) {
  const { state, newId } = school;
  const { userId } = student;
  for (const mission of state.missions.of(userId)) {
    const { ref, activities } = mission;
    const known = findMission(ref);
    const isLeft = activities.some((activity) => !isLost(activity) && !isActivityDone(activity));
    if (!known || isLeft || !activities.some(isLost)) continue;
    if (activities.some(isActivityDone)) {
      const there = state.attendance.get(userId);
      endMission(school, student, mission);
      if (there) state.attendance.set(userId, there); // nobody was here
    } else if (!known.isPast) activities.push(...newMission(known, userId, newId).activities);
  }
}

/** At each opening: looks after the students if something was lost since the last one, and keeps the curriculum. */
export function followCurriculum(school: Target) {
  const { state, change } = school;
  const before = state.curriculum.entries().map(([, mission]) => mission);
  const isNewlyLost = before.some(({ activities }) =>
    activities.some((each) => !each.isLost && isLost(each)),
  );
  if (isNewlyLost || before.length === 0)
    for (const { userId } of students)
      change(() => {
        const student = state.students.get(userId);
        if (student) goOn(school, student);
      });
  change(() => {
    for (const mission of [...before, ...curriculum]) {
      const all = [...mission.activities, ...(state.curriculum.get(mission.ref)?.activities ?? [])];
      const refs = new Set(all.map(({ ref }) => ref));
      const activities = [...refs].flatMap((ref) => findActivity(ref) ?? []);
      state.curriculum.set(mission.ref, { ...mission, activities });
    }
  });
}
