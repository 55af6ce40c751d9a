import { clip, fill, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { ground } from '../../../drawing/scenery';
import { box, pebble } from '../../../drawing/shapes';
import { late } from '../cardboard';
import { lantern, lawn } from '../things';

/** The fourth place. Washing day: sheets for walls, socks for a barrier. */
export function laundry() {
  const sheets = [
    [-30, 168, '#B9AFD6'],
    [146, 172, '#D3B3B8'],
    [766, 176, '#A9C3D8'],
    [950, 170, '#CDB4C6'],
    [1128, 180, '#B4B3D8'],
  ] as const;
  const peg = (x: number, y: number) => soft(box(x - 5, y - 14, 10, 30, 4), late(C.gold, 0.16), 3);
  const sock = (x: number, y: number, colour: string) => {
    const body = late(colour, 0.1);
    const d = `M${x - 11} ${y}H${x + 11}V${y + 32}Q${x + 12} ${y + 40} ${x + 26} ${y + 42}Q${x + 36} ${y + 46} ${x + 30} ${y + 56}H${x}Q${x - 12} ${y + 54} ${x - 11} ${y + 40}Z`;
    return (
      soft(d, body, 4) + clip(d, fill(box(x - 14, y + 8, 40, 7) + box(x - 14, y + 22, 40, 7), C.white, 0.5))
    );
  };
  const rope = 'M-20 226Q150 250 330 222M756 222Q1000 256 1300 224';
  return [
    sheets
      .map(([x, width, colour], i) => {
        const [top, foot] = [238 - (i % 2) * 4, 566 + (i % 2) * 12];
        return (
          soft(
            `M${x} ${top}Q${x + width / 2} ${top + 20} ${x + width} ${top}Q${x + width + 8} ${(top + foot) / 2} ${x + width - 3} ${foot}Q${x + width * 0.75} ${foot - 16} ${x + width / 2} ${foot + 2}T${x + 4} ${foot}Q${x - 7} ${(top + foot) / 2} ${x} ${top}Z`,
            colour,
            8,
          ) +
          stroke(
            `M${x + width * 0.3} ${top + 40}Q${x + width * 0.24} ${top + 150} ${x + width * 0.32} ${foot - 50}M${x + width * 0.72} ${top + 60}Q${x + width * 0.78} ${top + 170} ${x + width * 0.7} ${foot - 40}`,
            C.dusk,
            5,
            0.08,
          ) +
          peg(x + 14, top) +
          peg(x + width - 14, top)
        );
      })
      .join(''),
    stroke(rope, mix(late(C.cream, 0.2), C.dusk, 0.3), 5),
    soft(box(330, 196, 18, 420, 6), late(C.earth, 0.3), 5) +
      soft(box(742, 196, 18, 420, 6), late(C.earth, 0.3), 5),
    lawn(),
    stroke('M340 514Q545 548 750 514', late(C.cream, 0.2), 4),
    [C.coral, C.sky, C.gold, C.purple, C.coral, C.sky]
      .map((colour, i) => sock(444 + i * 50, 513 + 68 * (0.25 + i * 0.122) * (0.75 - i * 0.122), colour))
      .join(''),
    ground(1200, 740, 140),
    soft('M1134 660H1266L1248 744H1152Z', late(C.earth, 0.2), 7) +
      stroke(
        'M1140 686H1260M1146 714H1254M1170 662L1178 742M1200 662V742M1230 662L1222 742',
        late(C.cream, 0.3),
        4,
        0.6,
      ),
    soft(pebble(1172, 630, 70, 44) + pebble(1226, 624, 76, 50), late(C.white, 0.2), 5) +
      soft(box(1126, 652, 148, 18, 8), late(C.earth, 0.1), 4),
    ground(72, 736, 90) + lantern(72, 736),
  ].join('');
}
