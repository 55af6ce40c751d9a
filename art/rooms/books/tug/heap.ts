import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { limb, oval, pebble } from '../../../drawing/shapes';
import { spark } from '../../../drawing/things';
import { drawRig } from '../../../rigging/preview';
import { ELDER } from '../../elder/figure';
import { zozirezi } from '../hic/zozirezi';
import { hatAlone, PAPERS, penguin, quill } from '../nothing_happened/cast';
import { flying } from '../pop/things';
import { only } from '../pop/wearing';
import { beach } from './beach';
import { hermit, nip, tuft } from './cast';
import { dust, rope, SAND, tassel } from './things';

/** With nobody in it. */
export const robe = () =>
  drawRig(only(ELDER, 'robe sleeveL sleeveR'), { armL: { rot: 30 }, armR: { rot: -36 } });

/** Somebody old has landed on his head. */
const legs = (x: number, y: number) =>
  [-34, 36]
    .map(
      (dx, i) =>
        shape(limb(`${x + dx * 0.8},${y + 190} ${x + dx},${y + 20}`, 22, 20), '#86b79b', 6) +
        at(x + dx * 1.1, y + 14, shape(pebble(0, -34, 92, 44), '#7a4a33', 5), 1, i ? 12 : -14),
    )
    .join('');

export const heap = () => {
  const [cx, cy] = [560, 560];
  const rays = Array.from({ length: 18 }, (_, i) => {
    const [a, b] = [(i * 20 + 2) / 57.3, (i * 20 + 11) / 57.3];
    return `M${cx} ${cy}L${cx + Math.cos(a) * 1400} ${cy + Math.sin(a) * 1400}L${cx + Math.cos(b) * 1400} ${cy + Math.sin(b) * 1400}Z`;
  }).join('');
  return [
    beach('afternoon', { hasDune: false }),
    fill(rays, '#FFF4C8', 0.4),
    fill(oval(580, 750, 520, 34), C.dusk, 0.18),
    at(960, 400, robe(), 0.76, 22) + stroke('M850 440Q836 470 836 500', C.white, 8, 0.9),
    at(
      540,
      500,
      zozirezi({
        says: 'hic',
        look: [0.2, -0.8],
        arms: [
          { way: '-50,-150 -170,-190 -240,-270 -190,-360' },
          { way: '50,-150 170,-190 240,-270 190,-360' },
          { way: '-60,-120 -190,-100 -280,-130 -330,-60' },
          { way: '60,-120 190,-100 280,-130 330,-60' },
          { way: '-40,-110 -120,-12 -190,10 -220,60' },
          { way: '40,-110 120,-12 190,10 220,60' },
        ],
      }),
      0.9,
      7,
    ),
    at(190, 500, penguin({ look: [0, 0.6], wings: [60, 60] }), 0.72, 190),
    legs(1116, 548),
    at(
      830,
      700,
      tuft(
        { eyes: 'shut', mouth: 'wavy', ears: -20 },
        '-124,-116 -200,-150 -220,-220',
        '124,-116 200,-150 230,-220',
      ),
      0.86,
      38,
    ),
    at(440, 760, penguin({ hat: PAPERS[2], mood: 'sad', wings: [80, 80] }), 0.7, -24),
    at(
      600,
      730,
      nip({
        eyes: 'shut',
        mouth: 'round',
        left: { way: '-140,-62 -200,-90 -210,-150', isOpen: true },
        right: { way: '140,-62 200,-90 210,-150', isOpen: true },
      }),
      0.92,
      6,
    ),
    dust(200, 770, 1.5) + dust(470, 790, 1.2) + dust(760, 792, 1.3) + dust(980, 770, 1.5),
    rope('M90 420C40 240 160 120 300 150S420 300 330 300S250 130 470 80S760 60 800 150', 24),
    at(90, 420, tassel(), 1.1, 10) + at(802, 150, tassel(), 1.1, -30),
    at(1010, 116, at(40, -94, quill()) + hatAlone(), 0.46, -6),
    spark(300, 440, 24, 10) + spark(720, 330, 20, -14) + spark(60, 560, 18) + spark(960, 560, 22, 20),
    flying('60,620,18 180,360,12 640,130,12 1040,560,16 900,60,10 30,180,12', SAND),
    at(1112, 524, hermit('', 'calm', [-0.6, -1]), 0.62),
  ].join('');
};
