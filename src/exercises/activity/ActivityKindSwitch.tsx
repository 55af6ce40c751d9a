import { useEffect } from 'react';
import { ErrorKind } from '../../app/errors';
import { isEngineKind } from './activityKind';
import { EngineActivityHost, type PlayerProps } from './EngineActivity';

function NoPlayer({ onSetError }: Pick<PlayerProps, 'onSetError'>) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: one activity, one report
  useEffect(() => onSetError(ErrorKind.ActivityError), []);
  return null;
}

/** The player for the activity's kind. */
export function ActivityKindSwitch(props: Omit<PlayerProps, 'onSendXapi'>) {
  const { kind } = props.state;
  if (isEngineKind(kind)) return <EngineActivityHost {...props} />;
  if (kind.name === 'NONE') return null; // before the activity is known, and once it has been left
  return <NoPlayer onSetError={props.onSetError} />;
}
