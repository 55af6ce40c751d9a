import { type DataOf, g } from '../../app/graphql';
import { tile, tileGroups } from '../tiles';

const item = g.object('Item', {
  id: g.string,
  name: g.string,
  description: g.maybe(g.string),
  thumbnail: g.string,
  textures: g.list(g.string),
  tint: g.list(g.string),
  slot: g.object('Slot', { id: g.int, name: g.string }),
  gemPrice: g.int,
  /** Words of tiles. */
  unlockCode: g.list(g.list(g.object('BasicTile', { tileId: g.string, ...tile }))),
});

/** The store takes the shop's data from the answer that bears this name. */
export const shopQuery = g.query(
  'ShopQuery',
  {
    userId: 'String!',
    filter: 'StudentCollectionsFilter',
    groupsFilter: 'StudentCollectionsGroupsFilter',
  },
  {
    currentStudent: g.field(
      'userId: $userId',
      g.object('Student', {
        gems: g.int,
        collections: g.field('filter: $filter, groupsFilter: $groupsFilter', tileGroups),
      }),
    ),
    getPlayerItems: g.field(
      'userId: $userId',
      g.list(g.object('PlayerItem', { id: g.string, owned: g.boolean, equipped: g.boolean, item })),
    ),
    getPlayerSkins: g.field(
      'userId: $userId',
      g.list(
        g.object('PlayerSkin', {
          id: g.string,
          equipped: g.boolean,
          skin: g.object('Skin', { id: g.string, tint: g.string }),
        }),
      ),
    ),
  },
);
type ShopData = DataOf<typeof shopQuery>;
export type PlayerItem = ShopData['getPlayerItems'][number];
export type PlayerSkin = ShopData['getPlayerSkins'][number];
