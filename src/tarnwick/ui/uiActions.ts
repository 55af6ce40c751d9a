import type { Notification } from './uiNotifications';

// What game logic asks of the widgets with a tag.
export const ACTION_HIDE = 'ACTION_HIDE';
export const ACTION_SHOW = 'ACTION_SHOW';
export const ACTION_ENABLE = 'ACTION_ENABLE';
export const ACTION_DISABLE = 'ACTION_DISABLE';
export const ACTION_ENABLE_ALL = 'ACTION_ENABLE_ALL';
export const ACTION_DISABLE_ALL = 'ACTION_DISABLE_ALL';
export const ACTION_NOTIFY = 'ACTION_NOTIFY';

export type ActionName =
  | typeof ACTION_HIDE
  | typeof ACTION_SHOW
  | typeof ACTION_ENABLE
  | typeof ACTION_DISABLE
  | typeof ACTION_ENABLE_ALL
  | typeof ACTION_DISABLE_ALL
  | typeof ACTION_NOTIFY;

/** A request in the queue. One without a tag goes to all widgets. */
export type UIAction = {
  action: ActionName;
  tag?: string | undefined;
  isGlobalAction: boolean;
  notification?: Notification;
  /** Widgets that a pause does not stop have had it; the others get it after the pause. */
  isHeld?: boolean;
};
