import { type KeyboardEvent, useEffect, useId, useRef, useState } from 'react';
import { onePress } from '../../app/presses';

type Props = { levels: string[]; selected: number; onSelect(place: number): void };

/** The one control of the library: it names the shelf and changes it. */
export function LevelDropdown({ levels, selected, onSelect }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [active, setActive] = useState(selected);
  const root = useRef<HTMLDivElement>(null);
  const listId = useId();

  useEffect(() => {
    if (!isOpen) return;
    root.current?.querySelector('.isActive')?.scrollIntoView({ block: 'nearest' });
    const closeOutside = ({ target }: PointerEvent) => {
      if (!root.current?.contains(target as Node)) setOpen(false);
    };
    addEventListener('pointerdown', closeOutside);
    return () => removeEventListener('pointerdown', closeOutside);
  });

  function open() {
    setActive(selected);
    setOpen(true);
  }
  function choose(place: number) {
    setOpen(false);
    onSelect(place);
  }
  function onKeyDown(event: KeyboardEvent) {
    const steps: Record<string, number> = { ArrowDown: active + 1, ArrowUp: active - 1 };
    const next = steps[event.key];
    if (event.key === 'Escape' || event.key === 'Tab') return setOpen(false);
    if (next === undefined) return;
    event.preventDefault();
    if (!isOpen) open();
    else if (next in levels) setActive(next);
  }

  if (levels.length === 0) return null;
  return (
    <div className="HeaderDropdown" ref={root}>
      <button
        type="button"
        className="LevelButton"
        role="combobox"
        aria-label={`Level ${levels[selected]}`}
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        aria-controls={listId}
        aria-activedescendant={isOpen ? `${listId}${active}` : undefined}
        onClick={onePress(() => (isOpen ? choose(active) : open()))}
        onKeyDown={onKeyDown}
      >
        Level {levels[selected]}
        <svg viewBox="0 0 100 70" aria-hidden="true">
          <path d="M12 14L50 54L88 14" />
        </svg>
      </button>
      {isOpen && (
        // the button keeps the focus when a level is clicked
        <div className="Levels" id={listId} role="listbox" onMouseDown={(event) => event.preventDefault()}>
          {levels.map((level, place) => (
            // biome-ignore lint/a11y/useKeyWithClickEvents: the button has the keyboard
            // biome-ignore lint/a11y/useFocusableInteractive: the button keeps the focus
            <div
              // biome-ignore lint/suspicious/noArrayIndexKey: two levels may bear one name
              key={place}
              id={`${listId}${place}`}
              role="option"
              aria-selected={place === selected}
              className={place === active ? 'isActive' : ''}
              onPointerMove={() => setActive(place)}
              onClick={() => choose(place)}
            >
              Level {level}
            </div>
          ))}
        </div>
      )}
    </div>
  );
}
