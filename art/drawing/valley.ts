import { fill } from './paint';
import { C } from './palette';
import {
  bookHouse,
  cloud,
  cypress,
  flower,
  ground,
  hedge,
  hill,
  observatory,
  paving,
  pencil,
  ruled,
  tree,
  tuft,
  well,
} from './scenery';
import { curve, oval } from './shapes';

/** Puts one thing at many places, written "x,y,size x,y,size ...". */
export const many = (places: string, draw: (x: number, y: number, s: number) => string) =>
  places
    .split(' ')
    .map((p) => draw(...(p.split(',').map(Number) as [number, number, number])))
    .join('');

/** The land of the mission map with the light over it, far to near; the sky shows through. */
export function land() {
  const road = curve(
    '820,800 800,690 760,606 640,572 420,570 150,566 -60,570 -60,500 200,490 400,476 440,430 384,356 290,300 322,296 430,346 500,410 560,466 ' +
      '640,478 716,466 778,410 806,340 818,304 852,304 856,340 866,420 900,474 1100,490 1340,500 1340,570 1100,568 960,580 940,640 980,710 1040,800',
    true,
  );
  const fields = '-20,236 160,196 380,236 620,200 860,238 1080,194 1300,236';
  const petals = [C.white, C.coral, C.gold, '#b88acb'];
  return [
    `<radialGradient id="sun"><stop stop-color="#fff" stop-opacity=".75"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>${fill(oval(180, 20, 620, 360), 'url(#sun)')}`,
    hill('-20,196 110,140 250,184 420,112 600,190 800,130 980,186 1130,136 1300,196', C.haze, '#a4dcd2'),
    hill(fields, C.vale, '#86cc98') + ruled(fields, 0.35),
    many(
      '40,226,.5 74,222,.62 452,232,.44 664,216,.5 692,220,.4 1130,214,.6 1164,216,.46 1240,232,.56',
      (x, y, s) => cypress(x, y, s, '#74c48d'),
    ),
    hill('-20,290 180,254 420,274 640,256 900,268 1120,250 1300,284', C.meadow, '#4c9f58'),
    paving(road, 296, 790),
    many('96,294,60 200,286,120 290,300,130 392,298,50 842,312,160 1196,302,64 1104,366,120', ground),
    tree(96, 292, 0.62) +
      bookHouse(176, 284, 0.72, C.orange) +
      bookHouse(278, 298, 0.9, C.coral) +
      tree(392, 296, 0.5, '#5cb768') +
      observatory(836, 310, 1) +
      tree(1196, 300, 0.7) +
      well(1104, 352, 0.9),
    many('690,336,.77 250,440,.9 110,400,.84 1180,440,.9 590,690,1.16 1080,620,1.1', (x, y, s) =>
      tuft(x, y, s, '#5fb45f'),
    ),
    hedge(330, 664, 'abc'),
    hill('-20,640 120,664 250,716 380,790', '#3f9a5c', C.deep) +
      hill('900,790 1030,716 1160,664 1300,640', '#3f9a5c', C.deep),
    [C.gold, C.coral, C.blue, C.purple, C.orange]
      .map((c, i) => pencil(62 + i * 34, 704 + i * 12, 66, c))
      .join(''),
    many(
      '1064,740,0 1104,712,1 1152,690,2 1204,678,0 1256,676,3 1136,752,3 1190,732,0 1244,728,1',
      (x, y, i) => flower(x, y, 1.2, petals[i] ?? C.white),
    ),
  ].join('');
}

/** The whole landscape on a fine day. */
export const valley = () =>
  fill('M0 0H1280V768H0Z', C.sky) +
  cloud(330, 78, 0.8) +
  cloud(690, 56, 0.55, 0.75) +
  cloud(1166, 104, 0.85) +
  land();
