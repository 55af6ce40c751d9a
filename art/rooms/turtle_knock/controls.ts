import { at, fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { oval, star } from '../../drawing/shapes';

/** 220 by 220: a swimming ring seen from above, clear enough for the sea to show. */
export const ring = () => {
  const arrow = (degrees: number) =>
    at(110, 110, fill('M0 -97L13 -80Q0 -87 -13 -80Z', C.white, 0.95), 1, degrees);
  return (
    fill(oval(110, 110, 107), C.white, 0.42) +
    stroke(oval(110, 110, 104), C.white, 7, 0.9) +
    fill(oval(110, 110, 71), C.night, 0.2) +
    [0, 90, 180, 270].map(arrow).join('')
  );
};

/** 130 by 130: a beach ball from above. */
export const knob = () => {
  const petal = (turn: number) => {
    const point = (degrees: number) => {
      const angle = (degrees * Math.PI) / 180;
      return `${(65 + 80 * Math.cos(angle)).toFixed(1)} ${(65 + 80 * Math.sin(angle)).toFixed(1)}`;
    };
    return `M65 65L${point(turn)}L${point(turn + 30)}L${point(turn + 60)}Z`;
  };
  return (
    shape(oval(65, 65, 58), C.white, 9, {
      line: 10,
      shade: 0.2,
      inside: fill([0, 120, 240].map(petal).join(''), C.blue),
    }) + shape(oval(65, 65, 15), C.gold, 4, { line: 6 })
  );
};

/** 130 by 130: the marble that comes out of the gun. */
export const fire = () =>
  shape(oval(65, 65, 58), C.orange, 9, {
    line: 10,
    inside: fill(oval(65, 65, 44), mix(C.orange, C.white, 0.22)),
  }) +
  fill(star(65, 65, 38, 9, 0.66), C.white) +
  shape(oval(65, 65, 17), '#ee5d63', 4, { line: 6, inside: fill(oval(59, 58, 6, 5), C.white, 0.8) });
