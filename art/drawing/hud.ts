// What the engine lays over its scenes, for pictures that show a whole game in play: nothing here becomes an asset.

import { at, clip, fill, stroke, text } from './paint';
import { C } from './palette';
import { boxOf } from './raster';
import { box, oval } from './shapes';
import { button, ICON, icon, progress } from './signs';

const LABEL = { font: 'Roboto', anchor: 'start' } as const;
const TYPED = { font: 'Lato', anchor: 'start', more: 'font-weight="700"' } as const;

/** A round speaker button, for words that can be heard again. */
export const speaker = (x: number, y: number) => button(x, y, 76, 3.5, 'speaker', C.blue, 46);

/** The toolbar, and the progress bar and the speaker of games that have them. */
export const hud = (share?: number, hasSpeaker = false) =>
  (share === undefined ? '' : progress(0, 1280, share)) +
  (hasSpeaker ? speaker(10, 17) : '') +
  button(1146, 17, 52, 3.5, 'notes') +
  button(1218, 17, 52, 3.5, 'pause');

const white = (d: string, width: number) => stroke(d, '#fff', width);
const SYMBOLS = {
  Check: ICON.check,
  Clear:
    white('M34 14H90Q96 14 96 20V80Q96 86 90 86H34Q30 86 27 83L2 54Q-1 50 2 46L27 17Q30 14 34 14Z', 11) +
    white('M48 37L74 63M74 37L48 63', 12),
  Skip: fill('M16 20V80Q16 88 23 84L64 56Q72 50 64 44L23 16Q16 12 16 20Z', '#fff') + white('M82 20V80', 14),
};

/** A large button, 215 by 76: its symbol is cut out of a white disc. */
export function largeButton(x: number, y: number, label: keyof typeof SYMBOLS, isEnabled = true) {
  const colour = isEnabled ? C.blue : '#666666';
  return at(
    x,
    y,
    fill(box(0, 0, 215, 76, 38), C.white) +
      fill(box(3.5, 3.5, 208, 69, 34.5), colour) +
      fill(oval(36.5, 38, 22.5), C.white) +
      at(23.5, 25, SYMBOLS[label].replaceAll('#fff', colour), 0.26) +
      text(64, 49, label, 32, C.white, LABEL),
  );
}

/** A small one, 177 by 41, with any symbol in a box of 100 by 100. */
export function smallButton(
  x: number,
  y: number,
  label: string,
  symbol: (colour: string) => string,
  isInverted = false,
) {
  const [face, ink] = isInverted ? [C.white, C.blue] : [C.blue, C.white];
  return at(
    x,
    y,
    fill(box(-2.5, -2.5, 182, 46, 23), ink) +
      fill(box(0, 0, 177, 41, 20.5), face) +
      fill(oval(21.5, 20.5, 15.5), ink) +
      at(12.5, 11.5, symbol(face), 0.18) +
      text(43, 28.5, label, 23, ink, LABEL),
  );
}

const [WIDTH, HEIGHT] = [545, 86];

/** The field in which a word is typed: empty, with the Check button, or marked right with the Continue button. */
export function answerField(x: number, y: number, word: string, isRight = false) {
  const colour = isRight ? C.right : C.blue;
  const inner = box(5, 5, WIDTH - 10, HEIGHT - 10, 38);
  const check =
    clip(inner, fill(box(WIDTH - 163, 0, 170, HEIGHT), C.blue)) +
    fill(oval(WIDTH - 140, 43, 17), C.white) +
    icon('check', WIDTH - 140, 43, 20).replaceAll('#fff', C.blue) +
    text(WIDTH - 114, 54, 'Check', 31, C.white, LABEL);
  const right =
    icon('check', WIDTH - 42, 43, 38).replaceAll('#fff', C.right) +
    button(WIDTH + 10, 0, HEIGHT, 5, 'next', C.blue, 32);
  return at(
    x,
    y,
    [
      fill(box(0, 0, WIDTH, HEIGHT, 43), C.white),
      fill(inner, colour) + fill(box(9, 9, WIDTH - 18, HEIGHT - 18, 34), C.white),
      word ? text(106, 54, word, 31, colour, TYPED) : text(106, 54, 'Listen and write', 31, '#7b7d7e', TYPED),
      isRight ? right : word && check,
      fill(oval(43, 43, 43), C.white) + fill(oval(43, 43, 38), isRight ? '#006d2c' : C.blue),
      icon('speaker', 43, 43, 44),
    ].join(''),
  );
}

/** A word as the engine places it: by its ink, in the middle of the height `y` or below it. */
export function written(x: number, y: number, word: string, size: number, from: 'middle' | 'top' = 'middle') {
  const style = { font: 'Lato' } as const;
  const ink = boxOf(text(0, 0, word, size * 10, '#000000', style));
  if (!ink) return '';
  const [top, height] = [ink.y / 10, ink.height / 10];
  return text(x, from === 'top' ? y - top : y - top - height / 2, word, size, '#000000', style);
}
