// Where the story happens: a harbour town, a beach and the elder's hill, on pages 1200 by 800.
import { at, fade, fill, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { bookHouse, cypress, hill, pencil, ruled, tree } from '../../../drawing/scenery';
import { box, curve, limb, oval } from '../../../drawing/shapes';

export const air = (top: string, foot: string, horizon: number) => {
  const { def, url } = fade(top, foot, 0, horizon);
  return def + fill(`M0 0H1200V${horizon + 2}H0Z`, url);
};

export const sunlight = (x: number, y: number, r: number, colour = '#FFF6D0') =>
  `<radialGradient id="sun${x}">${[
    [0, 0.95],
    [0.12, 0.66],
    [0.3, 0.36],
    [0.55, 0.14],
    [0.8, 0.03],
    [1, 0],
  ]
    .map(([place, strength]) => `<stop offset="${place}" stop-color="${colour}" stop-opacity="${strength}"/>`)
    .join('')}</radialGradient>${fill(oval(x, y, r), `url(#sun${x})`)}`;

export const sea = (top: number, bottom: number, far = '#8FDCE6', near = '#3FA9C9') => {
  const { def, url } = fade(far, near, top, bottom);
  const glints = Array.from({ length: 16 }, (_, i) => {
    const y = top + 10 + ((bottom - top - 16) * ((i * 7) % 16)) / 16;
    const x = (i * 311) % 1150;
    return `M${x} ${y}h${24 + ((y - top) / (bottom - top)) * 90}`;
  }).join('');
  return def + fill(`M0 ${top}H1200V${bottom}H0Z`, url) + stroke(glints, C.white, 3.4, 0.45);
};

/** A boat folded from a page, a pencil for a mast. */
export const moored = (x: number, y: number, s: number, colour: string, mast = 250) =>
  at(
    x,
    y,
    fill(oval(6, 6, 118, 10), C.white, 0.5) +
      pencil(0, -30, mast, colour) +
      soft(`M10 ${-mast + 8}L74 ${-mast + 30}L10 ${-mast + 54}Z`, mix(colour, C.white, 0.3), 4) +
      stroke(`M0 ${-mast}L-96 -40M0 ${-mast}L96 -40`, C.white, 2.5, 0.75) +
      soft('M-52 -34L0 -84L52 -34Z', '#E8EDF4', 4) +
      soft('M-122 -58Q0 -6 122 -58L82 6Q0 16 -82 6Z', '#FFFBEF', 7) +
      stroke('M-106 -36Q0 10 106 -36M-94 -18Q0 22 94 -18', '#9CC3E6', 2.6, 0.9),
    s,
  );

const COVERS = [C.orange, C.coral, C.purple, C.blue, C.gold, C.leaf] as const;

/** Houses under open books along a quay, written "x,y,size x,y,size ...". */
export const houses = (places: string, shift = 0) =>
  places
    .split(' ')
    .map((place, i) => {
      const [x = 0, y = 0, s = 1] = place.split(',').map(Number);
      return bookHouse(x, y, s, COVERS[(i + shift) % COVERS.length] ?? C.orange);
    })
    .join('');

/** Far hills with ruled lines, and the harbour town on its quay before them; y is the water's edge. */
export function town(y: number) {
  const far = `-20,${y - 150} 140,${y - 206} 330,${y - 160} 540,${y - 226} 760,${y - 168} 980,${y - 216} 1230,${y - 150}`;
  const near = `-20,${y - 90} 200,${y - 126} 440,${y - 84} 700,${y - 116} 960,${y - 86} 1230,${y - 124}`;
  return [
    hill(far, C.haze, '#A4DCD2', y) + ruled(far, 0.4),
    hill(near, C.vale, '#86CC98', y),
    cypress(60, y - 84, 0.62, '#74C48D') +
      cypress(98, y - 90, 0.8, '#74C48D') +
      tree(1140, y - 92, 0.44, '#74C48D'),
    houses(`120,${y - 12},0.72 252,${y - 12},0.9 396,${y - 12},0.66`),
    tree(486, y - 12, 0.46, '#5CB768'),
    houses(`588,${y - 12},0.8 724,${y - 12},0.66 868,${y - 12},0.94`, 3),
    cypress(972, y - 12, 0.8, C.leaf),
    houses(`1062,${y - 12},0.76 1186,${y - 12},0.7`, 1),
    soft(box(-20, y - 16, 1240, 26, 4), '#D9B98F', 6),
    stroke(Array.from({ length: 20 }, (_, i) => `M${20 + i * 62} ${y - 10}v14`).join(''), '#B8925F', 3, 0.7),
  ].join('');
}

/** A jetty of boards from y down to the page's foot; its boards run away from the eye. */
export function jetty(y: number, colour = '#DDB27C') {
  const { def, url } = fade(mix(colour, C.white, 0.18), mix(colour, C.earth, 0.3), y, 800);
  const gaps = Array.from({ length: 19 }, (_, i) => {
    const x = 600 + (i - 9) * 92;
    return `M${x} ${y + 14}L${600 + (x - 600) * 1.9} 810`;
  }).join('');
  return (
    def +
    fill(`M0 ${y}H1200V800H0Z`, url) +
    stroke(gaps, mix(colour, C.dusk, 0.34), 4, 0.55) +
    soft(box(-20, y - 8, 1240, 24, 5), mix(colour, C.earth, 0.3), 5)
  );
}

/** Sand from y down, ruled by the tide. */
export function sand(y: number, edge = y) {
  const { def, url } = fade('#FBEBC2', '#E6C78E', y, 800);
  const shore = (dy: number) =>
    curve(
      Array.from(
        { length: 14 },
        (_, i) => [-60 + i * 104, edge + dy + (i % 2 ? 9 : -9) + (i % 3) * 4] as [number, number],
      ),
    );
  const lines = [70, 150, 250, 370, 510]
    .map((dy, i) => stroke(shore(dy), i % 2 ? '#FFF6DC' : '#DDBB80', 3.4, 0.7))
    .join('');
  return def + fill(`${shore(0)}V800H-60Z`, url) + stroke(shore(-3), C.white, 13, 0.95) + lines;
}

/** What lies under open sky on land. */
export const meadow = (skyline: string, top: string = C.meadow, foot = '#4C9F58') =>
  hill(skyline, top, foot, 800);

export const path = (way: string, from: number, to: number) =>
  fill(limb(way, from + 6, to + 3), mix(C.paper, '#B98A5A', 0.35)) + fill(limb(way, from, to), C.paper);

/** Music in the air. */
export const note = (x: number, y: number, s: number, colour: string, isDouble = false) =>
  at(
    x,
    y,
    isDouble
      ? stroke('M-24 20V-40L30 -52V8', colour, 9) + fill(oval(-35, 22, 16, 12) + oval(19, 10, 16, 12), colour)
      : stroke('M0 20V-44Q22 -36 24 -14', colour, 9) + fill(oval(-11, 22, 16, 12), colour),
    s,
  );
