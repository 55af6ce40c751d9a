import { eyes, type Face, mouth } from '../../../drawing/figures/face';
import { at, clip, draw, fill, type Part, shape, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { limb, oval, type Point, pebble } from '../../../drawing/shapes';

/** A sign painter's brush, held at (0, 0), its tip up. */
export const brush = (paint: string) =>
  shape(limb('0,74 0,0 0,-34', 7, 9), C.earth, 4, { line: 9 }) +
  shape('M-12 -30H12L15 -54H-15Z', '#CBD3E0', 4, { line: 8 }) +
  shape(`M-16 -52C-22 -78 -12 -96 2 -112C14 -94 22 -78 16 -52Z`, C.cream, 4, {
    line: 8,
    inside: fill('M-30 -70Q-8 -60 4 -72T30 -68V-130H-30Z', paint),
  });

type Arm = {
  /** From the body to the tip: "x,y x,y ...". */
  way: string;
  holds?: string;
  /** Degrees of what it holds. */
  turn?: number;
  /** Within this shape it lies before the head. */
  over?: string;
};

/** Points on the way, so that suckers can follow it. */
function along(way: string, count: number): { place: Point; side: Point }[] {
  const list = way.split(' ').map((each) => each.split(',').map(Number) as Point);
  const get = (i: number) => list[Math.max(0, Math.min(list.length - 1, i))] as Point;
  const place = (t: number): Point => {
    const i = Math.min(list.length - 2, Math.floor(t));
    const u = t - i;
    const [a, b, c, d] = [get(i - 1), get(i), get(i + 1), get(i + 2)];
    const one = (v: 0 | 1) =>
      0.5 *
      (2 * b[v] +
        (c[v] - a[v]) * u +
        (2 * a[v] - 5 * b[v] + 4 * c[v] - d[v]) * u * u +
        (3 * b[v] - a[v] - 3 * c[v] + d[v]) * u ** 3);
    return [one(0), one(1)];
  };
  return Array.from({ length: count }, (_, i) => {
    const t = ((i + 0.5) / count) * (list.length - 1);
    const [from, to] = [place(t - 0.02), place(t + 0.02)];
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    return { place: place(t), side: [(from[1] - to[1]) / length, (to[0] - from[0]) / length] };
  });
}

const [THICK, THIN] = [31, 14];

function armPart({ way }: Arm, skin: string): Part {
  const list = way.split(' ').map((each) => each.split(',').map(Number) as Point);
  const [first, second, last] = [list[0], list[1], list.at(-1)] as [Point, Point, Point];
  // the suckers lie on the side to which the arm bends
  const bend = Math.sign(
    (second[0] - first[0]) * (last[1] - first[1]) - (second[1] - first[1]) * (last[0] - first[0]),
  );
  const suckers = along(way, 11).map(({ place, side }, i) => {
    const r = THICK + ((THIN - THICK) * (i + 0.5)) / 11;
    return oval(place[0] + side[0] * bend * r * 0.42, place[1] + side[1] * bend * r * 0.42, r * 0.27);
  });
  return {
    d: limb(way, THICK, THIN),
    colour: skin,
    size: 8,
    inside: fill(suckers.slice(3).join(''), mix(skin, C.white, 0.42)),
  };
}

type Looks = Face & {
  arms: readonly Arm[];
  skin?: string;
  /** "hic" has just slipped out; "oops" knows what she has done. */
  says?: 'hic' | 'oops';
  lid?: number;
};

const saying = {
  hic: () =>
    stroke(oval(0, 0, 17, 21), C.plum, 7) +
    fill(oval(0, 0, 17, 21), C.plum) +
    fill(oval(0, 11, 11, 8), C.coral),
  oops: () => stroke('M-30 2Q-20 -12 -9 0T12 0T30 -2', C.plum, 8),
};

/** Zozirezi the sign painter, who sits or stands on (0, 0): her arms go wherever the page wants them. */
export function zozirezi({ arms, skin = C.purple, says, mood = 'calm', look, lid }: Looks) {
  const pale = mix(skin, C.white, 0.48);
  const marks =
    fill(oval(-70, -398, 26, 18) + oval(-34, -418, 12, 9) + oval(-92, -362, 10, 8), pale) +
    fill(oval(-98, -212, 26, 16) + oval(98, -212, 26, 16), C.coral, 0.65);
  const held = ({ way, holds, turn = 0 }: Arm) => {
    const [x = 0, y = 0] = way.split(' ').at(-1)?.split(',').map(Number) ?? [];
    return holds ? at(x, y, holds, 1, turn) : '';
  };
  return [
    arms.map(held).join(''),
    draw(...arms.map((arm) => armPart(arm, skin))),
    shape(pebble(0, -446, 292, 340, 0.42, 0.5), skin, 14, { inside: marks }),
    eyes(0, -272, says === 'hic' ? 106 : 96, skin, {
      mood,
      ...(look && { look }),
      ...(lid !== undefined && { lid }),
    }),
    says
      ? at(0, -184, saying[says]())
      : mouth(0, mood === 'glad' ? -212 : -198, mood === 'glad' ? 62 : 50, mood),
    arms.map((arm) => (arm.over ? clip(arm.over, draw(armPart(arm, skin))) : '')).join(''),
  ].join('');
}

/** A drop of paint about (x, y) that falls towards `degrees` (180 down). */
export const drop = (x: number, y: number, r: number, colour: string, degrees = 180) =>
  at(
    x,
    y,
    shape(
      `M0 ${r * 1.9}C${r * 0.3} ${r * 0.9} ${r} ${r * 0.5} ${r} 0A${r} ${r} 0 0 0 ${-r} 0C${-r} ${r * 0.5} ${-r * 0.3} ${r * 0.9} 0 ${r * 1.9}Z`,
      colour,
      r / 3.4,
      {
        line: Math.max(3.5, r / 2.6),
      },
    ),
    1,
    degrees,
  );
