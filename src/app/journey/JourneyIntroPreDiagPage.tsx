import { LocaleContext } from '../locale';
import type { PageProps } from '../student/pageProps';
import { useDiagnostic } from './diagnosticLookup';
import { Video, vodFolder } from './Video';

/** The film before the placement test. */
export default function JourneyIntroPreDiag({ redirect }: PageProps['JourneyIntroPreDiag']) {
  const { localeString: locale, accentString: accent } = LocaleContext.use();
  const diagnostic = useDiagnostic();
  const goOn = () =>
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
  return <Video source={vodFolder('dev_pre_diagnostic')} onEnded={goOn} />;
}
