import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { curve, limb, oval, pebble } from '../../../drawing/shapes';
import { elderHand, elderHead, hair, mouse } from './cast';
import { dusk, shelves, wash } from './things';

const button = (x: number, y: number, colour: string, degrees: number) =>
  at(
    x,
    y,
    shape(oval(0, 0, 36, 22), colour, 5, { line: 10 }) +
      fill(oval(-9, -4, 5, 3.5) + oval(9, -4, 5, 3.5) + oval(-9, 6, 5, 3.5) + oval(9, 6, 5, 3.5), C.dusk),
    1,
    degrees,
  );
const spoon = () =>
  shape(limb('60,0 230,-12', 9, 13) + oval(0, 4, 58, 30), '#C3CBDA', 6, {
    line: 10,
    inside: fill(oval(2, 8, 40, 18), '#8F9BB8', 0.6),
  });

/** Where the mouse lives, between the halves of the beard: still warm. */
const hammock = () =>
  stroke('M432 518L528 552M768 518L672 552', '#C98D63', 6) +
  fill(oval(432, 518, 8) + oval(768, 518, 8), '#C98D63') +
  shape('M524 542Q600 570 676 542Q668 596 600 598Q532 596 524 542Z', '#58B0B8', 7, {
    line: 9,
    inside: stroke('M550 534V604M582 544V604M616 544V604M650 534V604', '#A9DDDA', 9),
  }) +
  at(640, 548, shape(pebble(0, -20, 62, 32, 0.6), C.white, 4, { line: 8, shade: 0.16 }), 1, -14);

/** From very near: a beard like a curtain. */
export function beard() {
  const robe = '#5b4aa6';
  // each half hangs from the chin, is gathered in a hand and falls from there
  const half = (s: 1 | -1) =>
    hair(
      curve(
        `${s * 6},-60 ${s * 60},-86 ${s * 130},-60 ${s * 176},30 ${s * 222},66 ${s * 256},100 ${s * 276},150 ${s * 246},200 ${s * 196},178 ${s * 180},136 ${s * 150},108 ${s * 84},70 ${s * 26},10`,
        true,
      ),
      12,
    ) +
    stroke(
      `M${s * 60} -40Q${s * 120} 0 ${s * 196} 86M${s * 110} -40Q${s * 160} 20 ${s * 214} 84M${s * 212} 136Q${s * 208} 160 ${s * 218} 176M${s * 240} 130Q${s * 250} 150 ${s * 244} 172`,
      '#C4BDD8',
      6,
    );
  return [
    shelves({ haze: 0.3, air: '#A98FB0', wood: '#A9714B', gap: 176, eye: 380, rows: 5 }),
    dusk(600, 330, 860, '#4A2E62', 0.62),
    at(
      600,
      438,
      [
        shape(pebble(0, -40, 420, 560, 0.8, 0.9), robe, 14),
        elderHead({ hat: 'empty', eyes: 'down', brows: 14, beard: half(-1) + half(1), mouth: 'small' }),
      ].join(''),
      1.3,
    ),
    hammock(),
    // sleeves come in from the sides
    ...[-1, 1].map((s) =>
      at(
        600,
        438,
        shape(limb(`${s * 330},330 ${s * 322},200 ${s * 256},112`, 60, 46), robe, 9) + elderHand(s * 226, 92),
        1.3,
      ),
    ),
    wash('M-20 684H1220V820H-20Z', '#C28A5C', '#8A5540', 684, 800),
    stroke('M-20 684H1220', mix(C.earth, C.cream, 0.55), 7, 0.8),
    at(600, 752, fill(oval(10, -2, 122, 14), C.dusk, 0.25) + mouse(), 1.02),
    fill(oval(250, 756, 150, 14), C.dusk, 0.18) + at(150, 742, spoon(), 1, 4),
    fill(oval(912, 758, 46, 14) + oval(1028, 734, 46, 14), C.dusk, 0.18),
    button(905, 742, C.blue, -8) + button(1020, 718, C.coral, 10),
  ].join('');
}
