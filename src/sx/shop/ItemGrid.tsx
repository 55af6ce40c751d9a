import { onePress } from '../../app/presses';
import { Gem } from './Gem';
import { Picture } from './Picture';
import canBuy from './pictures/canBuy.svg';
import canNotBuy from './pictures/canNotBuy.svg';
import owned from './pictures/owned.svg';
import type { PlayerItem } from './shopQuery';
import type { SlotName } from './slots';
import { type Currency, canAfford, isFree, type Wardrobe } from './wardrobe';

/** In the order in which items stand, and what readers aloud hear. */
const statuses = {
  owned: { badge: owned, words: 'yours' },
  canBuy: { badge: canBuy, words: 'you can buy this' },
  canNotBuy: { badge: canNotBuy, words: 'you cannot buy this yet' },
};
type Status = keyof typeof statuses;

function statusOf(wardrobe: Wardrobe, item: PlayerItem, currency: Currency): Status {
  if (item.owned || isFree(item, currency)) return 'owned';
  return canAfford(wardrobe, item, currency) ? 'canBuy' : 'canNotBuy';
}

type CellProps = {
  item: PlayerItem;
  status: Status;
  currency: Currency;
  slot: SlotName;
  onClick: () => void;
};

function ItemCell({ item: { item, equipped }, status, currency, slot, onClick }: CellProps) {
  const price = status !== 'owned' && currency === 'gems' && item.gemPrice;
  const label = [item.name, price && `${price} gems`, statuses[status].words];
  return (
    <button
      type="button"
      className={`Item Item-${status}`}
      aria-pressed={equipped}
      aria-label={label.filter(Boolean).join(', ')}
      onClick={onePress(onClick)}
    >
      <Picture name={item.thumbnail} slot={slot} />
      {currency === 'tiles' && <img className="Item-buyIcon" src={statuses[status].badge} alt="" />}
      {price && (
        <span className="Item-pricePanel">
          <Gem className="Item-gem" />
          {price.toLocaleString()}
        </span>
      )}
      {status === 'owned' && currency === 'gems' && <span className="Item-yours">Yours</span>}
    </button>
  );
}

type Props = {
  /** With what is being tried on. */
  wardrobe: Wardrobe;
  slot: SlotName;
  currency: Currency;
  onSelect: (item: PlayerItem) => void;
};

/** The items of one place: first the student's own, then those within reach, then those to save for. */
export function ItemGrid({ wardrobe, slot, currency, onSelect }: Props) {
  const items = wardrobe.items.filter(({ item }) => item.slot.name === slot);
  if (currency === 'gems') items.sort((a, b) => a.item.gemPrice - b.item.gemPrice);
  const cells = items.map((item) => ({ item, status: statusOf(wardrobe, item, currency) }));
  return (
    <div className="Avatar-grid">
      {(Object.keys(statuses) as Status[]).flatMap((status) =>
        cells
          .filter((cell) => cell.status === status)
          .map(({ item }) => (
            <ItemCell key={item.id} {...{ item, status, currency, slot }} onClick={() => onSelect(item)} />
          )),
      )}
    </div>
  );
}
