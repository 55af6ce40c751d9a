/** What a student has, and what becomes of it: plain rules, the same as the service's own. */
import type { DataOf } from '../../app/graphql';
import type { PlayerItem, PlayerSkin, shopQuery } from './shopQuery';

export type Currency = 'gems' | 'tiles';
type Tile = DataOf<typeof shopQuery>['currentStudent']['collections'][number]['tiles'][number];
type UnlockCode = PlayerItem['item']['unlockCode'];

export type Wardrobe = {
  items: readonly PlayerItem[];
  skins: readonly PlayerSkin[];
  gems: number;
  tiles: readonly Tile[];
};

export const readWardrobe = (data: DataOf<typeof shopQuery>): Wardrobe => ({
  items: data.getPlayerItems,
  skins: data.getPlayerSkins,
  gems: data.currentStudent.gems,
  tiles: data.currentStudent.collections.flatMap(({ tiles }) => tiles),
});

/** Pays a price tile by tile: each tile of the student counts once. */
export function payTiles(tiles: readonly Tile[], price: UnlockCode) {
  const left = [...tiles];
  const marked = price.map((word) =>
    word.map((tile) => {
      const place = left.findIndex(({ tileId }) => tileId === tile.tileId);
      if (place >= 0) left.splice(place, 1);
      return { ...tile, isMissing: place < 0 };
    }),
  );
  return { left, marked, isEnough: left.length === tiles.length - price.flat().length };
}

export const isFree = ({ item }: PlayerItem, currency: Currency) =>
  currency === 'gems' ? item.gemPrice <= 0 : item.unlockCode.flat().length === 0;

export const canAfford = ({ gems, tiles }: Wardrobe, { item }: PlayerItem, currency: Currency) =>
  currency === 'gems' ? gems >= item.gemPrice : payTiles(tiles, item.unlockCode).isEnough;

/** Something the student did. Done twice it changes nothing more. */
export type Change =
  | { kind: 'wear'; itemId: string; isWorn: boolean }
  | { kind: 'colour'; skinId: string; isWorn: boolean }
  | { kind: 'buy'; itemId: string; currency: Currency };

const wear = (items: readonly PlayerItem[], itemId: string, isWorn: boolean) => {
  const slot = items.find(({ item }) => item.id === itemId)?.item.slot.name;
  return items.map((each) =>
    each.item.slot.name === slot ? { ...each, equipped: isWorn && each.item.id === itemId } : each,
  );
};

export function apply(wardrobe: Wardrobe, change: Change): Wardrobe {
  const { items, skins, gems, tiles } = wardrobe;
  if (change.kind === 'colour') {
    const isChosen = ({ skin }: PlayerSkin) => change.isWorn && skin.id === change.skinId;
    return { ...wardrobe, skins: skins.map((each) => ({ ...each, equipped: isChosen(each) })) };
  }
  if (change.kind === 'wear') return { ...wardrobe, items: wear(items, change.itemId, change.isWorn) };
  const bought = items.find(({ item }) => item.id === change.itemId);
  if (!bought || bought.owned) return wardrobe;
  const { gemPrice, unlockCode } = bought.item;
  return {
    skins,
    items: wear(items, change.itemId, true).map((each) =>
      each.item.id === change.itemId ? { ...each, owned: true } : each,
    ),
    gems: change.currency === 'gems' ? gems - Math.max(0, gemPrice) : gems,
    tiles: change.currency === 'tiles' ? payTiles(tiles, unlockCode).left : tiles,
  };
}
