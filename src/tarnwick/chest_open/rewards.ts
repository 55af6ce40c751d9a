import { type Curve, elasticEasing } from '../common/easing';
import { createTween } from '../core/componentFactories';
import type { Context } from '../core/context';
import { keepClean } from '../dictionary';
import { createGemFactory, createSparklingGem, GEM_ARTWORK_ORIG_H, GEM_ARTWORK_ORIG_W } from '../gems';
import { createSparklingTile, createTileFactory, TILE_ARTWORK_ORIG_W } from '../tiles';

const FLIGHT_SECONDS = 3;
const SECONDS_BETWEEN = 0.1;
/** The mouth of the open chest. */
const START = { x: 330, y: 590 };
const SMALLEST = 0.001;

const FIRST_LAYER = 5;
/** Each thing lies wholly above the one before it. */
const LAYERS_EACH = 4;

/** As springy as the size, but nothing leaps off the stage. */
const leap: Curve = (fraction) => {
  const way = elasticEasing.easeOut(fraction);
  return way > 1 ? 1 + (way - 1) * 0.3 : way;
};

const GAP = 25;
const MARGINS = 300;
/** Heights of the stage between which a row lies in the middle. Tiles and gems of one chest get a row each. */
const ONLY_ROW = { top: 120, height: 179.2 };
const UPPER_ROW = { top: 84, height: 179.2 };
const LOWER_ROW = { top: 290, height: 100 };

type Row = { count: number; width: number; height: number; room: typeof ONLY_ROW };

/** Places in a row across the stage, as large as its room allows. */
function placesInRow(camera: Components['camera'], { count, width, height, room }: Row) {
  const length = count * width + (count - 1) * GAP;
  const stage = camera.state.virtualWidth;
  const scale = Math.min(room.height / height, (stage - MARGINS) / length);
  const y = camera.translateY(room.top) + (room.height - height * scale) / 2;
  const left = (stage - scale * length) / 2;
  return Array.from({ length: count }, (_, i) => ({ x: left + i * (width + GAP) * scale, y, scale }));
}

type Place = ReturnType<typeof placesInRow>[number];

/** Everything leaps out of the chest, one thing after another, and settles in its row like a wave. */
export function releaseRewards(
  { engine }: Pick<Context, 'engine'>,
  camera: Components['camera'],
  { tiles, gemCount }: Components['chopenData']['state'],
  bannedWords: readonly string[],
) {
  const { addComponent, getComponent } = engine.entityApi;
  const start = { x: camera.translateX(START.x), y: camera.translateY(START.y), scale: SMALLEST };
  const startOf = (i: number) => ({ ...start, layer: FIRST_LAYER + i * LAYERS_EACH });

  function fly(id: string, { x, y, scale }: Place, i: number) {
    addComponent(id, createTween());
    const tween = getComponent(id, 'tween');
    const duration = FLIGHT_SECONDS;
    const props = (ease: Curve) => ({ delay: i * SECONDS_BETWEEN, ease });
    const size = { x: scale, y: scale };
    tween.add({
      target: getComponent(id, 'scale'),
      duration,
      values: size,
      props: props(elasticEasing.easeOut),
    });
    tween.add({ target: getComponent(id, 'position'), duration, values: { x, y }, props: props(leap) });
  }

  const hasBoth = tiles.length > 0 && gemCount > 0;
  const tileSize = { width: TILE_ARTWORK_ORIG_W, height: TILE_ARTWORK_ORIG_W };
  const tileRow = { count: tiles.length, ...tileSize, room: hasBoth ? UPPER_ROW : ONLY_ROW };
  const spell = (order: typeof tiles) => order.map(({ name }) => name.toLowerCase()).join('');
  const shown = keepClean(tiles, spell, bannedWords);
  placesInRow(camera, tileRow).forEach((place, i) => {
    const { name, rarity } = shown[i] as (typeof tiles)[number];
    const tile = { id: `chopenTile_${i}`, rarity, letter: name.toLowerCase(), ...startOf(i) };
    const id = createTileFactory({ engine }).createTile(tile);
    addComponent(id, createSparklingTile());
    fly(id, place, i);
  });

  const gemSize = { width: GEM_ARTWORK_ORIG_W, height: GEM_ARTWORK_ORIG_H };
  const gemRow = { count: gemCount, ...gemSize, room: hasBoth ? LOWER_ROW : ONLY_ROW };
  placesInRow(camera, gemRow).forEach((place, i) => {
    const order = tiles.length + i;
    const id = createGemFactory({ engine }).createGem({ id: `chopenGem_${i}`, ...startOf(order) });
    addComponent(id, createSparklingGem());
    fly(id, place, order);
  });
}
