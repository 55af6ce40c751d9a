import { clip, fill } from '../../drawing/paint';
import { box } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';

// Light tubes, put together from two ends and a stretched middle, at half their size. The game tints them: what is white
// here gets the full colour.

const HEIGHT = 52;
const LONG = 400;

const empty = () => fill(box(0, 0, LONG, HEIGHT, HEIGHT / 2), '#ffffff');
const lit = () => {
  const tube = box(4, 4, LONG - 8, HEIGHT - 8, HEIGHT / 2 - 4);
  return (
    fill(tube, '#e6e6e6') +
    clip(tube, fill(box(0, 34, LONG, 20), '#d0d0d0')) +
    fill(box(15, 11, LONG - 30, 10, 5), '#ffffff')
  );
};
const end = (draw: () => string) => picture(26, HEIGHT, draw);
const middle = (draw: () => string) => picture(1, HEIGHT, draw, [LONG / 2, 0]);

export default {
  cp_ui: sheet(
    {
      'ui_bar_backing_end.png': end(empty),
      'ui_bar_backing_middle.png': middle(empty),
      'ui_bar_light_end.png': end(lit),
      'ui_bar_light_middle.png': middle(lit),
    },
    { lossless: true },
  ),
} satisfies Art;
