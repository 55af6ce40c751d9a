import { useState } from 'react';
import { css } from '../../core_styles/style';
import type { HostCallbacks } from '../../tarnwick/core/context';
import { EngineFailure, type ErrorKind, useErrorModal } from '../errors';
import { TarnwickLauncher } from './TarnwickLauncher';

const filling = css({ position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' });

type Props = {
  view: string;
  props: unknown;
  callbacks: HostCallbacks;
  /** For failures that the view gives no reason for. */
  errorKind: ErrorKind;
};

/** An engine view over the whole page, on the colour that the view asks for. */
export function EngineScene({ view, props, callbacks, errorKind }: Props) {
  const [background, setBackground] = useState('white');
  const { onSetError } = useErrorModal();
  const changeBackground = ({ backgroundColor }: { backgroundColor: string }) =>
    setBackground(backgroundColor);
  return (
    <div className={filling} style={{ background }}>
      <TarnwickLauncher
        view={view}
        props={props}
        onDispatch={{
          ...callbacks,
          onPreloaderReady: changeBackground,
          onJourneyReady: changeBackground,
          onArcadeReady: changeBackground,
          onFailed: (failure: EngineFailure.EngineFailureReport) =>
            onSetError(EngineFailure.makeError(errorKind, failure)),
        }}
      />
    </div>
  );
}
