import { Tile } from '../tiles';
import { Gem } from './Gem';
import { ShopDialog, SvgButton } from './ShopDialog';
import type { PlayerItem } from './shopQuery';
import { type Currency, canAfford, payTiles, type Wardrobe } from './wardrobe';

const BUY = 'Take it';
const TOO_DEAR: Record<Currency, string> = {
  gems: 'You do not have enough gems to buy this.',
  tiles: "You don't have the tiles to buy this.",
};

const GemPrice = ({ item }: { item: PlayerItem['item'] }) => (
  <div className="PurchaseItem-details">
    <h2 className="PurchaseItem-title">{item.name}</h2>
    <p className="PurchaseItem-description">{item.description}</p>
    <p className="PurchaseItem-pricePanel">
      <Gem className="PurchaseItem-gem" />
      <span className="PurchaseItem-price">{item.gemPrice.toLocaleString()}</span>
    </p>
  </div>
);

/** The words that buy the item; letters that the student lacks are faded in their places. */
const TilePrice = ({ item, tiles }: { item: PlayerItem['item']; tiles: Wardrobe['tiles'] }) => (
  <div className="CurrentlySpendingTiles">
    {payTiles(tiles, item.unlockCode).marked.map((word) => (
      <div key={word.map(({ tileId }) => tileId).join()}>
        {word.map(({ name, rarity, isMissing }, letter) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a letter is known by its place in the word
          <Tile key={letter} {...{ name, rarity, isMissing }} />
        ))}
      </div>
    ))}
  </div>
);

type Props = {
  item: PlayerItem;
  wardrobe: Wardrobe;
  currency: Currency;
  onBuy: () => void;
  onCancel: () => void;
};

/** What is being tried on, and what it costs. */
export function PurchaseDialog({ item, wardrobe, currency, onBuy, onCancel }: Props) {
  const isGood = canAfford(wardrobe, item, currency);
  const foot = isGood ? <SvgButton text={BUY} onClick={onBuy} /> : <p>{TOO_DEAR[currency]}</p>;
  return (
    <ShopDialog item={item.item} isGood={isGood} foot={foot} onClose={onCancel}>
      {currency === 'gems' ? (
        <GemPrice item={item.item} />
      ) : (
        <TilePrice item={item.item} tiles={wardrobe.tiles} />
      )}
    </ShopDialog>
  );
}

type FailedProps = { item: PlayerItem['item']; isSure: boolean; onClose: () => void };

/** A purchase that was taken back. Whether it was paid is sure only once the service has said so. */
export const FailedDialog = ({ item, isSure, onClose }: FailedProps) => (
  <ShopDialog item={item} isGood={false} foot={<SvgButton text="OK" onClick={onClose} />} onClose={onClose}>
    <div className="PurchaseItem-details" role="alert">
      <h2 className="PurchaseItem-title">{item.name}</h2>
      <p className="PurchaseItem-description">
        {isSure
          ? 'That did not work, so it is back on its shelf. You have not paid anything. Please try again later.'
          : "The internet went away. We'll see if this is yours as soon as it is back."}
      </p>
    </div>
  </ShopDialog>
);
