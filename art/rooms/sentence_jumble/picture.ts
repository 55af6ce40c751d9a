import { Resvg } from '@resvg/resvg-js';
import { fontFiles } from '../../drawing/fontFiles';
import { hud, speaker } from '../../drawing/hud';
import { at, clip, stroke, text } from '../../drawing/paint';
import { svgOf } from '../../drawing/raster';
import { box } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { board, pad, rings, ropes, slipEnd, slipMiddle } from './boards';
import { HANDS, MOLE } from './figure';
import { background } from './scenery';

const SIZE = 60;
const lato = { font: 'Lato', anchor: 'start' } as const;

function widthOf(word: string) {
  const measure = (words: string) => {
    const body = text(0, 100, words, SIZE, '#000', lato);
    const font = { fontFiles: fontFiles(), loadSystemFonts: false };
    return new Resvg(svgOf({ width: 2000, height: 200, body }), { font }).getBBox()?.width ?? 0;
  };
  return measure(`H${word}H`) - measure('HH');
}

const slip = (x: number, y: number, word: string) => {
  const width = widthOf(word) + 24;
  return at(
    x,
    y,
    slipEnd() +
      `<g transform="translate(16 0) scale(${(width - 32) / 8} 1)">${slipMiddle()}</g>` +
      `<g transform="translate(${width} 0) scale(-1 1)">${slipEnd()}</g>` +
      text(12, 57, word, SIZE, '#096999', lato),
  );
};

/** Lines of slips, each in the middle. */
const bank = (lines: readonly (readonly string[])[]) =>
  lines
    .map((words, row) => {
      const widths = words.map((word) => widthOf(word) + 24);
      let x = 640 - (widths.reduce((sum, width) => sum + width + 9, 0) - 9) / 2;
      return words
        .map((word, i) => {
          const drawn = slip(x, 163 + row * 84, word);
          x += (widths[i] ?? 0) + 9;
          return drawn;
        })
        .join('');
    })
    .join('');

const BANK = ['moon river the owl shines', 'quiet found on over The', 'green bright sleeps hill'].map(
  (line) => line.split(' '),
);

const MOLES = [
  [474, 0.34, 'violet', 'right', -6],
  [618, 0.4, 'rose', 'down', 4],
  [758, 0.32, 'slate', 'left', -4],
] as const;

/** Half of the sentence is built; a mole waits where the next word goes. */
export const sentenceBuilder = () =>
  [
    background(),
    MOLES.map(([x, size, fur, eyes, cap]) =>
      at(x, 131, drawRig(MOLE, { cap: { rot: cap } }, { eyes }, fur), size),
    ).join(''),
    at(157, 128, board() + ropes()),
    at(157, 492, pad() + rings()),
    stroke('M173 567H1107M173 637H1107M173 707H1107', '#B9D3E6', 3),
    MOLES.map(([x, size]) => at(x, 131, drawRig(HANDS), size)).join(''),
    bank(BANK),
    text(173, 563, 'The bright moon shines', SIZE, '#05354D', lato),
    clip(box(790, 480, 100, 88), at(842, 567, drawRig(MOLE, {}, { eyes: 'up' }, 'rose'), 0.2)) +
      at(842, 567, drawRig(HANDS), 0.2),
    speaker(136, 32),
    hud(4 / 7),
  ].join('');
