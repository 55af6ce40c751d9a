import { type ReactNode, useEffect, useRef } from 'react';
import { DOUBLE_PRESS } from '../../app/presses';
import { CrossDisc, Drawing } from '../../core_styles/icons/glyphs';
import { thumbnailOf } from './Picture';
import type { PlayerItem } from './shopQuery';

/** A white pill with a tick. */
export const SvgButton = ({ text, onClick }: { text: string; onClick: () => void }) => (
  <button type="button" className="SvgButton" onClick={onClick}>
    <svg viewBox="0 0 34 34" aria-hidden="true">
      <path
        fillRule="evenodd"
        d="M17 0a17 17 0 1 1 0 34a17 17 0 0 1 0-34ZM24 9.5L14.500 20L10 15.500Q8.500 14 7 15.500T7 18.500L13 24.500Q14.500 26 16 24.500L27 12.500Q28.500 11 27 9.500T24 9.500Z"
      />
    </svg>
    {text}
  </button>
);

type Props = {
  item: PlayerItem['item'];
  /** Green or red, where the currency has a colour for it. */
  isGood: boolean;
  children: ReactNode;
  /** A button, or why there is none. */
  foot: ReactNode;
  onClose: () => void;
};

/** Lies over the items alone: the avatar and the other places stay in reach. */
export function ShopDialog({ item, isGood, children, foot, onClose }: Props) {
  const dialog = useRef<HTMLElement>(null);
  useEffect(() => {
    const before = document.activeElement;
    const takeFocus = () => dialog.current?.querySelector('button')?.focus();
    const timer = setTimeout(takeFocus, DOUBLE_PRESS); // an Enter that is pressed twice buys nothing
    return () => {
      clearTimeout(timer);
      if (before instanceof HTMLElement) setTimeout(() => before.focus({ preventScroll: true })); // once it is in reach
    };
  }, []);
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: what a click beside the dialog does, Escape does too
    <div
      className="ShopDialog-shade"
      onClick={({ target, currentTarget }) => target === currentTarget && onClose()}
      onKeyDown={(event) => {
        if (event.key === 'Escape') onClose();
        if (event.key === 'Enter' && event.repeat) event.preventDefault(); // held down since the item was chosen
      }}
    >
      <section
        ref={dialog}
        className={isGood ? 'PurchaseItem' : 'PurchaseItem PurchaseItem--canNotBuy'}
        role="dialog"
        aria-label={item.name}
        tabIndex={-1} // a click on its words leaves the focus in it, and Escape heard
      >
        <div className="PurchaseItem-main">
          <img className="PurchaseItem-thumb" src={thumbnailOf(item.thumbnail)} alt="" draggable={false} />
          {children}
        </div>
        <div className="PurchaseItem-foot">{foot}</div>
        <button type="button" className="PurchaseItem-close" aria-label="Close" onClick={onClose}>
          <Drawing viewBox="0 0 100 100" scale={1} fill="currentColor">
            <CrossDisc />
          </Drawing>
        </button>
      </section>
    </div>
  );
}
