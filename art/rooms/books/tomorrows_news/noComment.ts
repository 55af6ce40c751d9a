import { at, fill, glow, shape, stroke } from '../../../drawing/paint';
import { C, tinted } from '../../../drawing/palette';
import { oval } from '../../../drawing/shapes';
import { wash } from '../nothing_happened/things';
import { spy } from '../pear_of_wheels/cast';
import { mayor } from './mayor';
import { moss, spectacles } from './moss';
import { pell } from './pell';
import { press } from './press';
import { PAGE } from './town';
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
    at(250, 560, tinted(press(), '#6F66A8'), 0.9),
    fill('M600 110L250 640H950Z', '#FFE9B4', 0.18),
    fill(oval(600, 600, 350, 60), '#FFE2A0', 0.3),
    stroke('M600 -20V50', C.dusk, 8),
    glow(600, 100, 210, '#FFF0C0', 0.8),
    shape('M520 108Q524 40 600 40T680 108Q600 126 520 108Z', '#3F8F6B', 7, { line: 10 }) +
      fill(oval(600, 112, 44, 11), '#FFF6D0'),
    at(300, 640, tinted(spy({ moods: ['wary', 'wary'], pictures: { scope: null } }), '#9C90CC'), 0.66),
    at(600, 610, moss({ flipperR: { rot: -58 } }, { eyes: 'down', glasses: null, flipperR: 'raised' }), 1.14),
    at(838, 470, spectacles(), 0.9, 16),
    at(960, 560, tinted(mayor({ look: [-0.9, 0.1], wings: [80, 0], isShouting: true }), '#A79BD6'), 0.8),
    row(720, 0.54, '#6F66A8', -10, 150, [470, 740]),
    row(870, 0.84, '#4A4182', -80, 200, [880, 1090]),
    at(986, 1040, tinted(pell({ look: [-0.5, 0.9], lid: 0.34, worry: 1, mouth: 'down' }), '#DCD0F0'), 0.92),
  ].join('');
}
