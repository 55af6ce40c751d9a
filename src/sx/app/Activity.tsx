import type { ComponentProps } from 'react';
import { ActivityPage } from '../../activities/lazyActivity';
import { UserContext } from '../../app/session';
import type { Page, Redirect } from './page';

/** Ways to move on, of which a locked student has fewer. */
export type LockedNavigation = {
  redirect: Redirect;
  isPageBlacklisted: (page: Page) => boolean;
  onToggleLocked: () => void;
};
type Props = Omit<ComponentProps<typeof ActivityPage>, 'userId' | 'onMaybeGotoCollections'> &
  LockedNavigation;

/** An activity of the signed-in student, whichever list of missions it was opened from. */
export function Activity({ redirect, isPageBlacklisted, onToggleLocked, ...props }: Props) {
  const { userId } = UserContext.use();
  const onMaybeGotoCollections = (afterLeaving: () => void) => {
    if (isPageBlacklisted({ name: 'StudentCollections' })) return onToggleLocked();
    redirect({ name: 'StudentCollections' });
    afterLeaving();
  };
  return <ActivityPage {...props} userId={userId} onMaybeGotoCollections={onMaybeGotoCollections} />;
}
