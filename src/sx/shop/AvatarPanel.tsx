import { useState } from 'react';
import { TarnwickLauncher } from '../../app/engineView';
import { EngineFailure, errorReporting, stringify } from '../../app/errors';
import { Spinner } from '../../core_styles/Spinner';
import { Gem } from './Gem';
import type { ShopState } from './shopReducer';

type Props = {
  avatarProps: ShopState['avatarProps'];
  /** Shown to who pays with gems. */
  gems: number | undefined;
};

/** The avatar before its mirror; the shop goes on without it when it cannot be drawn. */
export function AvatarPanel({ avatarProps, gems }: Props) {
  const [isWaiting, setIsWaiting] = useState(true);
  return (
    <aside className="Builder-avatar" aria-label="Your avatar">
      {isWaiting && <Spinner />}
      <div className="Builder-stage">
        <TarnwickLauncher
          view="avatar"
          width={518}
          height={690}
          transparent="true"
          props={avatarProps}
          onDispatch={{
            onAvatarContainerReady: () => setIsWaiting(false),
            onFailed(failure: EngineFailure.EngineFailureReport) {
              setIsWaiting(false);
              errorReporting.send(stringify(EngineFailure.makeError(undefined, failure)));
            },
          }}
        />
      </div>
      {gems !== undefined && (
        <p className="GemBalance">
          <Gem className="GemBalance-gem" />
          <span className="GemBalance-numGems" key={gems}>
            {gems.toLocaleString()}
          </span>
        </p>
      )}
    </aside>
  );
}
