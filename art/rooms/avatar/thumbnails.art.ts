import { wardrobe } from '../../../service/seeds/wardrobe';
import { at, fill } from '../../drawing/paint';
import { C, tinted } from '../../drawing/palette';
import { rasterise } from '../../drawing/raster';
import { leaf, pebble } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { flatPngFile } from '../../making/file';
import { boundsOf } from '../../making/pack';
import { placeBones } from '../../rigging/rig';
import { AVATAR } from './figure';
import { drawingOf, slotOf } from './textures';

/** The shop shows every garment alone, in a picture of this size. */
const [WIDTH, HEIGHT] = [316, 360];
const MARGIN = 12;

const rest = placeBones(AVATAR.bones, {});

/** A texture where it is worn. */
function worn(texture: string, tint = '0xffffff') {
  const bone = AVATAR.slots.find(({ name }) => name === slotOf(texture))?.bone ?? '';
  const [, , , , x, y] = rest[bone] ?? [1, 0, 0, 1, 0, 0];
  return at(x, y, tinted(drawingOf(texture), tint.replace('0x', '#')));
}

function garmentAlone({ slot, textures, tint }: (typeof wardrobe)[number]) {
  const [first = '', second = ''] = textures.map((texture, i) => worn(texture, tint[i]));
  if (slot === 'feet') return first + at(-44, 84, second); // one before the other, so that both are large
  return second + first;
}

/** Where something is to be seen: markings that their garment cuts off do not count. */
function seen(body: string) {
  const density = 0.25;
  const [left, top] = [-320, -760];
  const found = boundsOf(rasterise({ x: left, y: top, width: 640, height: 840, body }, density));
  const [x, y, width, height] = [found.x, found.y, found.width, found.height].map(
    (pixels) => pixels / density,
  );
  return { x: left + (x ?? 0), y: top + (y ?? 0), width: width ?? 1, height: height ?? 1 };
}

const thumbnail = (garment: (typeof wardrobe)[number]) => () => {
  const body = garmentAlone(garment);
  const { x, y, width, height } = seen(body);
  const scale = Math.min((WIDTH - 2 * MARGIN) / width, (HEIGHT - 2 * MARGIN) / height);
  const [left, top] = [WIDTH / 2 - (x + width / 2) * scale, HEIGHT / 2 - (y + height / 2) * scale];
  return { width: WIDTH, height: HEIGHT, body: at(left, top, body, +scale.toFixed(3)) };
};

/** The skin's colour fills the cell behind it. */
const swatch = () => {
  const head =
    pebble(0, -264, 322, 274, 0.62, 0.74) +
    leaf(-112, -204, 200, 88, -145, -0.16) +
    leaf(112, -204, 200, 88, 145, 0.16);
  return { width: WIDTH, height: HEIGHT, body: at(WIDTH / 2, 262, fill(head, C.white, 0.45), 0.6) };
};

export default {
  ...Object.fromEntries(
    wardrobe.map((garment) => [`thumbnails/large/${garment.id}.png`, flatPngFile(thumbnail(garment))]),
  ),
  'thumbnails/large/colour_swatch_fill.png': flatPngFile(swatch),
} satisfies Art;
