import { at, fill, shape, soft, stroke } from '../../../drawing/paint';
import { C, mix, tinted } from '../../../drawing/palette';
import { bookHouse, cypress, hill, pencil, ruled } from '../../../drawing/scenery';
import { box, curve, oval, pebble } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { glow, lamps } from '../../code_phrase/cardboard';
import { moon, stars } from '../../code_phrase/evening';
import { pile } from '../../code_phrase/things';
import { elder, fenna, goat, PAPERS, penguin, zozirezi } from './cast';
import { clock, scatter, shutBook, wash } from './things';

const SPONGE = '#E9BE7C';

/** A floor, cut: sponge, jam, cream and sponge. */
const layer = (x: number, y: number, width: number) =>
  fill(box(x, y, width, 44, 4), SPONGE) +
  fill(box(x, y + 15, width, 7), '#C8506A') +
  fill(box(x, y + 22, width, 9), '#FFF7E6') +
  fill(
    Array.from({ length: Math.round(width / 13) }, (_, i) =>
      oval(x + 6 + i * 13 + 5 * scatter(i), y + (i % 2 ? 7 : 38) + 3 * scatter(i + 40), 2.4, 1.8),
    ).join(''),
    '#C99754',
  );

/** The house, cut open like a cake. */
export function stairs() {
  const [left, right, roof, floor] = [270, 930, 288, 640];
  const fields = '-20,560 160,510 400,560 620,520 860,570 1080,510 1230,540';
  const icing = curve(
    `${left - 44},${roof - 26} ${left},${roof - 40} 600,${roof - 44} ${right},${roof - 40} ${right + 44},${roof - 26} ${right + 40},${roof + 26} ${right + 16},${roof + 60} ${right - 12},${roof + 20} ${right - 70},${roof + 8} ${right - 104},${roof + 40} ${right - 140},${roof + 8} 690,${roof + 6} 650,${roof + 28} 610,${roof + 6} 470,${roof + 8} 430,${roof + 46} 392,${roof + 8} ${left + 50},${roof + 10} ${left + 10},${roof + 70} ${left - 30},${roof + 30}`,
    true,
  );
  const step = (x: number, y: number, width: number, colour: string) =>
    soft(box(x - width / 2, y, width, 20, 6), colour, 4) +
    fill(
      pebble(x - width * 0.2, y - 9, width * 0.5, 13, 0.7) +
        pebble(x + width * 0.24, y - 6, width * 0.34, 10, 0.7),
      '#CFC6D8',
      0.9,
    );
  const wood = '#B77B52';
  const behind = Array.from({ length: 9 }, (_, i) =>
    step(826 - i * 42, 476 - i * 20, 62, mix(wood, '#4A3A6E', 0.45)),
  );
  const before = Array.from({ length: 9 }, (_, i) => [362 + i * 56, 622 - i * 18] as const);
  const room = '#7D68A6';
  return [
    wash('M-20 -20H1220V820H-20Z', '#27407F', '#9C8CC8', 0, 560),
    stars() + at(0, 200, stars(), 0.8),
    moon(1084, 150, 46),
    tinted(
      hill('-20,470 150,400 330,460 520,400 740,470 960,400 1230,450', C.haze, '#a4dcd2', 820) +
        hill(fields, C.vale, '#86cc98', 820) +
        ruled(fields, 0.3) +
        many('70,600,.8 1120,590,.9', (x, y, s) => bookHouse(x, y, s, x < 600 ? C.orange : C.purple)) +
        many('150,590,.9 180,596,.6 1030,580,.8', (x, y, s) => cypress(x, y, s, '#74c48d')) +
        hill('-20,690 300,650 600,640 900,650 1230,690', C.meadow, '#4c9f58', 820),
      '#8F8CCB',
    ),
    many('70,540,26 1120,522,28', (x, y, r) => glow(x, y, r * 2, r * 2, 0.8)),
    // rooms
    wash(`M${left} ${roof}H${right}V${floor}H${left}Z`, mix(room, C.dusk, 0.25), room, roof, floor),
    wash(`M${left} ${floor}H${right}V820H${left}Z`, '#5D86B8', '#4A6CA2', floor, 820),
    stroke(
      Array.from({ length: 11 }, (_, i) => `M${300 + i * 62} ${floor + 40}V820`).join(''),
      '#6C96C6',
      20,
      0.5,
    ),
    // cobwebs
    stroke(
      `M${left + 30} ${roof + 40}L${left + 150} ${roof + 50}M${left + 30} ${roof + 40}L${left + 120} ${roof + 120}M${left + 30} ${roof + 40}L${left + 40} ${roof + 160}M${left + 76} ${roof + 44}Q${left + 74} ${roof + 70} ${left + 64} ${roof + 72}T${left + 34} ${roof + 90}M${left + 118} ${roof + 48}Q${left + 112} ${roof + 90} ${left + 92} ${roof + 96}T${left + 38} ${roof + 130}`,
      '#D9D2EA',
      3,
      0.7,
    ),
    pile(838, floor, [
      [150, C.coral],
      [128, C.sky],
      [136, C.gold],
      [104, C.purple],
    ]),
    fill(pebble(826, floor - 106, 92, 18, 0.8) + pebble(868, floor - 98, 40, 12, 0.8), '#CFC6D8', 0.9),
    // round a post, behind it and before it
    behind.join(''),
    soft(box(580, roof, 36, floor - roof, 4), wood, 6),
    before.map(([x, y], i) => step(x, y, 74, mix(wood, C.cream, i / 60))).join(''),
    glow(470, 300, 120, 120, 0.7),
    // who goes on tiptoe
    glow(640, 500, 190, 170, 0.35),
    at(
      640,
      534,
      [
        at(-128, -196, shutBook(330, 250, false), 1, -16),
        elder({
          isInNightshirt: true,
          isOnTiptoe: true,
          hat: 'empty',
          eyes: 'up',
          mouth: 'small',
          brows: 16,
          tilt: -5,
          arms: ['-74,-286 -136,-210 -140,-130', '74,-286 150,-270 170,-340'],
        }),
      ].join(''),
      0.31,
      5,
    ),
    many('420,596,13 474,580,12 528,562,12', (x, y, r) => fill(oval(x, y, r, r * 0.36), '#7C6C92', 0.9)),
    many('560,520,16 526,540,11 700,520,12', (x, y, r) => fill(oval(x, y, r, r * 0.7), '#E5DEEE', 0.5)),
    // the bed that he left
    soft(box(640, 700, 26, 120, 10), wood, 4) + soft(box(868, 740, 24, 80, 10), wood, 4),
    shape(pebble(710, 716, 100, 56, 0.6), '#EEF2FB', 6, { shade: 0.16, line: 8 }),
    shape('M740 770Q790 716 868 756V820H700Q704 784 740 770Z', '#4A78B8', 7, {
      line: 9,
      inside: stroke('M780 700V830M830 700V830M700 790H890', '#9CBCE2', 5),
    }),
    at(470, 744, clock(40, 6, 30)),
    // cut
    layer(left - 30, floor - 4, right - left + 60),
    fill(box(left - 30, roof, 34, 540) + box(right - 4, roof, 34, 540), SPONGE) +
      fill(box(left - 6, roof, 6, 540) + box(right, roof, 6, 540), '#FFF7E6'),
    // the roof
    [...Array(12)]
      .map((_, i) =>
        pencil(left - 14 + i * 62.5, roof - 34, 40, [C.gold, C.coral, C.blue, C.purple][i % 4] ?? C.gold),
      )
      .join(''),
    shape(icing, '#FFF4F0', 9, { line: 0, shade: 0.14 }),
    stroke(`M${left - 6} ${roof - 36}V70M${right + 6} ${roof - 36}V70M600 ${roof - 36}V56`, '#8A5F4A', 7),
    lamps(`${left - 6},74 600,60 ${right + 6},74`, 24, 6),
    glow(600, 190, 420, 150, 0.4),
    at(540, roof - 40, fenna({ arms: [150, 60], face: { mood: 'glad' }, head: -6 }), 0.26),
    at(
      648,
      roof - 92,
      zozirezi(
        [
          '-60,90 -170,20 -150,-150',
          '60,90 170,20 150,-150',
          '-40,120 -90,180 -150,170',
          '40,120 90,180 150,170',
          '-30,130 -50,190 -70,196',
          '30,130 50,190 70,196',
        ],
        {
          mood: 'glad',
          look: [0, -1],
        },
      ),
      0.29,
    ),
    at(770, roof - 36, goat(), 0.4),
    many('838,120,1 868,84,.8 902,130,.7', (x, y, s) => at(x, y, note(), s, 10)),
    [372, 436]
      .map((x, i) =>
        at(x, roof - 36, penguin({ hat: i ? undefined : PAPERS[2], mood: 'glad', wings: [100, 100] }), 0.3),
      )
      .join(''),
  ].join('');
}
const note = () => fill(oval(0, 0, 11, 8), '#FFE9A6') + stroke('M10 -2V-40Q24 -36 26 -22', '#FFE9A6', 5);
