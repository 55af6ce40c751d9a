import { hole, vaveriza } from '../../drawing/figures/vaveriza';
import { at } from '../../drawing/paint';
import { ground } from '../../drawing/scenery';
import { valley } from '../../drawing/valley';
import { hero } from '../../rooms/avatar/hero';
import { MOVES } from '../../rooms/avatar/moves';
import { pop, swoosh, thud } from '../../sounding/instruments';
import { voice } from '../../sounding/voices';
import { puff, rocket } from '../cast';
import { between, HEIGHT, type Shot, share, smooth, WIDTH } from '../film';
import { still } from '../still';

export const meadow = still({ width: WIDTH, height: HEIGHT }, () => at(0, -34, valley()));

const SHIP = 200; // where it comes down
const DOWN = 1.3; // the ship stands
const OUT = 1.75; // the student jumps out
const LANDED = 2.3;

const neighbour = (time: number) => {
  if (time < 2.7) return at(1060, 610, hole(), 0.46);
  const up = smooth(share(time, 2.7, 3)) * (1 + 0.1 * Math.sin(Math.PI * share(time, 2.95, 3.3)));
  const face =
    time > 3.2 ? vaveriza({ mood: 'glad' }) : vaveriza({ look: [-0.9, -0.2], sink: 400 * (1 - up) });
  return at(1060, 610, hole() + face, 0.46);
};

/** The ship comes down by the village; the student hops out and waves, and is waved at. */
export const landing: Shot = {
  seconds: 4.6,
  picture(time) {
    const fall = 1 - (1 - share(time, 0, DOWN)) ** 2;
    const squash = Math.sin(Math.PI * share(time, DOWN, DOWN + 0.22)) * 0.09;
    const leap = share(time, OUT, LANDED);
    const place = {
      x: between(SHIP, 640, leap),
      y: between(560, 640, leap) - 190 * Math.sin(Math.PI * leap),
      size: between(0.3, 0.56, Math.min(1, leap * 1.6)),
    };
    const student =
      time < OUT
        ? ''
        : at(
            place.x,
            place.y,
            time < LANDED ? hero(MOVES.Victory01, 0.39) : hero(MOVES.Wave01, time - LANDED),
            place.size,
          );
    const ship = `<g transform="translate(${SHIP} ${between(-120, 600, fall).toFixed(1)}) scale(${(1 + squash * 0.7).toFixed(3)} ${(1 - squash).toFixed(3)})">${rocket(time, 1 - share(time, DOWN - 0.15, DOWN + 0.05), time < OUT)}</g>`;
    const dust = [-150, -90, 80, 160].map((x, i) =>
      puff(
        400 + x * (0.5 + share(time, DOWN - 0.25, 2.2)),
        596 - (i % 2) * 12,
        84,
        share(time, DOWN - 0.25, 2.2),
      ),
    );
    return [
      meadow(),
      neighbour(time),
      ground(SHIP, 600, 260 * fall),
      leap < 0.3 ? student + ship : ship,
      dust.join(''),
      leap >= 0.3 ? ground(place.x, 640, 190 * leap) + student : '',
    ].join('');
  },
  sounds: () => [
    [0, swoosh(1.3, 1600, 350), 0.5],
    [DOWN, thud(80, 0.4), 0.8],
    [OUT, pop(380, 0.14), 0.5],
    [LANDED, thud(140, 0.2), 0.4],
    [2.55, voice({ glide: [520, 700, 620], seconds: 0.4, mouth: [0.4, 1] }), 0.4],
    [2.75, pop(260, 0.12), 0.5],
    [3.3, voice({ glide: [300, 420, 360], seconds: 0.45, mouth: [0.2, 0.8], seed: 3 }), 0.35],
  ],
};
