// The feeding table in the middle of play, for the eye: nothing here becomes an asset.

import { bust, MOMENTS } from '../../drawing/figures/dodo/dodo';
import { paw } from '../../drawing/figures/dodo/parts';
import { hud } from '../../drawing/hud';
import { at, fill, flip, text } from '../../drawing/paint';
import { C, tinted } from '../../drawing/palette';
import { box } from '../../drawing/shapes';
import { bubble, card, tabletop, zigzag } from './things';

const place = (guest: string, cloth: string) =>
  [
    fill(box(0, 0, 1280, 768), '#EFEFEF'),
    at(0, 27, tinted(zigzag(), '#E5E5E5'), 1.25),
    at(0, 256, tinted(zigzag(), '#E5E5E5'), 1.25),
    at(639, 197.5, guest),
    fill(box(0, 448, 1280, 320), cloth),
    at(0, 438, tinted(tabletop(), cloth), 1.25),
    at(383, 390, paw()) + at(878, 390, flip(paw)),
  ].join('');

/** A word is near: the mouth opens. */
export function feeding(cloth = '#FBAC35') {
  const word = (x: number, y: number, letters: string) =>
    at(x, y, card() + text(150, 64, letters, 50, C.slate, { font: 'ABeeZee' }));
  return [
    place(bust(MOMENTS.opens), cloth),
    word(338, 515, 'lake') + word(338, 630, 'snake') + word(663, 630, 'make'),
    word(754, 300, 'cake'),
    hud(0.3, true),
  ].join('');
}

const THOUGHT = [
  [0, 65, 145],
  [82, 30, 25],
  [63, 225, 34],
  [99, 25, 162],
  [77, 69, 167],
  [211, 84, 134],
  [229, 0, 175],
  [309, 67, 189],
  [346, 31, 165],
  [447, 66, 155],
  [483, 230, 25],
  [517, 229, 44],
  [606, 189, 20],
  [10, -62, 66],
  [13, -158, 56],
  [74, -229, 31],
] as const;

/** The guest thinks of what it would like to eat. */
export function wishing(cloth = '#4180C7') {
  const thought = THOUGHT.map(([x, y, size]) => at(x, y, bubble(), size / 189)).join('');
  return [
    place(bust(MOMENTS.waits), cloth),
    at(328, 479, thought + text(313, 152, 'cake', 95, C.slate, { font: 'ABeeZee' })),
    hud(0.3, true),
  ].join('');
}
