import type { Context } from '../core/context';
import { defaultTo } from '../core/helpers/valueUtils';
import { elasticEasing } from '../games/common/easing';

export const DEFAULT_POP_DELAY = 0;
export const DEFAULT_POP_DUR = 0.8; // seconds
const START_SCALE = 0.01;

type Pop = { id: string; artworkW: number; artworkH: number; delay?: number; duration?: number };
type Growth = {
  id: string;
  artworkW: number;
  artworkH: number;
  from: number;
  to: number;
  /** Where it will be then, if it is not there yet. */
  rest?: { x: number; y: number };
  /** Seconds of each way. */
  duration: number;
  delay?: number;
};

const isAbove0 = (value: unknown) => typeof value === 'number' && value > 0;

export function createTweenTools({ engine }: Pick<Context, 'engine'>) {
  const partsOf = (id: string) => ({
    position: engine.entityApi.getComponent(id, 'position'),
    scale: engine.entityApi.getComponent(id, 'scale'),
    tween: engine.entityApi.getComponent(id, 'tween'),
  });

  return {
    /** Lets a picture grow from a point at its middle to its full size, a little too far and back. */
    playPopInTween({ id, artworkW, artworkH, ...times }: Pop) {
      const delay = defaultTo(times.delay, DEFAULT_POP_DELAY) as number;
      const duration = defaultTo(times.duration, DEFAULT_POP_DUR) as number;
      const check = (isValid: boolean, rule: string) => {
        if (!isValid) throw new Error(`Pop tween ${rule} (entityID: ${id})`);
      };
      check(isAbove0(delay) || delay === 0, 'delay must be a number >= 0');
      check(isAbove0(duration), 'duration must be a number > 0');
      check(isAbove0(artworkW), 'artworkW must be a number > 0');
      check(isAbove0(artworkH), 'artworkH must be a number > 0');

      const { position, scale, tween } = partsOf(id);
      const { x, y } = position.state;
      position.state.x = x + (artworkW / 2) * (1 - START_SCALE);
      position.state.y = y + (artworkH / 2) * (1 - START_SCALE);
      Object.assign(scale.state, { x: START_SCALE, y: START_SCALE });
      const props = { ease: elasticEasing.easeOut, delay };
      tween.add({ target: scale, duration, values: { x: 1, y: 1 }, props });
      tween.add({ target: position, duration, values: { x, y }, props });
    },

    /** Lets a picture grow about its middle and shrink back. */
    playPulseTween({ id, artworkW, artworkH, from, to, rest, duration, delay = 0 }: Growth) {
      const { position, scale, tween } = partsOf(id);
      const { x, y } = rest ?? position.state;
      const props = { repeatCount: 2, reflect: true, delay };
      const values = { x: x - (artworkW * (to - from)) / 2, y: y - (artworkH * (to - from)) / 2 };
      tween.add({ target: scale, duration, values: { x: to, y: to }, props });
      tween.add({ target: position, duration, values, props });
    },
  };
}
