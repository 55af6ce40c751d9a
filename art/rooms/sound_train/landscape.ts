// What the train passes on its way, in stage pixels. The meadow of the line hides everything below y 570.
import { clip, fade, fill, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { bookHouse, bush, cypress, flower, hill, tree, tuft } from '../../drawing/scenery';
import { curve, oval } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

export type Sky = 'day' | 'sunset';
export function sky(kind: Sky, width: number) {
  const colours = { day: ['#6FC8E8', '#DDF4F3'], sunset: ['#8E86C9', '#FFD9A6'] } as const;
  const [top, foot] = colours[kind];
  const { def, url } = fade(top, foot, 0, 560);
  return def + fill(`M0 0H${width}V768H0Z`, url);
}

const ROCK = '#E9B18C';

/** A mountain of old books, one on the other, with a gate in it: 1180 by 590. */
export function mountainArch() {
  const rock = curve(
    '-10,600 60,470 150,330 214,204 330,74 470,14 620,8 760,40 880,120 960,250 1060,380 1130,490 1190,600',
  );
  const gate = (d: number) =>
    curve(
      `${800 - d},600 ${780 - d},430 ${716 - d},300 ${600 - d / 2},${214 + d} ${480 + d / 4},${206 + d} ${380 + d / 4},${280 + d / 2} ${330 + d / 4},420 ${320 + d / 4},600`,
    ).replace('M', 'L');
  const front = `${rock}${gate(0)}Z`;
  const body = fade('#F4D2AE', '#D29A80', 0, 600);
  const layer = (y: number) =>
    curve(`-20,${y + 34} 160,${y + 10} 330,${y + 20} 520,${y - 8} 700,${y + 12} 900,${y} 1200,${y + 30}`);
  const covers = [C.coral, C.denim, C.gold, C.purple, C.blue, C.coral, C.sprout, C.orange];
  const books = covers
    .map((cover, i) => {
      const y = 92 + i * 66;
      const pages = [22, 33, 44].map((dy) => layer(y + dy)).join('');
      return (
        stroke(pages, '#B8786C', 2.5, 0.26) + stroke(layer(y) + layer(y + 56), mix(cover, ROCK, 0.56), 11)
      );
    })
    .join('');
  const turf = `${curve('20,320 150,276 226,246 276,196 330,150 396,120 470,92 560,84 650,92 740,90 806,122 862,160 900,214 960,262 1040,292 1160,300')}V-40H20Z`;
  return [
    clip(
      `M320 600${gate(0)}Z`,
      hill('260,500 420,470 600,490 820,462', '#A9DDB4', '#86cc98', 600) +
        cypress(440, 500, 0.6, '#8fd3a2') +
        cypress(474, 502, 0.46, '#8fd3a2'),
    ),
    fill(`${rock}${gate(46)}Z`, mix(ROCK, C.dusk, 0.34)),
    body.def + fill(front, body.url),
    clip(
      front,
      books + fill(turf, '#9BD6A4') + stroke(turf, '#D3F0CF', 9, 0.8) + stroke(rock, C.white, 12, 0.5),
    ),
    many('262,186,.66 298,166,.5 884,170,.56 930,214,.7', (x, y, s) => cypress(x, y, s, '#63B983')),
    many('84,560,.7 1060,560,.86', (x, y, s) => bush(x, y, s, '#74c48d')),
  ].join('');
}

/** A far hill ruled like a page, with a village on it, 1320 by 550; it begins at y 43 of the stage. */
export function farHill() {
  const line =
    '-10,560 70,450 190,356 300,286 400,176 520,74 660,26 800,40 900,118 984,214 1080,262 1180,330 1270,450 1330,560';
  const slope = `${curve(line)}Z`;
  const body = fade('#C3E9C4', '#7FC893', 10, 560);
  const rules = [64, 118, 172, 226, 280, 334, 388, 442, 496]
    .map((y) =>
      curve(
        `-20,${y + 96} 240,${y + 42} 460,${y + 6} 680,${y - 10} 900,${y + 14} 1120,${y + 56} 1340,${y + 104}`,
      ),
    )
    .join('');
  const path = curve(
    '470,570 520,486 660,436 720,376 640,316 610,256 670,196 700,140 708,146 694,206 650,262 676,304 790,370 760,446 620,506 590,570',
    true,
  );
  return [
    body.def + fill(slope, body.url),
    clip(
      slope,
      stroke(rules, C.white, 3, 0.45) + fill(path, C.paper) + stroke(curve(line), C.white, 12, 0.5),
    ),
    many('330,276,.8 366,262,.6 470,196,.6 940,206,.7 1130,330,.8 1166,350,.62 170,430,.7', (x, y, s) =>
      cypress(x, y, s, '#6FC28A'),
    ),
    fill(
      oval(714, 146, 60, 6) +
        oval(556, 266, 78, 7) +
        oval(856, 326, 78, 7) +
        oval(986, 452, 96, 8) +
        oval(366, 430, 92, 8),
      C.dusk,
      0.13,
    ),
    bookHouse(704, 144, 0.6, C.coral) +
      bookHouse(546, 264, 0.74, C.orange) +
      bookHouse(846, 324, 0.76, C.blue),
    bookHouse(976, 450, 0.92, C.purple) + bookHouse(356, 428, 0.9, C.gold),
  ].join('');
}

/** A near hill, 1240 by 250; it begins at y 350 of the stage. */
export function grassHill() {
  const line = '-10,250 90,150 250,70 450,28 660,16 860,34 1040,90 1170,170 1250,250';
  const slope = `${curve(line)}Z`;
  const body = fade(C.meadow, '#5FB25C', 10, 250);
  const petals = [C.white, C.coral, C.gold, '#b88acb'];
  return [
    bush(1010, 88, 0.7, '#4FB06E'),
    body.def + fill(slope, body.url) + clip(slope, stroke(curve(line), '#D3F2BC', 12, 0.7)),
    fill(oval(316, 186, 52, 7), C.dusk, 0.14) + tree(306, 186, 0.64, '#4FB06E'),
    many('420,110,1 700,80,.9 900,140,1 560,170,1.1', (x, y, s) => tuft(x, y, s, '#5fb45f')),
    many('150,190,0 190,168,1 236,190,2 1020,170,3 1064,186,0 1100,206,2', (x, y, i) =>
      flower(x, y, 1, petals[i] ?? C.white),
    ),
  ].join('');
}
