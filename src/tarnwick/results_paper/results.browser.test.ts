import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { startView, type TestOptions } from '../testing';
import { resultsProps } from './fixtures';
import resultsSceneView, { type ResultsProps } from './index';
import type { Results } from './respData';
import { getReleaseStage, type ReleaseStage, STAGE_0 } from './resultsConstants';

vi.mock(import('./resultsConstants'), { spy: true });
const setReleaseStage = (stage: ReleaseStage) => vi.mocked(getReleaseStage).mockReturnValue(stage);

type Scene = Awaited<ReturnType<typeof openResults>>;
let scene: Scene | undefined;
beforeEach(() => setReleaseStage(STAGE_0));
afterEach(() => {
  scene?.leave();
  scene = undefined;
});

/** Runs the real scene from the frame in which its feedback starts. */
async function openResults(props: ResultsProps, options: Partial<TestOptions<ResultsProps>> = {}) {
  const view = startView(resultsSceneView, { ...options, props });
  await view.launch();
  await view.until(() => view.host.names().includes('onResultReady'));
  const has = view.engine.entityApi.hasEntity;
  const textureOf = (id: string) => (has(id) ? view.component(id, 'texture').state.texture : null);
  const count = (
    type: 'respSmallConfetti' | 'respBigConfetti' | 'respTrophyStar' | 'respScoreStar' | 'gem',
  ) => view.engine.getIDsOfFilteredEntities(type).length;
  const opened = {
    ...view,
    has,
    textureOf,
    count,
    score: () => view.component('respAccuracyText', 'text').state.text,
  };
  scene = opened;
  return opened;
}

describe('the trophy, the praise and the party follow the score', () => {
  test.each([
    { percent: 0, medal: 'No', confetti: 0, stars: 0 },
    { percent: 64.9, medal: 'No', confetti: 0, stars: 0 },
    { percent: 65, medal: 'Bronze', confetti: 0, stars: 0 },
    { percent: 75, medal: 'Silver', confetti: 20, stars: 3 },
    { percent: 85, medal: 'Gold', confetti: 70, stars: 6 },
    { percent: 100, medal: 'Gold', confetti: 70, stars: 6 },
  ])('$percent %: $medal', async ({ percent, medal, confetti, stars }) => {
    const { run, textureOf, count, score, has } = await openResults(resultsProps(percent));
    run(1);
    expect(textureOf('respTrophy')).toBe('resultsTrophyNo.png');
    const shown: number[] = [];
    for (let time = 1; time < 5.3; time += 0.1) {
      run(0.1);
      shown.push(Number.parseInt(score(), 10));
      if (has('respCongratsText') && count('respTrophyStar') === stars) break;
    }
    expect(shown).toEqual([...shown].sort((a, b) => a - b));
    expect(score()).toBe(`${Math.floor(percent)}%`);
    expect(textureOf('respTrophy')).toBe(`resultsTrophy${medal}.png`);
    expect(textureOf('respCongratsText')).toBe(`resultsCongrats${medal}.png`);
    expect(count('respSmallConfetti') + count('respBigConfetti')).toBe(confetti);
    expect(count('respTrophyStar') + count('respScoreStar')).toBe(stars);
  });

  test.each([8, 100])('%s % stands under the middle of its praise', async (percent) => {
    const { run, singleton } = await openResults(resultsProps(percent));
    run(6);
    const { drawnTexts, drawnSprites } = singleton('render').state;
    const middleOf = (drawn?: { x: number; width: number }) =>
      drawn ? drawn.x + drawn.width / 2 : Number.NaN;
    expect(middleOf(drawnTexts.respAccuracyText)).toBeCloseTo(middleOf(drawnSprites.respCongratsText), 0);
  });

  test('a student may have thresholds of their own', async () => {
    const currentStudent = { id: 'student', name: 'Ada', percentToGold: 50 };
    const { run, textureOf } = await openResults({ ...resultsProps(50), currentStudent });
    run(5);
    expect(textureOf('respTrophy')).toBe('resultsTrophyGold.png');
  });
});

describe('one button leads on, once', () => {
  test.each([
    { tap: 'respRetryBtn', told: 'onRetryActivity', assessment: false },
    { tap: 'respContinueBtn', told: 'onExit', assessment: false },
    { tap: 'respCollectionsBtn', told: 'onGoToCollections', assessment: true },
    { tap: 'respContinueBtn', told: 'onExit', assessment: true },
  ])('$tap tells "$told"', async ({ tap, told, assessment }) => {
    const { host, run, component, engine, ...view } = await openResults(
      resultsProps(100, { needsToShowMissionComplete: assessment }),
    );
    expect(host.names()).toEqual(['onResultReady']);
    expect(view.has('respRetryBtn')).toBe(!assessment);
    run(2.5);
    const { x, y } = component(tap, 'position').state;
    view.tap(tap);
    run(0.1);
    const frozen = view.score();
    view.tap({ x: x + 88, y: y + 20 });
    run(4);
    expect(host.names()).toEqual(['onResultReady', told]);
    expect(engine.getIDsOfFilteredEntities('uiButton')).toEqual([]);
    expect(view.score(), 'the count stops where it is').toBe(frozen);
    expect(view.has('respCongratsText'), 'no praise comes later').toBe(false);
  });

  test('Enter goes on, but not before the score has been seen', async () => {
    const { host, run, key } = await openResults(resultsProps(100));
    run(3);
    key('Enter');
    run(4);
    expect(host.names()).toEqual(['onResultReady']);
    key('Enter');
    run(0.1);
    expect(host.names()).toEqual(['onResultReady', 'onExit']);
  });

  test.each([
    { width: 1280, places: [438, 665] },
    { width: 1024, places: [310, 537] },
  ])('the row stands in the middle of a stage of $width', async ({ width, places }) => {
    const { component } = await openResults(resultsProps(10), { width });
    expect(['respRetryBtn', 'respContinueBtn'].map((id) => component(id, 'position').state.x)).toEqual(
      places,
    );
  });
});

test.each([
  { chest: undefined, picture: 'gemChest.png', why: 'a page that names none means gems' },
  { chest: 'MYTHIC', picture: 'mythicChest.png', why: 'the mission gives this one' },
  { chest: 'BLANK', picture: null, why: 'the mission gives none' },
  { chest: 'MYTHIC', assessment: false, picture: null, why: 'an exercise earns no chest' },
])('the chest "$chest" is drawn as $picture: $why', async ({ chest, assessment = true, picture }) => {
  const results = { needsToShowMissionComplete: assessment, ...(chest && { chest }) };
  const { run, has, textureOf } = await openResults(resultsProps(90, results));
  run(7);
  expect([textureOf('respChest'), has('respRewardCountText')]).toEqual([picture, picture !== null]);
});

test.each([60, 3])('at %i frames a second the chest ends beside its count', async (frameRate) => {
  const { run, component } = await openResults(resultsProps(90, { needsToShowMissionComplete: true }), {
    frameRate,
  });
  run(9);
  const [chest, count] = ['respChest', 'respRewardCountText'].map((id) => component(id, 'position').state);
  expect([chest?.x, chest?.y]).toEqual([(count?.x ?? 0) - 77, (count?.y ?? 0) - 37]);
});

describe('results that cannot be true stop the launch', () => {
  const whole = { title: 'Sea words', scoreType: 'percent', previousBest: 0, attemptCount: 1 };
  test.each<{ stage: ReleaseStage; wrong: object; complaint: string }>([
    {
      stage: 0,
      wrong: { needsToShowMissionComplete: 'true' },
      complaint: 'needsToShowMissionComplete: true',
    },
    { stage: 0, wrong: { percentCorrect: 100.5 }, complaint: 'percentCorrect: 100.5' },
    { stage: 0, wrong: { percentCorrect: -1 }, complaint: 'percentCorrect: -1' },
    { stage: 0, wrong: { percentCorrect: Number.NaN }, complaint: 'percentCorrect: NaN' },
    { stage: 1, wrong: { title: '' }, complaint: 'title: ' },
    { stage: 1, wrong: { previousBest: 101 }, complaint: 'previousBest: 101' },
    { stage: 1, wrong: { attemptCount: undefined }, complaint: 'attemptCount: undefined' },
  ])('stage $stage: $complaint', ({ stage, wrong, complaint }) => {
    setReleaseStage(stage);
    const props = resultsProps(50, { ...whole, ...wrong });
    expect(() => startView(resultsSceneView, { props })).toThrow(`Invalid value for results.${complaint}`);
  });
});

test('the top row of letters, typed in order, brings planets', async () => {
  const { run, type, engine } = await openResults(resultsProps(0));
  const planets = () => engine.getIDsOfFilteredEntities(['gravity', 'rotation']).length;
  const typeAll = (text: string) => [...text].forEach(type);
  run(0.1);
  typeAll('qwertyuixp');
  expect(planets()).toBe(0);
  typeAll('qqwertyuiop');
  expect(planets()).toBe(20);
  typeAll('x');
  expect(planets()).toBe(20);
  run(10);
  expect(planets(), 'they fall out of sight').toBe(0);
});

describe('later release stages', () => {
  const extraVocals = [{ name: 'goldTrophy', audio: { source: '/vocals/gold.mp3' } }];
  const results = (percent: number, more: Partial<Results> = {}) => ({
    ...resultsProps(percent, {
      title: 'Sea words',
      scoreType: 'percent',
      previousBest: 60,
      attemptCount: 1,
      ...more,
    }),
    extraVocals,
  });

  test('the trophy changes in the moment in which the count passes its score', async () => {
    setReleaseStage(1);
    const { run, textureOf, component, fetched } = await openResults(results(90, { needsTrophyVocal: true }));
    const changes: [time: number, texture: string | null][] = [];
    for (let frame = 1; frame <= 180; frame += 1) {
      run(1 / 60);
      const texture = textureOf('respTrophy');
      if (texture !== (changes.at(-1)?.[1] ?? null)) changes.push([frame / 60, texture]);
    }
    expect(changes.map(([, texture]) => texture)).toEqual(
      ['No', 'Bronze', 'Silver', 'Gold'].map((medal) => `resultsTrophy${medal}.png`),
    );
    const lateness = [0.5, 1.95, 2.25, 2.55].map((time, i) => (changes[i]?.[0] ?? 0) - time);
    expect(Math.max(...lateness.map(Math.abs))).toBeLessThan(0.05);
    expect(fetched).toContain('/vocals/gold.mp3');
    const rising = fetched.filter((url) => url.includes('resultsAscending'));
    expect(rising, 'only the clip as long as this count').toEqual([expect.stringMatching(/06\.mp3$/)]);
    expect(component('respTrophy', 'position').state, 'at rest after its leaps').toMatchObject({
      x: 319,
      y: 190,
    });
  });

  test('a worse score takes trophies away, without a party', async () => {
    setReleaseStage(1);
    const { run, textureOf, count, has } = await openResults(results(70, { previousBest: 90 }));
    run(1);
    expect(textureOf('respTrophy')).toBe('resultsTrophyGold.png');
    run(4);
    expect(textureOf('respTrophy')).toBe('resultsTrophyBronze.png');
    expect([count('respBigConfetti'), has('respChest')]).toEqual([0, false]);
  });

  test('gems light up with the count, and the new ones are added up', async () => {
    setReleaseStage(2);
    const { run, engine, component } = await openResults(results(70, { previousBest: 20 }));
    run(1.7);
    const gems = engine.getIDsOfFilteredEntities('gem');
    const bright = () => gems.filter((id) => component(id, 'alpha').state.alpha === 1).length;
    expect([gems.length, bright()]).toEqual([10, 2]);
    run(0.6);
    expect(bright()).toBe(3);
    run(3);
    expect(bright()).toBe(7);
    expect(component('respRewardCountText', 'text').state.text).toBe('+5');
  });

  test('an activity without a score is complete, and the first try earns ten gems', async () => {
    setReleaseStage(3);
    const { run, has, component, host, tap } = await openResults(results(0, { scoreType: 'complete' }));
    run(3);
    expect([has('respCompleteTick'), has('respTrophy')]).toEqual([true, false]);
    expect(component('respRewardCountText', 'text').state.text).toBe('+10');
    expect(component('respTitle', 'text').state.text).toBe('Sea words');
    tap('respContinueBtn');
    run(0.1);
    expect(host.names()).toEqual(['onResultReady', 'onExit']);
  });

  test('a message that the page did not send is missed at once', async () => {
    setReleaseStage(1);
    await expect(openResults(results(70, { needsTrophyVocal: true }))).rejects.toThrow(
      'Missing asset for: bronzeTrophy',
    );
  });
});
