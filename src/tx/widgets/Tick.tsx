import type { MouseEvent, ReactNode } from 'react';
import { isRestOfDoubleClick, onePress } from '../../app/presses';

/** The label is asked, too: Safari does not count the clicks that it passes on to its box. */
function skipRest(click: MouseEvent) {
  if (!(click.target instanceof HTMLInputElement) && isRestOfDoubleClick(click)) click.preventDefault();
}

export type TickProps = {
  /** Where no words stand beside the box. */
  label?: string;
  isTicked: boolean;
  /** Some of those it stands for. */
  isMixed?: boolean;
  disabled?: boolean;
  onChange: () => void;
};
type Props = TickProps & { className: string; children?: ReactNode };

/** A box to tick, with what stands beside it. A double click ticks once. */
export const Tick = ({
  label,
  isTicked,
  isMixed = false,
  disabled,
  onChange,
  className,
  children,
}: Props) => (
  // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard goes to the box itself
  <label className={className} onClick={skipRest}>
    <input
      type="checkbox"
      aria-label={label}
      checked={isTicked}
      disabled={disabled}
      ref={(box) => {
        if (box) box.indeterminate = isMixed;
      }}
      onClick={onePress(onChange)}
      onChange={() => {}} // it shows what is chosen
    />
    {children}
  </label>
);
