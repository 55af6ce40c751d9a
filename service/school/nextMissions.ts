import { curriculum } from '../seeds/curriculum';
import { findPerson, type YearLevel } from '../seeds/people';
import { newMission, openMissions } from './missions';
import type { School } from './school';
import type { StudentRecord } from './state';

const MISSIONS_AT_ONCE = 4;
const years: YearLevel[] = ['Prep', 'Year1', 'Year2', 'Year3', 'Year4', 'Year5', 'Year6', 'Year7'];

/** What comes next in the learning sequence: the student's own year, then the years after it. */
function nextMissions(student: StudentRecord) {
  const person = findPerson(student.userId);
  const year = person?.kind === 'student' ? years.indexOf(person.year) : 0;
  const taken = new Set(student.missions.map(({ ref }) => ref));
  return curriculum
    .filter((mission) => years.indexOf(mission.year) >= year && !taken.has(mission.ref))
    .slice(0, MISSIONS_AT_ONCE);
}

/** Gives new missions to a student who has none open, as one batch. */
export function giveNextMissions(school: School, student: StudentRecord) {
  if (openMissions(student).length > 0) return;
  const given = nextMissions(student).map((mission) => newMission(mission, school.newId));
  if (given.length === 0) return;
  student.missions.push(...given);
  school.pushes.announce(student.userId, 'missions', { source: 'sequence', action: 'added' });
}
