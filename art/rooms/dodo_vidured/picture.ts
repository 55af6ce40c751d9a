// The Dodo Vidured in its moods, for the eye: nothing here becomes an asset.

import { bust, MOMENTS, type Moment } from '../../drawing/figures/dodo/dodo';
import { paw } from '../../drawing/figures/dodo/parts';
import { at, clip, fill, flip, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box } from '../../drawing/shapes';

export function moods() {
  const one = ([name, moment]: [string, Moment], i: number) => {
    const window = box(-300, -150, 600, 470, 30);
    const paws = at(-256, 192, paw()) + at(239, 192, flip(paw));
    const scene = fill(window, C.haze) + bust(moment) + fill(box(-300, 240, 600, 90), C.gold) + paws;
    const label = text(0, 370, name, 40, C.ink);
    return at(218 + (i % 3) * 422, 124 + Math.floor(i / 3) * 372, clip(window, scene) + label, 0.66);
  };
  const shown = Object.entries<Moment>(MOMENTS).filter(([name]) => name !== 'swallows');
  return fill(box(0, 0, 1280, 768), C.white) + shown.map(one).join('');
}
