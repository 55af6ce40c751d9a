import { clip, fill } from '../drawing/paint';
import { C } from '../drawing/palette';
import { type Entry, type Sound, together } from '../sounding/samples';

export const WIDTH = 1280;
export const HEIGHT = 720;
export const FRAME_RATE = 25;

/** One uninterrupted scene: what is seen after so many seconds, and what is heard when. */
export type Shot = { seconds: number; picture: (time: number) => string; sounds: () => Entry[] };

export type Film = { shots: readonly Shot[]; music: (seconds: number) => Sound };

/** A stretch of a shot, at another pace where one is given. */
export const cut = (shot: Shot, from: number, to: number, pace = 1): Shot => ({
  seconds: (to - from) / pace,
  picture: (time) => shot.picture(from + time * pace),
  sounds: () =>
    shot
      .sounds()
      .filter(([start]) => start >= from && start < to)
      .map(([start, sound, gain]) => [(start - from) / pace, sound, gain]),
});

/** How much of the time between two moments has passed, 0 to 1. */
export const share = (time: number, from: number, to: number) =>
  Math.max(0, Math.min(1, (time - from) / (to - from)));
export const smooth = (part: number) => part * part * (3 - 2 * part);
export const between = (from: number, to: number, part: number) => from + (to - from) * part;

const TURN = 0.5; // seconds in which a page turns

/** The old page is turned over from the right, and the new one lies under it. */
function turnPage(old: string, next: string, part: number) {
  const edge = between(WIDTH + 160, -160, smooth(part));
  const lean = 70 * Math.sin(Math.PI * part);
  const page = `M-1 -1H${edge + lean}L${edge - lean} ${HEIGHT + 1}H-1Z`;
  const back = `M${edge + lean} -1L${edge - lean} ${HEIGHT + 1}L${edge - lean - 150} ${HEIGHT + 1}L${edge + lean - 90} -1Z`;
  const shadow = `M${edge + lean} -1h34L${edge - lean + 34} ${HEIGHT + 1}h-34Z`;
  return (
    next + fill(shadow, C.dusk, 0.16) + clip(page, old) + fill(back, '#fffdf4') + fill(back, C.dusk, 0.05)
  );
}

export const lengthOf = ({ shots }: Film) => shots.reduce((sum, { seconds }) => sum + seconds, 0);

export function pictureAt({ shots }: Film, time: number): string {
  let start = 0;
  for (const [i, shot] of shots.entries()) {
    const own = time - start;
    const next = shots[i + 1];
    if (own < shot.seconds || !next) {
      const turned = next ? share(own, shot.seconds - TURN, shot.seconds) : 0;
      const picture = shot.picture(own);
      return next && turned > 0 ? turnPage(picture, next.picture(0), turned) : picture;
    }
    start += shot.seconds;
  }
  return '';
}

export function soundOf(film: Film) {
  let start = 0;
  const entries: Entry[] = [[0, film.music(lengthOf(film)), 0.5]];
  for (const shot of film.shots) {
    for (const [at, sound, gain] of shot.sounds()) entries.push([start + at, sound, gain]);
    start += shot.seconds;
  }
  return together(entries, start);
}
