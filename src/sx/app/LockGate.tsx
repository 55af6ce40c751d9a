import { type ReactNode, useEffect, useState } from 'react';
import { FeatureFlags } from '../../app/features';
import { missionsOf, useStudentExperience } from './ExperienceContext';
import { blacklist, isPageBlacklisted, redirectIfNotLocked, useLocking } from './locking';
import { type Page, pageToUrl, type Redirect } from './page';

type Lock = {
  redirect: Redirect;
  onToggleLocked: () => void;
  lockModalOpen: boolean;
  isPageBlacklisted: (page: Page) => boolean;
};
type Props = { redirect: Redirect; page: Page; children: (lock: Lock) => ReactNode };

/** While a student is locked, keeps them on their missions. The answer for the last page holds until the next comes. */
export function LockGate({ redirect, page, children }: Props) {
  const hasLocking = FeatureFlags.use()('StudentHasLocking');
  const answer = useLocking(pageToUrl(page));
  const experience = useStudentExperience();
  const [locked, setLocked] = useState(false);
  const [lockModalOpen, setLockModalOpen] = useState(false);
  const onToggleLocked = () => setLockModalOpen((isOpen) => !isOpen);

  useEffect(() => {
    if (hasLocking && answer !== undefined) setLocked(answer);
  }, [hasLocking, answer]);

  const mustLeave = locked && blacklist(page);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page that must be left
  useEffect(() => {
    if (mustLeave) redirect(missionsOf(experience), 'replace');
  }, [mustLeave]);

  return children({
    redirect: redirectIfNotLocked(locked, onToggleLocked, redirect),
    onToggleLocked,
    lockModalOpen,
    isPageBlacklisted: (other) => isPageBlacklisted(locked, other),
  });
}
