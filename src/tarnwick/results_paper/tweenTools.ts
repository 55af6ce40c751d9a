import { createMotions, POP_SECONDS } from '../common/motions';
import type { Context } from '../core/context';
import { defaultTo } from '../core/helpers/valueUtils';

export const DEFAULT_POP_DELAY = 0;
export const DEFAULT_POP_DUR = POP_SECONDS;

type Pop = { id: string; artworkW: number; artworkH: number; delay?: number; duration?: number };

const isAbove0 = (value: unknown) => typeof value === 'number' && value > 0;

export const createTweenTools = (context: Pick<Context, 'engine'>) => ({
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
    createMotions(context).popIn(id, { width: artworkW, height: artworkH }, { delay, duration });
  },
});
