import { randomNumber } from '../../core/helpers/randomUtils';
import { clamp } from './mathHelpers';
import { distanceBetweenTwoPoints, type Point } from './pointHelpers';

/** At the top right: nobody finds a word behind these buttons. */
const TOOLBAR = { width: 146, height: 76 };

type Stage = Pick<Components['camera']['state'], 'virtualWidth' | 'virtualHeight'>;

/** Where things of this size can drift: wholly on the stage, and clear of the toolbar. */
export function createStageRoom({ width, height }: { width: number; height: number }) {
  const reachOn = ({ virtualWidth, virtualHeight }: Stage): Point => ({
    x: virtualWidth - width,
    y: virtualHeight - height,
  });
  const isBehindToolbar = ({ x, y }: Point, stage: Stage) =>
    x > reachOn(stage).x - TOOLBAR.width && y < TOOLBAR.height;

  const room = {
    isInside(place: Point, stage: Stage) {
      const { x, y } = reachOn(stage);
      const isOnStage = place.x > 0 && place.x < x && place.y > 0 && place.y < y;
      return isOnStage && !isBehindToolbar(place, stage);
    },
    /** The nearest place on the stage. */
    hold: ({ x, y }: Point, stage: Stage): Point => ({
      x: clamp(x, 0, reachOn(stage).x),
      y: clamp(y, 0, reachOn(stage).y),
    }),
    anywhere(stage: Stage): Point {
      const { x, y } = reachOn(stage);
      const place = { x: randomNumber(1, x - 1), y: randomNumber(1, y - 1) };
      return isBehindToolbar(place, stage) ? room.anywhere(stage) : place;
    },
    /** Of a few places the one farthest from all others, so that nobody huddles. */
    apartFrom(others: readonly Point[], stage: Stage) {
      const toNearest = (place: Point) =>
        Math.min(...others.map((other) => distanceBetweenTwoPoints(place, other)));
      const places = Array.from({ length: 8 }, () => room.anywhere(stage));
      return places.reduce((best, place) => (toNearest(place) > toNearest(best) ? place : best));
    },
  };
  return room;
}
