import { expect, test, vi } from 'vitest';
import { GRAPHQL_QUERY_INIT, GRAPHQL_QUERY_RESULT } from '../../app/graphql';
import { LOCATION_CHANGE } from '../../app/router';
import { userExpired } from '../../app/store';
import shopReducer, { type ShopAction, type ShopState, wardrobeOf } from './shopReducer';
import { payTiles } from './wardrobe';

const letters = (word: string) =>
  [...word].map((name, place) => ({
    id: `${place}`,
    tileId: `common-${name}`,
    name,
    rarity: 'COMMON' as const,
  }));

test.each([
  { price: ['hat'], purse: 'that', missing: '', left: 't', why: 'each letter pays once' },
  { price: ['book'], purse: 'bok', missing: 'o', left: '', why: 'the second "o" is not there' },
  { price: ['sun', 'hat'], purse: 'hats', missing: 'un', left: '', why: 'two words count together' },
  { price: [], purse: 'a', missing: '', left: 'a', why: 'free' },
])('"$purse" for "$price": $why', ({ price, purse, missing, left }) => {
  const paid = payTiles(letters(purse), price.map(letters));
  const lacking = paid.marked.flat().filter(({ isMissing }) => isMissing);
  expect(lacking.map(({ name }) => name).join('')).toBe(missing);
  expect(paid.left.map(({ name }) => name).join('')).toBe(left);
  expect(paid.isEnough).toBe(missing === '');
});

/** A cap that is worn, a hat for 8 gems, and boots for 5. */
const wares = { cap: ['head', 0], hat: ['head', 8], boots: ['feet', 5] } as const;
const answer = (gems: number, owned = ['cap'], equipped = ['cap']) => ({
  type: GRAPHQL_QUERY_RESULT,
  operationName: 'ShopQuery',
  result: {
    data: {
      currentStudent: { gems, collections: [{ name: 'a', tiles: null }] },
      getPlayerSkins: [],
      getPlayerItems: Object.entries(wares).map(([id, [slot, gemPrice]]) => ({
        id: `my ${id}`,
        owned: owned.includes(id),
        equipped: equipped.includes(id),
        item: {
          ...{
            id,
            name: id,
            description: null,
            thumbnail: id,
            textures: [id],
            tint: [],
            gemPrice,
            unlockCode: [],
          },
          slot: { id: 1, name: slot },
        },
      })),
    },
  },
});
const question = { type: GRAPHQL_QUERY_INIT, operationName: 'ShopQuery' };
const tryOn = (id: keyof typeof wares) =>
  ({ type: 'SHOP_ITEM_TRY_ON', item: { id, slot: { name: wares[id][0] } } }) as ShopAction;
const buy = (itemId: string): ShopAction => ({
  type: 'SHOP_CHANGE',
  id: `buy ${itemId}`,
  change: { kind: 'buy', itemId, currency: 'gems' },
});
const confirm = (itemId: string): ShopAction => ({ type: 'SHOP_CHANGE_CONFIRMED', id: `buy ${itemId}` });
const fail = (itemId: string): ShopAction => ({
  type: 'SHOP_CHANGE_FAILED',
  id: `buy ${itemId}`,
  isRefused: true,
});
const goTo = (pathname: string) => ({ type: LOCATION_CHANGE, payload: { pathname } });

const after = (...actions: { type: string }[]) =>
  actions.reduce(shopReducer, undefined as ShopState | undefined) as ShopState;

test.each([
  { why: 'tried on', steps: [tryOn('hat')], wears: 'hat', gems: 12 },
  { why: 'off again outside', steps: [tryOn('hat'), goTo('/sx/journey')], wears: 'cap', gems: 12 },
  { why: 'on in the next room', steps: [tryOn('hat'), goTo('/sx/shop/feet')], wears: 'hat', gems: 12 },
  { why: 'bought, and another tried on', steps: [buy('hat'), tryOn('boots')], wears: 'hat boots', gems: 4 },
  { why: 'bought twice', steps: [buy('hat'), buy('hat')], wears: 'hat', gems: 4 },
  { why: 'taken back', steps: [buy('hat'), fail('hat')], wears: 'cap', gems: 12 },
  {
    why: 'not undone by an older answer',
    steps: [question, buy('hat'), confirm('hat'), answer(12)],
    wears: 'hat',
    gems: 4,
  },
  {
    why: 'not paid again with a newer answer',
    steps: [buy('hat'), confirm('hat'), question, answer(4, ['cap', 'hat'], ['hat'])],
    wears: 'hat',
    gems: 4,
  },
  {
    why: 'another child has signed in',
    steps: [buy('hat'), userExpired()],
    wears: undefined,
    gems: undefined,
  },
  {
    why: 'an answer without data',
    steps: [{ ...answer(0), result: { data: null } }],
    wears: 'cap',
    gems: 12,
  },
])('$why: the avatar wears $wears', ({ steps, wears, gems }) => {
  vi.spyOn(console, 'error').mockImplementation(() => {}); // of the answer without data
  const shop = after(answer(12), ...steps);
  expect(shop.avatarProps?.items.map(({ textures }) => textures[0]).join(' ')).toBe(wears);
  expect(wardrobeOf(shop)?.gems).toBe(gems);
});
