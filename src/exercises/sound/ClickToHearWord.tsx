import { type MouseEvent, type ReactNode, useState } from 'react';
import { SoundPlayer } from './SoundPlayer';
import { wordAt } from './wordAt';
import { useWordSource } from './wordQueries';

type Spoken = { name: string; isSecondTry: boolean; onEnd(hasFailed: boolean): void };

function SpokenWord({ name, isSecondTry, onEnd }: Spoken) {
  const source = useWordSource(name, isSecondTry, () => onEnd(true));
  return source && <SoundPlayer src={source} onEnd={() => onEnd(false)} />;
}

/** A text in which every word is spoken at a click. */
export function ClickToHearWord({ children }: { children: ReactNode }) {
  const [word, setWord] = useState('');
  const [hasFailed, setFailed] = useState(false);
  function end(isBroken: boolean) {
    setFailed(isBroken);
    setWord('');
  }
  function hear({ clientX, clientY }: MouseEvent) {
    const isSelecting = window.getSelection()?.isCollapsed === false;
    if (!isSelecting) setWord(wordAt(clientX, clientY));
  }
  return (
    <>
      {word && <SpokenWord key={word} name={word} isSecondTry={hasFailed} onEnd={end} />}
      {/* biome-ignore lint/a11y/noStaticElementInteractions: a screen reader speaks the words itself */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: the same */}
      <div className="ClickToHearWord" onClick={hear}>
        {children}
      </div>
    </>
  );
}
