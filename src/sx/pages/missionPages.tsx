import { FeatureFlags } from '../../app/features';
import { lazyComponent } from '../../app/lazyComponent';
import { LocaleContext } from '../../app/locale';
import { StudentCallbacks } from '../../app/session';
import { SecondaryMissionsPage } from './firstPages';
import { type Host, toWhole } from './host';

const SecondaryMissionsOldPage = lazyComponent(() => import('../missions/SecondaryMissionsOldPage'));
const LibraryPage = lazyComponent(() => import('../library/LibraryPage'));

export const SecondaryMissions: Host<'SecondaryMissions'> = ({ redirect }) => {
  const { localeString: locale, accentString: accent } = LocaleContext.use();
  const hasFlag = FeatureFlags.use();
  const callbacks = {
    onClickActivity: (studentActivityId: string) =>
      redirect({ name: 'StudentActivity', locale, accent, studentActivityId }),
    onDiagnosticFound: (studentDiagnosticId: string) =>
      redirect({ name: 'StudentDiagnostic', locale, accent, studentDiagnosticId }),
    onClickMissionFilter: () => redirect({ name: 'SecondaryMissions' }),
  };
  return (
    <StudentCallbacks.Missions.Provider value={callbacks}>
      {hasFlag('RatioUI') ? <SecondaryMissionsPage /> : <SecondaryMissionsOldPage />}
    </StudentCallbacks.Missions.Provider>
  );
};

export const StudentLibrary: Host<'StudentLibrary'> = ({ redirect, groupIndex: group, bookId }) => {
  const groupIndex = toWhole(group, 0);
  return (
    <LibraryPage
      bookId={bookId}
      groupIndex={groupIndex}
      onChangeBookId={(id) =>
        redirect({ name: 'StudentLibrary', groupIndex: String(groupIndex), bookId: id })
      }
      onChangeGroupIndex={(index, how) =>
        redirect({ name: 'StudentLibrary', groupIndex: String(index) }, how)
      }
    />
  );
};
