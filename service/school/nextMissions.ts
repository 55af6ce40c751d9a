import { curriculum } from '../seeds/curriculum';
import { findPerson } from '../seeds/people';
import type { YearLevel } from '../seeds/years';
import { missionsToCome, openMissions, takeUp } from './missions';
import { placeAfter, waitingTest } from './placement';
import { resultsOf } from './results';
import type { School } from './school';
import type { StudentRecord } from './state';

const MISSIONS_AT_ONCE = 4;
const years: YearLevel[] = ['Prep', 'Year1', 'Year2', 'Year3', 'Year4', 'Year5', 'Year6', 'Year7'];

/** Where the student's own year begins in the learning sequence. */
export function placeOfYear({ userId }: StudentRecord) {
  const person = findPerson(userId);
  const year = person?.kind === 'student' ? years.indexOf(person.year) : 0;
  return curriculum.findIndex((mission) => years.indexOf(mission.year) >= year);
}

/** What comes next in the learning sequence: from where the placement test has put the student, or from their year. */
function nextMissions({ state }: School, student: StudentRecord) {
  const { userId, placementTest } = student;
  const place = placementTest ? placeAfter(placementTest) : placeOfYear(student);
  const taken = new Set(
    [...resultsOf(state, userId), ...missionsToCome(state, userId)].map(({ ref }) => ref),
  );
  return curriculum
    .slice(place)
    .filter(({ ref }) => !taken.has(ref))
    .slice(0, MISSIONS_AT_ONCE);
}

/** Gives new missions to a student who has none open, as one batch; a placement test comes first. */
export function giveNextMissions(school: School, student: StudentRecord) {
  const { userId } = student;
  if (openMissions(school.state, userId).length > 0 || waitingTest(student)) return;
  const next = nextMissions(school, student);
  if (next.length === 0) return;
  for (const mission of next)
    Object.assign(takeUp(school.state, userId, mission, school.newId), {
      assignment: null,
      showsFrom: Date.now(),
      showsUntil: null,
    });
  school.pushes.announce(userId, 'missions', { source: 'sequence', action: 'added' });
}
