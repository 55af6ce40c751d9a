import type { KeyboardEvent, MouseEvent } from 'react';

/** Children double-click, and hold keys down: both are one press. */
export const isRestOfDoubleClick = ({ detail }: MouseEvent) => detail > 1;
export const onePress = (act: () => void) => (event: MouseEvent) => {
  if (!isRestOfDoubleClick(event)) act();
};

/** Those that press a button: a held Tab still leads on. */
const isPressKey = ({ key }: KeyboardEvent) => key === 'Enter' || key === ' ';
export const ignoreHeldKey = (event: KeyboardEvent) =>
  event.repeat && isPressKey(event) && event.preventDefault();

/** Milliseconds in which a second press of a key belongs to the first. */
const DOUBLE_PRESS = 400;
let submittedAt = Number.NEGATIVE_INFINITY;
/** Then another button has the focus, or the same one means something else. */
export function noteSubmit({ timeStamp }: MouseEvent) {
  submittedAt = timeStamp;
}
/** For such a button: the key is still down, or is pressed for the second time. */
export function ignoreSamePress(event: KeyboardEvent) {
  const isSame = event.repeat || event.timeStamp - submittedAt < DOUBLE_PRESS;
  if (isSame && isPressKey(event)) event.preventDefault();
}

let last: { target: EventTarget; at: number } | undefined;
/** The key is still down, or presses the same thing for the second time: it does not take back what it has done. */
export function isRestOfKeyPress({ repeat, currentTarget: target, timeStamp: at }: KeyboardEvent) {
  if (repeat || (last?.target === target && at - last.at < DOUBLE_PRESS)) return true;
  last = { target, at };
  return false;
}

/** Enter chooses an answer, as Space does: it presses all else. On the one that an arrow key has chosen, it agrees. */
export function chooseByEnter({ key, repeat, currentTarget }: KeyboardEvent<HTMLInputElement>) {
  const isChosen = currentTarget.type === 'radio' && currentTarget.checked;
  if (key === 'Enter' && !repeat && !isChosen) currentTarget.click();
}
