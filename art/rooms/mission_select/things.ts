import { at, clip, fill, shape, stroke, text } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { pencil } from '../../drawing/scenery';
import { box, limb, oval, pebble, star } from '../../drawing/shapes';

/** The placement test, 207 x 220: a little planet of letters and pencils, the right way up from every side. */
export function letterPlanet() {
  const standing = (degrees: number, body: string) =>
    `<g transform="rotate(${degrees})">${at(0, -50, body)}</g>`;
  const letter = (sign: string, colour: string) => {
    const glyph = (more: string) =>
      text(0, 2, sign, 74, colour, { font: 'Baloo 2 ExtraBold', more: `stroke-linejoin="round" ${more}` });
    return glyph(`stroke="${lineOf(colour)}" stroke-width="11"`) + glyph('');
  };
  const inside =
    [-30, -10, 10, 30]
      .map((y) => stroke(`M-70 ${y}Q0 ${y + 12} 70 ${y}`, mix(C.purple, C.white, 0.3), 3))
      .join('') + fill(oval(-22, -26, 10, 7) + oval(26, 20, 12, 8), mix(C.purple, C.dusk, 0.25));
  return at(
    103.5,
    110,
    standing(60, pencil(-9, 8, 36, C.gold) + pencil(9, 8, 26, C.coral)) +
      standing(180, pencil(-9, 8, 28, '#7fd0ff') + pencil(9, 8, 36, C.orange)) +
      standing(300, pencil(-9, 8, 36, '#b9e56b') + pencil(9, 8, 28, C.white)) +
      standing(0, letter('a', C.coral)) +
      standing(120, letter('b', C.gold)) +
      standing(240, letter('c', '#7fd0ff')) +
      shape(oval(0, 0, 54), C.purple, 10, { line: 10, inside }) +
      shape(star(0, 2, 30), C.gold, 5, { line: 8 }),
  );
}

/** The foot of an open mission's card, on which its chest stands: 137 x 49 under the card's upper 85. */
export const chestBacking = () =>
  clip(box(5, -80, 127, 124, 16), fill('M0 14Q68 -6 137 14V60H0Z', C.white, 0.3));

/** An oval shadow that grows paler towards its edge. */
export const groundShadow = () =>
  `<radialGradient id="shadow"><stop offset=".7" stop-color="${C.dusk}" stop-opacity=".3"/><stop offset="1" stop-color="${C.dusk}" stop-opacity="0"/></radialGradient>${fill(oval(112, 18, 108, 17), 'url(#shadow)')}`;

export const egg = (colour: string, band: string) =>
  shape('M22 4C36 4 43 22 43 36A21 20 0 0 1 1 36C1 22 8 4 22 4Z', colour, 5, {
    line: 5,
    inside:
      stroke('M-2 30L8 23L18 30L28 23L38 30L48 23', band, 5) +
      fill(oval(12, 43, 3) + oval(22, 46, 3) + oval(32, 43, 3), C.white),
  });

/** Runs down over the top of a card, 137 wide. */
export const meltedChocolate = () =>
  shape(
    box(5, 5, 127, 32, 14) +
      [34, 54, 42, 62, 40, 52, 36]
        .map((y, i) => limb(`${14 + i * 18.2},20 ${14 + i * 18.2},${y}`, 9))
        .join(''),
    '#6b2416',
    5,
    { line: 0 },
  );

export const sprinkles = () =>
  (
    [
      [20, 22, 30, C.gold],
      [44, 14, -40, C.coral],
      [66, 26, 70, '#7fd0ff'],
      [92, 14, 10, C.white],
      [114, 26, -60, '#b9e56b'],
      [30, 50, 100, C.white],
      [98, 46, 40, C.gold],
      [124, 12, 60, C.coral],
    ] as const
  )
    .map(([x, y, degrees, colour]) => at(x, y, fill(box(-6, -2.5, 12, 5, 2.5), colour), 1, degrees))
    .join('');

/** A crescent with a lantern hung from it, on threads from above: 300 x 420, shown at half size. */
export function ramadanOrnament() {
  const gold = (d: string, size = 8) => shape(d, C.gold, size, { line: 10 });
  const lantern =
    gold('M-22 0L0 -30L22 0Z', 5) +
    shape('M-30 2H30L40 40L30 92H-30L-40 40Z', '#2f7f8f', 7, {
      line: 9,
      inside: fill(pebble(0, 14, 40, 62), '#fff1b0', 0.9),
    }) +
    gold(box(-32, 90, 64, 16, 6), 5);
  return (
    stroke('M150 0V60M246 0V96M168 70V172', mix(C.gold, C.dusk, 0.3), 4) +
    gold('M190 66A110 110 0 1 0 252 232A92 92 0 1 1 190 66Z') +
    at(168, 204, lantern) +
    gold(star(246, 118, 30), 5)
  );
}

/** The name of the separate word app, white, 250 x 40: a lark in its cell and the word. */
export const hexlarkName = () =>
  at(
    36,
    0,
    fill('M20 1L37 10.500V29.500L20 39L3 29.500V10.500Z', C.white) +
      fill(`${pebble(20, 11, 17, 18, 0.6)}${oval(24, 13, 5.5)}M28 11L35 14L28 17Z`, C.blue) +
      fill(oval(25, 12, 1.4), C.white) +
      text(50, 32, 'Hexlark', 36, C.white, { font: 'Fredoka SemiBold', anchor: 'start' }),
  );
