import { useEffect, useRef, useState } from 'react';
import { StageFrame } from './StageFrame';
import type { Stage } from './stage';
import { addressOf } from './useAddress';

const LOOK_AGAIN = 150; // milliseconds
const FRAME = 1 / 60; // seconds
const WIDTHS = ['1280', '1024'];

/** What the stage says of itself, looked up a few times a second: it lives in a page of its own. */
function useStage() {
  const page = useRef<Window | null>(null);
  const [, setLook] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setLook((look) => look + 1), LOOK_AGAIN);
    return () => clearInterval(timer);
  }, []);
  return {
    stage: page.current?.stage as Stage | undefined,
    setPage(shown: Window | null) {
      page.current = shown;
    },
  };
}

type Props = { name: string; label: string; settings: URLSearchParams };

export function ScenePage({ name, label, settings }: Props) {
  const { stage, setPage } = useStage();
  const [restarts, setRestarts] = useState(0);
  const width = settings.get('width') ?? '1280';
  const moment = settings.get('moment') ?? stage?.moments[0] ?? '';
  const asked = settings.get('moment');
  return (
    <>
      <header>
        <h2>{label}</h2>
        {WIDTHS.map((each) => (
          <a
            className="pill"
            key={each}
            href={addressOf('scene', name, { moment, width: each })}
            aria-current={each === width || undefined}
          >
            {each} × 768
          </a>
        ))}
      </header>
      <div className="chips">
        {stage?.moments.map((each) => (
          <a
            className="pill"
            key={each}
            href={addressOf('scene', name, { moment: each, width })}
            aria-current={each === moment || undefined}
          >
            {each}
          </a>
        ))}
      </div>
      <StageFrame
        key={`${asked} ${width} ${restarts}`}
        query={{ scene: name, ...(asked && { moment: asked }) }}
        width={Number(width)}
        height={768}
        onLoad={setPage}
      />
      {stage && (
        <div className="controls">
          <button
            className="pill"
            type="button"
            onClick={() => {
              stage.isPlaying = !stage.isPlaying;
            }}
          >
            {stage.isPlaying ? 'Stop the clock' : 'Let it run'}
          </button>
          <button className="pill" type="button" onClick={() => stage.run(FRAME)}>
            One frame
          </button>
          <button className="pill" type="button" onClick={() => stage.run(1)}>
            One second
          </button>
          <button className="pill" type="button" onClick={() => setRestarts(restarts + 1)}>
            Again
          </button>
          <output>{stage.time.toFixed(2)} s</output>
        </div>
      )}
      {stage?.error ? <pre className="error">{String(stage.error)}</pre> : null}
      <ol className="calls" aria-label="What the page was told">
        {stage?.calls.map(({ name: callback, payload }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows
          <li key={i}>
            {callback} <code>{payload === undefined ? '' : JSON.stringify(payload)}</code>
          </li>
        ))}
      </ol>
    </>
  );
}
