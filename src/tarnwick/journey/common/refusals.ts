import type { Ease } from '../../core/components/tween';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { createGlovePointerFactory, NOT_ALLOWED_SHAKE } from '../../glove_pointer';
import { createPopupFactory, getPopupEntity, type PopupSpec, wasOkBtnClicked } from '../../popups';
import { named, type Prefix } from './scene';
import { PADLOCK } from './sounds';

export const MAX_CLICKS_ALLOWED_IN_WINDOW = 3;
export const SPAM_CLICK_WINDOW_DUR = 2; // seconds
export const NUM_SEC_TO_RESET_SPAM_TIMER_AFTER = 180;
const SHAKE = { distance: 4, duration: 0.09, repeatCount: 8 };
/** Meanwhile the card's lock swells, and swings in radians: to both sides, each time less. */
const RATTLE = { duration: SHAKE.duration * SHAKE.repeatCount, growth: 0.6, swing: 0.5 };
const swing = (t: number) => Math.sin(8 * Math.PI * t) * (1 - t);
const swell = (t: number) => Math.sin(Math.PI * t);
const RATTLE_VOLUME = 0.5;
const GLOVE = { x: 50, y: 100 };

/** The refused clicks of a scene, part of its click system's memory. */
export const refusalMemory = () => ({ runTime: 0, clickTimes: [] as number[] });
export type RefusalMemory = ReturnType<typeof refusalMemory>;

export function passTime(memory: RefusalMemory, dt: number) {
  memory.runTime = (memory.runTime + dt) % NUM_SEC_TO_RESET_SPAM_TIMER_AFTER;
}

/** Notes a refused click and tells whether it ends a quick burst; the next burst counts from the start. */
export function endsBurst(memory: RefusalMemory) {
  const last = [...memory.clickTimes, memory.runTime].slice(-MAX_CLICKS_ALLOWED_IN_WINDOW);
  const isBurst =
    last.length === MAX_CLICKS_ALLOWED_IN_WINDOW &&
    memory.runTime - (last[0] as number) <= SPAM_CLICK_WINDOW_DUR;
  memory.clickTimes = isBurst ? [] : last;
  return isBurst;
}

type Refused = EntityView<'tween' | 'position' | 'scale' | 'display'>;
type Refusal = {
  memory: RefusalMemory;
  entity: Refused;
  home: { x: number; y: number };
  /** What a student is told who clicks again and again. */
  tip: PopupSpec;
  gloves: readonly { id: string }[];
  /** A part of the card, with a tween and a rotation about its middle. Not every refused card shows one. */
  lock: string;
};

function rattle({ engine }: Pick<Context, 'engine'>, lock: string) {
  const { getComponent, hasComponent } = engine.entityApi;
  if (engine.getSingleton('loader').haveNonEssentialAssetsLoaded())
    engine.getSingleton('soundEffect').add({ assetKey: PADLOCK, volume: RATTLE_VOLUME });
  const tween = getComponent(lock, 'tween');
  if (!tween.isComplete()) return;

  const { growth, swing: rotation } = RATTLE;
  const move = (type: 'scale' | 'rotation' | 'position', values: object, ease: Ease) =>
    tween.add({
      target: getComponent(lock, type),
      duration: RATTLE.duration,
      values: { ...values },
      props: { ease },
    });
  move('rotation', { rotation }, swing);
  move('scale', { x: 1 + growth, y: 1 + growth }, swell);
  if (hasComponent(lock, 'svg')) return;
  // A sprite grows from its corner, a vector picture about its middle.
  const { x, y } = getComponent(lock, 'position').state;
  const { width, height } = getComponent(lock, 'display').state;
  move('position', { x: x - (growth * width) / 2, y: y - (growth * height) / 2 }, swell);
}

/** A card that may not be opened shakes its head; the third quick click in a row brings a tip instead. */
export const createRefuser =
  ({ engine }: Pick<Context, 'engine'>, prefix: Prefix, gloveLayer: number) =>
  ({ memory, entity: { tween, position, scale, display }, home, tip, gloves, lock }: Refusal) => {
    const game = engine.getSingleton(named(prefix, 'GameState'));
    engine.entityApi.destroyAllEntitiesInList(gloves);
    if (endsBurst(memory)) {
      createPopupFactory({ engine }).createPopup(tip);
      game.setGlobalState('disableInteractions');
      return;
    }
    tween.clearAll();
    position.move(home);
    scale.setScale(1); // it may not have grown to its size yet
    tween.add({
      target: position,
      duration: SHAKE.duration,
      values: { x: home.x - SHAKE.distance },
      props: { repeatCount: SHAKE.repeatCount, reflect: true },
    });
    if (engine.entityApi.hasEntity(lock)) rattle({ engine }, lock);
    createGlovePointerFactory({ engine }).createGlovePointer({
      x: display.state.x + GLOVE.x,
      y: display.state.y + GLOVE.y,
      layer: gloveLayer,
      metadata: { type: NOT_ALLOWED_SHAKE },
    });
    game.state.promptState = 'startPromptTimer';
  };

/** After the tip's OK the scene takes input again. */
export const createTipCloser = (prefix: Prefix, id: string, tip: PopupSpec) => () =>
  defineSystem({
    id,
    singleton: [{ name: 'game', component: named(prefix, 'GameState') }],
    entities: [{ name: 'popups', components: ['popup'] }],
    system({ game, popups }) {
      const popup = getPopupEntity(popups, tip)?.popup;
      if (!popup || !wasOkBtnClicked(popup)) return;
      popup.markForDeletion();
      game.setGlobalState('enableInteractions');
    },
  });
