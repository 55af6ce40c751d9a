// The land round the base after sunset.
import { fill, soft } from '../../drawing/paint';
import { C, tinted } from '../../drawing/palette';
import { twinkle } from '../../drawing/planet';
import { bookHouse, cypress, hill, ruled, tree, tuft } from '../../drawing/scenery';
import { curve, oval } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { glow, late } from './cardboard';

/** An hour of the night: its sky from top to horizon, and what the land's daylight is multiplied by. */
type Hour = { sky: readonly [string, string, string]; tint: string; moon: readonly [x: number, y: number] };
export const HOURS = {
  dusk: { sky: ['#33508F', '#7183BE', '#F5B99A'], tint: '#A9A4DB', moon: [1100, 150] },
  midnight: { sky: ['#20366F', '#4B62A8', '#A79BC9'], tint: '#918FCB', moon: [1186, 122] },
  dawn: { sky: ['#5B74B4', '#B99BC6', '#FFD0A2'], tint: '#BBB0DC', moon: [1216, 190] },
} satisfies Record<string, Hour>;
export const NIGHT = HOURS.dusk.tint;

export const evening = ([top, middle, low]: Hour['sky'] = HOURS.dusk.sky, horizon = 330) => {
  const id = `sky${top.slice(1)}`;
  return (
    `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="${horizon}"><stop stop-color="${top}"/><stop offset=".55" stop-color="${middle}"/><stop offset="1" stop-color="${low}"/></linearGradient>` +
    fill('M-20 -20H1300V788H-20Z', `url(#${id})`)
  );
};

export const stars = () =>
  many(
    '40,60,4 96,150,5 30,210,3 1040,40,4 1236,120,4 1200,190,5 1030,230,3 1262,240,4 120,250,4 560,240,3 800,232,4',
    (x, y, r) => twinkle(x, y, r, '#FFF1C9'),
  );

export const moon = (x: number, y: number, r: number) =>
  glow(x, y, r * 2.6, r * 2.6, 0.4, '#FFF3CC') +
  soft(oval(x, y, r), '#FFF0C4', 6) +
  fill(oval(x - r * 0.3, y + r * 0.2, r * 0.2) + oval(x + r * 0.3, y - r * 0.3, r * 0.14), '#EBD59A', 0.7);

export const heaven = ({ sky, moon: [x, y] }: Hour) => evening(sky) + stars() + moon(x, y, 40);

/** The journey's land, as seen from the base, with the road on which the van stops. */
export function land({ tint }: Hour) {
  const fields = '-20,306 160,266 400,300 620,270 860,304 1080,266 1300,300';
  return [
    tinted(
      [
        hill('-20,236 120,176 300,230 470,172 660,232 860,168 1040,226 1300,170', C.haze, '#a4dcd2'),
        hill(fields, C.vale, '#86cc98') + ruled(fields, 0.3),
        many('628,282,.5 660,286,.4 1010,292,.5 1046,286,.66', (x, y, s) => cypress(x, y, s, '#74c48d')),
        bookHouse(64, 322, 0.74, C.orange) + bookHouse(186, 322, 0.62, C.coral) + tree(1200, 330, 0.66),
        hill('-20,392 200,356 440,376 700,350 960,376 1300,352', C.meadow, '#4c9f58'),
        many('706,430,.8 384,470,.7', (x, y, s) => tuft(x, y, s, '#5fb45f')),
      ].join(''),
      tint,
    ),
    soft(curve('-60,526 260,520 640,528 1340,518 1340,620 640,626 -60,620', true), late(C.paper, 0.46), 5),
  ].join('');
}
