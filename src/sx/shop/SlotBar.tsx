import preview from './pictures/preview.svg';
import { SlotIcon, type SlotName, slots } from './slots';

type Props = {
  slotName: SlotName;
  tryingOn: Readonly<Record<string, string>>;
  onClickItemType: (slotName: string) => void;
};

/** A link to each place of the avatar. An eye marks those where something is only tried on. */
export const SlotBar = ({ slotName, tryingOn, onClickItemType }: Props) => (
  <nav className="TypeNav">
    {(Object.keys(slots) as SlotName[]).map((slot) => (
      <button
        key={slot}
        type="button"
        className={tryingOn[slot] ? 'TypeNav-link isTryingOnItem' : 'TypeNav-link'}
        aria-current={slot === slotName ? 'page' : undefined}
        aria-label={tryingOn[slot] ? `${slots[slot].label}, trying on` : slots[slot].label}
        onClick={() => slot !== slotName && onClickItemType(slot)}
      >
        <SlotIcon slot={slot} />
        {tryingOn[slot] && <img className="previewIcon" src={preview} alt="" />}
      </button>
    ))}
  </nav>
);
