import type { KeyboardEvent, MouseEvent as ReactMouseEvent } from 'react';

/** Milliseconds in which a second press belongs to the first. */
export const DOUBLE_PRESS = 400;
/** Pixels that the two halves of a double press lie apart at most. */
const DOUBLE_PRESS_SPREAD = 24;

/** What a click presses. A button that says something else by now is another thing. */
function thingAt(target: EventTarget | null) {
  const button = (target as Partial<Element> | null)?.closest?.('button, a'); // a document is no element
  return { thing: button ?? target, says: button?.ariaLabel ?? button?.textContent };
}

/** When a finger or the mouse went down last. A busy page hears of the click later, and a finger's bears that later time. */
let down: { timeStamp: number; pointerType?: string } = { timeStamp: Number.NEGATIVE_INFINITY };
let last = { down, x: 0, y: 0, isRest: false, ...thingAt(null) };

/**
 * Children double-click, and both halves are one press: the second presses nothing but what the first has pressed, whatever
 * has come to light there. Time and place tell, not the browser's count: tablets begin anew with each tap, a mouse when a
 * child's hand moves it by a hair, and it counts on for whoever presses "Next" in one rhythm.
 */
function hearPress(event: MouseEvent) {
  const { type, detail, clientX: x, clientY: y, target } = event;
  // After a drop-down Safari tells of the mouse's next press, but not of its pointer's.
  const isAlone = type === 'mousedown' && down.pointerType === 'mouse' && event.timeStamp > down.timeStamp;
  if (type === 'pointerdown' || isAlone) down = event;
  else if (detail === 0 || down === last.down) return; // a key has no count, and a label passes its press on to its field
  const isNear = Math.hypot(x - last.x, y - last.y) <= DOUBLE_PRESS_SPREAD;
  const isRest = isNear && down.timeStamp - last.down.timeStamp < DOUBLE_PRESS;
  const pressed = thingAt(target);
  if (isRest && (pressed.thing !== last.thing || pressed.says !== last.says)) {
    if (type !== 'pointerdown') event.preventDefault(); // without its `mousedown` nothing keeps the focus in its place
    event.stopImmediatePropagation();
  }
  if (type === 'click') last = { ...(isRest ? last : pressed), down, x, y, isRest };
}
for (const type of ['pointerdown', 'mousedown', 'click'] as const) // games hear the first, the focus follows the second
  globalThis.addEventListener?.(type, hearPress, true);

/** The second half of a double press on one and the same thing. */
export const isRestOfDoubleClick = ({ detail }: ReactMouseEvent) => detail > 0 && last.isRest;
/** For every button on which a second press would undo the first, or hit what the first has brought. */
export const onePress = (act: () => void) => (event: ReactMouseEvent) => {
  if (!isRestOfDoubleClick(event)) act();
};

/** Those that press a button: a held Tab still leads on. */
const isPressKey = ({ key }: KeyboardEvent) => key === 'Enter' || key === ' ';
/** A held key presses once: neither the same button again nor the one that has its focus now. */
export const ignoreHeldKey = (event: KeyboardEvent) =>
  event.repeat && isPressKey(event) && event.preventDefault();

let submittedAt = Number.NEGATIVE_INFINITY;
/** For a press after which another button has the focus, or its own another meaning: that one needs `ignoreSamePress`. */
export function noteSubmit({ timeStamp }: ReactMouseEvent) {
  submittedAt = timeStamp;
}
/** The key that has submitted is still down, or is pressed for the second time. */
export function ignoreSamePress(event: KeyboardEvent) {
  const isSame = event.repeat || event.timeStamp - submittedAt < DOUBLE_PRESS;
  if (isSame && isPressKey(event)) event.preventDefault();
}

let lastKeyPress: { target: EventTarget; at: number } | undefined;
/** The key is still down, or presses the same thing for the second time: it does not take back what it has done. */
export function isRestOfKeyPress({ repeat, currentTarget: target, timeStamp: at }: KeyboardEvent) {
  if (repeat || (lastKeyPress?.target === target && at - lastKeyPress.at < DOUBLE_PRESS)) return true;
  lastKeyPress = { target, at };
  return false;
}

/** Enter chooses an answer, as Space does: it presses all else. On the one that an arrow key has chosen, it agrees. */
export function chooseByEnter({ key, repeat, currentTarget }: KeyboardEvent<HTMLInputElement>) {
  const isChosen = currentTarget.type === 'radio' && currentTarget.checked;
  if (key === 'Enter' && !repeat && !isChosen) currentTarget.click();
}
