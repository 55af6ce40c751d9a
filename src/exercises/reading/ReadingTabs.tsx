import { type KeyboardEvent, useLayoutEffect } from 'react';
import { DrawerContext } from './drawer';

/** Begins with the first text, and stays with what is chosen then. */
export function useFirstTab([first]: string[]) {
  const { onSetTab } = DrawerContext.use();
  useLayoutEffect(() => onSetTab(first), [first, onSetTab]);
}

export function ReadingTabs({ tabs, className }: { tabs: string[]; className: string }) {
  const { tab, onSetTab } = DrawerContext.use();
  const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };
  function moveOn({ key, currentTarget }: KeyboardEvent) {
    const place = tabs.indexOf(tab ?? '') + (steps[key] ?? 0);
    const next = currentTarget.children[place];
    if (!(next instanceof HTMLElement)) return;
    next.focus();
    onSetTab(tabs[place]);
  }
  return (
    <div className={className} role="tablist" onKeyDown={moveOn}>
      {tabs.map((name) => (
        <button
          key={name}
          type="button"
          role="tab"
          aria-selected={name === tab}
          tabIndex={name === tab ? 0 : -1}
          onClick={() => onSetTab(name)}
        >
          {name}
        </button>
      ))}
    </div>
  );
}
