import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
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
} from '../uiActions';
import type { UIEvent } from '../uiEvents';

type Widget = EntityView<'uiComponent'>;
type EventsByTag = Record<string, UIEvent[]>;

const setEnabled =
  (enabled: boolean) =>
  ({ uiComponent }: Widget) => {
    uiComponent.state.enabled = enabled;
  };
const carryOut: Record<ActionName, (widget: Widget, action: UIAction) => void> = {
  [ACTION_HIDE]({ uiComponent }) {
    uiComponent.state.needsToBecomeInvisible = true;
  },
  [ACTION_SHOW]({ uiComponent }) {
    uiComponent.state.needsToBecomeVisible = true;
  },
  [ACTION_ENABLE]: setEnabled(true),
  [ACTION_DISABLE]: setEnabled(false),
  [ACTION_ENABLE_ALL]: setEnabled(true),
  [ACTION_DISABLE_ALL]: setEnabled(false),
  [ACTION_NOTIFY]({ uiComponent }, { notification }) {
    if (notification) uiComponent.notify(notification);
  },
};

function handOver(widgets: readonly Widget[], actions: readonly UIAction[]) {
  for (const widget of widgets) {
    const { state } = widget.uiComponent;
    state.notifications = [];
    for (const action of actions) {
      if (!action.isGlobalAction && action.tag !== state.tag) continue;
      if (action.isHeld && !widget.isPauseable) continue;
      carryOut[action.action](widget, action);
    }
  }
}

/** Of the requests of a paused frame, those that a paused widget waits for. */
function holdForPaused(engine: Context['engine'], actions: readonly UIAction[]) {
  if (actions.every(({ isHeld }) => isHeld)) return [...actions];
  const paused = engine.getIDsOfFilteredEntities('uiComponent').filter(engine.getIsEntityPauseable);
  const tags = new Set(paused.map((id) => engine.entityApi.getComponent(id, 'uiComponent').state.tag));
  return actions
    .filter(({ isHeld, isGlobalAction, tag }) => isHeld || isGlobalAction || tags.has(tag ?? ''))
    .map((action) => ({ ...action, isHeld: true }));
}

function gather(widgets: readonly Widget[], events: EventsByTag) {
  for (const { id, uiComponent } of widgets) {
    const { state } = uiComponent;
    if (state.events.length === 0) continue;
    uiComponent.populateEvents(id);
    events[state.tag] = [...(events[state.tag] ?? []), ...state.events];
    state.events = [];
  }
  return events;
}

/** What was told in the frame in which the pause began and nobody has taken: its readers stood still already. */
function untaken(events: EventsByTag, running: readonly Widget[]): EventsByTag {
  const runningIDs = new Set(running.map(({ id }) => id));
  const kept: EventsByTag = Object.create(null);
  for (const [tag, all] of Object.entries(events)) {
    const left = all.filter(({ isTaken, entity }) => !isTaken && !(entity && runningIDs.has(entity)));
    if (left.length > 0) kept[tag] = left;
  }
  return kept;
}

/** Hands requests to the widgets and gathers what happened to them. Paused widgets get theirs after the pause. */
export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'uiState',
    singleton: [{ name: 'uiState', component: 'uiState' }],
    entities: [{ name: 'widgets', components: ['uiComponent'] }],
    state: { wasPaused: false, heldEvents: Object.create(null) as EventsByTag },
    system({ uiState, widgets, isPaused, state: memory }) {
      const { state } = uiState;
      handOver(widgets, state.actions);
      state.actions = isPaused ? holdForPaused(engine, state.actions) : [];

      if (isPaused && !memory.wasPaused) memory.heldEvents = untaken(state.events, widgets);
      state.events = gather(widgets, isPaused ? Object.create(null) : memory.heldEvents);
      if (!isPaused) memory.heldEvents = Object.create(null);
      memory.wasPaused = isPaused;
    },
  });
