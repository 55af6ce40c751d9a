import { moleHand } from '../../../drawing/figures/mole';
import { at, fill, soft, stroke } from '../../../drawing/paint';
import { C, mix, tinted } from '../../../drawing/palette';
import { box, leaf, limb, pebble } from '../../../drawing/shapes';
import { scatter, wash } from '../nothing_happened/things';
import { spy } from '../pear_of_wheels/cast';
import { moss } from './moss';
import { flake, scissors } from './things';
import { LAMP, light, PAGE } from './town';

/** Somebody in the doorway, against the light. */
const silhouette = (colour: string, alpha = 1) =>
  fill(
    pebble(0, -630, 218, 204, 0.58, 0.68) +
      leaf(-84, -566, 214, 70, -158, -0.12) +
      leaf(84, -566, 214, 70, 158, 0.12) +
      leaf(-10, -616, 64, 32, 42, 0.16) +
      leaf(112, -470, 44, 34, 74) +
      leaf(112, -470, 40, 26, 200) +
      pebble(0, -450, 150, 280, 0.6, 0.9) +
      limb('-52,-396 -76,-312 -76,-220', 22, 20) +
      limb('52,-396 76,-312 76,-220', 22, 20) +
      limb('-36,-206 -38,-110 -40,-14', 36, 26) +
      limb('36,-206 38,-110 40,-14', 36, 26),
    colour,
    alpha,
  );

/** Saturday evening, a storey below the news. */
export function cellar() {
  const bricks = Array.from({ length: 60 }, (_, i) => {
    const [x, y] = [((i * 173) % 1200) - 20, 40 + ((i * 97) % 400)];
    return box(x, y, 70, 26, 5);
  }).join('');
  const beam = 'M760 70H930L1010 470L900 830H60L620 470Z';
  const patches = [0, 1, 2, 3, 4, 5].map((i) => {
    const [x, y] = [110 + (i % 3) * 330 - (i > 2 ? 60 : 0), i > 2 ? 700 : 560];
    const w = i > 2 ? 250 : 190;
    return `M${x} ${y}h${w}l${w * 0.1} ${w * 0.28}h${-w * 1.12}Z`;
  });
  return [
    wash(PAGE, '#2C2252', '#1B1438', 0, 520),
    fill(bricks, '#4A3B78', 0.35),
    wash('M-20 470H1220V820H-20Z', '#3B2E5E', '#241A42', 470, 800),
    fill(patches.join(''), '#6A5A92', 0.35),
    // the door to the stairs
    wash('M760 70H930V400H760Z', '#FFF0BF', '#F5B67C', 70, 400),
    fill(beam, LAMP, 0.2),
    Array.from({ length: 5 }, (_, i) =>
      soft(box(744 - i * 12, 400 + i * 20, 202 + i * 24, 22, 3), mix('#C98A6E', C.dusk, i * 0.1), 3),
    ).join(''),
    stroke('M760 400V70H930V400', '#5A3A48', 16),
    at(845, 402, silhouette('#2A1C46'), 0.44),
    // her shadow is here before her
    `<g transform="matrix(0.66 0 0.5 -0.42 800 498)">${silhouette('#150E30', 0.5)}</g>`,
    light(330, 520, 420, LAMP, 0.3),
    at(1040, 720, tinted(moss({}, { eyes: 'left' }), '#A79BDC'), 1),
    at(
      330,
      760,
      spy({
        moods: ['wary', 'glad'],
        pictures: { scope: null },
        hands: [
          [-90, -330],
          [60, -282],
        ],
      }),
      0.94,
    ),
    at(250, 400, scissors(16), 0.6, 78) + at(206, 402, moleHand(), 0.8, 70),
    Array.from({ length: 14 }, (_, i) =>
      at(500 + scatter(i) * 340, 560 + scatter(i + 9) * 220, flake(i, '#E9DFF5'), 0.8, i * 33),
    ).join(''),
  ].join('');
}
