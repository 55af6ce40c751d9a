import { at, clip, fill, shape, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, curve, oval, type Point, star } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

// The page of those who collect gems: a cave at night, crystals hang from its roof, one very large gem in the middle.

const ROCK = '#35206b';
const CRYSTALS = ['#8f7be6', '#5aa9ef', '#c07be0', '#63c8e8'] as const;

/** A crystal that hangs from (x, y). */
const crystal = (x: number, y: number, length: number, colour: string, degrees = 0) => {
  const w = length * 0.2;
  const d = `M${-w} -16H${w}V${length * 0.68}L0 ${length}L${-w} ${length * 0.68}Z`;
  return at(
    x,
    y,
    soft(d, colour, 5) +
      fill(
        `M${-w * 0.3} -16H${w * 0.2}V${length * 0.7}L0 ${length}L${-w * 0.3} ${length * 0.7}Z`,
        C.white,
        0.3,
      ),
    1,
    degrees,
  );
};

/** The lower edge of the rock: two waves that meet themselves at the ends. */
const edge = (y: number) =>
  curve(
    Array.from({ length: 33 }, (_, i): Point => {
      const turn = (i / 32) * 2 * Math.PI;
      return [i * 40, y + 15 * Math.sin(2 * turn + 1) + 9 * Math.sin(5 * turn)];
    }),
  );
const rock = (y: number, colour: string) =>
  fill(`${edge(y)}V0H0Z`, colour) + stroke(edge(y), mix(colour, C.white, 0.24), 5, 0.6);

/** 1280 by 360, its ends meet; the uppermost 100 lie above the window. */
export function roof() {
  const cluster = (x: number, y: number, size: number, i: number, far: number) => {
    const colour = (turn: number) => mix(CRYSTALS[(i + turn) % CRYSTALS.length] ?? C.purple, ROCK, far);
    return (
      crystal(x - size * 0.34, y - 4, size * 0.62, colour(1), 14) +
      crystal(x + size * 0.36, y - 4, size * 0.7, colour(2), -12) +
      crystal(x, y, size, colour(0))
    );
  };
  const far = [208, 486, 742, 1082].map((x, i) => cluster(x, 214, 62 + ((i * 7) % 20), i + 2, 0.34));
  const near = [76, 346, 610, 930, 1206].map((x, i) => cluster(x, 166, 92 + ((i * 13) % 26), i, 0));
  return (
    fill(`${edge(244)}V0H0Z`, '#7a56c8', 0.2) +
    far.join('') +
    rock(216, mix(ROCK, C.white, 0.1)) +
    near.join('') +
    rock(168, ROCK)
  );
}

/** 640 by 728, its sides meet: small lights, so faint that words can stand on them. */
export const stars = () =>
  many(
    '40,170,7 132,210,4 210,136,5 300,330,6 388,150,4 470,190,7 560,250,5 604,410,4 92,400,6 236,500,4 344,600,6 452,452,5 540,640,7 60,620,4 160,690,5 410,700,4',
    (x, y, r) => fill(oval(x, y, r * 1.9), C.white, 0.07) + fill(star(x, y, r, 4, 0.3), C.white, 0.62),
  ) +
  many(
    '84,130,1.6 180,250,1.4 262,226,1.6 350,240,1.3 430,280,1.5 520,150,1.6 586,180,1.3 26,300,1.6 180,330,1.4 280,430,1.5 380,500,1.6 500,360,1.3 610,560,1.6 120,540,1.4 300,680,1.5 480,560,1.4',
    (x, y, r) => fill(oval(x, y, r), C.white, 0.5),
  );

/** 737 by 720: the gem on which the number of gems stands, near its foot. */
export function heroGem() {
  const blue = '#2a9df0';
  const out =
    'M226 92H511Q530 92 541 107L668 268Q680 285 667 302L391 662Q368 692 346 662L70 302Q57 285 69 268L196 107Q207 92 226 92Z';
  const facets: readonly (readonly [string, string, number])[] = [
    ['M196 92L262 286H50Z', C.white, 0.5],
    ['M196 92H368L262 286Z', C.white, 0.74],
    ['M368 92H541L474 286Z', C.white, 0.46],
    ['M368 92L474 286H262Z', C.white, 0.6],
    ['M541 92L690 286H474Z', C.white, 0.2],
    ['M50 286H262L368 700Z', C.white, 0.16],
    ['M262 286H368V700Z', C.white, 0.08],
    ['M368 286H474L368 700Z', '#1b4fb4', 0.12],
    ['M474 286H690L368 700Z', '#1b2a86', 0.42],
  ];
  return [
    `<radialGradient id="gemGlow"><stop offset=".45" stop-color="#7fd0ff" stop-opacity=".5"/><stop offset="1" stop-color="#7fd0ff" stop-opacity="0"/></radialGradient>`,
    fill(oval(368, 360, 366, 356), 'url(#gemGlow)'),
    stroke(out, mix(blue, C.dusk, 0.72), 18),
    fill(out, blue),
    clip(
      out,
      facets.map(([d, to, share]) => fill(d, mix(blue, to, share))).join('') +
        stroke('M50 286H690M196 92L262 286L368 700L474 286L541 92M262 286L368 92L474 286', C.white, 3, 0.35) +
        fill('M222 112H318L262 214Z', C.white, 0.8) +
        // deep enough for white figures
        `<linearGradient id="gemFoot" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#123a8c" stop-opacity="0"/><stop offset=".6" stop-color="#123a8c" stop-opacity=".62"/></linearGradient>${fill('M0 330H737V720H0Z', 'url(#gemFoot)')}`,
    ),
    shape(box(196, 540, 344, 98, 49), '#2350a8', 6, { line: 12, shade: 0.3, lit: 0.2 }),
    fill(star(566, 120, 46, 4, 0.14) + star(150, 214, 30, 4, 0.14) + star(604, 420, 24, 4, 0.14), C.white),
  ].join('');
}
