import { paperHat, strawHat } from '../../../drawing/hats';
import { at, fill, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { ground, hill, ruled } from '../../../drawing/scenery';
import { oval } from '../../../drawing/shapes';
import { bather, boy, cook, croc, goat, hen, sailor } from './cast';
import { air, moored, sea, sunlight } from './places';
import { flyingTowel, hiccup, PAINTS, sign, soupSpoon } from './things';
import { brush, drop, zozirezi } from './zozirezi';

/** BOO! and everything is as wrong as it should be. */
export const boo = () => {
  const [cx, cy] = [450, 330];
  const rays = Array.from({ length: 18 }, (_, i) => {
    const [a, b] = [(i * 20 + 2) / 57.3, (i * 20 + 11) / 57.3];
    return `M${cx} ${cy}L${cx + Math.cos(a) * 1400} ${cy + Math.sin(a) * 1400}L${cx + Math.cos(b) * 1400} ${cy + Math.sin(b) * 1400}Z`;
  }).join('');
  const crest = '-20,440 160,420 360,400 600,352 820,312 1010,322 1230,300';
  const thrown = (x: number, y: number, s: number, turn: number, what: string) => at(x, y, what, s, turn);
  return [
    air('#F59A7C', '#FFE6A8', 440) + fill(rays, '#FFF4C8', 0.34) + sunlight(cx, cy, 440),
    sea(372, 500, '#FFD9A0', '#E89A86'),
    moored(60, 424, 0.4, C.coral, 280) + moored(300, 404, 0.28, C.blue, 280),
    hill(crest, '#B9CE6E', '#5E9A5A', 800) + ruled(crest, 0.28),
    ...[
      [1160, 322, 0.42, 2],
      [1020, 316, 0.46, 1],
      [870, 326, 0.5, 0],
      [700, 346, 0.54, 3],
    ].map(
      ([x = 0, y = 0, s = 0, coat = 0]) =>
        fill(oval(x, y + 14, 130 * s, 14 * s), C.dusk, 0.18) +
        at(x, y, goat({ gait: 'galloping', mood: 'glad', coat }), s, 5),
    ),
    ground(130, 690, 190),
    at(140, 694, boy('shouting', { arms: [96, 96], hands: [-70, -70], lean: 7, head: 4 }), 0.6),
    stroke('M44 330L20 308M84 300L70 272M232 308L250 282', C.white, 10, 0.95),
    fill(oval(450, 690, 120, 16), C.dusk, 0.22),
    at(922, 520, sign(['GOAT', 'TRIPS'], { slip: [0, 0], width: 540, posts: 170, step: 152 }), 0.84, 2),
    at(
      450,
      578,
      zozirezi({
        says: 'hic',
        look: [0.5, -0.7],
        arms: [
          { way: '50,-160 170,-190 270,-190 340,-150', holds: brush(PAINTS.blue), turn: 84 },
          { way: '-50,-170 -170,-230 -210,-330 -170,-420', holds: brush(C.gold), turn: -20 },
          { way: '50,-190 160,-250 220,-340 186,-430', holds: brush(PAINTS.red), turn: 20 },
          { way: '-50,-140 -140,-120 -190,-60 -176,10' },
          { way: '-30,-120 -60,-40 -130,0 -150,70' },
          { way: '30,-120 60,-40 130,0 150,70' },
        ],
      }),
      0.8,
      -5,
    ),
    drop(760, 356, 11, PAINTS.blue, 60) +
      drop(800, 330, 8, PAINTS.blue, 50) +
      drop(724, 330, 8, PAINTS.blue, 20),
    thrown(116, 214, 0.78, -20, paperHat('#E3F1FB')) +
      thrown(510, 70, 0.5, 16, paperHat('#FFF7E4')) +
      thrown(716, 130, 0.6, 20, paperHat('#FFF7E4')) +
      thrown(1120, 104, 0.6, 26, strawHat()),
    thrown(196, 50, 0.74, 14, flyingTowel(C.coral)) +
      thrown(794, 44, 0.62, -16, flyingTowel(C.blue)) +
      thrown(960, 96, 0.8, 12, flyingTowel(C.gold)),
    thrown(50, 80, 0.62, 30, soupSpoon()) +
      thrown(374, 104, 0.74, -50, soupSpoon()) +
      thrown(626, 50, 0.56, -24, soupSpoon()) +
      thrown(900, 110, 0.62, 44, soupSpoon()),
    // heads and arms of everybody, along the foot of the page
    at(60, 850, hen('#F3E3C8', true), 0.9),
    at(196, 870, croc({ mood: 'glad', arms: 'up' }), 0.5),
    at(340, 850, bather(1, { mood: 'glad' }), 0.42),
    at(470, 852, hen('#FFFFFF', true), 0.9),
    at(
      596,
      888,
      sailor(0, { wingL: { rot: 128 }, wingR: { rot: -128 } }, { eyes: 'glad', mouth: 'glad', hat: null }),
      0.54,
    ),
    at(738, 856, bather(0, { mood: 'glad' }), 0.42),
    at(862, 852, hen('#D98A4E', true), 0.84),
    at(
      1064,
      900,
      cook(
        { flipperL: { rot: 96 }, flipperR: { rot: -96 } },
        { eyes: 'glad', mouth: 'glad', flipperL: 'raised', flipperR: 'raised' },
      ),
      0.8,
    ),
    hiccup(560, 420, 20) + hiccup(590, 372, 12, 40),
  ].join('');
};
