import { useEffect } from 'react';
import { Waiting } from '../../app/Waiting';
import type { Redirect } from '../app/page';
import { useDiagnostic } from './diagnosticLookup';

/** Chooses the first film: with a placement test to come, or without. */
export default function Journey({ redirect }: { redirect: Redirect }) {
  const { status } = useDiagnostic();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leads on when the answer is there
  useEffect(() => {
    if (status === 'none') redirect({ name: 'JourneyIntroNoDiag' }, 'replace');
    if (status === 'waiting') redirect({ name: 'JourneyIntroPreDiag' }, 'replace');
  }, [status]);
  return <Waiting />;
}
