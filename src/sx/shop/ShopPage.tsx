import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useErrorModal } from '../../app/errors';
import { toGraphqlError } from '../../app/graphql';
import { DocumentTitle, Toolbar } from '../../app/page_frame';
import { useAppDispatch } from '../../app/useAppDispatch';
import { Drawing, Face } from '../../core_styles/icons/glyphs';
import { Spinner } from '../../core_styles/Spinner';
import { TileDefinitions } from '../tiles';
import { AvatarPanel } from './AvatarPanel';
import { ItemGrid } from './ItemGrid';
import { gemsLook, shopLook, tilesLook } from './looks';
import { FailedDialog, PurchaseDialog } from './PurchaseDialog';
import { SkinGrid } from './SkinGrid';
import { SlotBar } from './SlotBar';
import * as shopActions from './shopActions';
import { mirrorOf, wardrobeOf } from './shopReducer';
import { toSlotName } from './slots';

const Logo = () => (
  <Drawing viewBox="0 0 100 86" scale={1} fill="white">
    <Face />
  </Drawing>
);

/** Asks anew on every visit; what an earlier one has left is shown meanwhile. */
function useShop(userId: string) {
  const dispatch = useAppDispatch();
  const { onSetError } = useErrorModal();
  const shop = useSelector(shopActions.shopOf);
  useEffect(() => {
    if (userId) dispatch(shopActions.loadShop(userId)).catch((error) => onSetError(toGraphqlError(error)));
  }, [userId, dispatch, onSetError]);
  const wardrobe = useMemo(() => wardrobeOf(shop), [shop]);
  return { shop, wardrobe, dispatch };
}

type Props = {
  slotName: string;
  userId: string;
  isPrimaryUi: boolean;
  onClickItemType: (slotName: string) => void;
  onExit: () => void;
};

/** The student dresses the avatar, one place at a time, and pays with gems or with letter tiles. */
export default function ShopPage({ userId, isPrimaryUi, onClickItemType, onExit, ...address }: Props) {
  shopLook.useGlobal();
  (isPrimaryUi ? gemsLook : tilesLook).useGlobal();
  const { shop, wardrobe, dispatch } = useShop(userId);
  const slot = toSlotName(address.slotName);
  const currency = isPrimaryUi ? 'gems' : 'tiles';
  const title = isPrimaryUi ? 'Shop' : 'Avatar';

  function showItems() {
    if (!wardrobe) return <Spinner />;
    const mirror = mirrorOf(wardrobe, shop);
    const find = (itemId?: string) => mirror.items.find(({ item }) => item.id === itemId);
    const triedOn = find(shop.tryingOn[slot]);
    const failed = find(shop.failed?.itemId);
    const isTakenBack = failed && !failed.owned && !triedOn; // the service may have had it after all
    return (
      <>
        <div key={slot} className="ItemWrapper" inert={Boolean(triedOn ?? isTakenBack)}>
          {slot === 'colour' ? (
            <SkinGrid skins={wardrobe.skins} onSelect={(skin) => dispatch(shopActions.selectSkin(skin))} />
          ) : (
            <ItemGrid
              wardrobe={mirror}
              {...{ slot, currency }}
              onSelect={(item) => dispatch(shopActions.selectItem(item, currency))}
            />
          )}
        </div>
        {triedOn && (
          <PurchaseDialog
            key={triedOn.id}
            item={triedOn}
            {...{ wardrobe, currency }}
            onBuy={() => dispatch(shopActions.buyItem(triedOn, currency))}
            onCancel={() => dispatch(shopActions.cancelPurchase(slot))}
          />
        )}
        {isTakenBack && (
          <FailedDialog
            item={failed.item}
            isSure={shop.failed?.isSure === true}
            onClose={() => dispatch(shopActions.failureSeen())}
          />
        )}
      </>
    );
  }

  return (
    <DocumentTitle title={`${title} - Quorvel`}>
      <div className="Shop">
        <Toolbar className="shop" icon={Logo} title={title} exitTo={onExit} />
        <main className="Builder-container">
          <div className="TypeWrapper">
            <SlotBar slotName={slot} tryingOn={shop.tryingOn} onClickItemType={onClickItemType} />
            <div className="TypeWrapper-bd">{showItems()}</div>
          </div>
          {shop.avatarProps ? (
            <AvatarPanel avatarProps={shop.avatarProps} gems={isPrimaryUi ? wardrobe?.gems : undefined} />
          ) : (
            <div className="Builder-avatar" />
          )}
          {!isPrimaryUi && <TileDefinitions />}
        </main>
      </div>
    </DocumentTitle>
  );
}
