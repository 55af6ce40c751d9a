import { g } from '../../app/graphql';

declare global {
  interface GraphqlInputs {
    StudentCollectionsFilter: 'AVAILABLE';
    /** One group for each name that a tile can have. */
    StudentCollectionsGroupsFilter: 'COMPACT';
  }
}

const rarity = g.oneOf('Rarity', ['COMMON', 'RARE', 'MYTHIC']);
export const tile = { name: g.string, rarity };

/** The student's tiles with the same letters; groups without tiles are listed too. */
export const tileGroups = g.list(
  g.object('StudentTileGroup', {
    name: g.string,
    tiles: g.map(
      g.maybe(g.list(g.object('StudentTile', { id: g.string, tileId: g.string, ...tile }))),
      (tiles) => tiles ?? [],
    ),
  }),
);
export type TileGroupRecord = ReturnType<typeof tileGroups.read>[number];
