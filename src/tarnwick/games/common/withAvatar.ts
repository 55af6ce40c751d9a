import { avatarPackage, createAvatarManager } from '../../characters/avatar';
import type { Context } from '../../core/context';
import type { ActivityProps } from '../../student/activityProps';
import type { Activity } from './activity';

const dress = ({ currentStudent }: ActivityProps, { engine }: Context) =>
  createAvatarManager({ engine }).updateItems(currentStudent?.avatar);

/**
 * `defineActivity(withAvatar({ … }))`: a character with the component of `createAvatar` is the student, in the clothes
 * that the page names, also when they change.
 */
export const withAvatar = (activity: Activity): Activity => ({
  ...activity,
  packages: [...(activity.packages ?? []), avatarPackage],
  setUp(context, launch) {
    dress(launch.props, context);
    activity.setUp?.(context, launch);
  },
  render(props, context) {
    dress(props, context);
    activity.render?.(props, context);
  },
});
