import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, tinted } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { dusk, wash } from '../nothing_happened/things';
import { spy } from '../pear_of_wheels/cast';
import { mayor } from './mayor';
import { moss, spectacles } from './moss';
import { pell, RIBBON } from './pell';
import { press } from './press';
import { light, PAGE } from './town';
import { back } from './townsfolk';

/** Everybody looks at Mr Moss. Almost everybody. */
export function noComment() {
  const row = (
    y: number,
    s: number,
    tone: string,
    from: number,
    step: number,
    gap: readonly [number, number],
  ) =>
    Array.from({ length: 9 }, (_, i) => {
      const x = from + i * step;
      return x > gap[0] && x < gap[1] ? '' : at(x, y + ((i * 37) % 22), tinted(back(i * 2 + 1), tone), s);
    }).join('');
  return [
    wash(PAGE, '#3F3A78', '#1F1842', 0, 640),
    at(1010, 560, tinted(press(), '#5A5296'), 0.9),
    fill('M640 110L290 640H990Z', '#FFE9B4', 0.18),
    fill(oval(640, 612, 350, 60), '#FFE2A0', 0.3),
    stroke('M640 -20V50', C.dusk, 8),
    light(640, 100, 210, '#FFF0C0', 0.8),
    shape('M560 108Q564 40 640 40T720 108Q640 126 560 108Z', '#3F8F6B', 7, { line: 10 }) +
      fill(oval(640, 112, 44, 11), '#FFF6D0'),
    at(384, 590, tinted(mayor({ look: [0.9, 0.1], wings: [0, 84], isShouting: true }), '#B3A6DC'), 0.66),
    at(216, 660, tinted(spy({ moods: ['wary', 'wary'], pictures: { scope: null } }), '#9C90CC'), 0.7),
    at(610, 620, moss({ flipperR: { rot: -64 } }, { eyes: 'down', glasses: null, flipperR: 'raised' }), 1.2),
    // what he put in his pocket
    stroke('M686 554Q672 574 684 592M700 554Q714 572 704 594', lineOf(RIBBON), 13) +
      stroke('M686 554Q672 574 684 592M700 554Q714 572 704 594', RIBBON, 7),
    // his glasses, and a cloth
    at(844, 490, spectacles(), 1.06, 10),
    at(
      846,
      470,
      shape('M-34 -22Q-6 -38 30 -24Q44 4 26 30Q4 18 -16 32Q-44 14 -34 -22Z', '#FBF6EA', 5, { line: 9 }),
    ),
    row(730, 0.54, '#6F66A8', -10, 150, [470, 760]),
    row(880, 0.84, '#4A4182', -80, 200, [900, 1150]),
    dusk(620, 340, 860, '#120B2A', 0.7),
    at(1050, 1060, tinted(pell({ look: [0.5, 0.9], lid: 0.34, worry: 1, mouth: 'down' }), '#DCD0F0'), 0.94),
  ].join('');
}
