import { Distance, DistanceInput, DistanceOutput, SimplexCache } from 'planck';
import { expect, test } from 'vitest';
import { HUD_H } from '../../common/hudHeight';
import { FIRE_BUTTON, RING, WATER_Y_POS } from '../constants';
import { boxOf } from '../pobs/boxes';
import { isDynamic } from '../pobs/pob';
import { isTurtleType } from '../pobs/pobTypes';
import { viewOf } from '../scene/view';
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

const STAGE_HEIGHT = 768;
const SMALLEST_TURTLE = 70; // pixels of the wide stage
const TURTLE_WIDTH = 51; // as it is drawn

/** What lies over the world on a stage of that width; only the narrow one of tablets has a joystick. */
function findSigns(stageWidth: number) {
  const strip = { left: 0, right: stageWidth, top: 0, bottom: HUD_H };
  if (stageWidth > 1024) return [strip];
  const ringTop = STAGE_HEIGHT - RING.bottom - RING.size;
  const buttonTop = STAGE_HEIGHT - FIRE_BUTTON.bottom - FIRE_BUTTON.size;
  const buttonLeft = stageWidth - FIRE_BUTTON.right - FIRE_BUTTON.size;
  return [
    strip,
    { left: RING.x, right: RING.x + RING.size, top: ringTop, bottom: STAGE_HEIGHT },
    { left: buttonLeft, right: buttonLeft + FIRE_BUTTON.size, top: buttonTop, bottom: STAGE_HEIGHT },
  ];
}

test.each([1280, 1024])(
  'every turtle is seen as a whole on a stage of %i, and no sign lies over it',
  (width) => {
    for (const { name, level } of levels) {
      const { scale, surface } = viewOf(level.pobDefs, width);
      if (width === 1280) expect(TURTLE_WIDTH * scale, name).toBeGreaterThanOrEqual(SMALLEST_TURTLE);
      for (const turtle of level.pobDefs.filter(({ pobType }) => isTurtleType(pobType))) {
        const box = boxOf(turtle);
        const [top, bottom] = [box.top, box.bottom].map((y) => surface + (y - WATER_Y_POS) * scale);
        const [left, right] = [box.left * scale, box.right * scale];
        expect(right, name).toBeLessThanOrEqual(width);
        const covers = (sign: typeof box) =>
          left < sign.right &&
          right > sign.left &&
          (top as number) < sign.bottom &&
          (bottom as number) > sign.top;
        expect(findSigns(width).filter(covers), name).toEqual([]);
      }
    }
  },
);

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
