import { backing, type Kind, letter, type Rarity } from '../../drawing/tiles';
import type { Art } from '../../making/asset';
import { file } from '../../making/file';
import { picture, sheet } from '../../making/sheet';
import { skeleton } from '../../making/skeleton';
import * as group from './group';
import { LETTERS } from './letters';
import { SPARKLE, TWINKLES } from './sparkle';
import { tileDefinitions } from './tileDefinitions';

const RARITIES: readonly Rarity[] = ['common', 'rare', 'mythic'];
const KINDS: readonly Kind[] = ['regular', 'baked', 'invalid'];

/** The ground of a tile, and all letters that may lie on it. */
function tiles(rarity: Rarity, kind: Kind) {
  const stem = `tile_${rarity}${kind === 'regular' ? '' : `_${kind}`}`;
  const letters = LETTERS.map((letters) => [
    `${[stem, ...letters].join('_')}.png`,
    picture(256, 256, () => letter(letters, rarity, kind)),
  ]);
  return sheet({
    [`${stem}_backing.png`]: picture(256, 256, () => backing(rarity, kind)),
    ...Object.fromEntries(letters),
  });
}

export default {
  tileGroups: sheet(
    {
      'tileGroupBacking.png': picture(73, 80, () => group.stack()),
      'tileGroupBackingEmpty.png': picture(73, 80, () => group.stack(true)),
      'tileGroupGem.png': picture(20, 20, group.badge),
      'tileExpandedCountBacking.png': picture(44, 36, group.plate),
    },
    { density: 2 },
  ),
  ...Object.fromEntries(
    RARITIES.flatMap((rarity) => KINDS.map((kind) => [`${rarity}_tiles_${kind}`, tiles(rarity, kind)])),
  ),
  'TileDefinitions.svg': file(tileDefinitions, tileDefinitions),
  tileSparkle: skeleton(SPARKLE, { animations: TWINKLES, pages: { 'starburst.png': [] } }),
} satisfies Art;
