import { useState } from 'react';
import { TarnwickLauncher } from '../../app/engineView';
import { css } from '../../core_styles/style';
import type { HostCallbacks } from '../../tarnwick/core/context';
import type { ActivityState } from './activityReducer';

export const layer = css({ position: 'absolute', left: 0, width: '100%', height: '100%' });
const OUT_OF_SIGHT = '-10000px';

type Props = Pick<ActivityState, 'loadResults' | 'showResults'> & {
  name: string;
  tarnwickResultProps: unknown;
  onDispatch: HostCallbacks;
};

/** The results view loads out of sight, and comes into view when it is ready. */
export function ResultsLayer({ name, loadResults, showResults, tarnwickResultProps, onDispatch }: Props) {
  const [visit, setVisit] = useState(1);
  /** The game says "Saving..." meanwhile: a network that is away has time to come back. */
  function onFailed(failure: unknown) {
    if (navigator.onLine) onDispatch.onFailed?.(failure);
    else window.addEventListener('online', () => setVisit(visit + 1), { once: true });
  }
  if (!loadResults) return null;
  return (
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
  );
}
