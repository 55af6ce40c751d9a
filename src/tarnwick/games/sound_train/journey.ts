import { createChild, createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement, duplicateThenRandomise } from '../../core/helpers/arrayUtils';
import { SLEEP } from '../common/activity';
import { picture, sound } from './assets';
import { LANDSCAPES } from './landscapes';
import { LAYERS } from './layers';
import { isBraking, nextSpeed } from './riding';
import { createHouse, createLandscape, createStation, WORLD } from './sections';

/** On the stage at 1024 by 768: where the section stands that the train is at, and what comes after it. */
const HERE = -128;
const LANDSCAPE_X = 1652;
const DESTINATION_X = 4152;

const TRACK = 'track';
const TILE = { width: 1280, y: 524 };

const DAY = picture('landscapeSkyDay.png');
const SUNSET = picture('landscapeSkySunset.png');
const SKIES = [DAY, DAY, DAY, DAY, DAY, SUNSET, SUNSET, SUNSET];

/** The train stands still and the world rides past: a landscape, then the house or the next station. */
export const journey = (context: Context) => {
  const { entityApi } = context.engine;
  const { createContainer, createSprite } = createCoreFactory(context);

  function createWorld({ state, translateX }: Components['camera']) {
    const texture = chooseRandomElement(SKIES);
    createSprite({ texture, scaleX: state.virtualWidth, layer: LAYERS.sky });
    createContainer({ id: WORLD, layer: 0 });
    createContainer({ id: TRACK, layer: LAYERS.track });
    for (const x of [0, TILE.width]) {
      const tile = createSprite({ texture: picture('trainTrack.png'), x, y: TILE.y, layer: 0 });
      entityApi.addComponent(tile, createChild(TRACK));
    }
    createStation(context, translateX(HERE));
  }
  function rideOn(units: number) {
    const { state: world } = entityApi.getComponent(WORLD, 'position');
    world.x -= units;
    entityApi.getComponent(TRACK, 'position').state.x = world.x % TILE.width;
  }

  return defineSystem({
    id: 'st_journey',
    singleton: [
      { name: 'game', component: 'stGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'sections', components: ['stSection'] }],
    state: { way: 0, isBraking: false, isForHouse: false, layouts: [] as number[] },
    system({ game, camera, soundEffect, sections, state: memory }, dt) {
      const { state } = game;
      const step = state.journeyState;
      if (step === 'init') {
        createWorld(camera);
        state.journeyState = SLEEP;
      } else if (step === 'rideToHouse' || step === 'rideToStation') {
        const at = (x: number) => camera.translateX(x) - entityApi.getComponent(WORLD, 'position').state.x;
        // Each layout comes once before any of them comes again.
        if (memory.layouts.length === 0) memory.layouts = duplicateThenRandomise([...LANDSCAPES.keys()]);
        createLandscape(context, at(LANDSCAPE_X), memory.layouts.pop() ?? 0);
        memory.isForHouse = step === 'rideToHouse';
        if (memory.isForHouse) createHouse(context, at(DESTINATION_X));
        else createStation(context, at(DESTINATION_X));
        Object.assign(memory, { way: DESTINATION_X - HERE, isBraking: false });
        state.journeyState = 'riding';
      } else if (step === 'riding') {
        state.speed = nextSpeed({ ...state, way: memory.way }, dt);
        const units = Math.min(memory.way, state.speed * dt * 60);
        rideOn(units);
        memory.way -= units;
        if (!memory.isBraking && isBraking(memory.way))
          soundEffect.add({ assetKey: sound('trainBraking'), volume: 0.2 });
        memory.isBraking ||= isBraking(memory.way);
        if (memory.way > 0) return;
        state.speed = 0;
        state.journeyState = SLEEP;
        const { isForHouse } = memory;
        const isPassed = (kind: string) => (kind === 'station') === isForHouse;
        const passed = sections.filter(({ stSection }) => isPassed(stSection.state.kind));
        entityApi.destroyAllEntitiesInList(passed);
        game.setGlobalState(isForHouse ? 'handleArrivalAtHouse' : 'handleArrivalAtNextStation');
      }
    },
  });
};
