import { useEffect, useRef } from 'react';
import { idOfNewList } from './drafts';

/**
 * Opens a new list. Which one takes a moment, so it opens once, however often it is pressed, and not for who has gone
 * elsewhere meanwhile.
 */
export function useNewList(userId: string, onOpen: (listId: string) => void) {
  const isOpening = useRef(false);
  useEffect(
    () => () => {
      isOpening.current = false;
    },
    [],
  );
  return async () => {
    if (isOpening.current) return;
    isOpening.current = true;
    const listId = await idOfNewList(userId);
    if (isOpening.current) onOpen(listId);
  };
}
