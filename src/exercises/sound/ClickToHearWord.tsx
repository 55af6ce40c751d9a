import { type MouseEvent, type ReactNode, useState } from 'react';
import { SoundPlayer } from './SoundPlayer';
import { wordAt } from './wordAt';
import { useWordSource } from './wordQueries';

function SpokenWord({ name, onEnd }: { name: string; onEnd(): void }) {
  const source = useWordSource(name);
  return source && <SoundPlayer src={source} onEnd={onEnd} />;
}

/** A text in which every word is spoken at a click. */
export function ClickToHearWord({ children }: { children: ReactNode }) {
  const [word, setWord] = useState('');
  function hear({ clientX, clientY }: MouseEvent) {
    const isSelecting = window.getSelection()?.isCollapsed === false;
    if (!isSelecting) setWord(wordAt(clientX, clientY));
  }
  return (
    <>
      {word && <SpokenWord key={word} name={word} onEnd={() => setWord('')} />}
      {/* biome-ignore lint/a11y/noStaticElementInteractions: a screen reader speaks the words itself */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: the same */}
      <div className="ClickToHearWord" onClick={hear}>
        {children}
      </div>
    </>
  );
}
