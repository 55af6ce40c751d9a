import { at, clip, fill, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, oval } from '../../../drawing/shapes';
import { CARDBOARD, crayon, late, tape } from '../cardboard';
import { cap, cushion, floor, lantern, pile, wallWith } from '../things';

/** The third place. A control room: egg boxes, bottle caps and the tubes of kitchen rolls. */
export function controlRoom() {
  const wall = '#5F93A6';
  const deep = mix(wall, C.dusk, 0.16);
  const tube = (d: string, colour: string) =>
    stroke(d, mix(late(colour, 0.4), C.dusk, 0.28), 40) +
    stroke(d, late(colour, 0.4), 34) +
    at(-5, -6, stroke(d, C.white, 6, 0.2));
  const door = box(352, 206, 384, 440, 34);
  const eggs = [0, 1, 2, 3, 4, 5]
    .map((i) => {
      const [x, y] = [42 + (i % 3) * 44, 408 + Math.floor(i / 3) * 46];
      return (
        fill(oval(x + 2, y + 4, 18), C.dusk, 0.2) +
        soft(oval(x, y, 17), late([C.gold, C.coral, C.sky, C.cream, C.gold, C.purple][i] ?? C.gold, 0.22), 5)
      );
    })
    .join('');
  const dial = (x: number, y: number, r: number, turn: number) =>
    soft(oval(x, y, r), late('#F6EBD2', 0.22), 6) +
    stroke(
      `M${x - r * 0.62} ${y + 6}A${r * 0.64} ${r * 0.64} 0 0 1 ${x + r * 0.62} ${y + 6}`,
      late(C.denim, 0.2),
      4,
    ) +
    at(x, y + 6, stroke(`M0 0V${-r * 0.56}`, late(C.coral, 0.1), 6), 1, turn) +
    fill(oval(x, y + 6, 6), late(C.denim, 0.2));
  return [
    wallWith(
      door,
      [
        fill('M-20 -20H1300V640H-20Z', wall),
        stroke('M-20 96H1300M180 -20V640M880 -20V640M1120 -20V640', deep, 5),
        tube('M-30 244H190Q226 244 226 208V-30', CARDBOARD),
        tube('M1310 250H1090Q1050 250 1050 214V-30', CARDBOARD),
        tape(1160, 250, 46, 90) + tape(100, 244, 46, 90),
      ].join(''),
    ),
    stroke(box(340, 194, 408, 470, 42), mix(late(C.gold, 0.2), C.dusk, 0.1), 22) +
      `<g>${stroke(box(340, 194, 408, 470, 42).replace('Z', ''), late(C.dusk, 0.3), 6, 0.25)}</g>`,
    soft(box(14, 374, 140, 112, 14), late('#C9BFB4', 0.3), 6) + eggs,
    dial(76, 326, 34, -34),
    dial(1200, 344, 48, 38) +
      cap(1150, 430, 20, C.coral) +
      cap(1200, 430, 20, C.gold) +
      cap(1250, 430, 20, C.sky),
    soft(box(1134, 476, 130, 80, 14), late('#DDEBEA', 0.34), 6) +
      crayon('M1152 522Q1166 490 1180 522T1208 522T1246 510', '#3D5A96', 5),
    floor('#6C8DA4', '#3A4A74', '#CFE3E6'),
    // the barrier: a tube with stripes of tape
    soft(box(330, 560, 20, 52, 4), late(CARDBOARD, 0.3), 4),
    soft(box(330, 538, 424, 26, 13), late(C.cream, 0.16), 5) +
      clip(
        box(330, 538, 424, 26, 13),
        [0, 1, 2, 3, 4, 5, 6]
          .map((i) => fill(`M${350 + i * 62} 530h28l-14 44h-28Z`, late(C.coral, 0.1)))
          .join(''),
      ),
    cap(746, 551, 20, C.sky),
    pile(70, 742, [
      [120, C.sky],
      [132, C.gold],
    ]),
    lantern(70, 698),
    cushion(1192, 712, 66, C.purple, 6),
  ].join('');
}
