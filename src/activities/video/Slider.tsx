import { type CSSProperties, type KeyboardEvent, useEffect, useRef } from 'react';

type Props = {
  label: string;
  value: number;
  /** The value in words. */
  valueText: string;
  max: number;
  step: number;
  /** How far an arrow key goes. */
  keyStep: number;
  onHold?: () => void;
  onChange(value: number): void;
  onRelease(): void;
};

const directions: Record<string, number> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };

/** A slider that tells when it is taken hold of and when it is let go, once each: by mouse, finger or arrow keys. */
export function Slider({ label, value, valueText, max, step, keyStep, onHold, onChange, onRelease }: Props) {
  /** The pointer, or the keyboard. */
  const heldBy = useRef<number | 'keys'>(undefined);
  function hold(by: number | 'keys') {
    if (heldBy.current === undefined) onHold?.();
    heldBy.current = by;
  }
  function release() {
    if (heldBy.current !== undefined) onRelease();
    heldBy.current = undefined;
  }
  const newest = useRef(release);
  newest.current = release;
  useEffect(() => {
    // Wherever the pointer is by then; another finger may come and go meanwhile.
    const letGo = ({ pointerId }: PointerEvent) => pointerId === heldBy.current && newest.current();
    window.addEventListener('pointerup', letGo);
    window.addEventListener('pointercancel', letGo);
    return () => {
      window.removeEventListener('pointerup', letGo);
      window.removeEventListener('pointercancel', letGo);
    };
  }, []);

  function move(event: KeyboardEvent) {
    const direction = directions[event.key];
    if (!direction) return;
    event.preventDefault();
    hold('keys');
    onChange(Math.min(max, Math.max(0, value + direction * keyStep)));
  }
  return (
    <input
      type="range"
      className="VPControls-rangeInput"
      aria-label={label}
      aria-valuetext={valueText}
      min="0"
      max={max}
      step={step}
      value={value}
      style={{ '--filled': `${max > 0 ? (value / max) * 100 : 0}%` } as CSSProperties}
      onPointerDown={({ pointerId }) => hold(pointerId)}
      onKeyDown={move}
      onKeyUp={release}
      onBlur={release}
      onChange={({ target }) => onChange(target.valueAsNumber)}
    />
  );
}
