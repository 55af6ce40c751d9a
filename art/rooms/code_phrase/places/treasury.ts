import { fill, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, oval } from '../../../drawing/shapes';
import { glow, late } from '../cardboard';
import { cushion, floor, lantern, wallWith } from '../things';

/** The last place. A tent full of cushions, where the treasure stands: a jar of biscuits. */
export function treasury() {
  const door = 'M544 96C470 240 372 330 346 640H742C716 330 618 240 544 96Z';
  const stripes = Array.from({ length: 16 }, (_, i) => {
    const x = 544 + (i - 8) * 150;
    return fill(`M544 -260L${x} 640H${x + 75}Z`, i % 2 ? '#C98D86' : '#D3A088');
  }).join('');
  const flap = (way: 1 | -1) => {
    const x = (dx: number) => 544 + way * dx;
    return (
      soft(
        `M${x(0)} 90C${x(60)} 230 ${x(150)} 330 ${x(176)} 452Q${x(196)} 540 ${x(236)} 616H${x(300)}Q${x(262)} 520 ${x(232)} 446C${x(200)} 330 ${x(96)} 220 ${x(0)} 90Z`,
        '#EBCBA2',
        8,
      ) + soft(oval(x(206), 450, 20, 13), late(C.gold, 0.1), 4)
    );
  };
  const flags = (y: number, from: number, to: number) =>
    Array.from({ length: Math.floor((to - from) / 46) }, (_, i) => {
      const x = from + i * 46;
      return soft(
        `M${x} ${y}H${x + 36}L${x + 18} ${y + 38}Z`,
        late([C.sky, C.gold, C.cream, C.purple][i % 4] ?? C.gold, 0.2),
        3,
      );
    }).join('');
  const jar =
    glow(1192, 470, 150, 150, 0.6) +
    soft(box(1146, 420, 92, 112, 24), '#DCEFF0', 7) +
    [0, 1, 2, 3, 4, 5]
      .map(
        (i) =>
          soft(oval(1168 + (i % 3) * 24, 508 - Math.floor(i / 3) * 26, 15), '#D99F5B', 4) +
          fill(oval(1164 + (i % 3) * 24, 504 - Math.floor(i / 3) * 26, 3), '#7A4A33'),
      )
      .join('') +
    soft(box(1152, 402, 80, 22, 8), late(C.coral, 0.12), 4) +
    soft(oval(1192, 398, 11), late(C.gold, 0.1), 3);
  return [
    wallWith(
      door,
      fill('M-20 -20H1300V640H-20Z', '#D3A088') + stripes + fill('M-20 560H1300V640H-20Z', C.dusk, 0.1),
    ),
    flap(-1) + flap(1),
    flags(214, -6, 330) + flags(214, 1018, 1290) + stroke('M-20 213H330M1018 213H1300', late(C.dusk, 0.2), 3),
    floor('#B98A7F', '#6A4668', '#F2D7BE'),
    cushion(1122, 630, 62, C.sky, -6) +
      cushion(1204, 624, 66, C.gold, 4) +
      cushion(1180, 566, 70, C.coral, -2),
    jar,
    cushion(64, 640, 72, C.purple, 6) + cushion(92, 706, 82, C.sky, -5),
    lantern(72, 616),
    // the barrier: a skipping rope
    stroke('M338 534Q540 622 742 534', mix(late(C.cream, 0.1), C.dusk, 0.3), 13) +
      stroke('M338 534Q540 622 742 534', late(C.cream, 0.05), 8),
    soft(box(322, 512, 20, 46, 8), late(C.blue, 0.2), 4) +
      soft(box(738, 512, 20, 46, 8), late(C.blue, 0.2), 4),
  ].join('');
}
