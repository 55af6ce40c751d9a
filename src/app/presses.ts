import type { KeyboardEvent, MouseEvent } from 'react';

type Tap = Pick<MouseEvent, 'timeStamp' | 'detail' | 'clientX' | 'clientY'>;

/** Milliseconds in which a second press belongs to the first. */
export const DOUBLE_PRESS = 400;
/** Pixels that the two taps of a double tap lie apart at most. */
const DOUBLE_TAP_SPREAD = 24;

let lastTap = { at: Number.NEGATIVE_INFINITY, detail: 0, x: 0, y: 0, isRest: false };
function isRestOfDoubleTap({ timeStamp: at, detail, clientX: x, clientY: y }: Tap) {
  if (at === lastTap.at && detail === lastTap.detail) return lastTap.isRest; // asked again about the same tap
  const isNear = Math.hypot(x - lastTap.x, y - lastTap.y) <= DOUBLE_TAP_SPREAD;
  lastTap = { at, detail, x, y, isRest: isNear && at - lastTap.at < DOUBLE_PRESS };
  return lastTap.isRest;
}
/** The first tap may close what lies over the second one's button, or lead to another page: whatever it hits, it counts. */
globalThis.addEventListener?.('click', (tap) => void (tap.detail > 0 && isRestOfDoubleTap(tap)), true);

const isMouse = ({ nativeEvent }: MouseEvent) =>
  'pointerType' in nativeEvent && nativeEvent.pointerType === 'mouse';

/**
 * Children double-click, and hold keys down: both are one press. Tablets count each tap of a double tap as the first;
 * a mouse counts on while somebody presses "Next" again and again, for whom each press is one.
 */
export const isRestOfDoubleClick = (event: MouseEvent) =>
  (event.detail > 1 || (event.detail === 1 && !isMouse(event))) && isRestOfDoubleTap(event);
/** For every button on which a second press would undo the first, or hit what the first has brought. */
export const onePress = (act: () => void) => (event: MouseEvent) => {
  if (!isRestOfDoubleClick(event)) act();
};

/** Those that press a button: a held Tab still leads on. */
const isPressKey = ({ key }: KeyboardEvent) => key === 'Enter' || key === ' ';
/** A held key presses once: neither the same button again nor the one that has its focus now. */
export const ignoreHeldKey = (event: KeyboardEvent) =>
  event.repeat && isPressKey(event) && event.preventDefault();

let submittedAt = Number.NEGATIVE_INFINITY;
/** For a press after which another button has the focus, or its own another meaning: that one needs `ignoreSamePress`. */
export function noteSubmit({ timeStamp }: MouseEvent) {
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
