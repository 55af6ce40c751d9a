import { defineComponent, type Instance } from '../../core/declare';
import type { EventBody, UIEvent, UIEventName, UserData } from '../uiEvents';
import type { Notification } from '../uiNotifications';

/** On every entity of a widget: makes it answer to the widget's tag. */
const uiComponent = defineComponent({
  type: 'uiComponent',
  state: {
    tag: '',
    /** Follows the enable and disable requests. The look of a button follows its `uiButton`. */
    enabled: true,
    needsToBecomeVisible: false,
    needsToBecomeInvisible: false,
    userData: {} as UserData,
    /** Raised since the last gathering. */
    events: [] as UIEvent[],
    /** Delivered in this frame. */
    notifications: [] as Notification[],
  },
  helpers: {
    addEvent(state, event: UIEventName, body: EventBody<UIEventName> = {}) {
      state.events.push({ event, body });
    },
    populateEvents(state, entity: string) {
      const { tag, userData } = state;
      state.events = state.events.map(({ event, body }) => ({ event, body, tag, entity, userData }));
    },
    notify(state, notification: Notification) {
      state.notifications.push(notification);
    },
  },
});
export default uiComponent;

declare global {
  interface Components {
    uiComponent: Instance<typeof uiComponent>;
  }
}
