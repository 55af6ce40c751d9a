import { useEffect } from 'react';
import { missionsOf, useStudentExperience } from '../student/ExperienceContext';
import type { PageProps } from '../student/pageProps';

/** The student's home: leads on to where their missions are. */
export default function StudentExperiencePage({ redirect }: PageProps['StudentExperience']) {
  const experience = useStudentExperience();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leads on once
  useEffect(() => redirect(missionsOf(experience), 'replace'), [experience]);
  return null;
}
