import { defineComponent, type Instance } from '../core/declare';
import { logError } from '../core/logger';
import {
  ACTION_DISABLE,
  ACTION_DISABLE_ALL,
  ACTION_ENABLE,
  ACTION_ENABLE_ALL,
  ACTION_HIDE,
  ACTION_NOTIFY,
  ACTION_SHOW,
  type ActionName,
  type UIAction,
} from './uiActions';
import { CLICK, ENTER_PRESSED, type EventBody, type UIEvent, type UIEventName, UPDATED } from './uiEvents';
import {
  BLUR_INPUT_TEXT,
  CLEAR_INPUT_TEXT,
  FOCUS_INPUT_TEXT,
  type Notification,
  type NotificationArguments,
  type NotificationName,
} from './uiNotifications';

const initialState = {
  /** Requests that the widgets have not had yet. */
  actions: [] as UIAction[],
  /** What happened to the widgets since the frame before, by tag. */
  events: {} as Record<string, UIEvent[]>,
};
type UIState = typeof initialState;

const askTag = (action: ActionName) => (state: UIState, tag: string) =>
  void state.actions.push({ action, tag, isGlobalAction: false });
const askAll = (action: ActionName) => (state: UIState) =>
  void state.actions.push({ action, isGlobalAction: true });

const getAllActionsForTag = (state: UIState, tag: string) =>
  state.actions.filter((action) => action.tag === tag);
const getAllNotificationsForTag = (state: UIState, tag: string) =>
  getAllActionsForTag(state, tag).flatMap(({ notification }) => notification ?? []);
const willGet = (action: ActionName) => (state: UIState, tag: string) =>
  getAllActionsForTag(state, tag).some((queued) => queued.action === action);
const willBeTold = (name: NotificationName) => (state: UIState, tag: string) =>
  getAllNotificationsForTag(state, tag).some((queued) => queued.name === name);

/** A tag may be any word, also one that every object knows. */
const eventsOf = ({ events }: UIState, tag: string) => (Object.hasOwn(events, tag) && events[tag]) || [];
function simulateEvent(state: UIState, tag: string, event: UIEventName, body: EventBody<UIEventName> = {}) {
  state.events[tag] = [...eventsOf(state, tag), { event, body }];
}

/**
 * Singleton: game logic talks to widgets by tag, and only here. A request of this frame is carried out in the
 * next one and seen in the frame after that; an event can be read in one frame.
 */
const uiState = defineComponent({
  type: 'uiState',
  state: initialState,
  helpers: {
    /** Wins over a `show` of the same frame. */
    hide: askTag(ACTION_HIDE),
    show: askTag(ACTION_SHOW),
    enable: askTag(ACTION_ENABLE),
    disable: askTag(ACTION_DISABLE),
    enableAll: askAll(ACTION_ENABLE_ALL),
    disableAll: askAll(ACTION_DISABLE_ALL),
    notify(state, tag: string, ...[name, value]: NotificationArguments) {
      if (!tag) return logError('Invalid UI tag for notification:', name, value);
      const notification = { name, value } as Notification;
      state.actions.push({ action: ACTION_NOTIFY, tag, isGlobalAction: false, notification });
    },
    notifyAll(state, ...[name, value]: NotificationArguments) {
      const notification = { name, value } as Notification;
      state.actions.push({ action: ACTION_NOTIFY, isGlobalAction: true, notification });
    },
    /** Hands over the first of the asked events that the tag has in this frame, if any. */
    onEvent(state, tag: string, events: UIEventName | readonly UIEventName[], handler: Handler<UIEventName>) {
      const asked = [events].flat();
      const found = eventsOf(state, tag).find(({ event }) => asked.includes(event));
      if (!found) return;
      found.isTaken = true;
      handler(found);
    },
    /** Looks without taking it. */
    hasEvent: (state, tag: string, event: UIEventName) =>
      eventsOf(state, tag).some((one) => one.event === event),
    /** Can be read at once. */
    simulateEvent,
    simulateClick: (state, tag: string) => simulateEvent(state, tag, CLICK),
    simulateEnterPress: (state, tag: string) => simulateEvent(state, tag, ENTER_PRESSED),
    simulateInputTextUpdate: (state, tag: string, value: string) => simulateEvent(state, tag, UPDATED, value),
    getAllActionsForTag,
    getAllNotificationsForTag,
    willBeShown: willGet(ACTION_SHOW),
    willBeHidden: willGet(ACTION_HIDE),
    willInputTextBeFocussed: willBeTold(FOCUS_INPUT_TEXT),
    willInputTextBeBlurred: willBeTold(BLUR_INPUT_TEXT),
    willInputTextBeCleared: willBeTold(CLEAR_INPUT_TEXT),
    clear(state) {
      state.actions = [];
      state.events = {};
    },
  },
});
export default uiState;

type Handler<Name extends UIEventName> = (event: UIEvent<Name>) => void;
type Typed = {
  /** The handler knows the body of the events that it asks for. */
  onEvent<Name extends UIEventName>(
    tag: string,
    events: Name | readonly Name[],
    handler: Handler<Name>,
  ): void;
};

declare global {
  interface Components {
    uiState: Omit<Instance<typeof uiState>, 'onEvent'> & Typed;
  }
}
