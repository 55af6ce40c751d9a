/** A school in a process of its own, to which every child has gone for a year. See `openCrowd`. */
import { startService } from '../index';
import { newMission } from '../school/missions';
import { enrol } from '../school/results';
import { openSchool, type School } from '../school/school';
import { curriculum } from '../seeds/curriculum';
import { students } from '../seeds/people';

const DAY = 24 * 60 * 60 * 1000;
const SCHOOL_YEAR = 360 * DAY;
/** Three a week in forty weeks. */
const MISSIONS = 120;
/** Beside those that every child of the sample school has. */
const OPEN = 4;
const SIGN_INS = 20; // in the last month

/** What a child has done and has to do. Every fourth mission comes once more. */
function workOf(userId: string, { newId }: School) {
  const now = Date.now();
  const begin = newId() % curriculum.length;
  const sequence = [...curriculum.slice(begin), ...curriculum, ...curriculum].flatMap(
    (mission, place, all) => (place % 3 === 2 ? [mission, all[place - 2] ?? mission] : mission),
  );
  const missions = sequence.slice(0, MISSIONS + OPEN).map((known, place) => {
    const isOpen = place >= MISSIONS;
    const completedAt = now - Math.floor((1 - place / MISSIONS) * SCHOOL_YEAR);
    const mission = newMission(known, userId, newId, isOpen ? {} : { completedAt, showsFrom: completedAt });
    for (const { id, finished } of mission.activities.slice(0, isOpen ? 2 : undefined))
      for (let tries = id % 3 === 0 ? 2 : 1; tries > 0; tries -= 1)
        finished.push({ id: newId(), questionIndex: 9, correct: 4 + (newId() % 7), complete: 10 });
    return mission;
  });
  const answeredAt = missions.flatMap(({ completedAt }) =>
    [5, 20, 35].map((minutes) => (completedAt ?? now) - minutes * 60_000),
  );
  return { missions, answeredAt, lastLogin: now - DAY };
}

async function fill(dataFolder: string) {
  const school = await openSchool(dataFolder, true);
  const { state, change } = school;
  for (const { userId } of students)
    change(() => {
      const record = state.students.get(userId);
      if (record) enrol(state, { record, ...workOf(userId, school) });
      for (let day = 0; day < SIGN_INS; day += 1)
        state.sessions.set(`${userId} ${day}`, { userId, mark: '', since: Date.now() - day * DAY });
    });
  school.close();
}

const [wish, dataFolder = ''] = process.argv.slice(2);
if (wish === 'fill') await fill(dataFolder);
else {
  const { origin } = await startService({ port: 0, dataFolder });
  process.on('message', () => process.send?.({ bytes: process.memoryUsage.rss() }));
  process.send?.({ origin });
}
