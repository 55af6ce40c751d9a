import type { ReactNode } from 'react';
import type { DataOfKind } from '../document';
import { ExerciseIcon } from '../icons';
import { DrawerContext, ReadingTabs, useFirstTab } from '../reading';
import { ClickToHearWord } from '../sound';

type Inside = { children: ReactNode };

/** The column with texts to read. Closed, it is a narrow strip with its handle. */
export function SkilfulStimulusContainer({
  tabs,
  children,
}: DataOfKind<'SkilfulStimulusContainer'> & Inside) {
  const { isOpen, onSetOpen } = DrawerContext.use();
  useFirstTab(tabs);
  return (
    <aside className="SkilfulStimulus" aria-label="Reading">
      {isOpen && (
        <div className="SkilfulStimulus-panel">
          {tabs.length > 1 && <ReadingTabs className="SkilfulStimulus-tabs" tabs={tabs} />}
          {children}
          <button
            type="button"
            className="SkilfulButton MarkButton SkilfulStimulus-wayOn"
            onClick={() => onSetOpen(false)}
          >
            Questions
            <ExerciseIcon icon="arrowRight" />
          </button>
        </div>
      )}
      <button
        type="button"
        className="SkilfulStimulus-handle"
        aria-label="Reading"
        aria-expanded={isOpen}
        onClick={() => onSetOpen(!isOpen)}
      >
        <ExerciseIcon icon={isOpen ? 'chevronLeft' : 'chevronRight'} />
      </button>
    </aside>
  );
}

/** One of the texts; each of its words is spoken at a click. */
export function SkilfulStimulusTabContent({
  tab,
  children,
}: DataOfKind<'SkilfulStimulusTabContent'> & Inside) {
  if (DrawerContext.use().tab !== tab) return null;
  return (
    <article className="SkilfulStimulus-text">
      <ClickToHearWord>{children}</ClickToHearWord>
    </article>
  );
}
