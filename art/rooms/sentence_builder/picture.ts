import { Resvg } from '@resvg/resvg-js';
import { fontFiles } from '../../drawing/fontFiles';
import { hud, speaker } from '../../drawing/hud';
import { at, fill, stroke, text } from '../../drawing/paint';
import { svgOf } from '../../drawing/raster';
import { box } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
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

/** Words flow from place to place; those that have no colour leave a gap. */
function flow(words: readonly string[], top: number, colour: string) {
  const [left, right] = [173, 173 + 934];
  let [x, y] = [left, top];
  return words
    .map((word) => {
      const width = widthOf(word);
      if (x + width > right) [x, y] = [left, y + 70];
      const drawn = text(x, y + 55, word, SIZE, colour, lato);
      x = Math.round(x + width + 17.5);
      return drawn;
    })
    .join('');
}

const textBox = (y: number, height: number) =>
  at(
    157,
    y,
    fill(box(2, 2, 962, height - 4, 22), '#eeeeee') + stroke(box(2, 2, 962, height - 4, 22), '#444466', 4),
  );

const BANK = 'moon river the owl shines found quiet on over The green bright sleeps hill. two'
  .replace('.', '')
  .split(' ');

const MOLES = [
  [474, 0.34, 'violet', 'right', -6],
  [618, 0.4, 'rose', 'down', 4],
  [758, 0.32, 'slate', 'left', -4],
] as const;

/** Half of the sentence is built. */
export const sentenceBuilder = () =>
  [
    background(),
    MOLES.map(([x, size, fur, eyes, cap]) =>
      at(x, 131, drawRig(MOLE, { cap: { rot: cap } }, { eyes }, fur), size),
    ).join(''),
    textBox(128, 314) + textBox(492, 248),
    MOLES.map(([x, size]) => at(x, 131, drawRig(HANDS), size)).join(''),
    flow(BANK, 144, '#096999'),
    flow(['The', 'bright', 'moon', 'shines'], 508, '#05354D'),
    speaker(136, 32),
    hud(4 / 7),
  ].join('');
