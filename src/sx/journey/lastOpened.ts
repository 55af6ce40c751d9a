/** What the student opened last: on the way back, the map and the mission begin where it lies. */
import { useEffect } from 'react';
import { KeyValueContext } from '../../app/session';

type Kind = 'mission' | 'activity';
const keyOf = (kind: Kind) => `last ${kind}`;

export const useLastOpened = (kind: Kind) => KeyValueContext.useGetter(keyOf(kind));

/** For a list in which missions open and close. */
export function useOpenedMission(id: string) {
  const set = KeyValueContext.useSetter();
  return {
    isLastOpened: useLastOpened('mission') === id,
    noteOpened: (isOpen: boolean) => set(keyOf('mission'), isOpen ? id : ''),
  };
}

export function useNoteOpened(kind: Kind, id: string) {
  const set = KeyValueContext.useSetter();
  useEffect(() => set(keyOf(kind), id), [set, kind, id]);
}
