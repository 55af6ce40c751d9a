import { fill, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box } from '../../../drawing/shapes';
import { EVENING, late } from '../cardboard';
import { cushion, floor, lantern, pile, rug } from '../things';

/** The fifth place. Walls of the biggest books in the house. */
export function library() {
  const covers = ['#8C7FB0', '#A57E9B', '#7689B0', '#A88C8E', '#7F93A8'];
  const shelf = (from: number, to: number, first: number) =>
    Array.from({ length: 8 }, (_, row) => {
      const y = 562 - row * 47;
      const cover = covers[(row * 2 + first) % covers.length] ?? EVENING;
      const [left, right] = [
        from + ((row * 37 + first * 11) % 23) - 12,
        to - ((row * 29 + first * 7) % 21) + 8,
      ];
      const pages = first
        ? box(left, y + 8, right - left - 16, 30, 3)
        : box(left + 16, y + 8, right - left - 16, 30, 3);
      return (
        soft(box(left, y, right - left, 46, 8), cover, 5) +
        fill(pages, mix(cover, '#FFF4DC', 0.5), 0.6) +
        stroke(`M${left + 30} ${y + 18}H${right - 30}M${left + 30} ${y + 28}H${right - 30}`, cover, 2.5, 0.6)
      );
    }).join('');
  const roof = (way: 1 | -1) => {
    const x = (dx: number) => 545 + way * dx;
    return (
      soft(`M${x(0)} 150L${x(250)} 232L${x(244)} 262L${x(0)} 186Z`, late('#F6EBD2', 0.24), 5) +
      soft(`M${x(0)} 132L${x(262)} 216L${x(256)} 236L${x(0)} 156Z`, late(C.coral, 0.24), 5)
    );
  };
  return [
    fill(box(-20, 240, 362, 400) + box(756, 240, 544, 400), mix(covers[0] ?? EVENING, C.dusk, 0.3)),
    shelf(-40, 352, 1) + shelf(744, 1320, 0),
    roof(-1) + roof(1),
    floor('#8E8AAA', '#46497A', '#DAD3E4'),
    rug(640, 712, 860, ['#8F78A8', '#B9A7B8', '#8F78A8']),
    // the barrier: a pencil as long as a gate
    soft(box(352, 536, 336, 26, 3), late(C.gold, 0.1), 5) +
      fill(box(352, 544, 336, 8), mix(late(C.gold, 0.1), C.white, 0.3)) +
      soft('M686 536L742 549L686 562Z', late(C.cream, 0.1), 3) +
      fill('M722 544L742 549L722 554Z', C.dusk, 0.8) +
      soft(box(330, 536, 26, 26, 6), late(C.coral, 0.1), 4),
    pile(1204, 742, [
      [136, C.sky],
      [120, C.coral],
      [126, C.gold],
    ]),
    lantern(1204, 676),
    cushion(76, 708, 72, C.gold, -6),
  ].join('');
}
