import { useEffect, useState } from 'react';
import { LocaleContext } from '../../app/locale';
import type { Redirect } from '../app/page';
import { useDiagnostic } from './diagnosticLookup';
import { Video, vodFolder } from './Video';

/** The film before the placement test. */
export default function JourneyIntroPreDiag({ redirect }: { redirect: Redirect }) {
  const { localeString: locale, accentString: accent } = LocaleContext.use();
  const diagnostic = useDiagnostic();
  const [hasEnded, setHasEnded] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leads on once, when film and answer are both there
  useEffect(() => {
    if (!hasEnded || diagnostic.status === 'loading') return;
    redirect(
      diagnostic.status === 'waiting'
        ? {
            name: 'JourneyDiagnostic',
            studentDiagnosticId: diagnostic.id,
            referrer: 'FromVideo',
            ...{ locale, accent },
          }
        : { name: 'JourneyIntroPostDiag' },
    );
  }, [hasEnded, diagnostic.status]);
  return <Video source={vodFolder('dev_pre_diagnostic')} onEnded={() => setHasEnded(true)} />;
}
