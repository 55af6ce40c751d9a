import { Refusal } from './refusal';
import type { School } from './school';
import type { Rarity, StudentRecord, Tile } from './state';

const ALPHABET = [...'abcdefghijklmnopqrstuvwxyz'];

/** One kind of tile for each pair of name and rarity. */
export const kindOfTile = (name: string, rarity: Rarity) => ({
  tileId: `${rarity.toLowerCase()}-${name}`,
  name,
  rarity,
});

/** One group a letter, empty ones too: the page shows those in grey. */
export const tileGroups = ({ tiles }: StudentRecord) =>
  [...new Set([...ALPHABET, ...tiles.map(({ name }) => name)])].map((name) => ({
    name,
    tiles: tiles.filter((tile) => tile.name === name),
  }));

/** The price of an item: one group of common tiles that spells it; none at all when it is free. */
export const unlockCode = (word: string) =>
  word === '' ? [] : [[...word].map((letter) => kindOfTile(letter, 'COMMON'))];

export function payTiles(school: School, student: StudentRecord, word: string) {
  const left = [...student.tiles];
  for (const letter of word) {
    const place = left.findIndex(({ name, rarity }: Tile) => name === letter && rarity === 'COMMON');
    if (place < 0) throw new Refusal(`There is no tile "${letter}" left.`);
    left.splice(place, 1);
  }
  student.tiles = left;
  if (word !== '') school.pushes.announce(student.userId, 'tiles', { source: 'shop', action: 'purchased' });
}
