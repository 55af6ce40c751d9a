import { at, clip } from '../../../drawing/paint';
import { box } from '../../../drawing/shapes';
import { croc } from '../hic/cast';
import { zozirezi } from '../hic/zozirezi';
import { eldersBed } from '../pop/eldersBed';
import { elder, walrus } from '../pop/guests';
import { inTheBeard } from '../pop/inTheBeard';
import { inTheSea } from '../pop/inTheSea';
import { inTheSnow } from '../pop/inTheSnow';

/** A part of a page, so wide from its corner on, as a card of 450 by 315. */
const part = (page: () => string, x: number, y: number, width: number) => () => {
  const scale = 450 / width;
  return clip(box(0, 0, 450, 315, 0), at(-x * scale, -y * scale, page(), scale));
};

/** Answers about "Pop!": places on cards, guests alone on 300 by 300. */
export const places = {
  snow: part(inTheSnow, 60, 372, 600),
  sea: part(inTheSea, 10, 240, 720),
  beard: part(inTheBeard, 270, 350, 620),
  elders_bed: part(eldersBed, 250, 80, 860),
};
const ARMS = [
  '-50,-150 -160,-170 -230,-240 -210,-320',
  '-50,-130 -160,-110 -230,-60 -250,-130',
  '-36,-120 -100,-50 -190,-10 -230,-40',
];
const mirrored = (way: string) => way.replace(/-(\d+),/g, '$1,');

export const guests = {
  zozirezi: () =>
    at(
      150,
      268,
      zozirezi({ mood: 'glad', arms: ARMS.flatMap((way) => [{ way }, { way: mirrored(way) }]) }),
      0.56,
    ),
  walrus: () => at(156, 286, walrus(), 0.62),
  elder: () => at(150, 290, elder(), 0.4),
  crocodile: () => at(140, 286, croc({}), 0.62),
};
