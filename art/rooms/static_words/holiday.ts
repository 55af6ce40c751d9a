// What somebody has left on the beach; it goes by above and below the crabs.
import { at, clip, fill, soft, stroke, text } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { pencil } from '../../drawing/scenery';
import { box, leaf, oval, star } from '../../drawing/shapes';

const PAPER = '#FFF7E4';
const SAND = '#EBCB8B';

const flag = (x: number, y: number, colour: string) =>
  stroke(`M${x} ${y}V${y - 20}`, C.earth, 3) +
  fill(`M${x} ${y - 21}L${x + 16} ${y - 15}L${x} ${y - 9}Z`, colour);

/** A castle that was turned out of a bucket with a letter on it. (0, 0) is the middle of its foot. */
export const castle = (x: number, y: number) => {
  const tower = (left: number, top: number, width: number) =>
    soft(`M${left} 0L${left + 3} ${top}H${left + width - 3}L${left + width} 0Z`, SAND, 4) +
    fill(
      [0, 1, 2]
        .map((i) => box(left + 3 + (i * (width - 6)) / 2.6, top - 7, (width - 6) / 4.3, 9, 2))
        .join(''),
      mix(SAND, C.white, 0.25),
    );
  return at(
    x,
    y,
    fill(oval(6, 2, 66, 9), C.dusk, 0.12) +
      tower(-54, -34, 34) +
      tower(20, -34, 34) +
      tower(-24, -52, 48) +
      fill('M-9 0V-12Q-9 -21 0 -21T9 -12V0Z', mix(SAND, C.earth, 0.5)) +
      text(0, -28, 'a', 20, mix(SAND, C.earth, 0.62)) +
      flag(0, -58, C.coral) +
      flag(-37, -40, C.blue) +
      flag(37, -40, C.purple),
  );
};

export const bucket = (x: number, y: number) =>
  at(
    x,
    y,
    fill(oval(5, 1, 24, 6), C.dusk, 0.14) +
      stroke('M-17 -30Q0 -58 17 -30', C.white, 4) +
      soft('M-20 -31H20L14 0H-14Z', C.blue, 4) +
      fill(oval(0, -31, 20, 5), mix(C.blue, C.dusk, 0.35)) +
      text(0, -8, 'b', 17, C.white) +
      at(38, -3, stroke('M0 0L16 -34', C.gold, 5) + soft(leaf(-4, 8, 22, 18, 0), C.coral, 2)),
  );

/** A pencil that shines for boats, on an island of its own. */
export const lighthouse = (x: number, y: number) =>
  at(
    x,
    y,
    stroke('M-44 4Q-20 -2 0 4T44 4', C.white, 4, 0.9) +
      soft('M-34 0Q-20 -16 0 -14T34 0Z', '#8CB86B', 3) +
      pencil(0, -10, 40, mix(C.coral, C.white, 0.2)) +
      fill('M10 -52L64 -66V-38Z', '#FFF3B8', 0.55),
    0.62,
  );

/** Seen from above, as the crabs never see it. */
export const parasol = (x: number, y: number, r: number, colour: string) => {
  const slices = Array.from({ length: 5 }, (_, i) => {
    const [a, b] = [(i * 2 * Math.PI) / 5, ((i * 2 + 1) * Math.PI) / 5];
    const point = (angle: number) =>
      `${(r * 1.2 * Math.cos(angle)).toFixed(1)} ${(r * 1.2 * Math.sin(angle)).toFixed(1)}`;
    return `M0 0L${point(a)}L${point(b)}Z`;
  }).join('');
  const rim = oval(0, 0, r);
  return at(
    x,
    y,
    fill(oval(12, 10, r), C.dusk, 0.14) +
      soft(rim, PAPER, 6) +
      clip(rim, fill(slices, colour, 0.92)) +
      fill(oval(0, 0, 7), C.white),
    1,
    9,
  );
};

/** A towel with lines to write on. */
export const towel = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    fill(box(-58, -30, 124, 68, 6), C.dusk, 0.1) +
      soft(box(-62, -34, 124, 68, 6), PAPER, 4) +
      stroke('M-62 -16H62M-62 0H62M-62 16H62', '#9CCBE8', 2.4) +
      stroke('M-42 -34V34', C.coral, 2.4, 0.8),
    1,
    turn,
  );

export const starfish = (x: number, y: number, colour: string, turn: number) =>
  at(
    x,
    y,
    fill(star(4, 4, 24, 5, 0.5), C.dusk, 0.1) +
      soft(star(0, 0, 24, 5, 0.5), colour, 3) +
      fill(oval(-5, -1, 2.4) + oval(5, -1, 2.4), C.dusk) +
      stroke('M-4 5Q0 9 4 5', C.dusk, 2),
    1,
    turn,
  );

/** Grass of the dunes, from the lower edge. */
export const grass = (x: number, y: number) =>
  at(
    x,
    y,
    stroke(
      'M-18 0Q-26 -22 -42 -30M-8 0Q-12 -34 -20 -48M2 0Q4 -36 14 -54M12 0Q20 -26 38 -36M6 0Q0 -24 -6 -34',
      '#8FB25E',
      5,
    ),
  );
