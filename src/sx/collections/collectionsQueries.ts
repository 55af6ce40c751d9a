import { g } from '../../app/graphql';
import { chest } from '../journey';
import { tile, tileGroups } from '../tiles';

/** Chests that wait to be opened. */
const rewards = g.list(
  g.object('ChestReward', {
    id: g.string,
    rarity: chest,
    items: g.list(g.union('ChestItem', { StudentTile: tile, ChestGem: { quantity: g.int } })),
    source: g.maybe(
      g.union('ChestSource', {
        StudentMission: { title: g.maybe(g.string), averageAccuracy: g.maybe(g.int) },
      }),
    ),
  }),
);
export type ChestReward = ReturnType<typeof rewards.read>[number];

const student = <T extends Parameters<typeof g.object>[1]>(fields: T) =>
  g.field('userId: $userId', g.maybe(g.object('Student', fields)));

export const gemsQuery = g.query(
  'currentStudentQuery',
  { userId: 'String!' },
  { currentStudent: student({ gems: g.int, rewards }) },
);
export const gemsPushes = g.subscription(
  'Subscription',
  { userId: 'String!' },
  { changedGemsBalance: g.field('userId: $userId', g.int) },
);

const ofTiles = { userId: 'String!', filter: 'StudentCollectionsFilter' } as const;
export const tilesQuery = g.query('currentStudentQuery', ofTiles, {
  currentStudent: student({ collections: g.field('filter: $filter', g.maybe(tileGroups)), rewards }),
});
export const tilesPushes = g.subscription('Subscription', ofTiles, {
  changedCollectionsAvailability: g.field('userId: $userId, filter: $filter', tileGroups),
});
