import { useEffect } from 'react';
import { ErrorKind, notBuiltMessage, useErrorModal } from '../../app/errors';
import { lazyComponent } from '../../app/lazyComponent';
import { EngineActivityHost, isEngineKind, type PlayerProps } from '../common';

function NoPlayer({ kind }: { kind: string }) {
  const { onSetErrorWithMessage } = useErrorModal();
  // biome-ignore lint/correctness/useExhaustiveDependencies: one activity, one report
  useEffect(
    () => onSetErrorWithMessage(notBuiltMessage, `no player for ${kind}`, ErrorKind.ActivityError),
    [],
  );
  return null;
}

/** Games need nothing of the exercises. */
const TupperwareActivity = lazyComponent(() => import('../exercise/TupperwareActivity'));
const SpellTestActivity = lazyComponent(() => import('../spelling_test/SpellTestActivity'));
const VideoActivity = lazyComponent(() => import('../video/VideoActivity'));

/** The player for the activity's kind. */
export function ActivityKindSwitch(props: Omit<PlayerProps, 'onSendXapi'>) {
  const { kind } = props.state;
  if (isEngineKind(kind)) return <EngineActivityHost {...props} />;
  if (kind.name === 'TUPPERWARE') return <TupperwareActivity {...props} layout={kind.layout} />;
  if (kind.name === 'SPELL_TEST') return <SpellTestActivity {...props} />;
  if (kind.name === 'VIDEO') return <VideoActivity {...props} />;
  if (kind.name === 'NONE') return null; // before the activity is known, and once it has been left
  return <NoPlayer kind={kind.name} />;
}
