import { type KeyboardEvent, type ReactNode, useLayoutEffect } from 'react';
import type { DataOfKind } from '../document';
import { ExerciseIcon } from '../icons';
import { ClickToHearWord } from '../sound';
import { DrawerContext } from './drawer';

/** Texts to read beside the questions; each stands in a `ShowContent` of its name. */
export function SideDrawer({ tabs, children }: DataOfKind<'SideDrawer'> & { children: ReactNode }) {
  const { isOpen, onSetOpen, onSetTab } = DrawerContext.use();
  const [first] = tabs;
  useLayoutEffect(() => onSetTab(first), [first, onSetTab]);
  return (
    <>
      <aside className={`SideDrawer ${isOpen ? 'openDrawer' : 'closeDrawer'}`} aria-label="Reading">
        {tabs.length > 1 && <Tabs tabs={tabs} />}
        <div className="SideDrawer-content">{children}</div>
      </aside>
      <button
        type="button"
        className={`SideDrawer-handle ${isOpen ? 'openDrawer' : 'closeDrawer'}`}
        aria-expanded={isOpen}
        aria-label="Reading"
        onClick={() => onSetOpen(!isOpen)}
      >
        <ExerciseIcon icon="chevronLeft" />
      </button>
    </>
  );
}

function Tabs({ tabs }: { tabs: string[] }) {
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
    <div className="SideDrawer-tabs" role="tablist" onKeyDown={moveOn}>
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

/** Stands in the page while its text is chosen, wherever its document holds it. */
export function ShowContent({ value, children }: DataOfKind<'ShowContent'> & { children: ReactNode }) {
  if (DrawerContext.use().tab !== value) return null;
  return (
    <article className="ShowContent">
      <ClickToHearWord>{children}</ClickToHearWord>
    </article>
  );
}
