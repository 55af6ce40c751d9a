import type { ReactNode } from 'react';
import type { DataOfKind } from '../document';
import { ExerciseIcon } from '../icons';
import { DrawerContext, ReadingTabs, useFirstTab } from '../reading';
import { ClickToHearWord } from '../sound';

/** Texts to read beside the questions; each stands in a `ShowContent` of its name. */
export function SideDrawer({ tabs, children }: DataOfKind<'SideDrawer'> & { children: ReactNode }) {
  const { isOpen, onSetOpen } = DrawerContext.use();
  useFirstTab(tabs);
  return (
    <>
      <aside className={`SideDrawer ${isOpen ? 'openDrawer' : 'closeDrawer'}`} aria-label="Reading">
        {tabs.length > 1 && <ReadingTabs className="SideDrawer-tabs" tabs={tabs} />}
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

/** Stands in the page while its text is chosen, wherever its document holds it. */
export function ShowContent({ value, children }: DataOfKind<'ShowContent'> & { children: ReactNode }) {
  if (DrawerContext.use().tab !== value) return null;
  return (
    <article className="ShowContent">
      <ClickToHearWord>{children}</ClickToHearWord>
    </article>
  );
}
