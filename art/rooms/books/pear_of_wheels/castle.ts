// The cardboard castle and the land round it, on pages 1200 by 800.
import { at, clip, fill, soft, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, oval } from '../../../drawing/shapes';
import { CARDBOARD, crayon, glow, lamps, late, tape } from '../../code_phrase/cardboard';
import { HOURS, heaven, land, moon } from '../../code_phrase/evening';
import { battlements, LIT, lawn } from '../../code_phrase/things';
import { dusk } from '../nothing_happened/things';

/** Drawn for the stage of the game, which is 1280 by 768. */
const onPage = (stage: string) => at(-106, -10, stage, 1.06);

/** The land at night. Evening gathers at the edges of the picture, away from what is lit. */
export function outside(hour: keyof typeof HOURS, light?: readonly [x: number, y: number, r: number]) {
  const { moon: place } = HOURS[hour];
  const view = onPage(heaven(HOURS[hour]) + land(HOURS[hour]));
  if (!light) return view;
  const [x, y, r] = light;
  return (
    view +
    dusk(x, y, 940, '#1B1450', 0.5) +
    glow(x, y, r, r * 0.8, 0.3, '#FFD98A') +
    onPage(moon(place[0], place[1], 40))
  );
}
export const grass = () => onPage(lawn());

export const WALL = late(CARDBOARD, 0.24);
const SEAM = mix(WALL, C.dusk, 0.24);
const [TOP, FOOT, TOOTH] = [212, 652, 78];

const doorway = (x: number) => `M${x - 170} ${FOOT}V420Q${x - 170} 296 ${x} 296T${x + 170} 420V${FOOT}Z`;

/** The door as it stands, with its foot in the middle at (0, 0). */
export const door = () =>
  soft('M-152 0V-226Q-152 -338 0 -338T152 -226V0Z', late('#5A8FC4', 0.12), 9) +
  clip(
    'M-152 0V-226Q-152 -338 0 -338T152 -226V0Z',
    stroke('M-92 -350V10M-31 -350V10M31 -350V10M92 -350V10', mix('#5A8FC4', C.dusk, 0.3), 5) +
      crayon('M-170 -60H170M-170 -270H170', C.white, 15),
  ) +
  soft(oval(118, -150, 15), C.gold, 4);

/** The front wall from x on. Whoever looks over it stands behind it. */
export function castle(x: number, { behind = '', sign = 'NO PEEPING' } = {}) {
  const [right, middle] = [1240, x + 380];
  const wall = battlements(x, right, TOP, FOOT, TOOTH, 46);
  const tower = battlements(x - 34, x + 100, TOP - 58, FOOT + 6, 27, 22);
  const flutes = Array.from({ length: 70 }, (_, i) => `M${x + i * 13} 300v9`).join('');
  return [
    behind,
    soft(wall, WALL, 8) +
      clip(
        wall,
        [
          stroke(`M${x + 160} 200V660M${x + 640} 200V660`, SEAM, 4),
          stroke(flutes, SEAM, 2.5, 0.6),
          tape(x + 160, 420, 96) + tape(x + 640, 560, 96),
          crayon(
            `${oval(1124, 440, 28)}M1124 388V370M1124 492V510M1072 440H1054M1176 440H1194M1086 402L1074 390M1162 402L1174 390M1086 478L1074 490M1162 478L1174 490`,
            '#FFE08A',
            7,
          ),
          crayon('M514 470q14 -22 30 -4M560 480q18 12 16 32M566 534q-12 20 -32 18', '#BFE3F2', 7),
        ].join(''),
      ),
    soft(tower, mix(WALL, C.dusk, 0.1), 8),
    soft(box(x + 8, 270, 50, 66, 22), LIT, 4) +
      stroke(`M${x + 33} 270V336M${x + 8} 304H${x + 58}`, SEAM, 4) +
      glow(x + 33, 304, 100, 100, 0.5),
    fill(doorway(middle), mix(WALL, C.dusk, 0.5)),
    at(middle, FOOT, door()),
    text(middle, 282, sign, 30, '#FFF3D6', { font: 'Fredoka SemiBold' }),
  ].join('');
}

export const fairyLights = (through: string) => lamps(through, 22, 6);
