import { at, fill, flip, shape, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { cloud, ground, hill } from '../../../drawing/scenery';
import { box, curve, oval, type Point } from '../../../drawing/shapes';
import { bather, cook, flipper } from './cast';
import { air, moored, sand, sea, sunlight } from './places';
import { bowl, flyingTowel, foam, foldedTowel } from './things';

const BOWLS = [C.coral, C.blue, C.gold, C.leaf, C.purple, C.orange] as const;

/** Eleven guests have been served, and every bowl holds one. */
export const soupIsServed = () => {
  const sizes = [0.62, 0.535, 0.46, 0.395, 0.34, 0.295, 0.255, 0.22, 0.19, 0.165, 0.145];
  let x = 168;
  const places = sizes.map((s, i) => {
    if (i) x += 0.334 * 456 * ((sizes[i - 1] ?? s) + s);
    return [x, 262 + ((s - 0.145) / 0.475) * 306, s] as const;
  });
  /** The line so far below the bowls' middles, from edge to edge of the page. */
  const line = (down: number): Point[] => [
    [-190, 602 + down * 0.72],
    ...places.map(([px, py, s]): Point => [px, py + down * s]),
    [1260, 258 + down * 0.12],
  ];
  const band = (from: number, to: number) =>
    `${curve(line(from))}${curve(line(to).reverse()).replace('M', 'L')}Z`;
  return [
    air('#79CBE9', '#E2F5EE', 200) + sunlight(1040, 50, 420),
    cloud(500, 60, 0.56, 0.8) + cloud(860, 90, 0.66),
    sea(176, 300, '#A5E3E6', '#5CC0D4'),
    moored(640, 236, 0.3, C.gold, 260),
    hill('-20,200 90,158 240,196', C.haze, '#A4DCD2', 204),
    sand(250, 262),
    // legs, cloth and top of the table
    places
      .map(([px, py, s]) =>
        shape(box(px - 16 * s, py + 230 * s, 40 * s, 250 * s, 6 * s), C.earth, 6 * s, { line: 11 * s }),
      )
      .join(''),
    fill(band(480, 520), C.dusk, 0.12),
    fill(band(216, 318), '#F4F0FA') +
      stroke(curve(line(318)), mix(C.coral, C.dusk, 0.5), 4) +
      stroke(curve(line(292)), C.coral, 7, 0.9),
    fill(band(90, 218), '#FFFDF6') + stroke(curve(line(218)), mix('#F4F0FA', C.dusk, 0.24), 4),
    ...places
      .map(
        ([px, py, s], i) =>
          at(
            px,
            py,
            fill(oval(24, 198, 190, 30), C.dusk, 0.16) +
              bowl(
                BOWLS[i % 6] ?? C.coral,
                bather(i, { mood: i % 4 === 2 ? 'calm' : 'glad', look: [0.9, -0.2] }) +
                  (i % 4 === 2 ? mud() : ''),
                at(0, 44, foam(300 + (i % 3) * 24, 30, i)),
              ),
            s,
          ) + at(px, py - (i % 4 === 2 ? 372 : 392) * s, foam(150, 140 + ((i * 2) % 3) * 36, i), s),
      )
      .reverse(),
    ground(960, 772, 430),
    at(
      936,
      762,
      cook(
        { flipperL: { rot: 58 }, body: { rot: -2 } },
        { eyes: 'left', flipperL: 'raised', flipperR: null },
      ),
      1.12,
    ),
    [C.coral, C.gold, C.blue, C.leaf, C.orange]
      .map((colour, i) => at(1118 - (i % 2) * 5, 606 - i * 31, foldedTowel(colour), 1.15))
      .join(''),
    at(1040, 632, flip(flipper), 1.12, -70),
    at(768, 560, flyingTowel(C.blue), 0.9, 158),
  ].join('');
};
/** On those who have only just climbed in. */
const mud = () =>
  fill(
    oval(-92, -150, 34, 26) +
      oval(-62, -128, 16, 12) +
      oval(84, -120, 30, 24) +
      oval(112, -160, 14, 11) +
      oval(-20, -92, 24, 17) +
      oval(96, -300, 20, 15),
    '#6E4632',
    0.85,
  );
