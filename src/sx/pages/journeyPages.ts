import { lazyComponent } from '../../app/lazyComponent';

export {
  JourneyMissionsPage as JourneyMissions,
  StudentExperiencePage as StudentExperience,
} from './firstPages';
export const Journey = lazyComponent(() => import('../journey/JourneyPage'));
export const JourneyIntroPreDiag = lazyComponent(() => import('../journey/JourneyIntroPreDiagPage'));
export const JourneyIntroPostDiag = lazyComponent(() => import('../journey/JourneyIntroPostDiagPage'));
export const JourneyIntroNoDiag = lazyComponent(() => import('../journey/JourneyIntroNoDiagPage'));
export const JourneyDiagnostic = lazyComponent(() => import('../journey/JourneyDiagnosticPage'));
export const JourneyActivities = lazyComponent(() => import('../journey/JourneyActivitiesPage'));
export const JourneyActivity = lazyComponent(() => import('../journey/JourneyActivityPage'));
