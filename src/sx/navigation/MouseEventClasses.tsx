import { type ReactNode, useState } from 'react';

type Props = { children: ReactNode; toggleClassPrefix: string; className?: string };

/** Around its children, an element that says in its classes whether the mouse is over it and whether it is pressed. */
export function MouseEventClasses({ children, toggleClassPrefix, className }: Props) {
  const [hover, setHover] = useState(false);
  const [active, setActive] = useState(false);
  const classes = [className, active && `${toggleClassPrefix}active`, hover && `${toggleClassPrefix}hover`];
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only changes its look; the control stands inside
    <div
      className={classes.filter(Boolean).join(' ')}
      onMouseEnter={() => setHover(true)}
      onMouseLeave={() => setHover(false)}
      onMouseDown={() => setActive(true)}
      onMouseUp={() => setActive(false)}
    >
      {children}
    </div>
  );
}
