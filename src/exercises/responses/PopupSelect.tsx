import {
  type KeyboardEvent,
  type ReactNode,
  type RefObject,
  useEffect,
  useId,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { onePress } from '../../app/presses';
import { useListPosition } from './listPosition';

export type Option = { id: string; label: string };
type Props = {
  /** What it asks for, said to a screen reader. */
  name: string;
  options: Option[];
  selectedId?: string;
  onChange(id: string): void;
  className: string;
  children: ReactNode;
};

/** A field, the children, with a list to choose from. The list lies above everything, where the window has room. */
export function PopupSelect({ name, options, selectedId, onChange, className, children }: Props) {
  const field = useRef<HTMLButtonElement>(null);
  const listId = useId();
  const [isOpen, setOpen] = useState(false);
  const [active, setActive] = useState(0);
  const close = () => setOpen(false);
  const optionId = (place: number) => `${listId}${place}`;

  function open() {
    setActive(
      Math.max(
        0,
        options.findIndex(({ id }) => id === selectedId),
      ),
    );
    setOpen(true);
  }
  function pick(place: number) {
    const option = options[place];
    if (option) onChange(option.id);
    close();
    field.current?.focus(); // a press in the list took it away, and Tab led to the way out
  }

  function onKeyDown(event: KeyboardEvent) {
    const { key } = event;
    if (key === 'Tab') return close();
    const place = isOpen ? placeAfter(key, active, options) : undefined;
    if (key === 'Escape' && isOpen) close();
    else if (key === 'Enter' || key === ' ') isOpen ? pick(active) : open();
    else if (place !== undefined) setActive(place);
    else if (!isOpen && key.startsWith('Arrow')) open();
    else return;
    event.preventDefault();
  }

  return (
    <>
      <button
        ref={field}
        type="button"
        className={className}
        role="combobox"
        aria-label={name}
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        aria-controls={listId}
        aria-activedescendant={isOpen ? optionId(active) : undefined}
        onClick={onePress(isOpen ? close : open)}
        onKeyDown={onKeyDown}
      >
        {children}
      </button>
      {isOpen && (
        <OptionList
          {...{ field, listId, optionId, options, active, selectedId }}
          onPoint={setActive}
          onPick={pick}
          onClose={close}
        />
      )}
    </>
  );
}

/** Arrows go one on, letters to the next option that begins with them. */
function placeAfter(key: string, active: number, options: Option[]) {
  const last = options.length - 1;
  const places: Record<string, number> = {
    ArrowDown: Math.min(active + 1, last),
    ArrowUp: Math.max(active - 1, 0),
    Home: 0,
    End: last,
  };
  if (Object.hasOwn(places, key)) return places[key];
  if (key.length !== 1) return undefined;
  const begins = ({ label }: Option) => label.toLowerCase().startsWith(key.toLowerCase());
  const next = options.findIndex((option, place) => place > active && begins(option));
  const found = next >= 0 ? next : options.findIndex(begins);
  return found >= 0 ? found : undefined;
}

type ListProps = {
  field: RefObject<HTMLElement | null>;
  listId: string;
  optionId(place: number): string;
  options: Option[];
  active: number;
  selectedId?: string;
  onPoint(place: number): void;
  onPick(place: number): void;
  onClose(): void;
};

function OptionList({ field, listId, optionId, options, active, selectedId, ...on }: ListProps) {
  const list = useRef<HTMLDivElement>(null);
  useListPosition(field, list);
  const { onClose } = on;
  // biome-ignore lint/correctness/useExhaustiveDependencies: as long as the list is there
  useEffect(() => {
    const isInside = (target: EventTarget | null) =>
      [field, list].some(({ current }) => target instanceof Node && current?.contains(target));
    const onPointerDown = ({ target }: PointerEvent) => !isInside(target) && onClose();
    addEventListener('pointerdown', onPointerDown);
    return () => removeEventListener('pointerdown', onPointerDown);
  }, []);
  return createPortal(
    <div ref={list} id={listId} className="Exercise PopupSelect-list" role="listbox">
      {options.map(({ id, label }, place) => (
        // biome-ignore lint/a11y/useKeyWithClickEvents: the field has the keyboard
        // biome-ignore lint/a11y/useFocusableInteractive: the field keeps the focus
        <div
          key={id}
          id={optionId(place)}
          role="option"
          aria-selected={id === selectedId}
          className={place === active ? 'isActive' : ''}
          onPointerMove={() => on.onPoint(place)}
          onClick={() => on.onPick(place)}
        >
          {label}
        </div>
      ))}
    </div>,
    document.body,
  );
}
