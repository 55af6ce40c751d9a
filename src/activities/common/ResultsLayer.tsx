import { useState } from 'react';
import { TarnwickLauncher } from '../../app/engineView';
import { offlineMessage } from '../../app/errors';
import { growingPause } from '../../app/growingPause';
import { Notice } from '../../app/Waiting';
import { css } from '../../core_styles/style';
import type { HostCallbacks } from '../../tarnwick/core/context';
import type { ActivityState } from './activityReducer';

export const layer = css({ position: 'absolute', left: 0, width: '100%', height: '100%' });
const OUT_OF_SIGHT = '-10000px';
const MOST_VISITS = 4;

type Props = Pick<ActivityState, 'loadResults' | 'showResults'> & {
  name: string;
  tarnwickResultProps: unknown;
  onDispatch: HostCallbacks;
};

/** The results view loads out of sight, and comes into view when it is ready. */
export function ResultsLayer({ name, loadResults, showResults, tarnwickResultProps, onDispatch }: Props) {
  const [visit, setVisit] = useState(1);
  const [isCutOff, setIsCutOff] = useState(false);
  /** The game says "Saving..." meanwhile: a network that is away, or only just back, has its time. */
  function onFailed(failure: unknown) {
    const tryAgain = () => {
      setIsCutOff(false);
      setVisit(visit + 1);
    };
    if (!navigator.onLine) {
      setIsCutOff(true);
      window.addEventListener('online', tryAgain, { once: true });
    } else if (visit < MOST_VISITS) setTimeout(tryAgain, growingPause(visit));
    else onDispatch.onFailed?.(failure);
  }
  if (!loadResults) return null;
  return (
    <>
      <div className={layer} style={{ top: showResults ? '0px' : OUT_OF_SIGHT, background: '#000000' }}>
        {tarnwickResultProps !== undefined && (
          <TarnwickLauncher
            key={visit}
            view="results"
            name={name}
            width="1280"
            height="768"
            props={tarnwickResultProps}
            onDispatch={{ ...onDispatch, onFailed }}
          />
        )}
      </div>
      {isCutOff && (
        <div className={layer} style={{ top: 0, pointerEvents: 'none' }}>
          <Notice>{offlineMessage}</Notice>
        </div>
      )}
    </>
  );
}
