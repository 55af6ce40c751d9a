/** A school in a process of its own, to which every child has gone for a year. See `openCrowd`. */
import { startService } from '../index';
import { newMission } from '../school/missions';
import { enrol } from '../school/results';
import { openSchool, type School } from '../school/school';
import type { StudentMission } from '../school/state';
import { curriculum } from '../seeds/curriculum';
import { students } from '../seeds/people';

const DAY = 24 * 60 * 60 * 1000;
const SCHOOL_DAYS = 365;
/** Three a week in forty weeks. */
const MISSIONS = 120;
/** Beside those that every child of the sample school has. */
const OPEN = 4;
const SIGN_INS = 20; // in the last month

/** What a child has done and has to do. Every fourth mission is one of before, once more. */
function workOf(userId: string, { newId }: School) {
  const now = Date.now();
  const begin = newId() % curriculum.length;
  const missionAt = (place: number) => curriculum[(begin + place) % curriculum.length] ?? curriculum[0];
  const missions = Array.from({ length: MISSIONS + OPEN }, (_, place): StudentMission | undefined => {
    const mission = missionAt(place % 4 === 3 ? place - 3 : place);
    if (!mission) return undefined;
    const isOpen = place >= MISSIONS;
    const completedAt = now - Math.floor(((MISSIONS - place) / MISSIONS) * SCHOOL_DAYS * DAY);
    const made = newMission(
      mission,
      userId,
      newId,
      isOpen ? {} : { completedAt, showsFrom: completedAt - DAY },
    );
    for (const activity of made.activities.slice(0, isOpen ? 2 : undefined))
      for (let tries = 1 + (activity.id % 3 === 0 ? 1 : 0); tries > 0; tries -= 1)
        activity.finished.push({ id: newId(), questionIndex: 9, correct: 4 + (newId() % 7), complete: 10 });
    return made;
  }).filter((mission) => mission !== undefined);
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
  process.on('message', () => process.send?.({ bytes: process.resourceUsage().maxRSS * 1024 }));
  process.send?.({ origin });
}
