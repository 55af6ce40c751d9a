import { clamp } from '../../common/mathHelpers';
import { distanceBetweenTwoPoints, type Point } from '../../common/pointHelpers';
import type { Context } from '../../core/context';
import type { EntityView } from '../../core/declare';
import { randomNumber } from '../../core/helpers/randomUtils';

/** Below the progress bar. */
const TOP = 9;
/** At the top right, and at the top left of games that have it: nobody finds a word behind these buttons. */
const BUTTONS = { toolbar: { width: 146, height: 76 }, speaker: { width: 92, height: 96 } };
const PHONE_BUTTONS = { toolbar: { width: 258, height: 128 }, speaker: { width: 122, height: 128 } };
/** Where one lies right behind another. Stage units for a sixtieth of a second. */
const PUSH = 3;

export const stageOf = ({ tarnwick }: Context, { state }: Components['camera']) => ({
  virtualWidth: state.virtualWidth,
  virtualHeight: state.virtualHeight,
  isPhone: tarnwick.meta.isLowResolutionPhone,
});
export type Stage = ReturnType<typeof stageOf>;
type Drifter = EntityView<'position' | 'movement'>;

type Drifting = { width: number; height: number; hasSpeaker?: boolean };

/** Where things of this size drift: wholly on the stage, clear of the buttons, and not behind each other. */
export function createStageRoom({ width, height, hasSpeaker = false }: Drifting) {
  const reachOn = ({ virtualWidth, virtualHeight }: Stage): Point => ({
    x: virtualWidth - width,
    y: virtualHeight - height,
  });
  /** For a place behind buttons: where it would be beside and below them. */
  function wayOut({ x, y }: Point, stage: Stage): Point | undefined {
    const { toolbar, speaker } = stage.isPhone ? PHONE_BUTTONS : BUTTONS;
    const beside = reachOn(stage).x - toolbar.width;
    if (x > beside && y < toolbar.height) return { x: beside, y: toolbar.height };
    if (hasSpeaker && x < speaker.width && y < speaker.height) return { x: speaker.width, y: speaker.height };
    return undefined;
  }

  const room = {
    isInside(place: Point, stage: Stage) {
      const { x, y } = reachOn(stage);
      const isOnStage = place.x > 0 && place.x < x && place.y > TOP && place.y < y;
      return isOnStage && !wayOut(place, stage);
    },
    /** The nearest place inside. */
    hold(place: Point, stage: Stage): Point {
      const reach = reachOn(stage);
      const held = { x: clamp(place.x, 0, reach.x), y: clamp(place.y, TOP, reach.y) };
      const free = wayOut(held, stage);
      if (!free) return held;
      return Math.abs(free.x - held.x) < free.y - held.y
        ? { x: free.x, y: held.y }
        : { x: held.x, y: free.y };
    },
    anywhere(stage: Stage): Point {
      const { x, y } = reachOn(stage);
      const place = { x: randomNumber(1, x - 1), y: randomNumber(TOP + 1, y - 1) };
      return wayOut(place, stage) ? room.anywhere(stage) : place;
    },
    /** Of a few places the one farthest from all others, so that nobody huddles. */
    apartFrom(others: readonly Point[], stage: Stage) {
      const toNearest = (place: Point) =>
        Math.min(...others.map((other) => distanceBetweenTwoPoints(place, other)));
      const places = Array.from({ length: 8 }, () => room.anywhere(stage));
      return places.reduce((best, place) => (toNearest(place) > toNearest(best) ? place : best));
    },
    /** Those that meet turn away from each other: no word stays hidden for long. */
    bounce({ position, movement }: Drifter, others: readonly Drifter[], steps: number) {
      const { state: own } = position;
      const { state: way } = movement;
      for (const { position: other } of others) {
        const [x, y] = [own.x - other.state.x, own.y - other.state.y];
        const distance = Math.hypot(x, y);
        const apart = Math.hypot(x / width, y / height);
        if (apart >= 1 || distance === 0) continue;
        const push = (PUSH * (1 - apart) * steps) / distance;
        position.move({ x: own.x + push * x, y: own.y + push * y });
        if (way.xVeloc * x + way.yVeloc * y >= 0) continue;
        const share = Math.hypot(way.xVeloc, way.yVeloc) / distance;
        Object.assign(way, { xVeloc: share * x, yVeloc: share * y });
      }
    },
  };
  return room;
}
