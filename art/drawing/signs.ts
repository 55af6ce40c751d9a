// Flat signs over the world: one colour, a white rim, white icons. No line, no light bands.
import { at, clip, fill, stroke, text } from './paint';
import { C } from './palette';
import { box, oval, pebble } from './shapes';
import { padlock } from './things';

const f = (d: string) => fill(d, '#fff');
const s = (d: string, w: number) => stroke(d, '#fff', w);
/** White icons in a 100 x 100 box. */
export const ICON = {
  pause: f(box(24, 16, 18, 68, 7) + box(58, 16, 18, 68, 7)),
  speaker:
    f('M10 38Q10 34 14 34H28L50 16Q56 12 56 20V80Q56 88 50 84L28 66H14Q10 66 10 62Z') +
    s('M68 38Q76 50 68 62M81 26Q96 50 81 74', 8),
  notes: f(oval(28, 76, 14, 11) + oval(74, 68, 14, 11)) + s('M38 74V26L84 16V66M38 36L84 26', 8),
  mute: f(oval(28, 76, 14, 11) + oval(74, 68, 14, 11)) + s('M38 74V26L84 16V66M14 14L90 90', 8),
  help: s('M32 34Q34 16 52 17Q70 20 68 38Q66 50 51 55V64', 13) + f(oval(51, 84, 8)),
  next: s('M16 50H80M54 22L82 50L54 78', 17),
  back: s('M84 50H20M46 22L18 50L46 78', 17),
  home: f('M50 10L94 50Q96 56 90 56H82V84Q82 90 76 90H60V64H40V90H24Q18 90 18 84V56H10Q4 56 6 50Z'),
  check: s('M16 54L40 76L84 26', 17),
  cross: s('M22 22L78 78M78 22L22 78', 17),
  spelling:
    s(oval(44, 42, 32), 10) +
    s('M68 66L90 88', 15) +
    text(44, 56, 'a', 46, '#fff', { font: 'Fredoka SemiBold' }),
  reading: f('M48 24Q28 10 6 18V80Q28 72 48 86ZM52 24Q72 10 94 18V80Q72 72 52 86Z'),
  phonics:
    s('M10 30Q50 46 90 30Q86 84 50 84T10 30Z', 9) +
    f(`M14 34Q50 48 86 34L82 50Q50 58 18 50Z${oval(50, 76, 20, 11)}`),
};
export type Icon = keyof typeof ICON;
export const icon = (i: Icon, cx: number, cy: number, size: number) =>
  at(cx - size / 2, cy - size / 2, ICON[i], size / 100);

/** A round button of diameter d with a white rim r wide. */
export const button = (
  x: number,
  y: number,
  d: number,
  r: number,
  i: Icon,
  c: string = C.blue,
  size = d * 0.5,
) =>
  fill(oval(x + d / 2, y + d / 2, d / 2), C.white) +
  fill(oval(x + d / 2, y + d / 2, d / 2 - r), c) +
  icon(i, x + d / 2, y + d / 2, size);
/** The journey's page arrows: the same with the colours changed round, over a soft shadow. */
export const pageButton = (x: number, y: number, i: 'back' | 'next') =>
  fill(oval(x + 42, y + 45, 38), C.dusk, 0.14) +
  fill(oval(x + 37, y + 37, 37), C.blue) +
  fill(oval(x + 37, y + 37, 31), C.white) +
  icon(i, x + 37, y + 37, 40).replaceAll('#fff', C.blue);
/** A pill with an icon and a label. */
export const pill = (x: number, y: number, label: string, i: Icon, c: string = C.blue) =>
  at(
    x,
    y,
    fill(box(0, 0, 215, 76, 38), C.white) +
      fill(box(3.5, 3.5, 208, 69, 34.5), c) +
      icon(i, 38, 38, 32) +
      text(66, 48, label, 28, C.white, { anchor: 'start' }),
  );
export const progress = (y: number, width: number, share: number) =>
  fill(box(0, y, width, 9), C.white) +
  fill(box(0, y, width, 7), '#CEEBFA') +
  fill(box(0, y, width * share, 7), C.blue);

/** A mission card, 137 x 134, with the chest it earns. */
export function card(
  x: number,
  y: number,
  c: string,
  i: Icon,
  chest: string,
  o: { badge?: string; locked?: boolean; assigned?: boolean } = {},
) {
  const face = box(5, 5, 127, 124, 16);
  const ribbon =
    fill('M8 -20H129L137 -8L129 4V20H8V4L0 -8Z', '#FFE08A') +
    fill(oval(38, -12, 5) + pebble(38, -6, 18, 12), '#3b4c90') +
    text(78, -4, 'Assigned', 12, '#3b4c90');
  const badge =
    fill(oval(68.5, 134, 27), C.white) +
    fill(oval(68.5, 134, 21.6), '#00CC99') +
    text(68.5, 139.5, o.badge ?? '', 15, C.white);
  return at(
    x,
    y,
    [
      o.assigned ? ribbon : '',
      fill(box(0, 0, 137, 134, 21), C.white) +
        fill(face, c) +
        clip(face, fill('M0 96Q68 78 137 96V134H0Z', C.white, 0.28)),
      icon(i, 68.5, 48, 60) + at(5, 92, chest, 0.2),
      o.badge ? badge : '',
      o.locked ? fill(box(0, 0, 137, 134, 21), '#000', 0.5) + at(48, 34, padlock(), 0.5) : '',
    ].join(''),
  );
}
