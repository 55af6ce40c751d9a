import { fill, soft, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { box, oval } from '../../../drawing/shapes';
import { lamps, late, tape } from '../cardboard';
import { cushion, floor, lantern, rug, wallWith } from '../things';

const SEAM = '#8E6486';

/** The second place. A den of blankets, entered through a play tunnel. */
export function den() {
  const patches = ['#A5748F', '#B08096', '#9A6C8E', '#AE7A8A'];
  const quilt = Array.from({ length: 70 }, (_, i) => {
    const [column, row] = [i % 10, Math.floor(i / 10)];
    const colour = patches[(column * 3 + row * 5) % 4] ?? SEAM;
    return fill(box(column * 132 - 22, row * 96 - 10, 126, 90, 10), colour);
  }).join('');
  const hole = oval(540, 436, 196, 198);
  const rim = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15]
    .map((i) => {
      const [from, to] = [(i * Math.PI) / 8, ((i + 1) * Math.PI) / 8];
      const on = (angle: number) =>
        `${(540 + 206 * Math.cos(angle)).toFixed(1)} ${(436 + 208 * Math.sin(angle)).toFixed(1)}`;
      return `<path d="M${on(from)}A206 208 0 0 1 ${on(to)}" fill="none" stroke="${i % 2 ? late(C.coral, 0.22) : late(C.cream, 0.22)}" stroke-width="30"/>`;
    })
    .join('');
  const swags = [0, 1, 2, 3, 4].map((i) => {
    const x = i * 262 - 20;
    return soft(`M${x} -20V40Q${x + 131} 150 ${x + 262} 40V-20Z`, i % 2 ? '#C793A0' : '#B5869F', 8);
  });
  return [
    wallWith(hole, fill('M-20 -20H1300V640H-20Z', SEAM) + quilt),
    stroke(oval(540, 436, 222, 224), C.dusk, 8, 0.16) +
      rim +
      stroke(oval(540, 436, 191, 193), C.dusk, 6, 0.2),
    swags.join(''),
    lamps('-10,214 150,236 306,226', 26),
    lamps('776,226 930,240 1110,226 1290,206', 26),
    tape(306, 226, 34, -30) + tape(776, 226, 34, 30),
    floor('#9C7B9C', '#553F6E', '#E3C6D2'),
    rug(640, 708, 900, [late(C.coral, 0.4), late(C.cream, 0.4), late(C.sky, 0.4), late(C.cream, 0.45)]),
    paperChain(350, 548, 734),
    cushion(72, 690, 74, C.gold, -8) + cushion(96, 640, 58, C.sky, 9),
    cushion(1200, 706, 78, C.coral, 7),
    lantern(1200, 664),
  ].join('');
}

/** Rings of paper, one in the other. */
function paperChain(from: number, y: number, to: number) {
  const colours = [C.coral, C.gold, C.sky, C.cream].map((colour) => late(colour, 0.12));
  const count = Math.round((to - from) / 27);
  return Array.from({ length: count }, (_, i) => {
    const t = (i + 0.5) / count;
    const [x, sag] = [from + (to - from) * t, 34 * 4 * t * (1 - t) * 0.6];
    return stroke(oval(x, y - 14 + sag, 17, i % 2 ? 8 : 12), colours[i % 4] ?? C.gold, 7);
  }).join('');
}
