import { World } from 'miniplex';
import { benchmark } from '../../../tests/benchmark';
import type { AnyComponent, AnySystem, ComponentType } from '../core/declare';
import { create } from '../core/registry';
import { compareTimes } from '../testing/timing';

const ENTITIES = 10_000;
const SYSTEMS = 10;
const FRAMES = 300;
const NEWCOMERS = 20; // entities that come and go in each frame, as shots and bubbles do

type Point = { x: number; y: number };
type Body = { place: Point; speed?: Point; light?: { on: boolean } };
/** Half of the entities are lit, and one system in five works on those. */
const isLit = (entity: number) => entity % 2 === 1;
const worksOnLit = (system: number) => system % 5 === 4;

function play(add: (entity: number) => () => void, update: () => void) {
  const removers = Array.from({ length: ENTITIES }, (_, entity) => add(entity));
  for (let frame = 0; frame < FRAMES; frame++) {
    for (let i = 0; i < NEWCOMERS; i++) {
      const place = (frame * NEWCOMERS + i) % ENTITIES;
      removers[place]?.();
      removers[place] = add(place);
    }
    update();
  }
}

function playOurs() {
  const engine = create();
  const types = (...names: (keyof Body)[]) => names as string[] as ComponentType[];
  for (const [type, state] of Object.entries({
    place: { x: 0, y: 0 },
    speed: { x: 1, y: 1 },
    light: { on: true },
  }))
    engine.componentApi.register({ type, state } as unknown as AnyComponent);
  for (let i = 0; i < SYSTEMS; i++)
    engine.systemApi.register({
      id: `system${i}`,
      entities: [{ name: 'all', components: types('place', worksOnLit(i) ? 'light' : 'speed') }],
      system({ all }: { all: { place: { state: Point } }[] }, dt) {
        for (const { place } of all) place.state.x += dt;
      },
    } satisfies AnySystem);
  const add = (entity: number) => {
    const components = isLit(entity) ? types('place', 'speed', 'light') : types('place', 'speed');
    const id = engine.entityApi.create({ components });
    return () => engine.entityApi.destroy(id);
  };
  play(add, () => engine.update(1 / 60));
}

function playMiniplex() {
  const world = new World<Body>();
  const moving = world.with('place', 'speed');
  const lit = world.with('place', 'light');
  const add = (entity: number) => {
    const light = isLit(entity) ? { light: { on: true } } : {};
    const added = world.add({ place: { x: 0, y: 0 }, speed: { x: 1, y: 1 }, ...light });
    return () => world.remove(added);
  };
  play(add, () => {
    for (let i = 0; i < SYSTEMS; i++) for (const { place } of worksOnLit(i) ? lit : moving) place.x += 1 / 60;
  });
}

benchmark(
  'Registry with 10,000 entities and 10 systems, against miniplex 2.0.0',
  { budget: 1, unit: 'times' },
  () => compareTimes(playOurs, playMiniplex),
);
