import { signIn } from '../service/testing';
import { games } from '../src/activityKinds';
import { benchmark } from './benchmark';
import { bytesOf, lineOf } from './line';
import { openSchool, signInAddress } from './school';
import { untilPressable } from './waitingPointer';

const ACCOUNT = 'finished'; // has played everything
const PLAY_BUTTON = { x: 640, y: 300 };
const FIRST_OF_THE_DAY = 'fc';
/** A class shares it. It also tells what comes before the play button from what comes while that waits. */
const SLOW = { latency: 150, megabits: 1.6 };
const QUICK = { latency: 0, megabits: 1000 };
const AT_ONCE = 4; // windows

const ACTIVITIES = `query($userId: String!) { currentStudent(userId: $userId) {
  missions { activities { id activity { kind } } } } }`;
type Answer = {
  currentStudent: { missions: { activities: { id: number; activity: { kind: string } }[] }[] };
};

/** The address of one activity for each game that missions have. */
async function findGames(origin: string) {
  const { userId, ask } = await signIn(origin, ACCOUNT);
  const { currentStudent } = (await ask<Answer>(ACTIVITIES, { userId })).data;
  const activities = currentStudent.missions.flatMap((mission) => mission.activities);
  const addresses = activities.map(({ id, activity }) => [
    activity.kind,
    `/sx/en_GB/British/activities/${id}`,
  ]);
  return new Map(addresses.filter(([kind = '']) => Object.hasOwn(games, kind)) as [string, string][]);
}

async function playAll() {
  const school = await openSchool();

  /** On a computer that nobody has played on. */
  async function play(kind: string, address: string) {
    const page = await (await school.openWindow()).newPage();
    await page.goto(`${school.origin}/identity/login`);
    const line = await lineOf(page);
    await line.setSpeed(SLOW);
    const go = () => page.goto(signInAddress(school.origin, ACCOUNT, address));
    await untilPressable(page, PLAY_BUTTON, go);
    const needed = line.take();
    await line.setSpeed(QUICK);
    await line.rest();
    const all = [...needed, ...line.take()];
    await page.goto('about:blank');
    line.take();
    await line.setSpeed(SLOW);
    await untilPressable(page, PLAY_BUTTON, () => page.goto(`${school.origin}/#${address}`));
    const again = line.take();
    await page.context().close();
    return { kind, needed, all, again };
  }

  const waiting = [...(await findGames(school.origin))];
  const played: Awaited<ReturnType<typeof play>>[] = [];
  const playOn = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) played.push(await play(...next));
  };
  await Promise.all(Array.from({ length: AT_ONCE }, playOn));
  await school.close();

  const first = played.find(({ kind }) => kind === FIRST_OF_THE_DAY)?.all ?? [];
  const known = new Set(first.map(({ url }) => url)); // what has come once is kept for good
  return played.map(({ kind, needed, again }) => ({
    kind,
    cold: bytesOf(needed) / 1_000_000,
    second: bytesOf(needed.filter(({ url }) => !known.has(url))) / 1_000_000,
    again: again.length,
  }));
}

let plays: ReturnType<typeof playAll> | undefined;

/** The game that needs most. */
async function worst(what: 'cold' | 'second' | 'again') {
  plays ??= playAll();
  const [most] = (await plays).toSorted((a, b) => b[what] - a[what]);
  return { value: most?.[what] ?? Number.NaN, of: most?.kind ?? '' };
}

benchmark('a game on the wire until its play button', { budget: 1.2, unit: 'MB' }, () => worst('cold'));
benchmark('the same as the second game of the day', { budget: 0.8, unit: 'MB' }, () => worst('second'));
benchmark('the same when it is opened again', { budget: 20, unit: 'requests' }, () => worst('again'));
