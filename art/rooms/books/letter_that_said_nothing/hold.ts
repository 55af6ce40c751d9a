import { at, clip, fill, glow, shape, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { bookHouse } from '../../../drawing/scenery';
import { box, curve, leaf, oval } from '../../../drawing/shapes';
import { chest } from '../../../drawing/things';
import { beams, penguin, rope } from './cast';
import { glyph, traveller } from './letters';
import { edges, glitter, moon, stars, wash, waves } from './stage';

const HULL =
  'M60 330L150 320L190 372H1010L1050 306L1164 296Q1150 560 1000 700Q960 736 900 738H300Q210 736 160 640Q90 500 60 330Z';

const coins = (x: number, y: number, width: number) =>
  shape(
    `M${x - width / 2} ${y}Q${x - width * 0.2} ${y - width * 0.5} ${x} ${y - width * 0.46}T${x + width / 2} ${y}Z`,
    C.gold,
    6,
    {
      line: 9,
      inside: stroke(
        Array.from({ length: 16 }, (_, i) =>
          oval(x - width * 0.4 + ((i * 37) % (width * 0.8)), y - 8 - ((i * 19) % 44), 11, 7),
        ).join(''),
        '#C98A1E',
        4,
      ),
    },
  );

const silk = (x: number, y: number, colour: string) =>
  shape(box(x, y - 30, 124, 30, 14), colour, 5, {
    line: 8,
    inside: stroke(
      `M${x + 22} ${y - 40}V${y + 10}M${x + 102} ${y - 40}V${y + 10}`,
      mix(colour, C.white, 0.5),
      6,
    ),
  }) + fill(oval(x + 112, y - 15, 6, 9), mix(colour, C.dusk, 0.4));

const pyjamas = () =>
  shape('M-34 0H34L70 34L50 58L36 46V110H-36V46L-50 58L-70 34Z', '#8FB8D4', 5, {
    line: 8,
    inside: stroke('M-44 -10V120M-22 -10V120M0 -10V120M22 -10V120M44 -10V120', '#FFF8EC', 6),
  });

const trousers = () =>
  shape('M-38 0H38L44 118H8L0 44L-8 118H-44Z', '#8FB8D4', 5, {
    line: 8,
    inside: stroke('M-32 -10V130M-12 -10V130M12 -10V130M32 -10V130', '#FFF8EC', 6),
  });

const palm = () =>
  shape('M-34 0L-28 -50H28L34 0Z', '#C4713F', 5, { line: 8 }) +
  [-76, -40, -8, 26, 62]
    .map((turn, i) =>
      shape(leaf(0, -46, 130 - (i % 2) * 20, 40, turn, turn < 0 ? -0.12 : 0.12), '#4F9A5E', 5, { line: 8 }),
    )
    .join('');

/** Guests live on the upper deck; what was taken lies below. */
export function hold() {
  const inside = [
    wash('M0 250H1200V800H0Z', '#7A5344', '#3D2634', 330, 740),
    stroke('M240 300V760M420 300V760M600 300V760M780 300V760M960 300V760', '#5C3D38', 10),
    glow(420, 470, 260, '#FFCB77', 0.4),
    // the upper deck: words that were borrowed
    rope('M196 392H520', 4) + at(280, 396, pyjamas(), 0.74) + at(404, 396, trousers(), 0.74),
    bookHouse(650, 520, 0.92, C.coral),
    at(860, 520, palm(), 0.9) + at(966, 520, palm(), 0.66),
    shape('M40 518H1180V540H40Z', '#A8714E', 5),
    // the hold
    glow(560, 650, 250, '#FFCB77', 0.55),
    coins(330, 742, 230) + coins(880, 742, 260),
    at(190, 566, chest('rare'), 0.86),
    silk(700, 736, '#B4414E') + silk(716, 706, '#7A5BB8') + silk(690, 676, '#3E8A7A'),
    at(860, 556, chest('mythic'), 0.8),
  ].join('');
  const word = at(
    556,
    728,
    shape(box(-100, -140, 200, 140, 4), '#5C3D38', 6) +
      [
        ['l', -60],
        ['u', -6],
        ['t', 56],
      ]
        .map(([letter, x]) =>
          at(x as number, -28, glyph(letter as string, '#E9B23C', { size: 110, line: 9 })),
        )
        .join('') +
      stroke('M-84 -140V0M-34 -140V0M24 -140V0M84 -140V0', '#2E2547', 7) +
      shape('M-108 -150H108V-128H-108ZM-108 -12H108V8H-108Z', '#A8714E', 5, { line: 8 }),
  );
  return [
    wash('M-20 -20H1220V820H-20Z', '#2A2A5E', '#E39A7C', 0, 440),
    stars(70, 200, 4) + moon(1040, 96, 36),
    // the town that they leave
    fill('M-20 420V350H60V330Q84 290 108 330V350H150V300L164 262L178 300V350H230V420Z', '#5A4478') +
      fill('M20 420V372H300V420Z', '#5A4478'),
    wash('M-20 410H1220V820H-20Z', '#7A6A9A', '#232A58', 410, 800) + glitter(1040, 424, 600, '#FFE9C0', 80),
    beams('M360 376V20M760 376V-20', 24, '#7D5340') + beams('M220 120H500M600 90H930', 14, '#8F6248'),
    soft(
      `${curve('230,130 360,150 490,130 512,220 486,300')}Q360 280 234 300Q262 210 230 130Z`,
      '#F6E6C4',
      11,
    ),
    soft(
      `${curve('612,100 760,124 916,100 944,200 912,300')}Q760 276 616 300Q650 200 612 100Z`,
      '#F6E6C4',
      11,
    ),
    rope('M360 20L90 330', 4) + rope('M760 -20L1120 300', 4),
    at(
      1090,
      300,
      penguin({
        look: [-0.8, 0.3],
        hat: shape('M-110 4L0 -76L110 4Q0 30 -110 4Z', '#2E3A66', 7, {
          inside: stroke('M-120 4Q0 30 120 4', C.gold, 10),
        }),
        clothes: fill('M-200 -186H-30V20H-200ZM30 -186H200V20H30Z', '#B4414E'),
      }),
      0.42,
    ),
    // the ship, cut open
    shape(HULL, '#8D5F45', 16),
    clip(
      'M100 372L176 384H1022L1118 340Q1100 550 966 680Q936 706 890 708H310Q232 706 190 620Q126 500 100 372Z',
      `<g>${inside}</g>`,
    ),
    word,
    at(
      366,
      728,
      traveller({
        look: [0.9, 0],
        arms: ['-56,-130 -84,-96 -78,-60', '56,-120 96,-130 110,-170'],
        held: [
          undefined,
          at(
            0,
            0,
            glow(0, 24, 110, '#FFD98A', 0.7) +
              shape(box(-18, 6, 36, 44, 8), '#FFE9A8', 3, { line: 8 }) +
              stroke('M-14 6Q0 -14 14 6', C.dusk, 6),
          ),
        ],
      }),
      0.56,
    ),
    waves(742, '#2F3A70', 6),
    waves(776, '#1C2450', 5),
    edges(560, 540, 860, '#120C2C', 0.5),
  ].join('');
}
