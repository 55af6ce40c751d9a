// High over the clouds, from which the tops of a town look out.
import { fade, fill, shape } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { bookHouse, observatory, pencil } from '../../drawing/scenery';
import { pebble } from '../../drawing/shapes';

const HEIGHT = 768;

/** Stretched over the width of the stage. */
export function sky() {
  const { def, url } = fade('#4FA9DE', '#D6F1F6', 0, HEIGHT);
  return def + fill(`M0 0H1V${HEIGHT}H0Z`, url);
}

/** 1280 by 188: the bank of cloud at the lower edge. */
export function cloudBank() {
  const far = (body: string) => `<g opacity="0.75">${body}</g>`;
  const row = (foot: number, size: number, step: number, shift: number, colour: string) => {
    let d = '';
    for (let x = -60 + shift, i = 0; x < 1360; x += step, i++) {
      const width = size * (0.9 + (0.5 * ((i * 37) % 10)) / 10);
      d += pebble(x, foot - width * 0.42, width, width * 0.8);
    }
    return shape(`${d}M-40 ${foot + 10}H1320V260H-40Z`, colour, 7, { line: 0, lit: 0.3, shade: 0.07 });
  };
  return [
    far(
      pencil(64, 96, 60, C.gold) +
        pencil(90, 104, 54, C.coral) +
        bookHouse(232, 92, 0.56, C.coral) +
        observatory(396, 124, 0.42) +
        bookHouse(816, 94, 0.54, C.blue) +
        pencil(888, 100, 62, C.orange) +
        pencil(912, 104, 50, C.purple) +
        bookHouse(1030, 96, 0.48, C.gold),
    ),
    row(130, 120, 92, 0, mix(C.white, C.sky, 0.2)),
    row(162, 130, 112, 44, '#F7FCFE'),
  ].join('');
}
