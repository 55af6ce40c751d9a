// What figures wear on their heads; (0, 0) is the middle of the brim.
import { shape, stroke } from './paint';
import { C, mix } from './palette';
import { box, oval, pebble, star } from './shapes';

const LINES = 'M-42 -34H42M-29 -50H29M-16 -66H16';

/** Folded from a page or, with `isPrinted`, from a newspaper: about 210 wide. */
export function paperHat(paper: string = C.white, { isPrinted = false, mark = '' } = {}) {
  const folded = { line: 11, lit: 0, shade: 0.16 };
  const inside = isPrinted
    ? stroke(LINES, mix(paper, C.dusk, 0.3), 4.5)
    : stroke('M0 -110V10', mix(paper, C.dusk, 0.2), 4);
  const rule = stroke('M-110 8Q0 38 110 8', isPrinted ? mix(paper, C.dusk, 0.3) : '#9CC3E6', 4);
  const brim = 'M-104 -14Q0 18 104 -14Q108 4 92 22Q0 46 -92 22Q-108 4 -104 -14Z';
  return (
    shape('M-78 4L-6 -92Q0 -99 6 -92L78 4Z', paper, 8, { ...folded, inside }) +
    shape(brim, paper, 6, { ...folded, inside: rule }) +
    mark
  );
}

/** For whoever drives the sound train. */
export const driversCap = () =>
  shape(pebble(0, -110, 214, 96, 0.6, 0.9), C.denim, 9, {
    inside: stroke('M-70 -116V0M-35 -116V0M0 -116V0M35 -116V0M70 -116V0', mix(C.denim, C.white, 0.35), 7),
  }) +
  shape(box(-112, -38, 224, 34, 15), C.denim, 6) +
  shape(pebble(4, -20, 190, 30, 0.5), mix(C.denim, C.dusk, 0.3), 5);

export const strawHat = () =>
  shape('M-92 -16C-96 -84 -70 -96 0 -96S96 -84 92 -16Z', C.gold, 8, {
    inside: stroke('M-110 -30H110', C.blue, 26),
  }) + shape(pebble(0, -32, 264, 38, 0.5), C.gold, 6);

/** The hat of the penguins' captain. */
export const captainsHat = () =>
  shape(
    'M-158 0C-140 -30 -126 -104 -62 -116C-30 -124 -18 -102 0 -102C18 -102 30 -124 62 -116C126 -104 140 -30 158 0C100 -18 50 -24 0 -24C-50 -24 -100 -18 -158 0Z',
    C.ink,
    9,
    { lit: 0.2, inside: stroke('M-170 0Q0 -42 170 0', C.gold, 14) },
  ) + shape(star(0, -66, 26), C.white, 3, { line: 0, shade: 0.12 });

export const nightcap = () =>
  shape('M-104 -6Q-84 -124 20 -132Q130 -132 168 0Q122 -62 96 -18Q0 10 -104 -6Z', C.wrong, 8, {
    inside: stroke('M-120 -38Q0 -20 120 -56M-80 -88Q20 -76 150 -110', C.white, 15),
  }) + shape(oval(168, 10, 25), C.white, 5);

/** Half an acorn, against falling words. */
export function acornCap() {
  const shell = '#b9834f';
  const net =
    'M-110 -14Q-60 -36 0 -34T110 -14M-96 -44Q-50 -60 0 -58T96 -44M-70 -76L-82 16M-24 -82L-30 20M24 -82L30 20M70 -76L82 16';
  return (
    shape('M-2 -72Q2 -96 16 -106Q24 -110 28 -102Q16 -92 16 -72Z', mix(shell, C.dusk, 0.25), 4, { line: 9 }) +
    shape('M-118 4Q-118 -78 0 -80Q118 -78 118 4Q0 30 -118 4Z', shell, 9, {
      inside: stroke(net, mix(shell, C.dusk, 0.34), 6, 0.7),
    })
  );
}

/** (0, 0) lies between the wearer's eyes. */
export const eyePatch = () =>
  stroke('M-46 12L64 -86', C.dusk, 9) +
  shape(pebble(-36, -38, 66, 74, 0.55), C.dusk, 5, { line: 6, lit: 0.2 });
