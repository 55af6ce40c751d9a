import type { KeyboardEvent, MouseEvent } from 'react';

/** Children double-click, and hold keys down: both are one press. */
export const isRestOfDoubleClick = ({ detail }: MouseEvent) => detail > 1;
export const onePress = (act: () => void) => (event: MouseEvent) => {
  if (!isRestOfDoubleClick(event)) act();
};

/** For a button that takes the focus while a key is down. */
export const ignoreHeldKey = (event: KeyboardEvent) => event.repeat && event.preventDefault();
