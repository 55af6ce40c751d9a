import { useEffect, useRef, useState } from 'react';
import { Tile, type TileGroupRecord } from '../tiles';

const RARITIES = ['COMMON', 'RARE', 'MYTHIC'] as const;

/** Milliseconds; the sheet moves in the same time. */
const OPENING = 800;
const BETWEEN_TILES = 100;
const ONE_TILE = 300;

const kindsOf = (group?: TileGroupRecord) =>
  RARITIES.map((rarity) => ({
    rarity,
    count: group?.tiles.filter((tile) => tile.rarity === rarity).length ?? 0,
  })).filter(({ count }) => count > 0);

/** Tiles wait for the open drawer, and for those before them to leave it. */
function useTilesInDrawer(group: TileGroupRecord | undefined) {
  const [shown, setShown] = useState<TileGroupRecord>();
  const isSame = shown?.name === group?.name;
  const wait = shown ? ONE_TILE + kindsOf(shown).length * BETWEEN_TILES : OPENING;
  useEffect(() => {
    if (isSame) return;
    const timer = setTimeout(() => setShown(group), wait);
    return () => clearTimeout(timer);
  }, [group, isSame, wait]);
  return { shown: isSame ? group : shown, isLeaving: !isSame };
}

/** Comes in from the left below a row of letters, with the chosen letter's tiles by their worth. */
export function Drawer({ id, group }: { id: string; group: TileGroupRecord | undefined }) {
  const { shown, isLeaving } = useTilesInDrawer(group);
  const isOpen = Boolean(group ?? shown);
  const drawer = useRef<HTMLElement>(null);
  useEffect(() => {
    if (shown) drawer.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }, [shown]);
  return (
    <section ref={drawer} id={id} className={isOpen ? 'TilesDraw is-open' : 'TilesDraw'} aria-label="Tiles">
      <ul>
        {kindsOf(shown).map(({ rarity, count }, place, { length }) => (
          <li
            key={`${shown?.name} ${rarity}`}
            className={isLeaving ? 'is-leaving' : ''}
            style={{ animationDelay: `${(isLeaving ? length - 1 - place : place) * BETWEEN_TILES}ms` }}
          >
            <Tile name={shown?.name ?? ''} rarity={rarity} count={count} />
          </li>
        ))}
      </ul>
    </section>
  );
}
