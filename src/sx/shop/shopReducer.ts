import type { UnknownAction } from 'redux';
import { type Avatar, defaultSkin } from '../../app/avatar';
import {
  GRAPHQL_QUERY_INIT,
  GRAPHQL_QUERY_RESULT,
  type OperationResultAction,
  readAnswer,
} from '../../app/graphql';
import { LOCATION_CHANGE, type Location } from '../../app/router';
import { endsUser } from '../../app/store';
import { type PlayerItem, shopQuery } from './shopQuery';
import { apply, type Change, readWardrobe, type Wardrobe } from './wardrobe';

export type ShopState = {
  /** As the service last told; absent until it has. */
  served?: Wardrobe;
  /** What was done since the service was last asked: its answer may not know of it yet. */
  changes: readonly { id: string; change: Change; isConfirmed: boolean }[];
  /** Ids of items that are worn before they are bought, by slot. */
  tryingOn: Readonly<Record<string, string>>;
  /** The purchase that was taken back. Without an answer it may have been paid: the service is asked again. */
  failed?: { itemId: string; isSure: boolean };
  /** The engine plays a pose once, when it comes with new props. */
  avatarProps?: Avatar & { pendingPoseObj: { pose: string; delay: number } | null };
};

export type ShopAction =
  | { type: 'SHOP_ITEM_TRY_ON'; item: PlayerItem['item'] }
  | { type: 'SHOP_ITEM_CANCEL_PURCHASE'; slot: string }
  | { type: 'SHOP_CHANGE'; id: string; change: Change }
  | { type: 'SHOP_CHANGE_CONFIRMED'; id: string }
  | { type: 'SHOP_CHANGE_FAILED'; id: string; isRefused: boolean }
  | { type: 'SHOP_FAILURE_SEEN' };

/** What the student has now. */
export const wardrobeOf = ({ served, changes }: ShopState) =>
  served && changes.reduce((wardrobe, { change }) => apply(wardrobe, change), served);

/** The same before the mirror: with what is being tried on. */
export const mirrorOf = (wardrobe: Wardrobe, { tryingOn }: Pick<ShopState, 'tryingOn'>) =>
  Object.values(tryingOn).reduce(
    (worn, itemId) => apply(worn, { kind: 'wear', itemId, isWorn: true }),
    wardrobe,
  );

const initialState: ShopState = { changes: [], tryingOn: {} };

function dress(state: ShopState, pose?: 'shopTryItem' | 'shopBuyItem'): ShopState {
  const wardrobe = wardrobeOf(state);
  if (!wardrobe) return state;
  const { items, skins } = mirrorOf(wardrobe, state);
  const avatarProps = {
    items: items.filter(({ equipped }) => equipped).map(({ item }) => item),
    skin: skins.find(({ equipped }) => equipped)?.skin ?? defaultSkin,
    pendingPoseObj: pose ? { pose, delay: 0 } : null,
  };
  return { ...state, avatarProps };
}

const without = (tryingOn: ShopState['tryingOn'], slot?: string) =>
  Object.fromEntries(Object.entries(tryingOn).filter(([each]) => each !== slot));

function change(state: ShopState, { id, change }: ShopAction & { type: 'SHOP_CHANGE' }) {
  const changes = [...state.changes, { id, change, isConfirmed: false }];
  if (change.kind === 'colour') return dress({ ...state, changes }, 'shopTryItem');
  const { item } = state.served?.items.find((each) => each.item.id === change.itemId) ?? {};
  const tryingOn = without(state.tryingOn, item?.slot.name);
  if (change.kind === 'buy') return dress({ ...state, changes, tryingOn }, 'shopBuyItem');
  return dress({ ...state, changes, tryingOn }, change.isWorn ? 'shopTryItem' : undefined);
}

function fail(state: ShopState, { id, isRefused }: ShopAction & { type: 'SHOP_CHANGE_FAILED' }) {
  const change = state.changes.find((each) => each.id === id)?.change;
  const changes = state.changes.filter((each) => each.id !== id);
  const failed = change?.kind === 'buy' ? { itemId: change.itemId, isSure: isRefused } : state.failed;
  return dress({ ...state, changes, failed });
}

/** Before the service answers anew, what it has confirmed belongs to what it told. */
function ask(state: ShopState): ShopState {
  const confirmed = state.changes.filter(({ isConfirmed }) => isConfirmed);
  return {
    ...state,
    served: wardrobeOf({ ...state, changes: confirmed }),
    changes: state.changes.filter(({ isConfirmed }) => !isConfirmed),
  };
}

function answer(state: ShopState, { result }: Pick<OperationResultAction, 'result'>) {
  const data = readAnswer(shopQuery, result.data);
  if (!data.isOk) return state;
  const failed = state.failed && { ...state.failed, isSure: true };
  return dress({ ...state, served: readWardrobe(data.value), failed });
}

/** The avatar shop. It outlives the page but not its user, and nobody leaves it in clothes that are not theirs. */
export default function shopReducer(state = initialState, anyAction: UnknownAction): ShopState {
  if (endsUser(anyAction)) return initialState;
  const action = anyAction as ShopAction;
  switch (action.type) {
    case 'SHOP_ITEM_TRY_ON': {
      const { slot, id } = action.item;
      return dress({ ...state, tryingOn: { ...state.tryingOn, [slot.name]: id } }, 'shopTryItem');
    }
    case 'SHOP_ITEM_CANCEL_PURCHASE':
      return dress({ ...state, tryingOn: without(state.tryingOn, action.slot) });
    case 'SHOP_CHANGE':
      return change(state, action);
    case 'SHOP_CHANGE_CONFIRMED': {
      const changes = state.changes.map((each) =>
        each.id === action.id ? { ...each, isConfirmed: true } : each,
      );
      return { ...state, changes };
    }
    case 'SHOP_CHANGE_FAILED':
      return fail(state, action);
    case 'SHOP_FAILURE_SEEN':
      return { ...state, failed: undefined };
  }
  if (anyAction.type === LOCATION_CHANGE) {
    const { pathname } = anyAction.payload as Location;
    return pathname.includes('shop') ? state : dress({ ...state, tryingOn: {}, failed: undefined });
  }
  if (anyAction.operationName !== shopQuery.name) return state;
  if (anyAction.type === GRAPHQL_QUERY_INIT) return ask(state);
  if (anyAction.type === GRAPHQL_QUERY_RESULT) return answer(state, anyAction as OperationResultAction);
  return state;
}
