import { createAvatar } from '../../characters/avatar';
import { createCharacterFactory } from '../../characters/common';
import { createClouds } from '../../common/effects';
import { createPartsOf } from '../../common/parts';
import { createChild, createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { picture } from './assets';
import { LANDSCAPES } from './landscapes';
import { LAYERS } from './layers';
import { createProp } from './props';

/** All that the train rides past hangs in it. */
export const WORLD = 'world';

const STATION_WIDTH = 1280;
const HALL_WIDTH = 640;
const POINTSMAN = { x: -200, y: 760 };

const HOUSE = { x: 244, y: 335, layer: 3 };
const TRUCK = { x: 960, y: 415, layer: 1 };
const AVATAR = { x: 600, y: 400, scale: 0.3, layer: 2 };

const CLOUDS = [picture('cloud01.png'), picture('cloud02.png'), picture('cloud03.png')];

type Kind = Components['stSection']['state']['kind'];

function createSection(context: Context, kind: Kind, x: number) {
  const section = createCoreFactory(context).createContainer({ x, layer: LAYERS[kind] });
  context.engine.entityApi.addComponent(section, [
    createChild(WORLD),
    { type: 'stSection', params: { kind } },
  ]);
  return section;
}
function createFigure(
  context: Context,
  section: string,
  kind: 'stPointsman' | 'stTruck',
  place: Parameters<ReturnType<typeof createCharacterFactory>['createCharacter']>[0],
) {
  const figure = createCharacterFactory(context).createCharacter(place);
  context.engine.entityApi.addComponent(figure, [createChild(section), kind]);
}

export function createStation(context: Context, x: number) {
  const station = createSection(context, 'station', x);
  const { sprite } = createPartsOf(context, station);
  const [hall, end] = [picture('stationCeiling.png'), picture('stationRightEnd.png')];
  sprite('wall', { texture: picture('stationBG.png'), scaleX: STATION_WIDTH, layer: 0 });
  sprite('leftHall', { texture: hall, layer: 2 });
  sprite('rightHall', { texture: hall, x: 2 * HALL_WIDTH, scaleX: -1, layer: 2 });
  sprite('leftEnd', { texture: end, scaleX: -1, layer: 3 });
  sprite('rightEnd', { texture: end, x: STATION_WIDTH, layer: 3 });
  createFigure(context, station, 'stPointsman', { ...POINTSMAN, layer: LAYERS.pointsman - LAYERS.station });
}

/** The student waits here for what the train brings. */
export function createHouse(context: Context, x: number) {
  const house = createSection(context, 'house', x);
  createPartsOf(context, house).sprite('house', { texture: picture('house.png'), ...HOUSE });
  createFigure(context, house, 'stTruck', TRUCK);
  const student = createCharacterFactory(context).createCharacter(AVATAR);
  context.engine.entityApi.addComponent(student, [createChild(house), createAvatar()]);
}

export function createLandscape(context: Context, x: number, layout: number) {
  const landscape = createSection(context, 'landscape', x);
  const { sprite } = createPartsOf(context, landscape);
  createClouds(context, {
    textures: CLOUDS,
    count: [3, 8],
    x: [-100, 3400],
    y: [-20, 200],
    alpha: [0.6, 0.9],
    scale: [0.3, 1],
    speed: [-1, 0],
    layers: [0, 3, 6, 12],
    parent: landscape,
    width: 3400,
  });
  for (const [i, part] of (LANDSCAPES[layout] ?? []).entries()) {
    if ('texture' in part) sprite(`${i}`, part);
    else createProp(context, landscape, part);
  }
}
