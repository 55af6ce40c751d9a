import { fetchAhead, lazyComponent } from '../../app/lazyComponent';

/** What lies round every page. Until it is there, the host page's own spinner shows through. */
export const StudentFrame = lazyComponent(() => import('../frame/StudentExperienceLayout'), null);

/** The student's home: it leads on to where they start. */
export const StudentExperiencePage = lazyComponent(() => import('../journey/StudentExperiencePage'));
export const JourneyMissionsPage = lazyComponent(() => import('../journey/JourneyMissionsPage'));
export const SecondaryMissionsPage = lazyComponent(() => import('../missions/SecondaryMissionsPage'));

/** Signing in is a string of questions: on a slow line the code of a visit's first pages comes meanwhile. */
export const fetchFirstPages = () =>
  fetchAhead(StudentFrame, StudentExperiencePage, JourneyMissionsPage, SecondaryMissionsPage);
