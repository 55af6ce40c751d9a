import { at, fade, fill, text } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { cloud, flower, tuft as grass, hill, ruled } from '../../../drawing/scenery';
import { many } from '../../../drawing/valley';
import { flying, hole, lip, SOIL } from './things';
import { bust, inHole } from './tuft';

/** A letter that has been thrown out with the earth. */
export function thrown(x: number, y: number, letter: string, size: number, degrees: number, colour: string) {
  const layer = (tone: string, width: number, dy = 0) => {
    const more = width ? `stroke="${tone}" stroke-width="${width}" stroke-linejoin="round"` : '';
    return text(0, dy, letter, size, tone, { font: 'Baloo 2 ExtraBold', more });
  };
  return {
    rim: at(x, y, layer(C.white, size * 0.2), 1, degrees),
    face: at(
      x,
      y,
      layer(lineOf(colour), size * 0.1) + layer(mix(colour, C.dusk, 0.24), 0, 5) + layer(colour, 0),
      1,
      degrees,
    ),
  };
}

/** 600 by 800. */
export function cover() {
  const air = fade('#5FBEE2', '#E3F5EE', 0, 500);
  const fields = '-20,420 140,384 330,424 620,380';
  const title = [
    thrown(116, 270, 'P', 212, -12, C.gold),
    thrown(250, 240, 'o', 212, 6, C.coral),
    thrown(390, 274, 'p', 212, -5, C.blue),
    thrown(500, 246, '!', 212, 13, C.orange),
  ];
  return [
    air.def + fill('M0 0H600V800H0Z', air.url) + cloud(96, 360, 0.56, 0.8) + cloud(530, 340, 0.5, 0.8),
    hill(fields, C.vale, '#86cc98', 800) + ruled(fields, 0.35),
    hill('-20,500 160,470 420,486 620,462', C.meadow, '#4c9f58', 800),
    title.map(({ rim }) => rim).join('') + title.map(({ face }) => face).join(''),
    many('80,560,1 540,560,1', (x, y, s) => grass(x, y, s, '#5fb45f')),
    at(
      300,
      690,
      hole(SOIL, 222, 50) +
        inHole(at(0, 272, bust({ eyes: 'sleepy', look: [0, -0.2], ears: -14 }), 1.36), 222) +
        lip(SOIL, 222, 50),
    ),
    // one crumb has stayed
    flying('132,440,21 486,404,10 96,400,9'),
    many('40,784,1.8 566,792,1.9', (x, y, s) => grass(x, y, s, '#3E9A55')),
    many('96,786,1.5 506,788,1.6', (x, y, s) => flower(x, y, s, C.white)),
  ].join('');
}
