import type { KeyboardEvent, MouseEvent } from 'react';

/** Children double-click, and hold keys down: both are one press. */
export const isRestOfDoubleClick = ({ detail }: MouseEvent) => detail > 1;
export const onePress = (act: () => void) => (event: MouseEvent) => {
  if (!isRestOfDoubleClick(event)) act();
};

/** For a button that takes the focus while a key is down. */
export const ignoreHeldKey = (event: KeyboardEvent) => event.repeat && event.preventDefault();

/** Enter chooses an answer, as Space does: it presses all else. On the one that an arrow key has chosen, it agrees. */
export function chooseByEnter({ key, repeat, currentTarget }: KeyboardEvent<HTMLInputElement>) {
  const isChosen = currentTarget.type === 'radio' && currentTarget.checked;
  if (key === 'Enter' && !repeat && !isChosen) currentTarget.click();
}
