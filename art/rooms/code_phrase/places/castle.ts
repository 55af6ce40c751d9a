import { clip, fill, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { ground, pencil } from '../../../drawing/scenery';
import { box, oval } from '../../../drawing/shapes';
import { board, crayon, glow, lamps, late, tape } from '../cardboard';
import { battlements, LIT, lantern, lawn, pile, WALL } from '../things';

/** The first place. Towers from boxes, a ruler for a barrier. */
export function castle() {
  const left = battlements(-20, 300, 262, 610);
  const right = battlements(776, 1304, 262, 610);
  const tower = (x: number) => battlements(x, x + 104, 218, 614, 21, 18);
  const dark = mix(WALL, C.dusk, 0.1);
  return [
    board(left, WALL) + board(right, WALL),
    clip(
      left + right,
      [
        stroke('M120 262V610M930 262V610M1108 262V610', mix(WALL, C.dusk, 0.22), 4),
        flutes(-20, 1300, 330),
        tape(150, 330, 90) + tape(1108, 380, 96) + tape(930, 540, 90),
        crayon(
          'M30 366q14 -20 30 -4M74 374q18 12 16 30M84 420q-12 20 -32 18M36 448q-8 12 -2 26',
          '#BFE3F2',
          7,
        ),
        crayon('M40 496L66 522M66 496L40 522', '#FFC1B4', 8),
        crayon(
          `${oval(1196, 446, 26)}M1196 392V376M1196 500V514M1142 446H1128M1250 446H1264M1158 408L1147 397M1234 408L1245 397M1158 484L1147 495M1234 484L1245 495`,
          '#FFE08A',
        ),
      ].join(''),
    ),
    board(tower(258), dark) + board(tower(714), dark),
    stroke('M258 268H362M714 268H818', mix(WALL, C.dusk, 0.25), 4),
    soft(box(744, 306, 44, 58, 20), LIT, 4) + stroke('M766 306V364M744 336H788', mix(WALL, C.dusk, 0.3), 4),
    glow(766, 336, 90, 90, 0.5),
    lamps('-10,236 130,252 262,214', 22),
    lamps('814,214 950,252 1120,246 1290,230', 22),
    lawn(),
    ground(362, 620, 44),
    ruler(352, 534, 400),
    pile(74, 716, [
      [128, C.coral],
      [112, C.gold],
      [118, C.purple],
    ]),
    lantern(74, 650),
    ground(1178, 742, 40) + ground(1210, 752, 40) + ground(1242, 750, 40),
    pencil(1176, 742, 60, late(C.coral, 0.2)) +
      pencil(1208, 752, 84, late(C.blue, 0.2)) +
      pencil(1240, 750, 66, late(C.gold, 0.2)),
  ].join('');
}

const flutes = (left: number, right: number, y: number) => {
  let d = '';
  for (let x = left + 6; x < right; x += 12) d += `M${x} ${y}v9`;
  return stroke(d, mix(WALL, C.dusk, 0.2), 2.5, 0.6);
};

/** A long ruler that turns about a button. */
function ruler(x: number, y: number, length: number) {
  const body = late(C.gold, 0.12);
  const marks = Array.from(
    { length: Math.floor(length / 14) - 1 },
    (_, i) => `M${x + (i + 1) * 14} ${y}v${(i + 1) % 5 ? 7 : 13}`,
  );
  return (
    soft(box(x - 8, y + 10, 16, 76, 4), late(C.coral, 0.2), 4) +
    soft(box(x, y, length, 26, 5), body, 5) +
    stroke(marks.join(''), mix(body, C.dusk, 0.5), 2.5) +
    soft(oval(x + length - 16, y + 13, 17), late(C.coral, 0.1), 4) +
    fill(oval(x + length - 21, y + 13, 3) + oval(x + length - 11, y + 13, 3), C.dusk, 0.6)
  );
}
