import { penguin } from '../../drawing/figures/penguin';
import { hole, vaveriza } from '../../drawing/figures/vaveriza';
import { at, clip, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import {
  bookHouse,
  cloud,
  cypress,
  flower,
  ground,
  hill,
  pencil,
  ruled,
  tree,
  tuft,
} from '../../drawing/scenery';
import { box, oval, round1 } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

/** The trophy shines from here. */
const LIGHT = { x: 469, y: 372 };
const PAGE = '#dff3fa';

const rays = (count: number) =>
  Array.from({ length: count }, (_, i) => {
    const edge = (turn: number) => {
      const angle = ((i + turn) * 2 * Math.PI) / count;
      return `L${round1(LIGHT.x + 1100 * Math.sin(angle))} ${round1(LIGHT.y - 1100 * Math.cos(angle))}`;
    };
    return `M${LIGHT.x} ${LIGHT.y}${edge(-0.25)}${edge(0.25)}Z`;
  }).join('');

const glow = () =>
  `<radialGradient id="glow"><stop stop-color="#fffbe6"/><stop offset=".45" stop-color="#fff6d0" stop-opacity=".75"/><stop offset="1" stop-color="#fff6d0" stop-opacity="0"/></radialGradient>${fill(
    oval(LIGHT.x, LIGHT.y, 400),
    'url(#glow)',
  )}`;

/** Paper flags on a string that hangs between two points. */
function bunting(
  from: number,
  to: number,
  y: number,
  sag: number,
  colours: readonly string[],
  count: number,
) {
  const height = (share: number) => y + 4 * sag * share * (1 - share);
  const flags = Array.from({ length: count }, (_, i) => {
    const share = (i + 0.5) / count;
    const lean = (Math.atan((4 * sag * (1 - 2 * share)) / (to - from)) * 180) / Math.PI;
    const colour = mix(colours[i % colours.length] ?? C.white, C.white, 0.25);
    return at(from + (to - from) * share, height(share), soft('M-17 0H17L0 40Z', colour, 4), 1, lean);
  });
  return (
    stroke(`M${from} ${y}Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`, mix(C.denim, C.white, 0.45), 3) +
    flags.join('')
  );
}

/** Two closed books on which the trophy stands; its foot is at (469, 576). */
const podium = () =>
  fill(oval(486, 616, 210, 11), C.dusk, 0.16) +
  book(304, 594, 340, 23, C.purple) +
  book(334, 571, 274, 24, C.coral);

function book(x: number, y: number, width: number, height: number, cover: string) {
  const pages = box(x + 10, y + 6, width - 17, height - 12, 2);
  return (
    soft(box(x, y, width, height, 7), cover, 4) +
    clip(pages, fill(pages, C.white) + stroke(`M${x} ${y + height / 2}h${width}`, '#c6d3e0', 2)) +
    fill(box(x, y, 26, height, 7), cover) +
    fill(box(x + 14, y, 5, height), mix(cover, C.white, 0.4))
  );
}

/** A feast on the page of a writing book. The middle 1024 pixels work alone; words stand on the right, buttons below. */
export function backdrop() {
  const party = [C.coral, C.gold, C.blue, C.purple, C.sprout];
  const far = '-20,560 120,520 300,548 520,508 760,544 980,506 1140,540 1300,512';
  const petals = [C.white, C.coral, C.gold, '#b88acb'];
  return [
    fill('M0 0H1280V768H0Z', PAGE),
    fill(rays(22), C.white, 0.6),
    glow(),
    cloud(1166, 236, 0.6, 0.8) + cloud(74, 250, 0.56, 0.8),
    bunting(384, 800, -6, 42, party, 10) + bunting(800, 1290, -6, 48, [...party].reverse(), 11),
    hill(far, C.vale, '#86cc98') + ruled(far, 0.4),
    many('60,548,.6 96,546,.46 700,544,.4 1046,528,.5 1074,530,.38', (x, y, s) =>
      cypress(x, y, s, '#74c48d'),
    ),
    hill('-20,612 180,592 440,600 700,590 980,596 1300,586', C.meadow, '#6dbb62'),
    many('72,606,84 1204,600,120 1070,612,110', ground),
    bookHouse(64, 602, 0.56, C.orange) + tree(1270, 606, 0.5, '#5cb768') + bookHouse(1200, 600, 0.7, C.blue),
    // Friends keep the student company, whatever the score.
    at(216, 618, hole() + vaveriza({ look: [0.9, -0.5] }), 0.34),
    at(1066, 612, penguin({ look: [-0.9, -0.4] }), 0.34),
    podium(),
    many('300,690,.8 700,716,.9 960,720,.8 560,740,.8', (x, y, s) => tuft(x, y, s, '#5fb45f')),
    hill('-20,664 120,676 250,716 380,790', '#3f9a5c', C.deep) +
      hill('930,790 1050,722 1170,680 1300,660', '#3f9a5c', C.deep),
    party.map((colour, i) => pencil(62 + i * 34, 714 + i * 11, 62, colour)).join(''),
    many(
      '1078,744,0 1116,722,1 1160,702,2 1208,688,0 1256,680,3 1146,760,3 1198,744,0 1248,734,1',
      (x, y, i) => flower(x, y, 1.1, petals[i] ?? C.white),
    ),
  ].join('');
}
