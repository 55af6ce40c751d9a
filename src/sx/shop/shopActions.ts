import { makeUuid } from '../../app/events';
import { EventRefused } from '../../app/events/eventQueue';
import type { AsyncAction } from '../../app/extra';
import { sendXapiAction } from '../../app/sendXapiAction';
import type { State } from '../../app/store';
import { type PlayerItem, type PlayerSkin, shopQuery } from './shopQuery';
import { type ShopAction, type ShopState, wardrobeOf } from './shopReducer';
import { type Change, type Currency, canAfford, isFree } from './wardrobe';

/** The part of the store that comes with the shop's address. */
export const shopOf = (state: State) => (state as State & { shop: ShopState }).shop;

const act = (action: ShopAction) => action;
export const cancelPurchase = (slot: string) => act({ type: 'SHOP_ITEM_CANCEL_PURCHASE', slot });
export const failureSeen = () => act({ type: 'SHOP_FAILURE_SEEN' });

/** Asks the service for everything; the answer reaches the store by itself. */
export const loadShop =
  (userId: string): AsyncAction<Promise<unknown>> =>
  (_dispatch, _getState, { graphqlClient }) =>
    graphqlClient.query({
      query: shopQuery.document,
      variables: { userId, filter: 'AVAILABLE', groupsFilter: 'COMPACT' },
      fetchPolicy: 'network-only',
    });

/** Shows a change at once, and takes it back when the service does not want it. */
const make =
  (change: Change, report: AsyncAction<Promise<void>>): AsyncAction<Promise<void>> =>
  async (dispatch, getState, { userManager }) => {
    const id = makeUuid();
    dispatch(act({ type: 'SHOP_CHANGE', id, change }));
    try {
      await dispatch(report);
      dispatch(act({ type: 'SHOP_CHANGE_CONFIRMED', id }));
    } catch (error) {
      dispatch(act({ type: 'SHOP_CHANGE_FAILED', id, isRefused: error instanceof EventRefused }));
      // What got no answer may have arrived all the same, and another tab may have been shopping, too.
      await userManager.whenReachable();
      const userId = getState().openId.user?.profile.sub ?? '';
      await dispatch(loadShop(userId)).catch(console.warn);
    }
  };

const use = (change: Change, selectedItem: PlayerItem | PlayerSkin) =>
  make(change, sendXapiAction({ type: 'RESOURCE', verb: 'USED', payload: { selectedItem } }));

export const selectSkin = (skin: PlayerSkin) => {
  const isWorn = !skin.equipped;
  return use({ kind: 'colour', skinId: skin.skin.id, isWorn }, { ...skin, equipped: isWorn });
};

/** As the events' readers know it. */
const toRecord = (item: PlayerItem, currency: Currency) =>
  isFree(item, currency) ? { ...item, isFree: true } : item;

/** The service takes its own price: what the event says of it is for its readers. */
function priceOf({ item }: PlayerItem, currency: Currency) {
  if (currency === 'gems') return { currency, gems: item.gemPrice };
  return { currency, tiles: item.unlockCode.flat().map(({ name, rarity }) => ({ name, rarity })) };
}

/** Once, however often it is pressed. The event tells of the item as it was wanted: worn, if it was tried on before. */
export const buyItem =
  (wanted: PlayerItem, currency: Currency): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const wardrobe = wardrobeOf(shopOf(getState()));
    const item = wardrobe?.items.find(({ id }) => id === wanted.id);
    if (!wardrobe || !item || item.owned || !canAfford(wardrobe, item, currency)) return;
    const selectedItem = { ...toRecord(wanted, currency), owned: true };
    const payload = { selectedItem, ...priceOf(item, currency) };
    const report = sendXapiAction({ type: 'RESOURCE', verb: 'PURCHASED', payload }, 'sendNowOrNever');
    await dispatch(make({ kind: 'buy', itemId: item.item.id, currency }, report));
  };

/** Own clothes go on and off, free ones are taken, and all others are tried on. */
export const selectItem =
  (selected: PlayerItem, currency: Currency): AsyncAction<void> =>
  (dispatch) => {
    const { item, owned, equipped } = selected;
    if (owned) {
      const change = { kind: 'wear', itemId: item.id, isWorn: !equipped } as const;
      dispatch(use(change, { ...toRecord(selected, currency), equipped: !equipped }));
    } else if (isFree(selected, currency)) dispatch(buyItem(selected, currency));
    else dispatch(act({ type: 'SHOP_ITEM_TRY_ON', item }));
  };
