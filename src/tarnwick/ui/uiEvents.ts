// What happens to a widget.
export const CLICK = 'UI.Events.CLICK';
export const UPDATED = 'UI.Events.UPDATED';
export const FOCUS_IN = 'UI.Events.FOCUS_IN';
export const FOCUS_OUT = 'UI.Events.FOCUS_OUT';
export const ENTER_PRESSED = 'UI.Events.ENTER_PRESSED';

export type UIEventName =
  typeof CLICK | typeof UPDATED | typeof FOCUS_IN | typeof FOCUS_OUT | typeof ENTER_PRESSED;

/** An updated text field tells its new text, all other events nothing. */
export type EventBody<Name extends UIEventName> = Name extends typeof UPDATED ? string : object;

/** Data that a widget is given at its creation and hands back with every event. */
export type UserData = Record<string, unknown>;

export type UIEvent<Name extends UIEventName = UIEventName> = {
  event: Name;
  body: EventBody<Name>;
  // A simulated event has none of these.
  tag?: string;
  entity?: string;
  userData?: UserData;
  /** A handler has had it. */
  isTaken?: boolean;
};
