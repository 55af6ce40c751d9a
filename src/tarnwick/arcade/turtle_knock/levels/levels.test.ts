import { Distance, DistanceInput, DistanceOutput, SimplexCache } from 'planck';
import { expect, test } from 'vitest';
import { isDynamic } from '../pobs/pob';
import { isTurtleType } from '../pobs/pobTypes';
import { levelsByName } from '../solver/judge';
import { createPlay, type Shot } from '../solver/players';
import provedPlays from '../solver/provedPlays.json';
import { type Round, startRound } from '../solver/round';

const levels = [...levelsByName].map(([name, level]) => ({ name: `${name} ${level.idea}`, level }));

type Pob = ReturnType<Round['pobs']>[number];
const SEAFLOOR = 0; // metres
const TOUCHING = 0.02; // metres

function distanceBetween(a: Pob, b: Pob) {
  const input = new DistanceInput();
  const [output, cache] = [new DistanceOutput(), new SimplexCache()];
  const shapes = [a, b].map(({ physics }) => physics.state.body?.getFixtureList()?.getShape());
  for (const [proxy, shape] of [
    [input.proxyA, shapes[0]],
    [input.proxyB, shapes[1]],
  ] as const)
    if (shape) proxy.set(shape, 0);
  input.transformA.set(a.physics.state.body?.getTransform() as never);
  input.transformB.set(b.physics.state.body?.getTransform() as never);
  input.useRadii = true;
  Distance(output, cache, input);
  return output.distance;
}

/** Girders and the like that no post leads to from the ground of the sea. */
function findHanging(round: Round) {
  let hanging = round.pobs().filter(({ tkPob }) => !isDynamic(tkPob.state));
  const lowestOf = ({ physics }: Pob) =>
    physics.state.body?.getFixtureList()?.getAABB(0).lowerBound.y ?? Number.POSITIVE_INFINITY;
  let carried = hanging.filter((pob) => lowestOf(pob) <= SEAFLOOR);
  while (carried.length > 0) {
    const carriers = carried;
    hanging = hanging.filter((pob) => !carriers.includes(pob));
    carried = hanging.filter((pob) => carriers.some((carrier) => distanceBetween(pob, carrier) < TOUCHING));
  }
  return hanging.map(({ tkPob }) => tkPob.state.pobType);
}

test.each(levels)('$name stands, and stands still until the first shot', ({ level }) => {
  const round = startRound(level);
  expect(findHanging(round)).toEqual([]);
  for (let steps = 0; steps < 600; steps += 1) round.step();
  expect([round.data.state.currentScore, round.pobs().length]).toEqual([0, level.pobDefs.length]);
  expect(round.dryTurtles()).toHaveLength(
    level.pobDefs.filter(({ pobType }) => isTurtleType(pobType)).length,
  );
  expect(round.pobs().filter(({ tkPob }) => tkPob.state.currentFrame > 0)).toEqual([]);
});

test.each(levels)('$name can be won', ({ level }) => {
  const shots = (provedPlays as unknown as Record<string, Shot[]>)[level.idea];
  expect(createPlay(level, shots).round.outcome()).toBe('complete');
});

test('no level brings more than one new object', () => {
  const known = new Set(['metalLarge']);
  for (const { name, level } of levels) {
    const types = new Set(level.pobDefs.map(({ pobType }) => pobType).filter((type) => !isTurtleType(type)));
    const unknown = [...types].filter((type) => !known.has(type));
    expect(unknown.length, `${name}: ${unknown}`).toBeLessThanOrEqual(1);
    for (const type of unknown) known.add(type);
  }
});

test('one more shot, which costs 1000 points, never costs two stars', () => {
  for (const { name, level } of levels)
    expect(level.threeStar - level.twoStar, name).toBeGreaterThanOrEqual(1000);
});
