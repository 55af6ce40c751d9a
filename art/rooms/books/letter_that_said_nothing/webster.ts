import { at, clip, fill, glow, shape, soft, stroke, text } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { box, pebble } from '../../../drawing/shapes';
import { planks } from '../nothing_happened/things';
import { penguin, shadow } from './cast';
import { glyph, traveller } from './letters';
import { ALL, edges, wash } from './stage';

const PAPER = '#FFF3D6';
const INK = '#3A2E55';

/** White hair, as gentlemen of that time brushed it. */
const hair = () =>
  shape(
    `${pebble(-92, 0, 70, 84, 0.5)}${pebble(92, 0, 70, 84, 0.5)}${pebble(-44, -46, 120, 74, 0.6)}${pebble(44, -50, 130, 78, 0.6)}`,
    '#ECE9F2',
    8,
    { shade: 0.18 },
  );

const broom = () =>
  stroke('M0 -250V50', '#6E4A3C', 19) +
  stroke('M0 -250V50', '#B98A5A', 11) +
  shape('M-30 40H30L64 150Q0 168 -64 150Z', '#DDB368', 7, {
    inside: stroke('M-20 50L-40 170M0 50V170M20 50L40 170', '#A87E3E', 5),
  });

/** The line in which he looked himself up. */
const page = () =>
  [
    shape('M-260 -300L250 -312L262 300L-252 310Z', PAPER, 12, {
      lit: 0,
      shade: 0.12,
      inside: stroke(
        Array.from({ length: 6 }, (_, i) => `M-214 ${130 + i * 30}H${i % 3 === 2 ? 60 : 212}`).join(''),
        '#CDB98F',
        8,
      ),
    }),
    text(-214, -216, 'ISLAND', 68, INK, { font: 'ABeeZee', anchor: 'start' }),
    stroke('M-214 -186H206', '#B4637A', 5),
    text(-214, -112, 'an absurd', 66, INK, { font: 'ABeeZee', anchor: 'start' }),
    text(-214, -38, 'compound …', 66, INK, { font: 'ABeeZee', anchor: 'start' }),
    text(-214, 52, 'only in books', 58, INK, { font: 'ABeeZee', anchor: 'start' }),
  ].join('');

const COLOURS = ['#C98A4A', '#7C93D0', '#9A76B4', '#63A999', '#D9A441'];
/** Swept out. */
const heap = (list: string) =>
  list
    .split(' ')
    .map((each, i) => {
      const [letter = '', x = 0, y = 0, turn = 0] = each
        .split(',')
        .map((part, place) => (place ? Number(part) : part)) as [string, number, number, number];
      return at(
        x,
        y,
        glyph(letter, COLOURS[i % COLOURS.length] ?? C.earth, { size: 150, line: 10 }),
        1,
        turn,
      );
    })
    .join('');

/** A tidy man, and what he does not want to keep. */
export function webster() {
  const view = `${wash('M0 0H400V500H0Z', '#8FC4DE', '#E9F3DA', 60, 330)}${soft(pebble(96, 210, 170, 160), '#9CC178', 8)}${soft(pebble(250, 240, 140, 130), '#7FAE6E', 8)}`;
  return [
    wash(ALL, '#8FA698', '#66807E'),
    stroke('M-20 470H1220', '#54706E', 10) +
      stroke('M80 500V600M300 500V600M520 500V600M740 500V600M960 500V600M1160 500V600', '#5C7876', 7),
    // the window, and its light on the floor
    clip(box(56, 50, 260, 370, 8), view) +
      stroke(box(56, 50, 260, 370, 8), '#F3EAD6', 19) +
      stroke('M186 50V420M56 174H316M56 298H316', '#F3EAD6', 10),
    planks(590, '#B98A68', '#6E4A48'),
    fill('M330 640L620 620L980 810H500Z', '#FFF0C4', 0.34),
    fill('M316 60L640 620L980 810L500 820L330 640L316 420Z', '#FFF6DC', 0.12),
    shadow(880, 636, 560) + at(880, 334, page(), 0.98, 2),
    shadow(330, 706, 260),
    at(
      320,
      706,
      penguin({
        look: [0.6, 0.8],
        lid: 0.26,
        wings: [20, 44],
        held: [undefined, at(10, 30, broom(), 1, 16)],
        hat: hair(),
        clothes:
          fill('M-200 -186H-40L0 -90L40 -186H200V20H-200Z', '#39465E') + fill('M-40 -190H40L0 -90Z', C.white),
      }),
      1.02,
    ),
    heap(
      'u,560,720,-24 k,690,740,18 u,640,660,100 k,980,760,-14 u,1076,740,30 e,1010,690,-60 u,1140,780,-12 k,596,790,64 o,1100,664,12',
    ),
    shadow(830, 776, 200),
    at(
      830,
      790,
      traveller({
        mood: 'sad',
        look: [-0.2, 0.9],
        arms: ['-56,-110 -70,-60 -30,-40', '56,-100 70,-56 34,-36'],
        legs: ['-26,-52 -70,-30', '26,-52 74,-28'],
      }),
      0.9,
    ),
    heap('u,740,806,-8 k,930,812,10'),
    glow(700, 600, 300, '#FFF6DC', 0.12),
    edges(660, 460, 900, '#2A2040', 0.5),
  ].join('');
}
