import { at, fade, fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { cloud } from '../../drawing/scenery';
import { curve, leaf, oval, pebble } from '../../drawing/shapes';
import { HEIGHT, WIDTH } from '../film';
import { still } from '../still';
import { rescuer, spoon } from './cast';
import { isTalking } from './script';

const SPONGE = '#E2AE62';
const LAYERS = [
  [150, '#FFF4E2'],
  [230, '#F0838A'],
  [300, SPONGE],
  [392, '#FFF4E2'],
  [440, '#8E4A5E'],
  [510, SPONGE],
] as const;
/** Half of a mountain: the spoons have got as far as its middle. */
const MOUNTAIN =
  'M60 650C150 560 210 420 330 330C430 256 470 170 640 150Q690 150 676 190T660 262Q676 296 706 300T716 356Q690 392 672 400T690 470Q738 490 742 512T722 580Q720 610 760 650Z';

const mountain = still({ width: WIDTH, height: HEIGHT }, () => {
  const { def, url } = fade('#5FB3DA', '#D9F1F2', 0, 600);
  const layers = LAYERS.map(([y, colour], i) =>
    fill(`M0 ${y}Q320 ${y + 30 * (i % 2 ? -1 : 1)} 640 ${y}T1280 ${y}V720H0Z`, colour),
  ).join('');
  const crumbs = Array.from({ length: 40 }, (_, i) =>
    oval(180 + ((i * 137) % 900), 320 + ((i * 71) % 300), 4 + (i % 3) * 2),
  );
  const cream = curve('330,330 380,300 430,330 470,280 540,300 580,240 640,262', false);
  return [
    def + fill(`M0 0H${WIDTH}V${HEIGHT}H0Z`, url),
    cloud(180, 150, 0.9) + cloud(1090, 120, 1),
    fill(oval(640, 660, 680, 60), '#F6D36B') +
      stroke('M140 668Q320 690 520 676M800 690Q960 694 1120 672', '#FFF0B8', 6),
    // the side that is left, and the wall that the spoons have made
    shape(MOUNTAIN, SPONGE, 18, { inside: layers + fill(crumbs.join(''), C.dusk, 0.14) }),
    shape('M700 654Q760 606 860 622Q940 596 1010 626Q1110 616 1190 654Z', mix(SPONGE, C.dusk, 0.08), 8, {
      inside: stroke('M700 640Q900 610 1190 646', '#8E4A5E', 10),
    }),
    stroke(cream, '#FFF9EE', 40),
    at(
      520,
      196,
      shape(pebble(0, -80, 92, 88, 0.56), C.wrong, 8) + stroke('M0 -78Q10 -120 46 -134', '#5E8F5A', 8),
    ),
    at(566, 62, shape(leaf(0, 0, 60, 30, 70), C.leaf, 4)),
  ].join('');
});

/** They dig for her. */
export function pudding(time: number) {
  const dig = (phase: number) => 14 * Math.sin((Math.floor(time * 12.5) / 12.5) * 7 + phase);
  const digger = (x: number, y: number, i: number, size: number) =>
    at(
      x,
      y,
      rescuer({
        hat: ['#FFF0C2', '#E3F1FB', '#FFE3E0'][i],
        wings: [20, 96 + dig(i * 2)],
        held: spoon(),
        look: [
          [-0.7, 0.4],
          [0.2, 0.8],
          [-0.8, 0],
        ][i] as [number, number],
      }),
      size,
    );
  return [
    mountain(),
    digger(800, 600, 0, 0.38),
    digger(934, 622, 2, 0.38),
    at(
      1096,
      668,
      rescuer({
        hasHeadphones: true,
        isTalking: isTalking('station', 'pudding', time),
        look: [-0.9, -0.2],
        wings: [24, 40],
      }),
      0.6,
    ),
  ].join('');
}
