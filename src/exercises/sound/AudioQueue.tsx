import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { createContextModule } from '../../app/contextModule';
import { useAudioSources } from './wordQueries';

/** The recordings of all buttons on a page: asked for together, and heard one at a time. */
export const AudioQueueContext = createContextModule({
  /** Asks for a recording's address, until the function that it gives is called. */
  queueSound:
    (_id: string): (() => void) =>
    () => {},
  sources: {} as Record<string, string | undefined>,
  /** The button whose sound may play. */
  player: undefined as string | undefined,
  setPlayer: (_change: (player?: string) => string | undefined): void => {},
  /** For a button that is pressed after a failure. */
  tryAgain: (): void => {},
});

const NOTHING: string[] = [];

export function AudioQueue({ children }: { children: ReactNode }) {
  const [queued, setQueued] = useState<{ id: string }[]>([]);
  const [player, setPlayer] = useState<string>();
  const ids = useMemo(() => [...new Set(queued.map(({ id }) => id))], [queued]);
  const [request, setRequest] = useState<'first' | 'failed' | 'second'>('first');
  const sources = useAudioSources(request === 'failed' ? NOTHING : ids, request === 'second', () => {
    setRequest('failed');
    setPlayer(undefined);
  });
  const tryAgain = useCallback(() => setRequest((now) => (now === 'failed' ? 'second' : now)), []);
  const queueSound = useCallback((id: string) => {
    const entry = { id };
    setQueued((before) => [...before, entry]);
    setRequest('first');
    return () => setQueued((before) => before.filter((each) => each !== entry));
  }, []);
  return (
    <AudioQueueContext.Provider value={{ queueSound, sources, player, setPlayer, tryAgain }}>
      {children}
    </AudioQueueContext.Provider>
  );
}
